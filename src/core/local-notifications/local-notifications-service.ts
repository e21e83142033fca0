import { filter, map, type Observable } from 'rxjs';
import * as v from 'valibot';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { EventChannel } from '#platform/channels/event-channel.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';
import type { PackageInfo } from '#platform/device/package-info.ts';

class LocalNotificationsNonFatalException extends NonFatalException {}

export const LocalNotificationChannels = {
  launcher: {
    id: 'launcher_channel',
    name: 'Launcher Notifications',
    description: 'Notifications for Launcher app',
    importance: 4,
  },
  download: {
    id: 'download_channel',
    name: 'Download Progress',
    description: 'Notifications for download progress',
    importance: 2,
  },
} as const;

const channels = Object.values(LocalNotificationChannels);

/** In the order of the stored signature. */
const channelOf = ({ id, name, description, importance }: (typeof channels)[number]) => ({
  id,
  name,
  description,
  groupId: null,
  importance,
  bypassDnd: false,
  playSound: true,
  soundKind: null,
  sound: null,
  enableVibration: true,
  vibrationPattern: null,
  showBadge: true,
  enableLights: false,
  ledColor: null,
  audioAttributesUsage: 5,
});

const signatureKey = 'local_notification_channels_signature';
const response = v.object({ payload: v.nullish(v.string()) });

/** The download's progress and its foreground service are this one notification. */
export const foregroundNotificationId = 1001;

export interface LocalNotification {
  readonly title?: string;
  readonly body?: string;
  /** The channel, and whatever else the system takes: priority, progress, ongoing. */
  readonly details: {
    readonly channel: (typeof channels)[number];
    readonly [name: string]: unknown;
  };
}

/** The device's notifications. Where they can't be set up, the application goes on without them. */
export class LocalNotificationsService extends Loggable {
  readonly #plugin = new MethodChannel('local_notifications');
  readonly #isReady: Promise<boolean>;

  /** Of notifications that are tapped while the application runs. */
  readonly tapPayloads: Observable<string> = new EventChannel('local_notifications/taps')
    .events()
    .pipe(
      map((event) => (v.is(response, event) && event.payload) || ''),
      filter(Boolean),
    );

  constructor(
    private readonly prefs: SharedPrefsService,
    { installTime }: PackageInfo,
  ) {
    super();
    this.#isReady = this.#setUp(installTime ?? null).then(
      () => true,
      (original: unknown) => {
        this.logHandle(
          new LocalNotificationsNonFatalException({ original }),
          'Notifications could not be set up',
        );
        return false;
      },
    );
  }

  /** Replaces the one with the same id. */
  async show(id: number, notification: LocalNotification, payload?: string): Promise<void> {
    await this.#invoke('show', { id, ...notification, payload });
  }

  /** Keeps the process alive; the system does not restart it. */
  async startForeground(notification: LocalNotification): Promise<void> {
    await this.#invoke('startForegroundService', {
      id: foregroundNotificationId,
      ...notification,
      payload: '',
      startType: 'notSticky',
      foregroundServiceTypes: ['dataSync'],
    });
  }

  async stopForeground(): Promise<void> {
    await this.#invoke('stopForegroundService');
  }

  /** Of the notification whose tap launched the application. */
  async getLaunchPayload(): Promise<string | undefined> {
    return (
      v.parse(v.nullish(response), await this.#invoke('getLaunchResponse'))?.payload ?? undefined
    );
  }

  async #invoke(method: string, args?: object): Promise<unknown> {
    return (await this.#isReady) ? this.#plugin.invoke(method, args) : null;
  }

  /** The channels are made anew after a change of their settings and after a new installation. */
  async #setUp(installTime: number | null): Promise<void> {
    await this.#plugin.invoke('initialize', { defaultIcon: '@drawable/ic_stat_notify' });
    const signature = `${JSON.stringify(channels.map(channelOf).map(Object.values))}@${installTime}`;
    if (this.prefs.get(signatureKey, String) === signature) return;
    for (const channel of channels)
      await this.#plugin.invoke('createNotificationChannel', channelOf(channel));
    const made = v.parse(
      v.nullish(v.array(v.object({ id: v.string() })), []),
      await this.#plugin.invoke('getNotificationChannels'),
    );
    if (channels.every(({ id }) => made.some((it) => it.id === id)))
      await this.prefs.save(signatureKey, signature);
  }
}
