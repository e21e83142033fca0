import { concat, defer, interval, mergeMap, type Observable } from 'rxjs';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { GamePingRemoteConfig } from '#core/remote-config/remote-settings.ts';
import { StreamRequestManager } from '#core/request-manager/stream-request-manager.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/** In milliseconds; the client doesn't always know it. */
export type Ping = number | undefined;

const { gamePingRequestIntervalSec, gamePingResponseTimeoutSec } = GamePingRemoteConfig;

/** Asks the client for its ping to the game server; the answer comes as a call of its own. */
export class GamePingInteractor extends ClientService {
  protected override readonly logSource = 'ping';

  /** There is one ping to ask for, so all requests have the same key. */
  readonly #requests = new StreamRequestManager<0, Ping>();

  constructor(
    client: PlayerClient,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
  ) {
    super(client, 'ping');
  }

  requestPing(): Promise<Ping> {
    return this.#requests.request(0, () => this.#sendRequest(), {
      tag: 'GamePingInteractor',
      fallback: undefined,
      timeLimit: gamePingResponseTimeoutSec(this.remoteConfig) * 1000,
    });
  }

  /** Asks at once and then again and again. */
  watchPing(): Observable<Ping> {
    const period = gamePingRequestIntervalSec(this.remoteConfig) * 1000;
    const ping = defer(() => this.requestPing());
    return concat(ping, interval(period).pipe(mergeMap(() => ping)));
  }

  /** @param milliseconds are negative when the ping is unknown. */
  onPingReceived(milliseconds: number): void {
    const ping = milliseconds < 0 ? undefined : milliseconds;
    this.logDebug(`[GamePingInteractor] ping:update -> ${ping ?? 'unavailable'}`);
    this.#requests.completeRequest(0, ping);
  }

  dispose(): void {
    this.#requests.dispose();
  }

  #sendRequest(): Promise<void> {
    this.logDebug('[GamePingService] call ping:get');
    return this.callClient('get', undefined, '[GamePingService] error requesting ping');
  }
}
