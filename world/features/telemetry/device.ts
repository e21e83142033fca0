/*
 * Puts the channels of the analytics and tracking SDKs on the device. The three of Firebase write
 * to the shared telemetry; the others give fixed answers and write nothing there.
 */
import type { DeviceFeature } from '../../page/device.ts';
import { firebaseAnalytics } from './analytics.ts';
import { firebaseCrashlytics } from './crashlytics.ts';
import { firebasePerformance } from './performance.ts';

/**
 * A method that is not named is missing from the table, so a further call of an SDK has to be
 * added by name.
 */
const silent = (...methods: string[]) =>
  Object.fromEntries(methods.map((name) => [name, () => null]));

export const device: DeviceFeature = ({ telemetry }) => ({
  channels: {
    'firebase/analytics': firebaseAnalytics(telemetry),
    'firebase/crashlytics': firebaseCrashlytics(telemetry),
    'firebase/performance': firebasePerformance(telemetry),
    // What these SDKs are told stands in `device.calls()`.
    appsflyer: {
      ...silent('initSdk', 'startSDK', 'setCustomerUserId'),
      getAppsFlyerUID: () => 'attribution-id',
    },
    meta_app_events: silent('logEvent', 'logPurchase'),
    userx: silent(
      'start',
      'setCatchExceptions',
      'setUserId',
      'addScreenName',
      'startScreenRecording',
      'stopScreenRecording',
    ),
    ...Object.fromEntries(
      ['initialize', 'trackRegistration', 'trackPurchase'].map((method) => [
        `tiktok_business_native.TikTokBusinessHostApi.${method}`,
        { send: () => [null] },
      ]),
    ),
  },
});
