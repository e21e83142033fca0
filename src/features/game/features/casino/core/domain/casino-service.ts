import { Loggable } from '#core/log/loggable.ts';
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientInteractionNonFatalException } from '#game/core/client-interaction/exceptions.ts';

/** The base of what speaks to the client for one of the casino's games. */
export abstract class CasinoService extends Loggable {
  constructor(private readonly client: ClientInteraction) {
    super();
  }

  /** Whether the call went out. A failure is reported here and never thrown. */
  protected async call(method: string, args?: readonly number[]): Promise<boolean> {
    this.logDebug(`[casino] ${method}${args ? ` [${args.join(', ')}]` : ''}`);
    try {
      await this.client.callMethod(`casino:${method}`, args);
      return true;
    } catch (error) {
      this.logHandle(
        new ClientInteractionNonFatalException(error, 'casino', method),
        `[casino] error ${method}`,
      );
      return false;
    }
  }
}
