import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class DeathService extends ClientService {
  constructor(client: ClientInteraction) {
    super(client, 'death');
  }

  /** Whether the client was told. */
  send(method: 'onCallAmbulance' | 'onHospitalRespawn' | 'onTutorialClosed'): Promise<boolean> {
    this.logInfo(`death:${method}`);
    return this.tryCallClient(method);
  }
}
