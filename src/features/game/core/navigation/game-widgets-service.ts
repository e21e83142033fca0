/*
 * Sends `game:onWidgetsToggle` to the client with a single boolean, true for visible. It compares
 * nothing itself; `GameNavigationInteractor` calls it only when the value flips.
 */
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class GameWidgetsService extends ClientService {
  protected override readonly logSource = 'hud';

  constructor(client: ClientInteraction) {
    super(client, 'game');
  }

  /** Shows or hides the controls that the client itself draws. */
  gameHUDWidgetsToggle(isVisible: boolean): Promise<void> {
    return this.callClient(
      'onWidgetsToggle',
      [isVisible],
      '[HudService] [game] error onWidgetsToggle',
    );
  }
}
