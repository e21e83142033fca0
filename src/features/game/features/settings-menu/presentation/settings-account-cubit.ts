/*
 * Serves the account section: it holds the account id, opens the links and sends the report
 * command. The id is read once, when the cubit is built, and doesn't follow later changes.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { Terms, TermsInteractor } from '#core/server-config/terms-interactor.ts';
import type { CommandService } from '#game/core/command/command-service.ts';

class SettingsAccountActionNonFatalException extends NonFatalException {}

export class SettingsAccountCubit extends BaseBloc<{ accountId: string }> {
  protected override readonly logSource = 'settingsMenu';

  constructor(
    account: AccountStoreRepository,
    private readonly terms: TermsInteractor,
    private readonly commands: CommandService,
  ) {
    super({ accountId: account.getAccountUuid() ?? '' });
  }

  /** The link is read at the press, so it is the latest that the back end gave. */
  openLink(terms: Terms): Promise<void> {
    return this.terms.open(terms);
  }

  /**
   * A failed command is logged and not thrown on, so the promise still resolves. The account page
   * builds on that: it closes the settings after the press in either case.
   */
  async onReportClick(): Promise<void> {
    try {
      await this.commands.call('report');
    } catch (original) {
      this.logHandle(
        new SettingsAccountActionNonFatalException({ original }),
        'Ошибка отправки действия report из раздела «Аккаунт»',
      );
    }
  }
}
