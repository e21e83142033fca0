import { SecureStorage } from '../../platform/storage/secure-storage.ts';
import type { Registry } from '../di/locator.ts';
import { named } from '../di/named.ts';
import { HttpCacheService } from '../http/http-cache-service.ts';
import { SharedPrefsService } from '../storage/shared-prefs-service.ts';
import { AccountStoreRepository } from './account-store-repository.ts';
import { AuthDatasource } from './auth-datasource.ts';
import { AuthRepository } from './auth-repository.ts';
import { TokenStoreRepository } from './token-store-repository.ts';

export function registerAuth(it: Registry) {
  it.lazySingleton(
    TokenStoreRepository,
    (get) => new TokenStoreRepository(get(SecureStorage), get(SharedPrefsService)),
  );
  it.lazySingleton(
    AccountStoreRepository,
    (get) => new AccountStoreRepository(get(SharedPrefsService), get(named.envType)),
  );
  it.lazySingleton(
    AuthDatasource,
    (get) => new AuthDatasource(get(named.masterAuthorizedDio), get(named.apiBaseUrl)),
  );
  it.preResolved(
    AuthRepository,
    (get) =>
      AuthRepository.getInstance(
        get(AuthDatasource),
        get(TokenStoreRepository),
        get(AccountStoreRepository),
        get(HttpCacheService),
      ),
    { dispose: (repository) => repository.dispose() },
  );
}
