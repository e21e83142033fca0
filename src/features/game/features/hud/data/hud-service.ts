import type { LogSource } from '../../../../../core/log/log-source.ts';
import type { ClientInteraction } from '../../../core/client-interaction/client-interaction.ts';
import { ClientService } from '../../../core/client-interaction/client-service.ts';

export class HudService extends ClientService {
  constructor(client: ClientInteraction) {
    super(client, 'game');
  }

  protected override get logSource(): LogSource {
    return 'hud';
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
