import type { LogSource } from '../../../../../core/log/log-source.ts';
import type { ClientInteraction } from '../../../core/client-interaction/client-interaction.ts';
import { ClientService } from '../../../core/client-interaction/client-service.ts';

/** Asks the client to do what a player could also type as a command. */
export class CommandService extends ClientService {
  constructor(client: ClientInteraction) {
    super(client, 'command');
  }

  protected override get logSource(): LogSource {
    return 'command';
  }

  call(name: string): Promise<void> {
    this.logDebug(`[command] call: ${name}`);
    return this.callClient('call', [name]);
  }
}
