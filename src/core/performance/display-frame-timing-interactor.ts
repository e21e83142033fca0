import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { measureRefreshRate } from '#platform/device/frames.ts';

export interface DisplayFrameTiming {
  /** In hertz. */
  readonly refreshRate: number;
  /** In whole microseconds. */
  readonly frameInterval: number;
}

function timingOf(rate: number): DisplayFrameTiming {
  const refreshRate = Number.isFinite(rate) && rate > 0 ? rate : 60;
  return { refreshRate, frameInterval: Math.round(1_000_000 / refreshRate) };
}

/** How long a frame of the display lasts, for what must happen once a frame. */
export class DisplayFrameTimingInteractor extends Loggable {
  protected override readonly logSource = 'system';
  readonly #timing = new BehaviorSubject(timingOf(60));

  readonly stream = this.#timing.asObservable();

  get current(): DisplayFrameTiming {
    return this.#timing.value;
  }

  /** Now, and whenever the window changes: it may be on another display then. */
  followDisplay(): void {
    const measure = async () => this.updateRefreshRate(await measureRefreshRate());
    void measure();
    window.addEventListener('resize', measure);
  }

  updateRefreshRate(rate: number): void {
    const timing = timingOf(rate);
    if (timing.refreshRate === this.current.refreshRate) return;
    this.logDebug(
      `[DisplayFrameTimingInteractor] display timing changed: refreshRate=${timing.refreshRate}, frameInterval=${timing.frameInterval}us`,
    );
    this.#timing.next(timing);
  }

  dispose(): void {
    this.#timing.complete();
  }
}
