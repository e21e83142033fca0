/*
 * Tells the client which screens are open, as a list of paths from bottom to top.
 */
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class GameNavigationService extends ClientService {
  protected override readonly logSource = 'navigation';

  constructor(client: ClientInteraction) {
    super(client, 'navigation');
  }

  notifyStackChanged(paths: readonly string[]): Promise<void> {
    this.logDebug(`[navigation] onStackChanged: [${paths.join(', ')}]`);
    // The list is itself the single argument, so `/hud` and `/players` travel as
    // `[["/hud","/players"]]`.
    return this.callClient('onStackChanged', [paths]);
  }
}
