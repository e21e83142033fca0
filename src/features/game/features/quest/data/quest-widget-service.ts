import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class QuestWidgetService extends ClientService {
  protected override readonly logSource = 'quests';

  constructor(client: ClientInteraction) {
    super(client, 'questWidget');
  }

  click(): Promise<void> {
    this.logInfo('Quest widget clicked');
    return this.callClient('click');
  }
}
