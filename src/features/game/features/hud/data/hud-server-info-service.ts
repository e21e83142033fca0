/*
 * Holds the latest player details from the client and publishes them as a stream. A new subscriber
 * gets the current value at once, since a BehaviorSubject replays it.
 */
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

export interface HudServerInfoEntity {
  readonly username: string;
  /** -1 is none. */
  readonly playerId: number;
  readonly clientVersion: string;
}

/**
 * Both the starting value and what reset goes back to, so listeners get an entity and not
 * undefined.
 */
const empty: HudServerInfoEntity = { username: '', playerId: -1, clientVersion: '' };

/** Who the player is on the game's server, as the client last told it. */
export class HudServerInfoService extends Loggable {
  protected override readonly logSource = 'serverInfo';
  readonly #info = new BehaviorSubject(empty);

  readonly serverInfoStream = this.#info.asObservable();

  refreshServerInfo(info: HudServerInfoEntity): void {
    this.logDebug(`[serverInfo] refreshServerInfo: ${info.username}, ${info.playerId}`);
    this.#info.next(info);
  }

  reset(): void {
    this.#info.next(empty);
  }

  dispose(): void {
    this.#info.complete();
  }
}
