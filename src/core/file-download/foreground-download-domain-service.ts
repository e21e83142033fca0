/*
 * Turns the stream of group states into one foreground notification, which follows the downloading
 * group with the most bytes. A state is kept as the wanted one and shown at once if no timer runs;
 * otherwise the timer shows the latest wanted state when it fires. When no group is downloading,
 * the timer is cancelled and the service stopped.
 */
import { dequal } from 'dequal';
import type { Observable, Subscription } from 'rxjs';
import {
  foregroundNotificationId,
  type LocalNotification,
  LocalNotificationChannels,
  type LocalNotificationsService,
} from '#core/local-notifications/local-notifications-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { AppUtils } from '#core/number/app-utils.ts';
import type { GroupDownloadState, MultiFileDownloadState } from './download-state.ts';

const minIntervalMs = 3000;

/** Runs the foreground service while files download; its notification changes at most every three seconds. */
export class ForegroundDownloadDomainService extends Loggable {
  protected override readonly logSource = 'downloads';
  #subscription: Subscription | undefined;
  #shown: LocalNotification | undefined;
  #wanted: GroupDownloadState | undefined;
  /** Runs from the last change until the next one is allowed. */
  #rest: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly notifications: Pick<
      LocalNotificationsService,
      'show' | 'startForeground' | 'stopForeground'
    >,
    private readonly title: () => string,
  ) {
    super();
  }

  bind(states: Observable<MultiFileDownloadState>): void {
    this.#subscription = states.subscribe((groups) => {
      const [furthest] = [...groups.values()]
        .filter(({ kind }) => kind === 'downloading')
        .sort((a, b) => b.downloadedBytes - a.downloadedBytes);
      // An idle or empty state before the first download also comes here, and #stop returns
      // without a platform call because nothing is shown.
      if (!furthest) return void this.#stop().catch(this.#warn);
      this.#wanted = furthest;
      if (this.#rest === undefined) this.#change();
    });
  }

  async dispose(): Promise<void> {
    this.#subscription?.unsubscribe();
    await this.#stop().catch(() => {});
  }

  #change(): void {
    const wanted = this.#wanted && this.#notificationOf(this.#wanted);
    // Cleared before the early return, so when the text has not changed no timer runs and the next
    // differing state is shown immediately.
    this.#rest = undefined;
    if (!wanted || dequal(wanted, this.#shown)) return;
    const call = this.#shown
      ? this.notifications.show(foregroundNotificationId, wanted)
      : this.notifications.startForeground(wanted);
    call.catch(this.#warn);
    this.#shown = wanted;
    this.#rest = setTimeout(() => this.#change(), minIntervalMs);
  }

  async #stop(): Promise<void> {
    if (!this.#shown) return;
    clearTimeout(this.#rest);
    // Reset before the await, so a download that begins while the service is stopping counts as a
    // new start and not as an update of the old notification.
    this.#rest = this.#shown = this.#wanted = undefined;
    await this.notifications.stopForeground();
  }

  readonly #warn = (error: unknown) =>
    this.logWarning('[ForegroundDownloadDomainService] Notification call failed', error);

  #notificationOf({
    progressPercent,
    speedBytesPerSecond: speed,
  }: GroupDownloadState): LocalNotification {
    // The title is asked for anew for each notification. Under one byte per second the body is the
    // percentage alone, as in '0%'. The bar is capped at 100, while the body gives the percentage
    // as it came.
    return {
      title: this.title(),
      body:
        speed < 1
          ? `${progressPercent}%`
          : `${progressPercent}% • ${AppUtils.formatSpeedBytes(speed)}`,
      details: {
        channel: LocalNotificationChannels.download,
        priority: 'low',
        ongoing: true,
        autoCancel: false,
        onlyAlertOnce: true,
        showProgress: true,
        maxProgress: 100,
        progress: Math.min(100, progressPercent),
      },
    };
  }
}
