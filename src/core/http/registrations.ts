/*
 * Tells the container how to build the HTTP layer: the settings of its log, its cache, the hosts
 * that may see the token, and the clients themselves. Addresses, timeouts and retry values come
 * from named entries, which have to be registered elsewhere. The three clients differ only in the
 * options they pass to `DioClientCreator`.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { EndpointUrlProvider } from '#core/remote-config/endpoint-url-provider.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { SelectedServerIdCache } from '#core/server/selected-server-id-cache.ts';
import { DioClientCreator } from './dio-client-creator.ts';
import { DioRetryConfig } from './dio-retry-config.ts';
import { HttpCacheService } from './http-cache-service.ts';
import { TalkerDioLoggerRemoteConfigService } from './talker-dio-logger-remote-config-service.ts';
import { TrustedHosts } from './trusted-hosts.ts';

export function registerHttp(it: Registry) {
  it.singleton(TalkerDioLoggerRemoteConfigService, [FirebaseRemoteConfigCustom]);
  it.lazySingleton(HttpCacheService);
  // `TokenInterceptor` adds the access token only for hosts in this list, and refreshes it on a
  // 401 only for them. A back end that needs the token but is missing here would get its requests
  // without it. Only the host with its port counts, so the path of an address makes no difference.
  it.lazySingleton(
    TrustedHosts,
    (get) =>
      new TrustedHosts([
        get(named.apiBaseUrl),
        get(named.shopUrl),
        get(named.pushNotificationsUrl),
      ]),
  );
  // The services are passed by position, so their order must follow the constructor. In the retry
  // values the delays belong to the attempts in turn, the last one serving all further attempts,
  // and a total of 0 or less means no limit of time.
  it.factory(
    DioClientCreator,
    (get) =>
      new DioClientCreator(
        {
          platformName: get(named.platformName),
          versionName: get(named.versionName),
          flavor: get(named.flavor),
          envType: get(named.envType),
        },
        { connection: get(named.connectionTimeout), receive: get(named.receiveTimeout) },
        new DioRetryConfig(
          get(named.retryCount),
          get(named.retryDelaysMs),
          get(named.maxRetryTotalMs),
        ),
        get(DeviceIdInteractor),
        get(AccountStoreRepository),
        get(SelectedServerIdCache),
        get(TokenStoreRepository),
        get(TrustedHosts),
        get(HttpCacheService),
        get(EndpointUrlProvider),
        get(TalkerDioLoggerRemoteConfigService),
      ),
  );
  // Of the three clients, this one alone streams and does not ask for ETag support.
  it.preResolved(named.downloadDio, (get) =>
    get(DioClientCreator).makeDioClient({ isAnonymous: true, isStreaming: true }),
  );
  // The only client here that is not anonymous; otherwise its options equal those of the next one.
  it.preResolved(named.masterAuthorizedDio, (get) =>
    get(DioClientCreator).makeDioClient({ isAnonymous: false, isNeedSupportEtag: true }),
  );
  it.preResolved(named.masterAnonymousDio, (get) =>
    get(DioClientCreator).makeDioClient({ isAnonymous: true, isNeedSupportEtag: true }),
  );
}
