/*
 * Keeps a flag in the device's preferences that tells whether the cases help was read. The key is
 * worked out at each access, so a change of account takes effect at once.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

/** Remembers for each account that it has read the help. */
export class CasesHelpRepository extends Loggable {
  protected override readonly logSource = 'shop';

  constructor(
    private readonly prefs: SharedPrefsService,
    private readonly accounts: AccountStoreRepository,
  ) {
    super();
  }

  /**
   * A flag that was never saved counts as not read.
   */
  get isHelpRead(): boolean {
    return this.prefs.get(this.#key, Boolean) ?? false;
  }

  /** Never fails: the help only comes once more. */
  async markHelpRead(): Promise<void> {
    try {
      await this.prefs.save(this.#key, true);
    } catch (error) {
      this.logHandle(error, 'Failed to mark the cases help as read');
    }
  }

  /**
   * Without an account the flag goes under one common key, and it does not carry over to an
   * account that appears later. Changing either form of the key would show the help again to those
   * who have read it.
   */
  get #key(): string {
    const uuid = this.accounts.getAccountUuid();
    return uuid ? `cases_tutorial_completed_${uuid}` : 'cases_tutorial_completed';
  }
}
