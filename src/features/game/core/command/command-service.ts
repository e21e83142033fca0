import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/** Asks the client to do what a player could also type as a command. */
export class CommandService extends ClientService {
  protected override readonly logSource = 'command';

  constructor(client: PlayerClient) {
    super(client, 'command');
  }

  call(name: string): Promise<void> {
    this.logDebug(`[command] call: ${name}`);
    return this.callClient('call', [name]);
  }
}
