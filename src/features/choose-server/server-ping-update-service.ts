import { EMPTY, interval, mergeMap, type Observable } from 'rxjs';
import type { PingService } from '#core/server/ping-service.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';

export interface PingResult {
  serverId: number;
  /** Absent when it was not measured. */
  ping?: number;
}

/** Measures the servers that are online and have an API. */
export class ServerPingUpdateService {
  constructor(private readonly pings: PingService) {}

  async getPing({ serverId, isOnline, apiUrl }: ServerInfoEntity): Promise<PingResult> {
    return {
      serverId,
      ping: isOnline && apiUrl ? await this.pings.getHttpLatency(apiUrl) : undefined,
    };
  }

  /** One server every five seconds, round and round. */
  rotate(servers: readonly ServerInfoEntity[]): Observable<PingResult> {
    const pingable = servers.filter(({ isOnline, apiUrl }) => isOnline && apiUrl);
    if (pingable.length === 0) return EMPTY;
    return interval(5000).pipe(
      mergeMap((tick) => {
        const server = pingable[tick % pingable.length];
        return server ? this.getPing(server) : EMPTY;
      }),
    );
  }
}
