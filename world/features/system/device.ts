/*
 * Answers the application's calls to the system where the device is really a browser's window. The
 * channels give fixed facts or read `device.state`, and a requested permission is also written
 * back there. The moments go the other way: they turn a press of back or a turn of the device into
 * an event for the application.
 */
import type { Device, DeviceFeature } from '../../page/device.ts';
import { argument, type Methods } from '../../page/methods.ts';
import { cancelSheet } from '../../page/sheet.ts';

/**
 * Merges into the interface of the page's own module, so both settings are known wherever
 * `DeviceSettings` is used.
 */
declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** One press of the system's back. */
    back: true;
    /** The device is turned. */
    orientation: 'portraitUp' | 'portraitDown' | 'landscapeLeft' | 'landscapeRight' | 'unknown';
  }
}

/**
 * Reads constants that are declared further down, so it can be called only after the module has
 * been evaluated.
 */
export const device: DeviceFeature = (phone) => ({
  channels: {
    android_id: { getId: () => '5f2c81d09e7b43a6' },
    // A desk has no on-screen keyboard to measure.
    'brenlow/ime_insets/config': { usesNativeInsets: () => false },
    device_info: deviceInfo,
    google_api_availability: { checkPlayServicesAvailability: () => 'success' },
    package_info: packageInfo(phone),
    permissions: permissions(phone),
    system_ui: systemUi,
    udid: { get: () => '0b6f3a52-7c1e-4d8a-9f20-3e5d7a914c68' },
    url_launcher: urlLauncher,
  },
  events: ['navigation/back', 'device_orientation'],
  moments: {
    orientation: (side) => phone.emit('device_orientation', side),
    back() {
      // An open sheet takes the press; the application hears of it only when there was none to
      // cancel.
      if (!cancelSheet()) phone.emit('navigation/back', null);
    },
  },
});

const deviceInfo: Methods = {
  getAndroidDeviceInfo: () => ({
    board: 'orion',
    brand: 'Lumen',
    device: 'lumen7',
    display: 'LM7.240801.012',
    fingerprint: 'Lumen/lumen7/lumen7:14/LM7.240801.012/1180242:user/release-keys',
    hardware: 'orion',
    host: 'build-07',
    id: 'LM7.240801.012',
    isPhysicalDevice: true,
    manufacturer: 'Lumen',
    model: 'Lumen 7',
    product: 'lumen7',
    release: '14',
    sdkInt: 34,
    supportedAbis: ['arm64-v8a', 'armeabi-v7a'],
    tags: 'release-keys',
    type: 'user',
  }),
};

/**
 * The build number is read at each call, so a change of `installedBuild` shows in the next answer.
 */
const packageInfo = (device: Device): Methods => ({
  get: () => ({
    appName: 'Tavermo',
    packageName: 'example.tavermo.launcher',
    version: '1.0.0',
    buildNumber: String(device.state.installedBuild ?? 100),
  }),
});

/** The player allows whatever the application asks for, unless the device was set otherwise. */
const permissions = (device: Device): Methods => ({
  // A permission that is not set reads as denied here but is granted by `request`, so asking for
  // it is what changes the answer.
  status: (args) => device.state.permissions?.[argument(args, 'permission', 'string')] ?? 'denied',
  openAppSettings: () => true,
  request(args) {
    const permission = argument(args, 'permission', 'string');
    const status = device.state.permissions?.[permission] ?? 'granted';
    // Written down so that a later `status` agrees with the answer given here.
    device.set({ permissions: { [permission]: status } });
    return status;
  },
});

/** A browser's window has no system bars, no splash of the system and no process to end. */
const systemUi: Methods = {
  setImmersiveSticky: () => null,
  removeSplash: () => null,
  setPreferredOrientations: () => null,
  exit: () => null,
};

const urlLauncher: Methods = {
  launch: (args) => {
    const { url } = args as { url: string };
    // With `noopener` the browser returns null even when the window opens, so the result can't
    // tell of success.
    window.open(url, '_blank', 'noopener');
    return true;
  },
};
