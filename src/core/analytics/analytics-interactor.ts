/*
 * Queues analytics events and delivers them to Firebase, the back end or both. A call only notes
 * the time and adds a link to a promise chain; the common parameters are collected, the channel
 * chosen and the event sent once the links before it are done. Events meant to go out once are
 * marked in the preferences after sending, and the mark is checked when their turn comes.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import type { AnalyticsParameters } from './analytics-event.ts';
import { AnalyticsEventType, categoryOf, isSendOnce } from './analytics-event-type.ts';
import { AnalyticsEventSendNonFatalException } from './analytics-exceptions.ts';
import type { AnalyticsRepository } from './analytics-repository.ts';
import type { AnalyticsRoutingService } from './analytics-routing-service.ts';

const sentKey = (name: string) => `analytics_sent_once_${name}`;

/**
 * The one way to log an analytics event; it returns at once and never fails its caller. Events are
 * delivered one after the other, and each learns who the player is when its turn comes.
 */
export class AnalyticsInteractor extends Loggable {
  /**
   * The end of the queue. It must not be left rejected, or the events behind it would be skipped.
   */
  #tail = Promise.resolve();

  constructor(
    private readonly repository: AnalyticsRepository,
    private readonly routing: AnalyticsRoutingService,
    private readonly prefs: SharedPrefsService,
    private readonly collectData: (own: AnalyticsParameters) => Promise<AnalyticsParameters>,
  ) {
    super();
  }

  logEvent(type: AnalyticsEventType, customParams?: AnalyticsParameters): void {
    const category = categoryOf(type);
    // The caller's parameters come last, so an event_name of its own replaces the category.
    this.#enqueue(
      type,
      { ...(category && { event_name: category }), ...customParams },
      isSendOnce(type),
    );
  }

  /** For events that the game client names. */
  logEventByName(name: string, customParams: AnalyticsParameters = {}): void {
    // These events get no category and may be sent any number of times.
    this.#enqueue(name, customParams, false);
  }

  logLauncherOpen(): void {
    const { firstOpenLauncher, openLauncher } = AnalyticsEventType;
    // The mark is read now, not at delivery, so it tells only of a first opening that has already
    // been sent.
    this.logEvent(this.#wasSent(firstOpenLauncher) ? openLauncher : firstOpenLauncher);
  }

  /** Only another platform measures conversions on the device; the address goes nowhere. */
  initiateOnDeviceConversion(email: string | null | undefined): void {
    this.logDebug(
      email?.includes('@')
        ? 'AnalyticsFirebaseService: ODM skipped — not iOS'
        : 'ODM skipped — email missing or invalid',
    );
  }

  #enqueue(type: string, own: AnalyticsParameters, isOnce: boolean): void {
    // Taken before queueing, as delivery may come much later.
    const timestamp = TimeFormatter.nowUnixSeconds();
    this.#tail = this.#tail
      .then(() => this.#deliver(type, timestamp, own, isOnce))
      .catch((error: unknown) =>
        this.#report(error, type, `Failed to send analytics event: ${type}`),
      )
      // Not even a log that fails may end the chain.
      .catch(() => {});
  }

  async #deliver(type: string, timestamp: number, own: AnalyticsParameters, isOnce: boolean) {
    // Checked in the queue and not on logging: of two quick calls, the first has set its mark
    // before the second gets here.
    if (isOnce && this.#wasSent(type))
      return this.logDebug(`Event already sent (send once): ${type}`);
    const event = { type, timestamp, data: await this.collectData(own) };
    const { install_id } = event.data;
    // The install ID comes from the collected data; when it could not be read, the choice is made
    // with an empty text.
    const channel = this.routing.resolveChannel(
      type,
      typeof install_id === 'string' ? install_id : '',
    );
    // 'firebase' and 'backend' name a single target, and any other channel means both. A Firebase
    // failure is reported and goes no further, but a rejected API call ends the delivery before
    // the mark is set, so a send-once event can go out when it is next logged.
    await Promise.all([
      channel !== 'backend' &&
        this.repository
          .sendEvent(event)
          .catch((error: unknown) =>
            this.#report(error, 'Firebase', 'Failed to send event to Firebase'),
          ),
      channel !== 'firebase' && this.repository.sendToApi(event),
    ]);
    if (isOnce) {
      // If saving fails, the event has still been sent but is not marked, so a later call may send
      // it again.
      await this.prefs.save(sentKey(type), true).then(
        () => this.logDebug(`Marked event as sent: ${type}`),
        (error: unknown) => this.#report(error, type, 'Failed to mark event as sent'),
      );
    }
    this.logDebug(`Analytics event sent: ${type}`);
  }

  #wasSent(type: string): boolean {
    return this.prefs.get(sentKey(type), Boolean) === true;
  }

  #report(error: unknown, type: string, message: string): void {
    this.logHandle(new AnalyticsEventSendNonFatalException(error, type), message);
  }
}
