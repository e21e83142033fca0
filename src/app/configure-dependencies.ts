/*
 * Collects the registration functions of the core, the features, the game and the app itself, and
 * runs them through one build of the shared locator. The Firebase app is the one instance that
 * comes from outside: the caller creates it first and hands it over. The returned promise is that
 * of the build, so callers must await it before they ask the locator for instances, and a failed
 * build reaches them as a rejection. A module that is to be found through the locator needs its
 * function in this list.
 */
import { registerAccount } from '#core/account/registrations.ts';
import { registerAghanimAuth } from '#core/aghanim-auth/registrations.ts';
import { registerApkIntegrityCheck } from '#core/apk-integrity-check/registrations.ts';
import { registerAuth } from '#core/auth/registrations.ts';
import { registerBackgroundImage } from '#core/background-image/registrations.ts';
import { registerBuildConfig } from '#core/build-config/registrations.ts';
import { registerCharacter } from '#core/character/registrations.ts';
import { registerCountry } from '#core/country/registrations.ts';
import { registerDatabase } from '#core/database/registrations.ts';
import { registerDebug } from '#core/debug/registrations.ts';
import { registerDeviceId } from '#core/device-id/registrations.ts';
import { registerDeviceServices } from '#core/device-services/registrations.ts';
import { getIt } from '#core/di/get-it.ts';
import { registerFeatureFlags } from '#core/feature-flags/registrations.ts';
import { registerFiles } from '#core/files/registrations.ts';
import { forgetPlayerAtSignOut, registerGameInitData } from '#core/game-init-data/registrations.ts';
import { registerHaptic } from '#core/haptic/registrations.ts';
import { registerHttp } from '#core/http/registrations.ts';
import { registerImage } from '#core/image/registrations.ts';
import { registerInAppPurchase } from '#core/in-app-purchase/registrations.ts';
import { registerLaunchUrl } from '#core/launch-url/registrations.ts';
import { registerLocale } from '#core/locale/registrations.ts';
import { registerLog } from '#core/log/registrations.ts';
import { registerNetwork } from '#core/network/registrations.ts';
import { registerPerformance } from '#core/performance/registrations.ts';
import { registerRemoteConfig } from '#core/remote-config/registrations.ts';
import { registerServer } from '#core/server/registrations.ts';
import { registerServerConfig } from '#core/server-config/registrations.ts';
import { registerStorage } from '#core/storage/registrations.ts';
import { registerAppUpdate } from '#features/app-update/registrations.ts';
import { registerSignIn } from '#features/auth/registrations.ts';
import { registerChooseServer } from '#features/choose-server/registrations.ts';
import { registerSplash } from '#features/splash/registrations.ts';
import { registerGame } from '#game/registrations.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { registerApp } from './registrations.ts';
import { registerTelemetry } from './telemetry-registrations.ts';

/** Builds the service locator: every eager instance exists when it completes. */
export function configureDependencies(firebase: FirebaseApp): Promise<void> {
  // The list goes from the ground up: the Firebase app, log, storage and configuration come first,
  // the core services follow, and the game, the features and the app's own registrations close it.
  // Keep a new entry behind those whose instances it builds on. The first entry is written inline
  // because its factory merely returns the instance that was passed in. The entry
  // forgetPlayerAtSignOut comes from the same module as registerGameInitData and stands right
  // behind it.
  return getIt.build(
    (it) => it.singleton(FirebaseApp, () => firebase),
    registerLog,
    registerStorage,
    registerDatabase,
    registerBuildConfig,
    registerRemoteConfig,
    registerNetwork,
    registerPerformance,
    registerTelemetry,
    registerLaunchUrl,
    registerDeviceId,
    registerServer,
    registerCharacter,
    registerHttp,
    registerAuth,
    registerAccount,
    registerServerConfig,
    registerInAppPurchase,
    registerAghanimAuth,
    registerCountry,
    registerDebug,
    registerDeviceServices,
    registerFeatureFlags,
    registerGameInitData,
    forgetPlayerAtSignOut,
    registerLocale,
    registerHaptic,
    registerImage,
    registerBackgroundImage,
    registerFiles,
    registerApkIntegrityCheck,
    registerGame,
    registerAppUpdate,
    registerSplash,
    registerSignIn,
    registerChooseServer,
    registerApp,
  );
}
