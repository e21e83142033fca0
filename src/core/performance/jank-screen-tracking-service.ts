import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { followFrameDurations } from '#platform/device/frames.ts';
import type { PerformanceTracker } from './performance-tracker.ts';

/** Whole milliseconds, from and below. */
const ranges = {
  jank: [17, Infinity],
  '0_8': [0, 8],
  '8_12': [8, 12],
  '12_16': [12, 16],
  '16_60': [16, 60],
  '60_500': [60, 500],
  '500+': [500, Infinity],
} as const;

/** The frames of one screen, by how long they took. */
export class JankSession {
  readonly #counters = Object.entries(ranges).map(([label, [from, below]]) => ({
    label,
    from,
    below,
    count: 0,
  }));
  #frameCount = 0;

  onFrame(duration: number): void {
    this.#frameCount++;
    for (const counter of this.#counters) {
      if (duration >= counter.from && duration < counter.below) counter.count++;
    }
  }

  /** In percent; none for a screen without a frame. */
  get metrics(): [name: string, share: number][] {
    if (this.#frameCount === 0) return [];
    return this.#counters.map(({ label, count }) => [
      `frames_${label}`,
      Math.round((count / this.#frameCount) * 100),
    ]);
  }
}

/** A trace of how smoothly the screen that was opened last is drawn. */
export class JankScreenTrackingService {
  #current: { name: string; finish(): void } | undefined;

  constructor(private readonly performance: PerformanceTracker) {}

  onScreenOpened(name: string): void {
    if (!featureToggles.jankStats.isEnabled || this.#current?.name === name) return;
    this.dispose();
    const trace = `jank_stats_${name}`;
    const session = new JankSession();
    const stop = followFrameDurations((duration) => session.onFrame(duration));
    void this.performance.startTrace(trace);
    this.performance.putAttribute(trace, 'name', name);
    const finish = () => {
      stop();
      for (const [metric, share] of session.metrics)
        this.performance.putMetric(trace, metric, share);
      void this.performance.endTrace(trace);
    };
    this.#current = { name, finish };
  }

  /** Also when the toggle went off meanwhile: the frames would be followed for ever. */
  onScreenClosed(name: string): void {
    if (this.#current?.name === name) this.dispose();
  }

  dispose(): void {
    this.#current?.finish();
    this.#current = undefined;
  }
}
