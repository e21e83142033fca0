import type { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CommandService } from '#game/core/command/command-service.ts';

/** Behind a gift button; each host provides its own. */
export class SpecialOffersCubit extends BaseBloc<{ readonly hasError: boolean }> {
  constructor(
    private readonly commands: CommandService,
    private readonly hub: AghanimHubLaunchInteractor,
  ) {
    super({ hasError: false });
  }

  /** Opens the web hub, or else leaves the decision to the client. Never fails. */
  async onButtonClick(): Promise<void> {
    if (this.hub.isOpening) return;
    this.safeEmit({ hasError: false });
    try {
      if (!(await this.hub.openHubFromGame())) await this.commands.call('aghanimclick');
    } catch (error) {
      this.safeEmit({ hasError: true });
      this.addError(error);
    }
  }
}
