import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { HttpCacheService } from '#core/http/http-cache-service.ts';
import { PushDeviceRegistration } from '#core/push-notifications/push-device-registration.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { AccountStoreRepository } from './account-store-repository.ts';
import { AuthDatasource } from './auth-datasource.ts';
import { AuthRepository } from './auth-repository.ts';
import { LogoutInteractor } from './logout-interactor.ts';
import { TokenStoreRepository } from './token-store-repository.ts';

export function registerAuth(it: Registry) {
  it.lazySingleton(TokenStoreRepository, [
    SecureStorage,
    SharedPrefsService,
    AccountStoreRepository,
  ]);
  it.lazySingleton(AccountStoreRepository, [SharedPrefsService, named.envType]);
  it.lazySingleton(AuthDatasource, [named.masterAuthorizedDio, named.apiBaseUrl]);
  it.preResolved(AuthRepository, (get) =>
    AuthRepository.getInstance(
      get(AuthDatasource),
      get(TokenStoreRepository),
      get(AccountStoreRepository),
      get(HttpCacheService),
    ),
  );
  it.factory(LogoutInteractor, [AuthRepository, PushDeviceRegistration]);
}
