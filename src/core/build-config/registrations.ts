/*
 * Makes the build configuration and its single values available through the locator. The package
 * info and device id are registered first, the configuration is built from the package info and
 * the build definitions, and the named tokens then read from that configuration. Consumers can
 * thus ask for one value without knowing `BuildConfig`. Some tokens ignore the configuration and
 * hold fixed picture paths or what the browser reports.
 */
import type { Named, Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { FileUrlProvider } from '#core/remote-config/file-url-provider.ts';
import { loadPackageInfo } from '#platform/device/package-info.ts';
import { loadUdid } from '#platform/device/udid.ts';
import { BuildConfig, buildConfigOf } from './build-config.ts';

const authBackground = 'assets/images_flavor/direct/auth_bg.webp';
/**
 * The order counts: the first picture is also the default background while the game loads.
 */
const loadingBackgrounds = [
  'assets/images_flavor/direct/load_game_bg.webp',
  'assets/images_flavor/direct/load_game_bg_4.webp',
  'assets/images_flavor/direct/load_game_bg_3.webp',
  'assets/images_flavor/direct/load_game_bg_2.webp',
] as const;

export function registerBuildConfig(it: Registry) {
  // `buildConfigOf` takes the package info as a ready value, so it has to be resolved before
  // anything asks for the configuration.
  it.preResolved(named.packageInfo, loadPackageInfo);
  it.preResolved(named.udid, loadUdid);
  it.lazySingleton(BuildConfig, (get) =>
    buildConfigOf(get(named.packageInfo), import.meta.env.BUILD_DEFINITIONS),
  );

  // Ties a token to one reading of the configuration. The getter runs when the locator resolves
  // the token, and it fetches `BuildConfig` through the locator, so these tokens agree with each
  // other.
  const value = <T>(token: Named<T>, read: (config: BuildConfig) => T) =>
    it.singleton(token, (get) => read(get(BuildConfig)));
  value(named.isDev, (config) => config.isDebug);
  // The exact opposite of `isDev`, so one of the two holds in any build.
  value(named.isRelease, (config) => !config.isDebug);
  value(named.isPlay, (config) => config.settings.isPlay);
  value(named.isDefaultUtm, (config) => config.settings.isDefaultUtm);
  value(named.checkApk, (config) => config.settings.checkApk);
  value(named.checkAppUpdate, (config) => config.settings.checkAppUpdate);
  value(named.checkGameUpdate, (config) => config.settings.checkGameUpdate);
  value(named.checkMultiplayer, (config) => config.settings.checkMultiplayer);
  value(named.versionCode, (config) => config.versionCode);
  value(named.versionName, (config) => config.versionName);
  value(named.flavor, (config) => config.flavor);
  value(named.envType, (config) => config.cacheEnvType);
  // The same value as `envType` under a second token; a change to one reading has to be made to
  // the other as well.
  value(named.cacheEnvType, (config) => config.cacheEnvType);
  // Fixed for all flavors, and independent of `platformType`, which differs between the direct and
  // the market builds.
  value(named.platformName, () => 'android');
  value(named.platformType, (config) => config.platformType);
  // Underscores replace all the hyphens of the browser's language tag: 'en-US' becomes 'en_US' and
  // 'zh-Hant-TW' becomes 'zh_Hant_TW'.
  value(named.localeName, () => navigator.language.replaceAll('-', '_'));
  value(named.utm, (config) => config.settings.utm);
  value(named.connectionTimeout, (config) => config.settings.connectionTimeout);
  value(named.receiveTimeout, (config) => config.settings.receiveTimeout);
  value(named.retryCount, (config) => config.settings.retryCount);
  value(named.retryDelaysMs, (config) => config.settings.retryDelaysMs);
  value(named.maxRetryTotalMs, (config) => config.settings.maxRetryTotalMs);
  value(named.apiBaseUrl, (config) => config.settings.apiUrl);
  value(named.shopUrl, (config) => config.shopUrl);
  value(named.branchCacheUrl, (config) => config.settings.branchCacheUrl);
  value(named.pushNotificationsUrl, (config) => config.settings.pushNotificationsUrl);
  // Comes from the provider and not straight from `settings.fileUrl`, so whoever needs the address
  // of the files should ask for this token.
  it.singleton(named.fileUrl, (get) => get(FileUrlProvider).fileUrl);

  // The sign-in, main and splash screens share one picture; replacing the constant changes all
  // three.
  value(named.defaultAuthBackground, () => authBackground);
  value(named.defaultMainBackground, () => authBackground);
  value(named.defaultSplashBackground, () => authBackground);
  value(named.defaultLoadingGameBackground, () => loadingBackgrounds[0]);
  value(named.defaultLoadingFilesBackgrounds, () => loadingBackgrounds);
  value(named.defaultGameScreenBackground, () => 'assets/images/shop/shop_background_default.webp');
  value(named.dialogBackground, () => 'assets/images/dlg_bg.webp');
  value(named.defaultSpawnBackground, () => 'assets/images/spawn_background.webp');
  value(named.velnoPassBackground, () => 'assets/images/halloween/halloween_bg_pattern.webp');
  // The paths come without keys, so a reader can tell the pictures apart by position alone: free
  // slots, premium slots, then the frame.
  value(named.velnoPassRewardSlots, () => [
    'assets/images/velno_pass/active_reward_slot.webp',
    'assets/images/velno_pass/claimed_reward_slot.webp',
    'assets/images/velno_pass/inactive_reward_slot.webp',
    'assets/images/velno_pass/premium_active_reward_slot.webp',
    'assets/images/velno_pass/premium_claimed_reward_slot.webp',
    'assets/images/velno_pass/premium_inactive_reward_slot.webp',
    'assets/images/velno_pass/velno_pass_rewards_frame.webp',
  ]);
}
