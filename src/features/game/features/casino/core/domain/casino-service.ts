import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

/** The base of what speaks to the client for one of the casino's games. */
export abstract class CasinoService extends ClientService {
  constructor(client: ClientInteraction) {
    super(client, 'casino');
  }

  /** Whether the call went out. A failure is reported here and never thrown. */
  protected call(method: string, args?: readonly number[]): Promise<boolean> {
    this.logDebug(`[casino] ${method}${args ? ` [${args.join(', ')}]` : ''}`);
    return this.tryCallClient(method, args);
  }
}
