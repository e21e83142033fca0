import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

/** Tells the running client which content to play on. */
export class GameModeService extends ClientService {
  protected override readonly logSource = 'game';

  constructor(client: ClientInteraction) {
    super(client, 'game');
  }

  requestModeChange(map: string): Promise<void> {
    this.logInfo(`[game] requestModeChange [${map}]`);
    return this.#call('requestModeChange', [map]);
  }

  onFullCacheReady(): Promise<void> {
    this.logInfo('[game] onFullCacheReady');
    return this.#call('onFullCacheReady');
  }

  #call(method: string, args?: readonly string[]): Promise<void> {
    return this.callClient(method, args, `[GameModeService] error ${method}`);
  }
}
