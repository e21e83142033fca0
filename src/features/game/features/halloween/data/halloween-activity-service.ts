import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export type HalloweenActivity = `halloween${'Advent' | 'Anomalies' | 'Rating' | 'Shop'}`;

/** The calls of an activity that grants something; its namespace is its log source too. */
export class HalloweenActivityService extends ClientService {
  constructor(
    client: PlayerClient,
    protected override readonly logSource: HalloweenActivity,
  ) {
    super(client, logSource);
  }

  /** The arguments go in their order, their names only into the log. False when the call failed. */
  call(method: string, args?: Record<string, number | boolean>): Promise<boolean> {
    const named = Object.entries(args ?? {}).map(([name, value]) => ` ${name}=${value}`);
    this.logInfo(`${this.logSource}:${method}${named.join(',')}`);
    return this.tryCallClient(method, args && Object.values(args));
  }
}
