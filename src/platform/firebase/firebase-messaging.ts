import { map } from 'rxjs';
import * as v from 'valibot';
import { EventChannel } from '../channels/event-channel.ts';
import { MethodChannel } from '../channels/method-channel.ts';

const text = v.nullish(v.string());

const remoteMessage = v.object({
  messageId: text,
  notification: v.nullish(v.object({ title: text, body: text })),
  data: v.nullish(v.record(v.string(), v.unknown()), {}),
});

export type RemoteMessage = v.InferOutput<typeof remoteMessage>;

const events = <T>(name: string, schema: v.GenericSchema<unknown, T>) =>
  new EventChannel(`firebase/messaging/${name}`)
    .events()
    .pipe(map((event) => v.parse(schema, event)));

/** The device's push messages. */
export class FirebaseMessaging {
  readonly #channel = new MethodChannel('firebase/messaging');

  readonly onTokenRefresh = events('tokens', v.string());
  /** Arrives while the application is in the foreground; the system shows nothing of it. */
  readonly onMessage = events('messages', remoteMessage);
  /** Its notification was tapped while the application was in the background. */
  readonly onMessageOpenedApp = events('opened', remoteMessage);

  async getToken() {
    return v.parse(text, await this.#channel.invoke('getToken'));
  }

  /** Whose notification launched the application. */
  async getInitialMessage() {
    return v.parse(v.nullish(remoteMessage), await this.#channel.invoke('getInitialMessage'));
  }

  async canShowNotifications(): Promise<boolean> {
    const status = await this.#channel.invoke('getAuthorizationStatus');
    return status === 'authorized' || status === 'provisional';
  }

  async enableForegroundNotifications(): Promise<void> {
    await this.#channel.invoke('setForegroundPresentation', {
      alert: true,
      badge: true,
      sound: false,
    });
  }
}
