/*
 * Keeps logged events in the page's telemetry; the user's id and properties are accepted without
 * being recorded there.
 */
import { argument, type Methods } from '../../page/methods.ts';
import type { Telemetry } from '../../page/telemetry.ts';

export const firebaseAnalytics = (telemetry: Telemetry): Methods => ({
  logEvent(args) {
    const name = argument(args, 'name', 'string');
    telemetry.push({ type: 'event', name, parameters: Object(args).parameters });
    return null;
  },
  getAppInstanceId: () => 'app-instance-id',
  setUserId: () => null,
  setUserProperty: () => null,
});
