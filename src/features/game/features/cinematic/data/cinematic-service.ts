/*
 * Reports the outcome of a cinematic to the client, translating the named result into the number
 * the client expects.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import {
  type CinematicRepository,
  type CinematicResult,
  cinematicResults,
} from '../domain/cinematic-session.ts';

export class CinematicService extends ClientService implements CinematicRepository {
  protected override readonly logSource = 'cinematic';

  constructor(client: PlayerClient) {
    super(client, 'cinematic');
  }

  sendResult(requestId: bigint, typeCode: number, result: CinematicResult): void {
    // The order is request, type, result code. The id stays a bigint, since a number would round
    // ids beyond 2^53.
    const args = [requestId, typeCode, cinematicResults[result]];
    this.logDebug(`[cinematic] onResult: [${args.join(', ')}]`);
    void this.callClient('onResult', args);
  }
}
