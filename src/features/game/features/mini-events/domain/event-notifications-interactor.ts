/*
 * Keeps at most one banner current, together with the timer that ends it. Showing another cancels
 * the old timer and starts a fresh one; clearing, whether by the timer, a caller or an overlay
 * reset, empties the stream.
 */
import { dequal } from 'dequal';
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';

export interface EventNotification {
  readonly title: string;
  /** Purple when absent. */
  readonly tone?: 'purple' | 'gold';
  readonly icon?: 'duel';
  readonly description?: string;
  readonly celebrate?: boolean;
}

export interface EventCountdown {
  readonly seconds: number;
}

export type EventBannerContent = EventNotification | EventCountdown;

export interface EventNotificationEntry {
  readonly content: EventBannerContent;
  /** Tells a banner from an equal one before it. */
  readonly number: number;
}

/**
 * In milliseconds. A countdown outlasts a second by half, so counts that come each second follow
 * one another without a gap.
 */
const displayTime = { countdown: 1500, notification: 6000 };

/** The one large banner of a match: a new one replaces it at once, and each ends by itself. */
export class EventNotificationsInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'eventNotifications';
  readonly #current = new BehaviorSubject<EventNotificationEntry | undefined>(undefined);
  #count = 0;
  #timer: number | undefined;

  readonly currentStream = this.#current.asObservable();

  show(content: EventBannerContent): void {
    const isCountdown = 'seconds' in content;
    if (isCountdown && content.seconds <= 0) {
      this.logWarning('[EventNotificationsInteractor] ignored invalid banner content');
      return;
    }
    // Otherwise the timer of the replaced banner would cut the new one short.
    clearTimeout(this.#timer);
    this.#timer = window.setTimeout(
      () => this.clear(),
      isCountdown ? displayTime.countdown : displayTime.notification,
    );
    this.#current.next({ content, number: ++this.#count });
  }

  /** @param except stays to its own end. */
  clear(except?: EventBannerContent): void {
    const entry = this.#current.value;
    // Compared by value, so a caller may name the banner with an equal object of its own. Without
    // an exception nothing matches and the banner goes, whatever it holds.
    if (!entry || dequal(entry.content, except)) return;
    clearTimeout(this.#timer);
    this.#current.next(undefined);
  }

  resetOverlay(): void {
    this.clear();
  }

  dispose(): void {
    clearTimeout(this.#timer);
    this.#current.complete();
  }
}
