import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/** The base of what speaks to the client for one of the casino's games. */
export abstract class CasinoService extends ClientService {
  constructor(client: PlayerClient) {
    super(client, 'casino');
  }

  /** Whether the call went out. A failure is reported here and never thrown. */
  protected call(method: string, args?: readonly number[]): Promise<boolean> {
    this.logDebug(`[casino] ${method}${args ? ` [${args.join(', ')}]` : ''}`);
    return this.tryCallClient(method, args);
  }
}
