/*
 * Connects the messaging streams, the local notifications and the sign-in state. A new token or a
 * sign-in registers the device, a foreground message is shown as a local notification, and a tap
 * is logged to analytics and handed to the link service. The data of a shown push travels inside
 * the notification's payload as JSON and is read back when that notification is tapped. All stream
 * subscriptions hang on one Subscription, which start creates and dispose ends.
 */
import { filter, type Observable, Subscription } from 'rxjs';
import * as v from 'valibot';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import { isJsonObject, type JsonObject } from '#core/json/json-object.ts';
import {
  LocalNotificationChannels,
  type LocalNotificationsService,
} from '#core/local-notifications/local-notifications-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { outlastFailures } from '#platform/channels/event-channel.ts';
import type { FirebaseMessaging, RemoteMessage } from '#platform/firebase/firebase-messaging.ts';
import { type PushDeviceRegistration, pushLine } from './push-device-registration.ts';
import type { PushNotificationDeepLinkDomainService } from './push-notification-deep-link-domain-service.ts';

class PushNotificationsStartNonFatalException extends NonFatalException {}
class PushNotificationsShowNonFatalException extends NonFatalException {}

/**
 * The counterpart of the JSON that #show writes: an object whose push field holds the message
 * data. Missing text, broken JSON or another shape fails the parse, and no push is opened.
 */
const payload = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({ push: v.custom<JsonObject>(isJsonObject) }),
);

/** One number of 31 bits for one text. */
const hashOf = (text: string) =>
  [...text].reduce((hash, letter) => (Math.imul(hash, 31) + letter.charCodeAt(0)) & 0x7fffffff, 0);

/** Keeps the device registered, shows pushes that arrive in the foreground, and opens tapped ones. */
export class PushNotificationsInteractor extends Loggable {
  protected override readonly logSource = 'pushNotifications';
  #subscriptions: Subscription | undefined;

  constructor(
    private readonly messaging: FirebaseMessaging,
    private readonly notifications: LocalNotificationsService,
    private readonly registration: PushDeviceRegistration,
    private readonly auth: AuthRepository,
    private readonly links: PushNotificationDeepLinkDomainService,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
  }

  start(): void {
    // The field stays set after dispose, so a second start does nothing, and neither does a start
    // after dispose.
    if (this.#subscriptions) return;
    // It must exist before the first #follow, which would otherwise skip the subscribing
    // altogether.
    this.#subscriptions = new Subscription();
    this.#initializeNotifications().catch(this.#failed('initialize notifications'));
    // A refresh before sign-in is skipped by the registration for lack of an access token; the
    // sign-in below then registers with the token of that moment.
    this.#follow('onTokenRefresh', this.messaging.onTokenRefresh, (token) =>
      this.registration.registerCurrentDevice(token),
    );
    // The filter lets only true through, so signing out triggers nothing here.
    this.#follow('auth status', this.auth.isAuthenticatedStream.pipe(filter(Boolean)), () =>
      this.registration.registerCurrentDevice(),
    );
  }

  dispose(): void {
    // An initialization still under way may call #follow later. Adding to a closed Subscription
    // unsubscribes at once, so those streams do not stay open.
    this.#subscriptions?.unsubscribe();
  }

  async #initializeNotifications(): Promise<void> {
    const { messaging, notifications } = this;
    // A refusal is only logged; the streams are followed all the same, so taps and data still get
    // through.
    if (!(await messaging.canShowNotifications()))
      this.logWarning(pushLine('notifications are not allowed'));
    // The tap streams are followed before the initial message is awaited, so that a tap during
    // that wait has a listener.
    this.#follow('onMessageOpenedApp', messaging.onMessageOpenedApp, ({ data }) =>
      this.#open(data),
    );
    this.#follow('local notification tap', notifications.tapPayloads, (text) =>
      this.#openPayload(text),
    );
    this.#follow('onMessage', messaging.onMessage, (message) => this.#show(message));
    // This part has its own catch, so that a failed read of the launch message does not keep
    // foreground notifications from being enabled.
    try {
      const initial = await messaging.getInitialMessage();
      // A push that opened the app comes first; the launch payload of a local notification is
      // asked for only when there is none.
      if (initial) this.#open(initial.data);
      else this.#openPayload(await notifications.getLaunchPayload());
    } catch (error) {
      this.#failed('read initial message')(error);
    }
    await messaging.enableForegroundNotifications();
    this.logInfo(pushLine('notifications initialized'));
  }

  #openPayload(text: string | undefined): void {
    const read = v.safeParse(payload, text);
    if (read.success) this.#open(read.output.push);
  }

  #open(data: JsonObject): void {
    // Ids that are absent, null or empty are left out of the event. Data with only message_id "7"
    // logs { message_id: "7" }, and data with neither id still logs the event, with no properties.
    const ids = ['message_id', 'campaign_id']
      .map((key) => [key, data[key] ?? ''])
      .filter(([, id]) => id !== '');
    this.analytics.logEvent(AnalyticsEventType.pushOpened, Object.fromEntries(ids));
    this.links.handleMessage(data);
  }

  async #show({ messageId, notification, data }: RemoteMessage): Promise<void> {
    if (!notification)
      return this.logDebug(pushLine('skip foreground message: no notification payload'));
    const [title, body] = [notification.title ?? undefined, notification.body ?? undefined];
    // One of the two texts is enough. Only when both are missing or blank is the message dropped.
    if (!title?.trim() && !body?.trim())
      return this.logWarning(pushLine('skip foreground message: no title and body'));
    // The same messageId gives the same notification id each time: the text "ab" hashes to 97 * 31
    // + 98 = 3105. Without a messageId the clock supplies the number, and the mask keeps it
    // between 0 and 0x7fffffff.
    const id = messageId ? hashOf(messageId) : (Date.now() * 1000) & 0x7fffffff;
    const details = { channel: LocalNotificationChannels.launcher, priority: 'high' };
    try {
      await this.notifications.show(id, { title, body, details }, JSON.stringify({ push: data }));
    } catch (original) {
      this.logHandle(
        new PushNotificationsShowNonFatalException({ original }),
        pushLine('show foreground notification failed'),
      );
    }
  }

  #follow<T>(name: string, stream: Observable<T>, next: (value: T) => unknown): void {
    // The name reaches the log line, which tells which stream failed.
    this.#subscriptions?.add(stream.pipe(outlastFailures(this.#failed(name))).subscribe(next));
  }

  /**
   * Returns a handler and logs nothing by itself, so the same code serves promise catches, stream
   * failures and the catch block above.
   */
  #failed(step: string) {
    return (original: unknown) =>
      this.logHandle(
        new PushNotificationsStartNonFatalException({ original }),
        pushLine(`${step} failed`),
      );
  }
}
