import type { StateHolder } from './base-bloc.ts';

/** What a player does one at a time. A move is none of these: it comes once a frame anyway. */
const discreteInput =
  /^(?:(?:before)?input|change|click|submit|key(?:down|up)|pointer(?:down|up|cancel))$/;

/** A covered web view may give no frames without saying that it is hidden. */
const frameOverdueMs = 100;

/** Nobody reads a number that changes faster, and every drawing of it costs a layout. */
const gaugeIntervalMs = 50;

/** Gathers what wants to be drawn anew, and lets each draw once, just before the next frame. */
class Repaints {
  /** Off in tests of components, so that `act` covers a repaint. */
  waitsForFrame = true;

  readonly #due = new Set<() => void>();
  #frame = 0;
  #overdue: ReturnType<typeof setTimeout> | undefined;

  readonly #gauges = new Set<() => void>();
  #gaugesRest: ReturnType<typeof setTimeout> | undefined;

  /** Draws after each change of a holder, until the function that it gives is called. */
  follow({ changed, isGauge, opensPages }: StateHolder<unknown>, repaint: () => void): () => void {
    const subscription = changed.subscribe(() =>
      isGauge && this.waitsForFrame
        ? this.#requestGauge(repaint)
        : this.request(repaint, opensPages),
    );
    return () => {
      subscription.unsubscribe();
      this.cancel(repaint);
    };
  }

  request(repaint: () => void, opensPages = false): void {
    // React puts a field's former text back, and loses the caret, unless it knows the new one
    // before the event ends.
    if (discreteInput.test(window.event?.type ?? '')) {
      repaint();
      return;
    }
    this.#due.add(repaint);
    if (document.hidden || !this.waitsForFrame) {
      queueMicrotask(this.#flush);
    } else if (opensPages) {
      // The frame has enough to do with laying the page out and painting it.
      void scheduler.postTask(this.#flush, { priority: 'user-blocking' });
    } else if (!this.#frame) {
      this.#frame = requestAnimationFrame(this.#flush);
      this.#overdue = setTimeout(this.#flush, frameOverdueMs);
    }
  }

  cancel(repaint: () => void): void {
    this.#due.delete(repaint);
    this.#gauges.delete(repaint);
  }

  /** A single change is drawn in the next frame; in a stream of them, all gauges share their frames. */
  #requestGauge(repaint: () => void): void {
    if (this.#due.has(repaint)) return;
    this.#gauges.add(repaint);
    if (!this.#gaugesRest) this.#drawGauges();
  }

  readonly #drawGauges = () => {
    clearTimeout(this.#gaugesRest);
    this.#gaugesRest =
      this.#gauges.size > 0 ? setTimeout(this.#drawGauges, gaugeIntervalMs) : undefined;
    for (const repaint of this.#gauges) this.request(repaint);
    this.#gauges.clear();
  };

  readonly #flush = () => {
    cancelAnimationFrame(this.#frame);
    clearTimeout(this.#overdue);
    this.#frame = 0;
    const due = [...this.#due];
    this.#due.clear();
    for (const repaint of due) repaint();
  };
}

export const repaints = new Repaints();
