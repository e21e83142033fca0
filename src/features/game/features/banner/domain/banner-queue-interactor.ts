/*
 * Keeps the waiting banners sorted by priority and puts one at a time on screen, once the slot is
 * free and its picture has loaded. Additions, a dismissal of the shown banner and a freed slot all
 * lead to #pump, the single loop that takes the next banner and passes it to #show. Its waits can
 * be overtaken by a dismissal, a reset or a server entry, so #show checks after them whether it is
 * still wanted. Generations do the same for callers who waited before enqueueing, and whenDrained
 * tells when nothing is left.
 */
import { asapScheduler, BehaviorSubject, firstValueFrom, from, observeOn, race, timer } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { imageEntityOf } from '#core/image/image-entity.ts';
import type { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { BannerRepository } from '../data/banner-repository.ts';
import {
  analyticsOf,
  BannerLoadNonFatalException,
  imageUrlsOf,
  type QueuedBanner,
} from './banner.ts';

/**
 * In milliseconds, so ten seconds.
 */
const artWaitTimeout = 10_000;
const tag = '[BannerQueueInteractor]';

/** Shows one banner at a time, while nothing else is in the way and once its picture is there. */
export class BannerQueueInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'banner';
  readonly #current = new BehaviorSubject<QueuedBanner | undefined>(undefined);
  /**
   * Codes already considered for a warm-up, with or without pictures, so that repeated calls don't
   * load the same art again.
   */
  readonly #warmedCodes = new Set<string>();
  readonly #drainWaiters: (() => void)[] = [];
  /**
   * Sorted by rising priority number: the first entry is the next to show.
   */
  #pending: QueuedBanner[] = [];
  /** Clearing it, as a reset and a dismissal do, cancels its preparation. */
  #preparing: QueuedBanner | undefined;
  /**
   * False at the start: banners only gather until the first setSlotFree(true).
   */
  #isSlotFree = false;
  /**
   * Keeps a second loop from starting, and marks the queue as not drained while a banner is being
   * prepared.
   */
  #isPumping = false;
  #generation = 0;
  #configChanges = 0;

  /**
   * Delivers after the running code has finished, so a subscriber never runs in the middle of a
   * change here. It may therefore get a banner that is already gone, and has to compare it with
   * current.
   */
  readonly currentStream = this.#current.pipe(observeOn(asapScheduler));

  constructor(
    private readonly repository: BannerRepository,
    private readonly images: ImageLoadInteractor,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
  }

  get current(): QueuedBanner | undefined {
    return this.#current.value;
  }

  /** Counts the overlay resets. Who enqueues after a wait reads it before that wait. */
  get generation(): number {
    return this.#generation;
  }

  /**
   * Adds the banner unless it is outdated or its code is already shown, prepared or waiting. The
   * promise lasts as long as the loop it starts; if one is already running, it settles without
   * waiting for the banner.
   */
  async enqueue(queued: QueuedBanner, generation: number): Promise<void> {
    const { code, priority } = queued;
    if (generation !== this.#generation) {
      this.logDebug(`${tag} banner code=${code} dropped: requested before overlay reset`);
    } else if ([this.current, this.#preparing, ...this.#pending].some((it) => it?.code === code)) {
      this.logWarning(`${tag} duplicate banner code=${code}, ignored`);
    } else {
      this.logDebug(`${tag} enqueue code=${code} priority=${priority}`);
      this.#insert(queued);
      this.#warmUp();
      await this.#pump();
    }
  }

  async dismiss(code: string): Promise<void> {
    this.logDebug(`${tag} dismiss code=${code} (current=${this.current?.code})`);
    if (this.current?.code === code) {
      this.#current.next(undefined);
      // The loop brings the next banner or, with nothing to show, tells the waiters that the queue
      // is empty.
      return this.#pump();
    }
    if (this.#preparing?.code === code) this.#preparing = undefined;
    this.#pending = this.#pending.filter((it) => it.code !== code);
    this.#notifyIfDrained();
  }

  /** Drops what waits of a server entry's list, and what is being prepared of it. */
  clearPending(): void {
    if (!this.#preparing?.fromOmp) this.#preparing = undefined;
    const kept = this.#pending.filter(({ fromOmp }) => fromOmp);
    const dropped = this.#pending.length - kept.length;
    this.#pending = kept;
    // Codes that no longer wait are forgotten, so a later list with the same code warms its
    // pictures again.
    for (const code of this.#warmedCodes) {
      if (!kept.some((it) => it.code === code)) this.#warmedCodes.delete(code);
    }
    if (dropped) {
      this.logDebug(`${tag} clearPending: ${dropped} dropped, ${kept.length} from ZIR kept`);
    }
  }

  setSlotFree(isFree: boolean): void {
    // Only a change counts. Taking the slot doesn't remove the banner on screen; it stops further
    // ones, and one in preparation goes back to the queue.
    if (isFree === this.#isSlotFree) return;
    this.logDebug(`${tag} slot free=${isFree}`);
    this.#isSlotFree = isFree;
    if (isFree) void this.#pump();
  }

  resetOverlay(): void {
    // Raised first, so that a request from before the reset is refused when it finally enqueues.
    this.#generation++;
    this.#preparing = undefined;
    this.#pending = [];
    this.#warmedCodes.clear();
    if (this.current) {
      this.logDebug(`${tag} reset overlay: drop current code=${this.current.code}`);
      this.#current.next(undefined);
    }
    this.#notifyIfDrained();
  }

  async onPlayerConfigChanged(): Promise<void> {
    this.logDebug(`${tag} language or gender changed, re-resolving`);
    // Drops the content in the old language; it is fetched again when the banner's turn comes.
    this.#pending = this.#pending.map((it) => ({ ...it, banner: undefined }));
    // Two quick changes can answer in the wrong order. With counts 1 and 2, the answer to 1 finds
    // 2 here and is ignored.
    const change = ++this.#configChanges;
    const shown = this.current;
    if (!shown) return;
    // Clearing banner forces the fetch, since #resolve returns at once when content is there. The
    // old one stays on screen meanwhile.
    const resolved = await this.#resolve({ ...shown, banner: undefined });
    const isStale = change !== this.#configChanges || this.current?.code !== shown.code;
    // A failed fetch keeps the banner in its old language rather than closing it under the player.
    if (isStale || resolved === 'failed') return;
    if (resolved === 'gone') await this.dismiss(shown.code);
    else this.#current.next(resolved);
  }

  /** Until nothing is shown, prepared or waiting. */
  whenDrained(): Promise<void> {
    return new Promise((resolve) => {
      // Registered before the check, so the promise resolves at once if the queue is already
      // empty.
      this.#drainWaiters.push(resolve);
      this.#notifyIfDrained();
    });
  }

  dispose(): void {
    this.#current.complete();
  }

  #notifyIfDrained(): void {
    // A banner in preparation needs no test of its own, as it exists only while the loop runs.
    if (this.current || this.#isPumping || this.#pending.length > 0) return;
    for (const resolve of this.#drainWaiters.splice(0)) resolve();
  }

  #insert(queued: QueuedBanner): void {
    // The sort is stable: of equal priorities the earlier arrival stays first.
    this.#pending = [...this.#pending, queued].sort((a, b) => a.priority - b.priority);
  }

  /**
   * Loads the art of the next two banners ahead of time and doesn't wait for it. With a, b and c
   * waiting, a and b are warmed; once a has left, b is skipped as known and c follows.
   */
  #warmUp(): void {
    for (const queued of this.#pending.slice(0, 2)) {
      const urls = this.#warmedCodes.has(queued.code) ? [] : imageUrlsOf(queued);
      this.#warmedCodes.add(queued.code);
      if (urls.length === 0) continue;
      this.logDebug(`${tag} warming up art of code=${queued.code}`);
      void this.images.prefetch(urls, this.images.deviceCap);
    }
  }

  /** Never fails. After a failure the others wait until something runs it again. */
  async #pump(): Promise<void> {
    if (this.#isPumping) return;
    this.#isPumping = true;
    try {
      // Both conditions are tested again after each banner: a shown one ends the loop, a skipped
      // or cancelled one lets it go on.
      while (!this.current && this.#isSlotFree) {
        this.#preparing = this.#pending.shift();
        if (!this.#preparing) break;
        await this.#show(this.#preparing);
        this.#preparing = undefined;
        this.#warmUp();
      }
    } catch (original) {
      // The failed banner has already left the waiting list, so it is dropped and not tried again.
      this.#preparing = undefined;
      this.logHandle(new BannerLoadNonFatalException({ original }), `${tag} error showing banner`);
    }
    // Must come before the notification, which does nothing while the loop counts as running.
    this.#isPumping = false;
    this.#notifyIfDrained();
  }

  async #show(queued: QueuedBanner): Promise<void> {
    const { code } = queued;
    const generation = this.#generation;
    // Compares the object and not the code, so a new banner with the same code isn't taken for the
    // cancelled one.
    const isCancelled = () => {
      if (this.#preparing === queued) return false;
      const cause = generation === this.#generation ? 'dismissed' : 'overlay reset';
      this.logDebug(`${tag} banner code=${code} dropped: ${cause} while preparing`);
      return true;
    };

    const resolved = await this.#resolve(queued);
    // A string means 'gone' or 'failed'; both drop the banner, and the loop goes on to the next.
    if (typeof resolved === 'string' || isCancelled()) return;
    const urls = imageUrlsOf(resolved);
    if (urls.length > 0) {
      const loading = this.images.prefetch(urls, this.images.deviceCap, 'high');
      // Whichever ends first: the load or the timeout. A timeout doesn't drop the banner by
      // itself; the check of the art below decides.
      await firstValueFrom(race(from(loading), timer(artWaitTimeout)));
      if (isCancelled()) return;
    }
    if (!this.#isSlotFree) {
      this.logDebug(`${tag} slot taken while preparing code=${code}, back in the queue`);
      // Goes back with its content resolved, so its next turn needs no new fetch. Among equal
      // priorities it now stands last.
      return this.#insert(resolved);
    }
    if (!(await this.#isArtReady(resolved))) {
      return this.logWarning(`${tag} artwork is not ready, skipping banner code=${code}`);
    }
    // The check of the art was one more wait, during which the banner may have been dismissed.
    if (isCancelled()) return;
    this.#current.next(resolved);
    this.analytics.logEvent(AnalyticsEventType.bannerOpen, analyticsOf(resolved));
  }

  async #resolve(queued: QueuedBanner): Promise<QueuedBanner | 'gone' | 'failed'> {
    // A banner requested by the client brings its content; one from a list has only its code and
    // is fetched here, at its turn.
    if (queued.banner) return queued;
    try {
      const banner = await this.repository.getBanner(queued.code);
      if (banner) return { ...queued, banner, imageUrl: banner.image?.url ?? queued.imageUrl };
      this.logInfo(`${tag} banner code=${queued.code} is no longer available, dropped`);
      return 'gone';
    } catch (original) {
      this.logHandle(
        new BannerLoadNonFatalException({ original }),
        `${tag} error resolving banner code=${queued.code}`,
      );
      return 'failed';
    }
  }

  /** Only the main picture counts. */
  async #isArtReady({ banner }: QueuedBanner): Promise<boolean> {
    const { images } = this;
    const image = imageEntityOf(banner?.image?.url);
    // Only a network picture has to be loaded first; without one there is nothing to wait for, and
    // the banner counts as ready.
    if (image?.type !== 'network') return true;
    return images.hasReadyResource(image.path, images.bucketForLongestSide(images.deviceCap));
  }
}
