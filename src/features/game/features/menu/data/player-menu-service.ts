/*
 * Sends the menu's actions to the client over the playerMenu channel. Failures are left to the
 * caller through the returned promise.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class PlayerMenuService extends ClientService {
  protected override readonly logSource = 'menu';

  constructor(client: PlayerClient) {
    super(client, 'playerMenu');
  }

  /**
   * The code is a section's clientCode from the menu's rules, such as 4 for contacts.
   */
  onSectionClick(code: number): Promise<void> {
    this.logDebug(`[playerMenu] onSectionClick: [${code}]`);
    return this.callClient('onSectionClick', [code]);
  }

  navigateToCasino(): Promise<void> {
    this.logDebug('[playerMenu] navigateToCasino');
    return this.callClient('navigateToCasino');
  }
}
