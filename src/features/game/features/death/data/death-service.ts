/*
 * Sends the death feature's messages to the client, logging each one first. The boolean result
 * lets a caller allow another attempt after a failed call.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class DeathService extends ClientService {
  constructor(client: PlayerClient) {
    super(client, 'death');
  }

  /** Whether the client was told. */
  send(method: 'onCallAmbulance' | 'onHospitalRespawn' | 'onTutorialClosed'): Promise<boolean> {
    this.logInfo(`death:${method}`);
    return this.tryCallClient(method);
  }
}
