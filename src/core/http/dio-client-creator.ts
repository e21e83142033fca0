/*
 * Builds a ready-to-use HTTP client for a given kind of caller: default headers and time-outs
 * first, then the chain of interceptors. `Dio` walks that one list from first to last for
 * requests, responses and failures alike, so a station's place decides what it sees in all three.
 * The token store, the response cache and the selected-server cache are handed in once and shared
 * by the clients made here. A log line about each new client is written on the side, without
 * delaying its creation.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import type { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import type { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { EndpointUrlProvider } from '#core/remote-config/endpoint-url-provider.ts';
import type { SelectedServerIdCache } from '#core/server/selected-server-id-cache.ts';
import { Dio } from './dio.ts';
import type { DioRetryConfig } from './dio-retry-config.ts';
import type { HttpCacheService } from './http-cache-service.ts';
import { ErrorMappingInterceptor } from './interceptors/error-mapping-interceptor.ts';
import { OmpServerHeaderInterceptor } from './interceptors/omp-server-header-interceptor.ts';
import {
  EndpointUrlOverrideInterceptor,
  ReferencesInterceptor,
  RequestIdInterceptor,
  TraceIdInterceptor,
} from './interceptors/request-interceptors.ts';
import { ResponseCacheInterceptor } from './interceptors/response-cache-interceptor.ts';
import { RetryInterceptor } from './interceptors/retry-interceptor.ts';
import { TokenInterceptor } from './interceptors/token-interceptor.ts';
import { TrafficLogger } from './interceptors/traffic-logger.ts';
import type { TalkerDioLoggerRemoteConfigService } from './talker-dio-logger-remote-config-service.ts';
import type { TrustedHosts } from './trusted-hosts.ts';

/** What every client tells of the build. */
export interface ClientIdentity {
  platformName: string;
  versionName: string;
  flavor: string;
  envType: string;
}

/**
 * In milliseconds. `Dio` gives the head of an answer the longer of the two and each piece of the
 * body the receive time: with connection 10000 and receive 30000, the head may take 30 seconds.
 */
export interface ClientTimeouts {
  connection: number;
  receive: number;
}

interface ClientKind {
  /**
   * Leaves out the token station only; the game server header is still set from the account store.
   */
  isAnonymous: boolean;
  /** Keeps answers and asks the back end whether they still hold. */
  isNeedSupportEtag?: boolean;
  /** For large downloads: no cache, no retries, no failure reports. */
  isStreaming?: boolean;
}

/** Makes the HTTP clients; the order of their interceptors decides, in both directions. */
export class DioClientCreator extends Loggable {
  constructor(
    private readonly identity: ClientIdentity,
    private readonly timeouts: ClientTimeouts,
    private readonly retries: DioRetryConfig,
    private readonly deviceId: Pick<DeviceIdInteractor, 'getDeviceId' | 'getPureDeviceId'>,
    private readonly accountStore: AccountStoreRepository,
    private readonly selectedServer: SelectedServerIdCache,
    private readonly tokens: TokenStoreRepository,
    private readonly trustedHosts: TrustedHosts,
    private readonly cache: HttpCacheService,
    private readonly endpoints: EndpointUrlProvider,
    private readonly trafficLog: TalkerDioLoggerRemoteConfigService,
  ) {
    super();
  }

  async makeDioClient({ isAnonymous, isNeedSupportEtag, isStreaming }: ClientKind): Promise<Dio> {
    void this.#logCreation(`isAnonymous=${isAnonymous} etag=${isNeedSupportEtag ?? false}`);
    // The header values are read once, here, so a client keeps the device ids it was made with. A
    // header of the same name on a single request replaces the default.
    const dio = new Dio({
      connectTimeout: this.timeouts.connection,
      receiveTimeout: isStreaming ? 60_000 : this.timeouts.receive,
      headers: {
        'X-Client': this.identity.platformName,
        'X-Client-Version': this.identity.versionName,
        'X-Client-Device-Id': this.deviceId.getDeviceId(),
        'X-Client-Pure-Device-Id': this.deviceId.getPureDeviceId(),
        'X-Client-Flavor': this.identity.flavor,
        'X-Client-Env': this.identity.envType,
      },
    });
    // Waits until the shared store is open. When the flag is unset or the store can't be opened,
    // the value is falsy and the chain simply has no cache station.
    const store = isNeedSupportEtag && (await this.cache.buildHttpCache());
    // Filled after construction because some stations need the client itself. The address override
    // stands first since the cache key is made from the final address. The cache stands before the
    // retries, so a stored answer ends the failure path before anything is sent again. Error
    // mapping follows the retries and reports only failures that come past them.
    dio.interceptors.push(
      new EndpointUrlOverrideInterceptor(this.endpoints),
      // Before the cache: a refused request deserves a new token rather than an old answer.
      ...(isAnonymous
        ? []
        : [new TokenInterceptor(this.tokens, () => getIt.get(AuthRepository), this.trustedHosts)]),
      ...(store ? [new ResponseCacheInterceptor(store)] : []),
      new OmpServerHeaderInterceptor(this.accountStore, this.selectedServer),
      new TraceIdInterceptor(),
      new RequestIdInterceptor(),
      new ReferencesInterceptor(dio),
      ...(isStreaming
        ? []
        : [new RetryInterceptor(dio, this.retries), new ErrorMappingInterceptor()]),
      new TrafficLogger(this.trafficLog.createSettings()),
    );
    return dio;
  }

  /** Nobody waits for it: the selection comes from the database, which the first screen doesn't need. */
  async #logCreation(kind: string): Promise<void> {
    const uid = this.accountStore.getAccountUuid();
    const serverId = uid ? await this.#selectedServerId(uid) : undefined;
    // An empty uid is shown as none, while a server id of 0 is still printed as 0.
    this.logInfo(
      `Dio client created: ${kind} uid=${uid || '<none>'} ompServerId=${serverId ?? '<none>'}`,
    );
  }

  /**
   * Turns a failed read into undefined, so that the creation line is still logged and the promise
   * nobody awaits doesn't reject for it.
   */
  async #selectedServerId(uid: string): Promise<number | undefined> {
    try {
      return await this.selectedServer.warmUp(uid);
    } catch (error) {
      this.logHandle(error, `Failed to read selected server at Dio creation (uid=${uid})`);
      return undefined;
    }
  }
}
