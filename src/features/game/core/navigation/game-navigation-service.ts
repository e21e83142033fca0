import type { LogSource } from '../../../../core/log/log-source.ts';
import type { ClientInteraction } from '../client-interaction/client-interaction.ts';
import { ClientService } from '../client-interaction/client-service.ts';

export class GameNavigationService extends ClientService {
  constructor(client: ClientInteraction) {
    super(client, 'navigation');
  }

  protected override get logSource(): LogSource {
    return 'navigation';
  }

  notifyStackChanged(paths: readonly string[]): Promise<void> {
    this.logDebug(`[navigation] onStackChanged: [${paths.join(', ')}]`);
    return this.callClient('onStackChanged', [paths]);
  }
}
