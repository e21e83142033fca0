/*
 * Drives one video element from loading to its end and reports to a listener. Media events become
 * samples; the first one with metadata starts playback, and a later one on an ended video
 * completes it. Lifecycle changes pause and resume it in between. Completion, failure and disposal
 * all pass through the same one-time finish, which also drops the subscriptions.
 */
import { fromEvent, merge, Subscription } from 'rxjs';
import type { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import type { VideoPlayback } from './cinematic.ts';
import { closeMedia, failureOf, isRefusal } from './media-element.ts';

export interface VideoListener {
  onPlayback(playback: VideoPlayback): void;
  /** One of these two is called, once. */
  onCompleted(): void;
  onFailed(error: unknown): void;
}

const samples = ['loadedmetadata', 'playing', 'waiting', 'timeupdate', 'pause', 'ended'];

/** Plays a video once, and only while the player looks at the application. */
export class VideoLifecycleController {
  #stage: 'opening' | 'playing' | 'finished' = 'opening';
  #isResumed: boolean;
  readonly #subscription = new Subscription();

  constructor(
    private readonly video: HTMLVideoElement,
    asset: string,
    lifecycle: AppLifecycle,
    private readonly listener: VideoListener,
  ) {
    this.#isResumed = lifecycle.state === 'resumed';
    for (const subscription of [
      lifecycle.changes.subscribe((state) => {
        this.#isResumed = state === 'resumed';
        if (this.#isResumed) this.#play();
        else video.pause();
      }),
      merge(...samples.map((name) => fromEvent(video, name))).subscribe(() => this.#sample()),
      fromEvent(video, 'error').subscribe(() => this.#fail(failureOf(video))),
      fromEvent(window, 'click', { capture: true }).subscribe(() => {
        // Any click brings the sound back after a muted start; capturing on the window sees it
        // before the page's own handlers can stop it.
        video.muted = false;
      }),
    ]) {
      this.#subscription.add(subscription);
    }
    // Set last, so that loading starts with the handlers in place.
    video.src = asset;
  }

  dispose(): void {
    // Finishing first keeps the events caused by closing from reaching the listener.
    this.#finish();
    closeMedia(this.video);
  }

  #sample(): void {
    const { video } = this;
    // Before the metadata the duration is NaN.
    if (video.readyState < video.HAVE_METADATA) return;
    this.listener.onPlayback({
      position: video.currentTime * 1000,
      duration: video.duration * 1000,
      isPlaying: !video.paused && !video.ended && video.readyState >= video.HAVE_FUTURE_DATA,
    });
    if (this.#stage === 'opening') {
      this.#stage = 'playing';
      this.#play();
    } else if (video.ended && this.#finish()) {
      this.listener.onCompleted();
    }
  }

  #play(): void {
    // Calling play() on an ended video would start it again.
    if (this.#stage !== 'playing' || !this.#isResumed || this.video.ended) return;
    this.video.play().catch((error: unknown) => {
      // Before the first tap a browser plays only what is muted.
      if (isRefusal(error, 'NotAllowedError') && !this.video.muted) {
        // The retry happens once: a refusal while muted goes to #fail. An AbortError is ignored,
        // since pausing interrupts a pending play().
        this.video.muted = true;
        this.#play();
      } else if (!isRefusal(error, 'AbortError')) {
        this.#fail(error);
      }
    });
  }

  #fail(error: unknown): void {
    if (this.#finish()) this.listener.onFailed(error);
  }

  /** True only the first time. */
  #finish(): boolean {
    if (this.#stage === 'finished') return false;
    this.#stage = 'finished';
    this.#subscription.unsubscribe();
    return true;
  }
}
