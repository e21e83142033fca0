import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class PlayerMenuService extends ClientService {
  protected override readonly logSource = 'menu';

  constructor(client: ClientInteraction) {
    super(client, 'playerMenu');
  }

  onSectionClick(code: number): Promise<void> {
    this.logDebug(`[playerMenu] onSectionClick: [${code}]`);
    return this.callClient('onSectionClick', [code]);
  }

  navigateToCasino(): Promise<void> {
    this.logDebug('[playerMenu] navigateToCasino');
    return this.callClient('navigateToCasino');
  }
}
