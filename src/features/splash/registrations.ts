/*
 * Tells the container how to build the splash feature: each class is registered with the keys of
 * what its constructor takes. The cubit draws on the four domain services and the notification
 * interactor registered before it, and the rest comes from registrations elsewhere. The arguments
 * are matched by position, so a list has to change together with its constructor.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { ApkIntegrityCheckInteractor } from '#core/apk-integrity-check/apk-integrity-check-interactor.ts';
import { AppsflyerSdkService } from '#core/appsflyer/appsflyer-sdk-service.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { DataSyncInteractor } from '#core/auth/data-sync-interactor.ts';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import { AppUpdateRepository } from '#features/app-update/app-update-repository.ts';
import { SplashApkUpdateDomainService } from './domain/splash-apk-update-domain-service.ts';
import { SplashBootstrapDomainService } from './domain/splash-bootstrap-domain-service.ts';
import { SplashGateDomainService } from './domain/splash-gate-domain-service.ts';
import { SplashNotificationPermissionInteractor } from './domain/splash-notification-permission-interactor.ts';
import { SplashPermissionsDomainService } from './domain/splash-permissions-domain-service.ts';
import { SplashCubit } from './presentation/splash-cubit.ts';

export function registerSplash(it: Registry) {
  // Named keys stand for plain values that have no class to be looked up by, such as the version
  // name and the flavor.
  it.factory(SplashGateDomainService, [
    AppUpdateRepository,
    AnalyticsInteractor,
    named.versionName,
    named.flavor,
  ]);
  it.factory(SplashBootstrapDomainService, [
    GameInitDataInteractor,
    ServerConfigRepository,
    CountryCodeRepository,
    AccountStoreRepository,
    TokenStoreRepository,
    AuthRepository,
    AppsflyerSdkService,
  ]);
  it.factory(SplashPermissionsDomainService, [
    AnalyticsInteractor,
    AppsflyerSdkService,
    TikTokInteractor,
  ]);
  // A factory, so that a cubit gets a service of its own. SplashCubit.close disposes of it, and a
  // shared one would then be of no use to the next cubit.
  it.factory(SplashApkUpdateDomainService, [
    ApkIntegrityCheckInteractor,
    AnalyticsInteractor,
    named.flavor,
    named.checkApk,
  ]);
  // The one lazy singleton here: it is built at the first request and then shared, unlike the
  // factories around it.
  it.lazySingleton(SplashNotificationPermissionInteractor, [
    AuthRepository,
    SharedPrefsService,
    FirebaseRemoteConfigCustom,
    AnalyticsInteractor,
  ]);
  // Ten keys in the order of the SplashCubit constructor, with the flavor string last. Two swapped
  // entries would hand the cubit the wrong object under a right name, and the failure would show
  // only when a method is called.
  it.factory(SplashCubit, [
    SplashGateDomainService,
    SplashPermissionsDomainService,
    SplashBootstrapDomainService,
    SplashApkUpdateDomainService,
    DataSyncInteractor,
    AppUpdateRepository,
    AnalyticsInteractor,
    SplashNotificationPermissionInteractor,
    BackgroundImageInteractor,
    named.flavor,
  ]);
}
