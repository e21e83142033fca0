import { EMPTY, interval, map, mergeMap, type Observable, switchMap } from 'rxjs';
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

  /**
   * One server every five seconds, round and round, from the first of each new list. A measurement
   * outlasts its list: a refresh often falls on the very moment of one.
   */
  rotate(lists: Observable<readonly ServerInfoEntity[]>): Observable<PingResult> {
    return lists.pipe(
      map((servers) => servers.filter(({ isOnline, apiUrl }) => isOnline && apiUrl)),
      switchMap((servers) => interval(5000).pipe(map((tick) => servers[tick % servers.length]))),
      mergeMap((server) => (server ? this.getPing(server) : EMPTY)),
    );
  }
}
