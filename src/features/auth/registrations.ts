/*
 * Tells the locator how to build what sign-in needs. The two provider repositories are lazy
 * singletons, while the bloc that uses them is registered as a factory, so its state is not tied
 * to one shared instance.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import { AppMetadataInteractor } from '#core/analytics/app-metadata-interactor.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { DataSyncInteractor } from '#core/auth/data-sync-interactor.ts';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { GooglePlayServicesRepository } from '#core/device-services/google-play-services-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import { FacebookAuthRepository } from './data/facebook-auth-repository.ts';
import { GoogleIdAuthRepository } from './data/google-id-auth-repository.ts';
import { AuthBloc } from './presentation/auth-bloc.ts';

export function registerSignIn(it: Registry) {
  it.lazySingleton(GoogleIdAuthRepository, [GooglePlayServicesRepository]);
  it.lazySingleton(FacebookAuthRepository);
  // The array carries no parameter names, so its order has to stay in step with the constructor of
  // AuthBloc. The last entry is a named key instead of a class, because a plain flag has no class
  // to be looked up by.
  it.factory(AuthBloc, [
    AuthRepository,
    GoogleIdAuthRepository,
    FacebookAuthRepository,
    DeviceIdInteractor,
    AnalyticsInteractor,
    DataSyncInteractor,
    AnalyticsUserDataRepository,
    AppMetadataInteractor,
    TikTokInteractor,
    named.isDev,
  ]);
}
