/*
 * Collects calls into a window that opens with the first of them, and sends a report through the
 * tracker when the window closes. Whatever is recorded passes through #windowAt, which drops it
 * while the collector isn't started and replaces a window whose time is over. Lifecycle changes
 * and dispose close the window too. Closing builds the report at once and only queues the sending,
 * so new calls can be recorded while earlier reports are still on their way.
 */
import type { Subscription } from 'rxjs';
import type { PerformanceTracker } from '#core/performance/performance-tracker.ts';
import {
  type AppLifecycle,
  type AppLifecycleState,
  isBackground,
} from '#platform/device/app-lifecycle.ts';
import type { InboundClientCall } from '../inbound/inbound-client-call.ts';
import type { InboundClientBatch } from '../inbound/inbound-client-receiver.ts';
import { type CallRecorder, traceClock } from '../method-invoker.ts';
import { InboundClientMetrics } from './inbound-client-metrics.ts';
import { buildOmpFfiMethodTraceName } from './omp-ffi-method-trace-name.ts';
import { OmpFfiMetricsWindow, type RecordedCall } from './omp-ffi-metrics-window.ts';

type FlushReason = 'max_duration' | 'background' | 'detach' | 'dispose';

/**
 * Measures the client's calls in segments. A segment has no timer: it ends with the first call
 * after its time, or when the application changes between foreground and background.
 */
export class OmpFfiMetricsCollector implements CallRecorder {
  readonly #inbound = new InboundClientMetrics();
  #window: OmpFfiMetricsWindow | undefined;
  /**
   * Read when a segment closes, so a switch also applies to calls already recorded in the open
   * segment.
   */
  #dispatchMode: 'legacy' | 'worker' = 'legacy';
  #isBackgrounded = false;
  /** There while the collector is started. */
  #subscription: Subscription | undefined;
  /**
   * The tail of a chain of sendings: reports go out one after another, and dispose waits for the
   * last.
   */
  #sending: Promise<void> = Promise.resolve();

  constructor(
    private readonly tracker: PerformanceTracker,
    private readonly lifecycle: AppLifecycle,
  ) {}

  start(): void {
    if (this.#subscription) return;
    // Without the current state, a start in the background would take the next return for no
    // change.
    this.#isBackgrounded = isBackground(this.lifecycle.state);
    this.#subscription = this.lifecycle.changes.subscribe((state) => this.#follow(state));
  }

  /** Completes when the last report is sent. */
  async dispose(): Promise<void> {
    if (!this.#subscription) return;
    this.#subscription.unsubscribe();
    this.#subscription = undefined;
    this.#closeWindow(traceClock(), 'dispose');
    await this.#sending;
  }

  useInboundWorker(): void {
    this.#dispatchMode = 'worker';
  }

  recordCall(call: RecordedCall): void {
    // A call belongs to the segment in which it begins, even if it ends after the limit.
    this.#windowAt(call.endTime - call.duration)?.recordCall(call);
  }

  recordInboundBatch(batch: InboundClientBatch): void {
    if (this.#windowAt(traceClock())) this.#inbound.recordBatch(batch);
  }

  recordInboundCall(call: InboundClientCall, queueWait: number): void {
    if (this.#windowAt(traceClock())) this.#inbound.recordCall(call, queueWait);
  }

  /** Nothing while the collector isn't started. */
  #windowAt(time: number): OmpFfiMetricsWindow | undefined {
    if (!this.#subscription) return undefined;
    // The old segment ends where the new one begins: if the next call comes after 2,000 s, the
    // report covers 2,000 s.
    if (this.#window?.isOverAt(time)) this.#closeWindow(time, 'max_duration');
    this.#window ??= new OmpFfiMetricsWindow(time);
    return this.#window;
  }

  #follow(state: AppLifecycleState): void {
    const goesAway = isBackground(state);
    // Inactive leaves the remembered state alone, so a paused that follows still counts as a
    // change.
    if (goesAway === this.#isBackgrounded || state === 'inactive') return;
    this.#isBackgrounded = goesAway;
    this.#closeWindow(traceClock(), state === 'detached' ? 'detach' : 'background');
  }

  #closeWindow(time: number, reason: FlushReason): void {
    const window = this.#window;
    if (!window) return;
    this.#window = undefined;
    const inbound = this.#inbound.takeSnapshot();
    // Inbound calls alone can open a window; then the channel's report goes out with zero calls.
    if (window.isEmpty && !inbound) return;

    const { metrics, methods } = window.buildReport(time);
    const attributes = { flush_reason: reason, dispatch_mode: this.#dispatchMode };
    this.#sending = this.#sending.then(async () => {
      await this.tracker.recordSnapshot('ruz_adu_dareriz_uduvude', attributes, metrics);
      if (inbound) {
        await this.tracker.recordSnapshot('voz_izi_vuduziv_irerevu', attributes, inbound);
      }
      for (const { method, metrics } of methods) {
        const name = buildOmpFfiMethodTraceName(method);
        await this.tracker.recordSnapshot(name, { method, ...attributes }, metrics);
      }
    });
  }
}
