/*
 * Tells the game client that the list was opened and which player was tapped. Both calls go out
 * without being awaited, so a caller learns nothing of their outcome.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class PlayerListService extends ClientService {
  protected override readonly logSource = 'playerList';

  constructor(client: PlayerClient) {
    super(client, 'playerList');
  }

  onOpen(): void {
    this.logDebug('[playerList] call onOpen');
    void this.callClient('onOpen', []);
  }

  onClick(id: number): void {
    this.logDebug('[playerList] call onClick');
    void this.callClient('onClick', [id]);
  }
}
