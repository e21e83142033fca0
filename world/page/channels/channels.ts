/*
 * Builds the table that leads from a channel's name to the methods answering on it. Some entries
 * are constant objects that need nothing from the page. The others are built on each call of
 * `channels` and keep hold of the device, telemetry or client parts passed in, so they work on the
 * caller's own objects and not on copies.
 */
import type { GameClient } from '../client/game-client.ts';
import type { Scene } from '../client/scene.ts';
import type { Device } from '../device.ts';
import type { Telemetry } from '../telemetry.ts';
import { androidId } from './android-id.ts';
import { client } from './client.ts';
import { deviceInfo } from './device-info.ts';
import { firebaseAnalytics } from './firebase-analytics.ts';
import { firebaseCore } from './firebase-core.ts';
import { firebaseCrashlytics } from './firebase-crashlytics.ts';
import { firebasePerformance } from './firebase-performance.ts';
import { firebaseRemoteConfig } from './firebase-remote-config.ts';
import { imeInsets } from './ime-insets.ts';
import type { Methods } from './methods.ts';
import { packageInfo } from './package-info.ts';
import { permissions } from './permissions.ts';
import { systemUi } from './system-ui.ts';
import { udid } from './udid.ts';
import { urlLauncher } from './url-launcher.ts';

/** What the channels work on. */
interface Parts {
  /**
   * Remote config asks it for a connection before a fetch; permissions are read from its state and
   * written back.
   */
  device: Device;
  gameClient: GameClient;
  /**
   * The `client` channel adds to this very set, so its owner sees the new paths.
   */
  libraries: Set<string>;
  scene: Scene;
  telemetry: Telemetry;
}

/** Every method channel that the device answers. */
export const channels = (parts: Parts): Record<string, Methods> => ({
  android_id: androidId,
  'brenlow/ime_insets/config': imeInsets,
  client: client(parts),
  device_info: deviceInfo,
  'firebase/analytics': firebaseAnalytics(parts.telemetry),
  'firebase/core': firebaseCore,
  'firebase/crashlytics': firebaseCrashlytics(parts.telemetry),
  'firebase/performance': firebasePerformance(parts.telemetry),
  'firebase/remote_config': firebaseRemoteConfig(parts.device),
  package_info: packageInfo,
  permissions: permissions(parts.device),
  system_ui: systemUi,
  udid,
  url_launcher: urlLauncher,
});
