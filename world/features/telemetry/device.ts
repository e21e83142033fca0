import type { DeviceFeature } from '../../page/device.ts';
import { firebaseAnalytics } from './analytics.ts';
import { firebaseCrashlytics } from './crashlytics.ts';
import { firebasePerformance } from './performance.ts';

export const device: DeviceFeature = ({ telemetry }) => ({
  channels: {
    'firebase/analytics': firebaseAnalytics(telemetry),
    'firebase/crashlytics': firebaseCrashlytics(telemetry),
    'firebase/performance': firebasePerformance(telemetry),
  },
});
