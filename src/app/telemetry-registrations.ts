
const key = (name: string) => String(import.meta.env[name] ?? '').trim();

/** Analytics, the measuring SDKs and pushes. They hear of everything, so they are wired up here. */
export function registerTelemetry(it: Registry) {
  it.singleton(FirebaseAnalytics, (get) => get(FirebaseApp).analytics);
  it.singleton(AnalyticsRoutingService, [FirebaseRemoteConfigCustom]);
  it.lazySingleton(AnalyticsRepository, [FirebaseAnalytics, named.masterAnonymousDio, named.apiBaseUrl, AppDatabase]);
  it.lazySingleton(AnalyticsUserDataRepository, [SharedPrefsService]);
  it.lazySingleton(AnalyticsDataCollectorInteractor, [GameLifecycleInteractor, DeviceIdInteractor, InstallIdService, AppsflyerSdkService, AccountStoreRepository, AnalyticsUserDataRepository, ServerSelectRepository, CountryCodeRepository, DeviceFingerprintService, BuildConfig, named.platformName]);
  it.singleton(
    AnalyticsInteractor,
    (get) =>
      new AnalyticsInteractor(get(AnalyticsRepository), get(AnalyticsRoutingService), get(SharedPrefsService),
        // Looked up late: who knows the player logs events too.
        (own) => get(AnalyticsDataCollectorInteractor).collectData(own),
      ),
  );
  it.factory(AnalyticsErrorParserInteractor, [AnalyticsInteractor]);
  it.factory(FirebaseAppInstanceIdInteractor, [AccountStoreRepository, FirebaseAnalytics, AccountRepository]);
  it.singleton(AppMetadataInteractor, (get) => {
    const metadata = new AppMetadataInteractor(get(AccountStoreRepository), get(FirebaseApp), get(ClientPlatformDomainService));
    get(AuthRepository).onLogout(get(AnalyticsUserDataRepository).clearAll);
    get(AuthRepository).onLogout(() => metadata.clearAppMetadata());
    return metadata;
  });

  it.lazySingleton(AppsflyerSdkService, (get) => new AppsflyerSdkService(key('APPSFLYER_DEV_KEY'), get(named.flavor)));
  it.lazySingleton(AppsflyerInteractor, [AppsflyerSdkService, AccountStoreRepository, AccountRepository, SharedPrefsService]);
  it.lazySingleton(TikTokInteractor, (get) => {
    const config = { appId: key('TIKTOK_STORE_APP_ID_ANDROID'), tiktokAppId: key('TIKTOK_APP_ID_ANDROID'), appSecret: key('TIKTOK_APP_SECRET_ANDROID') };
    return new TikTokInteractor(config, get(named.flavor), get(SharedPrefsService));
  });
  it.lazySingleton(UserXInteractor, (get) => new UserXInteractor(key('USERX_API_KEY'), get(named.flavor), get(AccountStoreRepository)));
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
  it.lazySingleton(PushDeviceRegistration, [FirebaseMessaging, named.masterAuthorizedDio, named.pushNotificationsUrl, TokenStoreRepository, LanguagePrefRepository, named.platformName, named.versionName, named.localeName]);
  it.lazySingleton(PushNotificationDeepLinkDomainService);
  it.lazySingleton(PushNotificationsInteractor, [FirebaseMessaging, LocalNotificationsService, PushDeviceRegistration, AuthRepository, PushNotificationDeepLinkDomainService, AnalyticsInteractor]);
  it.lazySingleton(PushNotificationDeepLinkRouterController, [PushNotificationDeepLinkDomainService, AghanimAuthLinkDomainService, AppRouter, GameNavigationInteractor, GameLifecycleInteractor]);
}
