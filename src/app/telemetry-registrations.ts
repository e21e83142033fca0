/*
 * Tells the registry how to build the classes that log events, feed the measuring SDKs and take in
 * pushes. A list of tokens stands for the constructor's arguments in their order, and a function
 * is used where a key of the build, a closure or a further step is needed. Some lookups sit in
 * closures and wait until a call needs them, which keeps classes that depend on each other from
 * going round in circles. Building the metadata's interactor also ties clean-ups to the logout.
 */
import { AccountRepository } from '#core/account/account-repository.ts';
import { AghanimAuthLinkDomainService } from '#core/aghanim-auth/aghanim-auth-link-domain-service.ts';
import { AnalyticsDataCollectorInteractor } from '#core/analytics/analytics-data-collector-interactor.ts';
import { AnalyticsErrorParserInteractor } from '#core/analytics/analytics-error-parser-interactor.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsRepository } from '#core/analytics/analytics-repository.ts';
import { AnalyticsRoutingService } from '#core/analytics/analytics-routing-service.ts';
import { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import { AppMetadataInteractor } from '#core/analytics/app-metadata-interactor.ts';
import { FirebaseAppInstanceIdInteractor } from '#core/analytics/firebase-app-instance-id-interactor.ts';
import { AppsflyerInteractor } from '#core/appsflyer/appsflyer-interactor.ts';
import { AppsflyerSdkService } from '#core/appsflyer/appsflyer-sdk-service.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { DataSyncInteractor } from '#core/auth/data-sync-interactor.ts';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { BuildConfig } from '#core/build-config/build-config.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import { AppDatabase } from '#core/database/app-database.ts';
import { DeviceFingerprintService } from '#core/device-id/device-fingerprint-service.ts';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { InstallIdService } from '#core/device-id/install-id-service.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { LocalNotificationsService } from '#core/local-notifications/local-notifications-service.ts';
import { LanguagePrefRepository } from '#core/locale/language-pref-repository.ts';
import { PushDeviceRegistration } from '#core/push-notifications/push-device-registration.ts';
import { PushNotificationDeepLinkDomainService } from '#core/push-notifications/push-notification-deep-link-domain-service.ts';
import { PushNotificationsInteractor } from '#core/push-notifications/push-notifications-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import { UserXInteractor } from '#core/userx/userx-interactor.ts';
import { GameLifecycleInteractor } from '#game/core/bootstrap/game-lifecycle-interactor.ts';
import { ClientPlatformDomainService } from '#game/core/client-interaction/client-platform-domain-service.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { FirebaseAnalytics } from '#platform/firebase/firebase-analytics.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { FirebaseMessaging } from '#platform/firebase/firebase-messaging.ts';
import { PushNotificationDeepLinkRouterController } from './push-notification-deep-link-router-controller.ts';

/**
 * A variable that the build doesn't set gives an empty string and not the text "undefined". Spaces
 * around a value, as in " abc ", are cut off.
 */
const key = (name: string) => String(import.meta.env[name] ?? '').trim();

/** Analytics, the measuring SDKs and pushes. They hear of everything, so they are wired up here. */
export function registerTelemetry(it: Registry) {
  // Not constructed here: the instance belongs to FirebaseApp, and whoever asks for
  // FirebaseAnalytics gets that same one.
  it.singleton(FirebaseAnalytics, (get) => get(FirebaseApp).analytics);
  it.singleton(AnalyticsRoutingService, [FirebaseRemoteConfigCustom]);
  // Events go out through the anonymous client, while the account's requests and the registration
  // for pushes take the authorized one.
  it.lazySingleton(AnalyticsRepository, [
    FirebaseAnalytics,
    named.masterAnonymousDio,
    named.apiBaseUrl,
    AppDatabase,
  ]);
  it.lazySingleton(AnalyticsUserDataRepository, [SharedPrefsService]);
  // Gathers from eleven sources, so asking for it pulls in much of the app. That is why the
  // interactor below doesn't take it as a plain argument.
  it.lazySingleton(AnalyticsDataCollectorInteractor, [
    GameLifecycleInteractor,
    DeviceIdInteractor,
    InstallIdService,
    AppsflyerSdkService,
    AccountStoreRepository,
    AnalyticsUserDataRepository,
    ServerSelectRepository,
    CountryCodeRepository,
    DeviceFingerprintService,
    BuildConfig,
    named.platformName,
  ]);
  it.singleton(
    AnalyticsInteractor,
    (get) =>
      new AnalyticsInteractor(
        get(AnalyticsRepository),
        get(AnalyticsRoutingService),
        get(SharedPrefsService),
        // Looked up late: who knows the player logs events too.
        (own) => get(AnalyticsDataCollectorInteractor).collectData(own),
      ),
  );
  it.factory(AnalyticsErrorParserInteractor, [AnalyticsInteractor]);
  it.factory(FirebaseAppInstanceIdInteractor, [
    AccountStoreRepository,
    FirebaseAnalytics,
    AccountRepository,
  ]);
  // A function and not a list, because the logout hooks are set up together with the instance.
  // Until something asks for this class, these hooks aren't in place.
  it.singleton(AppMetadataInteractor, (get) => {
    const metadata = new AppMetadataInteractor(
      get(AccountStoreRepository),
      get(FirebaseApp),
      get(ClientPlatformDomainService),
    );
    // Two separate hooks: one clears the stored user data of the analytics, the other the metadata
    // of the instance just built.
    get(AuthRepository).onLogout(get(AnalyticsUserDataRepository).clearAll);
    get(AuthRepository).onLogout(() => metadata.clearAppMetadata());
    return metadata;
  });

  // The key comes from the build's environment and not from the registry, so a list of tokens
  // wouldn't do. The same goes for the two SDK classes further down.
  it.lazySingleton(
    AppsflyerSdkService,
    (get) => new AppsflyerSdkService(key('APPSFLYER_DEV_KEY'), get(named.flavor)),
  );
  it.lazySingleton(AppsflyerInteractor, [
    AppsflyerSdkService,
    AccountStoreRepository,
    AccountRepository,
    SharedPrefsService,
  ]);
  // All three values are those for Android, whatever the platform is. An unset one arrives as an
  // empty string.
  it.lazySingleton(TikTokInteractor, (get) => {
    const config = {
      appId: key('TIKTOK_STORE_APP_ID_ANDROID'),
      tiktokAppId: key('TIKTOK_APP_ID_ANDROID'),
      appSecret: key('TIKTOK_APP_SECRET_ANDROID'),
    };
    return new TikTokInteractor(config, get(named.flavor), get(SharedPrefsService));
  });
  it.lazySingleton(
    UserXInteractor,
    (get) =>
      new UserXInteractor(key('USERX_API_KEY'), get(named.flavor), get(AccountStoreRepository)),
  );
  // Gets four functions instead of four services. Each looks its service up when it is called, so
  // building this class builds none of them, and a step that isn't run doesn't wake its SDK.
  it.lazySingleton(
    DataSyncInteractor,
    (get) =>
      new DataSyncInteractor({
        syncUserId: () => get(UserXInteractor).syncUserId(),
        updateAttribution: () => get(AppsflyerInteractor).updateDataAfterAuth(),
        syncCachedEvents: () => get(AnalyticsRepository).syncCachedApiEvents(),
        syncAppInstanceId: () => get(FirebaseAppInstanceIdInteractor).sync(),
      }),
  );

  it.lazySingleton(FirebaseMessaging);
  it.lazySingleton(LocalNotificationsService, [SharedPrefsService, named.packageInfo]);
  // Both the push token's source and the player's token store go in here, along with language,
  // platform and version.
  it.lazySingleton(PushDeviceRegistration, [
    FirebaseMessaging,
    named.masterAuthorizedDio,
    named.pushNotificationsUrl,
    TokenStoreRepository,
    LanguagePrefRepository,
    named.platformName,
    named.versionName,
    named.localeName,
  ]);
  // Must stay a single shared instance: the interactor below and the router controller both get
  // it, and the controller listens to its deepLinkStream. With two instances, a path handed to one
  // wouldn't come out of the other.
  it.lazySingleton(PushNotificationDeepLinkDomainService);
  it.lazySingleton(PushNotificationsInteractor, [
    FirebaseMessaging,
    LocalNotificationsService,
    PushDeviceRegistration,
    AuthRepository,
    PushNotificationDeepLinkDomainService,
    AnalyticsInteractor,
  ]);
  // The order follows the constructor: links, hubLinks, router, screens, game. Registering doesn't
  // start it: its start method has to be called before any path is opened.
  it.lazySingleton(PushNotificationDeepLinkRouterController, [
    PushNotificationDeepLinkDomainService,
    AghanimAuthLinkDomainService,
    AppRouter,
    GameNavigationInteractor,
    GameLifecycleInteractor,
  ]);
}
