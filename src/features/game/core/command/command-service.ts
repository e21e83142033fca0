import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

/** Asks the client to do what a player could also type as a command. */
export class CommandService extends ClientService {
  protected override readonly logSource = 'command';

  constructor(client: ClientInteraction) {
    super(client, 'command');
  }

  call(name: string): Promise<void> {
    this.logDebug(`[command] call: ${name}`);
    return this.callClient('call', [name]);
  }
}
