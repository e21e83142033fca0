/*
 * Sends the hub's calls to the client, each with one optional id, and logs them first.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class HalloweenHubService extends ClientService {
  protected override readonly logSource = 'halloweenHub';

  constructor(client: PlayerClient) {
    super(client, 'halloweenHub');
  }

  call(method: 'onOpen' | 'onTabOpen' | 'requestInfo' | 'onAction', id?: number): Promise<void> {
    this.logDebug(`[halloweenHub] ${method}${id === undefined ? '' : `: [${id}]`}`);
    // Compared with undefined, not by truth, so an id of 0 is still sent as `[0]`.
    return this.callClient(method, id === undefined ? undefined : [id]);
  }
}
