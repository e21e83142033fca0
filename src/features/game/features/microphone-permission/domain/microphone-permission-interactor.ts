import { BehaviorSubject, type Observable } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { type PermissionStatus, permissions } from '#platform/device/permissions.ts';

/** How the system answers, and what is logged of it. */
const eventTypes = {
  granted: AnalyticsEventType.microphonePermissionGranted,
  limited: AnalyticsEventType.microphonePermissionGranted,
  provisional: AnalyticsEventType.microphonePermissionGranted,
  denied: AnalyticsEventType.microphonePermissionDenied,
  permanentlyDenied: AnalyticsEventType.microphonePermissionPermanentlyDenied,
  restricted: AnalyticsEventType.microphonePermissionRestricted,
};

export type { PermissionStatus };

/**
 * Sees to it that the game client may use the microphone, as far as the player agrees. The client
 * records, not this page: what counts is what the system allows the application.
 */
export class MicrophonePermissionInteractor extends Loggable {
  protected override readonly logSource = 'microphonePermission';
  readonly #status = new BehaviorSubject<PermissionStatus | undefined>(undefined);
  #check: Promise<void> | undefined;

  /** The outcome of the last check; nothing before the first and after a failed one. */
  readonly permissionStatusStream: Observable<PermissionStatus | undefined> =
    this.#status.asObservable();

  constructor(private readonly analytics: AnalyticsInteractor) {
    super();
  }

  /** One check at a time; it never fails. */
  checkMicrophonePermissionStatus(): Promise<void> {
    this.#check ??= this.#carryOut().finally(() => {
      this.#check = undefined;
    });
    return this.#check;
  }

  dispose(): void {
    this.#status.complete();
  }

  async #carryOut(): Promise<void> {
    this.logDebug('Checking microphone permission status');
    this.analytics.logEvent(AnalyticsEventType.microphonePermissionCheckStart);
    try {
      let status = await permissions.status('microphone');
      this.logDebug(`Microphone permission status: ${status}`);
      if (status !== 'granted') {
        status = await permissions.request('microphone');
        this.logDebug(`Microphone permission request result: ${status}`);
      }
      this.#status.next(status);
      this.analytics.logEvent(eventTypes[status], {
        permissionStatus: `PermissionStatus.${status}`,
      });
    } catch (error) {
      this.logHandle(error, 'Error checking microphone permission status');
      this.#status.next(undefined);
    }
  }
}
