import { Loggable } from '#core/log/loggable.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import type { FirebaseAnalytics } from '#platform/firebase/firebase-analytics.ts';
import type { AnalyticsEventType } from './analytics-event-type.ts';
import { StringFirebaseExtension } from './string-firebase-extension.ts';

type Parameters = Readonly<Record<string, unknown>>;

/** The one way to log an analytics event; it returns at once and never fails its caller. */
export class AnalyticsInteractor extends Loggable {
  protected override readonly logSource = 'analytics';

  constructor(private readonly analytics: FirebaseAnalytics) {
    super();
  }

  logEvent(type: AnalyticsEventType, customParams?: Parameters): void {
    this.logEventByName(type, customParams);
  }

  /** For events that the game client names. */
  logEventByName(name: string, customParams: Parameters = {}): void {
    const parameters = { ...customParams, timestamp: TimeFormatter.nowUnixSeconds() };
    this.analytics
      .logEvent(name, firebaseParameters(parameters))
      .catch((error: unknown) => this.logHandle(error, `Event ${name} was not delivered`));
  }
}

/** The service refuses longer names and texts, and knows nothing but texts and numbers. */
function firebaseParameters(parameters: Parameters): Record<string, string | number> {
  const { toFirebaseParamName, toFirebaseParamValue } = StringFirebaseExtension;
  return Object.fromEntries(
    Object.entries(parameters)
      .filter(([name, value]) => name !== 'type' && value !== undefined && value !== null)
      .map(([name, value]) => [
        toFirebaseParamName(name),
        typeof value === 'number'
          ? value
          : toFirebaseParamValue(typeof value === 'object' ? JSON.stringify(value) : String(value)),
      ]),
  );
}
