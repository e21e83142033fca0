/*
 * Posts the device's messaging token to the push service, with device and app details when
 * registering and with the token alone when unregistering. Both methods return early with a log
 * line when something they need is empty, and turn a thrown error into a non-fatal report. They
 * share one POST helper that differs only in the last part of the path and the optional signal.
 */
import type { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import type { Dio } from '#core/http/dio.ts';
import type { LanguagePrefRepository } from '#core/locale/language-pref-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { localeNameOf } from '#i18n/app-localizations.ts';
import { loadAndroidDeviceInfo } from '#platform/device/android-device-info.ts';
import type { FirebaseMessaging } from '#platform/firebase/firebase-messaging.ts';

class PushNotificationsRegisterNonFatalException extends NonFatalException {}
class PushNotificationsUnregisterNonFatalException extends NonFatalException {}

export const pushLine = (text: string) => `[PushNotificationsInteractor] ${text}`;

/** Tells the push service whose device this is. It never fails; the next occasion tries again. */
export class PushDeviceRegistration extends Loggable {
  protected override readonly logSource = 'pushNotifications';

  constructor(
    private readonly messaging: FirebaseMessaging,
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly tokens: TokenStoreRepository,
    private readonly language: LanguagePrefRepository,
    private readonly platformName: string,
    private readonly versionName: string,
    private readonly localeName: string,
  ) {
    super();
  }

  async registerCurrentDevice(fcmToken?: string): Promise<void> {
    try {
      // This check stands inside the try, so a token store that throws also ends in a report.
      // Without an access token nothing is sent; a later call after sign-in does the work.
      if (!(await this.tokens.getAccessToken()))
        return this.logDebug(pushLine('skip register: access token is empty'));
      // A token handed in by the caller is used as it is, and only a missing one is asked from
      // messaging. An empty string does not count as missing and ends in the warning below.
      const token = fcmToken ?? (await this.messaging.getToken());
      if (!token) return this.logWarning(pushLine('skip register: FCM token is empty'));
      const { model, release } = await loadAndroidDeviceInfo();
      // The language the player chose comes before the locale given at construction. Underscores
      // become hyphens in either case, so en_US is sent as en-US.
      const chosen = this.language.getApplicationLanguage();
      await this.#post('register', {
        platform: this.platformName,
        fcm_token: token,
        app_version: this.versionName,
        locale: (chosen ? localeNameOf(chosen) : this.localeName).replaceAll('_', '-'),
        device_model: model,
        os_version: release,
        metadata: { last_seen_at: new Date().toISOString() },
      });
      this.logInfo(pushLine('device registered'));
    } catch (original) {
      this.logHandle(
        new PushNotificationsRegisterNonFatalException({ original }),
        pushLine('register failed'),
      );
    }
  }

  /**
   * While the player is still signed in: the request needs the session. Past the limit nothing goes
   * out any more, because it could reach the service after the next player's registration.
   */
  async unregisterCurrentDevice(limit: AbortSignal): Promise<void> {
    try {
      const token = await this.messaging.getToken();
      if (!token) return this.logWarning(pushLine('skip unregister: FCM token is empty'));
      // getToken takes no signal, so a limit that passed while it ran is noticed here. The throw
      // lands in the catch below: the failure is logged and no request is made.
      limit.throwIfAborted();
      // The same signal goes along with the request, so the limit also covers the time it is under
      // way.
      await this.#post('unregister', { fcm_token: token }, limit);
      this.logInfo(pushLine('device unregistered'));
    } catch (original) {
      this.logHandle(
        new PushNotificationsUnregisterNonFatalException({ original }),
        pushLine('unregister failed'),
      );
    }
  }

  #post(action: string, data: object, signal?: AbortSignal): Promise<unknown> {
    const path = `/v1/devices/${action}`;
    return this.dio.request({
      method: 'POST',
      baseUrl: this.baseUrl,
      path,
      data,
      signal,
      responseType: 'text',
    });
  }
}
