/*
 * Reports taps on a dialogue to the client under the npcDialogue name, with the dialogue's id and
 * whether the tap hit the dialogue itself. The call is logged first and not awaited.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class NpcDialogueService extends ClientService {
  protected override readonly logSource = 'npcDialogue';

  constructor(client: PlayerClient) {
    super(client, 'npcDialogue');
  }

  onTap(id: string, isOnDialogue: boolean): void {
    this.logInfo(`[NpcDialogueService] dialogue tapped: ${id}, isOnDialogue: ${isOnDialogue}`);
    void this.callClient('onTap', [id, isOnDialogue]);
  }
}
