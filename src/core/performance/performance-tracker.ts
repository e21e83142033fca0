/*
 * Keeps one platform trace per name between startTrace and endTrace, in a map that the metric and
 * attribute setters look up as well. Platform work goes through a guard that turns an error into a
 * logged non-fatal report and then returns normally. A snapshot does not use the map: it starts,
 * fills and stops a trace of its own within one call.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { NonFatal } from '#core/log/non-fatal.ts';
import type { FirebasePerformance, Trace } from '#platform/firebase/firebase-performance.ts';

export class PerformanceTrackerNonFatal extends Error implements NonFatal {
  override readonly name = 'PerformanceTrackerNonFatal';
  readonly isNonFatal = true;

  constructor(operation: string, error: unknown) {
    super(`${operation} — ${error}`, { cause: error });
  }
}

/** Measures by named traces; no failure of the platform reaches a caller. */
export class PerformanceTracker extends Loggable {
  readonly #running = new Map<string, Trace>();

  constructor(private readonly performance: FirebasePerformance) {
    super();
  }

  async startTrace(name: string): Promise<void> {
    const running = this.#running.get(name);
    if (running) {
      await this.#guard('incrementMetric', () =>
        running.incrementMetric('attempt_to_start_already_running_trace', 1),
      );
      this.logDebug(`Trace ${name} is already running`);
      return;
    }
    const trace = this.performance.newTrace(name);
    // The trace is entered before its start is awaited, so a second startTrace for the name in the
    // meantime raises the counter and makes no second trace.
    this.#running.set(name, trace);
    await this.#guard('startTrace', () => trace.start());
  }

  async endTrace(name: string): Promise<void> {
    const trace = this.#runningTrace(name);
    if (!trace) return;
    // Removing the name before the stop is awaited lets a new trace of the same name begin while
    // the old one is still stopping.
    this.#running.delete(name);
    await this.#guard('endTrace', () => trace.stop());
  }

  putMetric(name: string, metric: string, value: number): void {
    // The lookup runs before this call returns, so an endTrace right after it cannot take the
    // trace away first. The write itself is not awaited.
    void this.#guard('putMetric', async () => this.#runningTrace(name)?.setMetric(metric, value));
  }

  putAttribute(name: string, key: string, value: string): void {
    void this.#guard('putAttribute', async () =>
      this.#runningTrace(name)?.putAttribute(key, value),
    );
  }

  /** A trace that only carries what was counted elsewhere. */
  async recordSnapshot(
    name: string,
    attributes: Readonly<Record<string, string>>,
    metrics: Readonly<Record<string, number>>,
  ): Promise<void> {
    await this.#guard('recordSnapshot', async () => {
      const trace = this.performance.newTrace(name);
      await trace.start();
      try {
        for (const [key, value] of Object.entries(attributes)) await trace.putAttribute(key, value);
        for (const [key, value] of Object.entries(metrics)) await trace.setMetric(key, value);
      } finally {
        // The stop has its own guard, so a failing stop gets a separate report and does not
        // replace an error thrown while filling. If the start fails, the stop is not reached.
        await this.#guard('recordSnapshot.stop', () => trace.stop());
      }
    });
  }

  #runningTrace(name: string): Trace | undefined {
    const trace = this.#running.get(name);
    if (!trace) this.logDebug(`Trace ${name} is not running`);
    return trace;
  }

  async #guard(operation: string, action: () => Promise<void>): Promise<void> {
    try {
      await action();
    } catch (error) {
      this.logHandle(
        new PerformanceTrackerNonFatal(operation, error),
        `PerformanceTracker.${operation}`,
      );
    }
  }
}
