/*
 * Registers the classes that list, select and synchronise servers, and the one that measures their
 * latency. They are lazy singletons that share instances, such as the account store and the cache
 * of selected ids, through the registry.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import { AppDatabase } from '#core/database/app-database.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { HttpCacheService } from '#core/http/http-cache-service.ts';
import { TrustedHosts } from '#core/http/trusted-hosts.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { PingService } from './ping-service.ts';
import { SelectedServerDao } from './selected-server-dao.ts';
import { SelectedServerIdCache } from './selected-server-id-cache.ts';
import { ServerRepository } from './server-repository.ts';
import { ServerSelectRepository } from './server-select-repository.ts';
import { ServerSessionInteractor } from './server-session-interactor.ts';
import { ServerSyncInteractor } from './server-sync-interactor.ts';

export function registerServer(it: Registry) {
  // The two arguments that both repositories take first. `as const` keeps them a tuple, so their
  // types hold their positions when they are spread into the lists below.
  const backEnd = [named.masterAuthorizedDio, named.apiBaseUrl] as const;
  it.lazySingleton(SelectedServerDao, [AppDatabase]);
  // The cache takes a function instead of the DAO. The DAO is looked up when an id is asked for,
  // so building the cache does not yet need it.
  it.lazySingleton(
    SelectedServerIdCache,
    (get) => new SelectedServerIdCache((uid) => get(SelectedServerDao).getServerId(uid)),
  );
  it.lazySingleton(ServerRepository, [...backEnd, AccountStoreRepository, TrustedHosts]);
  it.lazySingleton(ServerSelectRepository, [
    ...backEnd,
    AccountStoreRepository,
    SelectedServerDao,
    SelectedServerIdCache,
    SharedPrefsService,
    HttpCacheService,
  ]);
  it.lazySingleton(ServerSyncInteractor, [
    ServerRepository,
    ServerSelectRepository,
    CountryCodeRepository,
    AccountStoreRepository,
  ]);
  it.lazySingleton(ServerSessionInteractor);
  it.lazySingleton(PingService);
}
