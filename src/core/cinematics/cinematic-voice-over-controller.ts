/*
 * Plays a sound track alongside a video, led by samples of the video's position. The caller passes
 * each sample to `syncTo`, which pauses, seeks or starts the track; until the metadata has arrived
 * samples have no effect. A failure or `dispose` moves the stage to 'over', after which samples
 * are ignored for good.
 */
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { VideoPlayback } from './cinematic.ts';
import { closeMedia, failureOf, isRefusal } from './media-element.ts';

class CinematicVoiceOverNonFatalException extends NonFatalException {}

/**
 * Smaller differences are left alone, since a seek for each of them would be heard as stutter.
 */
const toleratedDriftMs = 250;

/** A voice that follows a video. When it fails it falls silent, and the video goes on. */
export class CinematicVoiceOverController extends Loggable {
  protected override readonly logSource = 'cinematic';

  /**
   * Moves forward only: 'loading', then 'loaded', then 'over', or straight from 'loading' to
   * 'over'.
   */
  #stage: 'loading' | 'loaded' | 'over' = 'loading';

  constructor(
    asset: string,
    private readonly track = new Audio(),
  ) {
    super();
    track.onloadedmetadata = () => {
      if (this.#stage !== 'loading') return;
      this.#stage = 'loaded';
      this.logDebug(`[CinematicVoiceOverController] voice-over loaded: ${asset}`);
    };
    track.onerror = () => {
      if (this.#stage === 'loading') this.#fail(asset, failureOf(track), 'failed to load');
      else this.#fail('play', failureOf(track), 'play failed');
    };
    track.preload = 'auto';
    track.src = asset;
  }

  syncTo({ position, isPlaying }: VideoPlayback): void {
    const { track } = this;
    // Before the metadata is there the duration is NaN, and the comparison with the track's end
    // below would not work.
    if (this.#stage !== 'loaded') return;
    // Played past its end, a track would begin again.
    if (!isPlaying || position >= track.duration * 1000) {
      track.pause();
      return;
    }
    // Positive when the voice is ahead: a track at 5.4 s against a video at 5000 ms gives 400, so
    // it seeks back to 5 s. At 5.2 s the 200 ms are tolerated.
    const drift = track.currentTime * 1000 - position;
    if (Math.abs(drift) > toleratedDriftMs) {
      this.logDebug(
        `[CinematicVoiceOverController] voice-over drifted by ${Math.trunc(drift)} ms, seeking to ${Math.round(position)} ms`,
      );
      track.currentTime = position / 1000;
    } else if (track.ended) {
      // The track may end slightly before the video reaches its duration; `play` would then start
      // it over from the beginning.
      return;
    }
    if (!track.paused) return;
    track.play().catch((error: unknown) => {
      // Paused meanwhile, or nobody has touched the page yet: the next sample tries again.
      if (isRefusal(error, 'AbortError') || isRefusal(error, 'NotAllowedError')) return;
      this.#fail('play', error, 'play failed');
    });
  }

  dispose(): void {
    // Set before closing, so that an error event raised by the closing isn't reported as a
    // failure.
    this.#stage = 'over';
    closeMedia(this.track);
  }

  #fail(asset: string, original: unknown, what: string): void {
    // One failure can arrive both as an error event and as a rejected `play`; the first is logged
    // and later ones are dropped.
    if (this.#stage === 'over') return;
    this.#stage = 'over';
    this.logHandle(
      new CinematicVoiceOverNonFatalException({ asset, original }),
      `[CinematicVoiceOverController] voice-over ${what}`,
    );
  }
}
