/*
 * Reports a tap on the quest tracker to the client, under the same questWidget name by which the
 * client's own calls come in.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class QuestWidgetService extends ClientService {
  protected override readonly logSource = 'quests';

  constructor(client: PlayerClient) {
    super(client, 'questWidget');
  }

  click(): Promise<void> {
    this.logInfo('Quest widget clicked');
    return this.callClient('click');
  }
}
