import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class NpcDialogueService extends ClientService {
  protected override readonly logSource = 'npcDialogue';

  constructor(client: ClientInteraction) {
    super(client, 'npcDialogue');
  }

  onTap(id: string, isOnDialogue: boolean): void {
    this.logInfo(`[NpcDialogueService] dialogue tapped: ${id}, isOnDialogue: ${isOnDialogue}`);
    void this.callClient('onTap', [id, isOnDialogue]);
  }
}
