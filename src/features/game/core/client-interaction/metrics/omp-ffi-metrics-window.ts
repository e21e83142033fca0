/*
 * Adds up the calls of one segment and turns them into a report of whole numbers. Each call goes
 * into the totals of the channel and, if it has a method, into those of the method; its time is
 * also spread over the seconds in which it ran. The totals give the counts, durations and
 * payloads, the seconds give the peaks of load. Building the report changes nothing in the window.
 */
import type { CallRecorder } from '../method-invoker.ts';
import { Histogram } from './histogram.ts';

export type RecordedCall = Parameters<CallRecorder['recordCall']>[0];
type Metrics = Readonly<Record<string, number>>;

/** The metrics stand in the order in which they are sent. */
export interface OmpFfiSegmentReport {
  metrics: Metrics;
  methods: { method: string; metrics: Metrics }[];
}

// Times are in microseconds.
const second = 1_000_000;
const maxSeconds = 1_800;

/**
 * These contain 8,000 and 16,000, the limits above which calls count as slow.
 */
const durationBounds = [
  50, 100, 250, 500, 1_000, 2_000, 4_000, 8_000, 16_000, 32_000, 64_000, 128_000, 256_000,
];
/**
 * In parts per million, up to the 1,000,000 at which buildReport caps a second.
 */
const utilizationBounds = [
  0, 100, 500, 1_000, 5_000, 10_000, 25_000, 50_000, 100_000, 250_000, 500_000, 750_000, 1_000_000,
];

/**
 * A whole below 1 gives 0 instead of a division by zero.
 */
const ratio = (part: number, whole: number, scale: number) =>
  whole < 1 ? 0 : Math.round((part * scale) / whole);
const ratioPpm = (part: number, whole: number) => ratio(part, whole, 1_000_000);
const ratePerMinute = (count: number, time: number) => ratio(count, time, 60 * second);
/**
 * Keeps two decimals in a whole number: 1 call in 45 s is 1.33 a minute and gives 133.
 */
const ratePerMinuteX100 = (count: number, time: number) => ratio(count, time, 6_000 * second);

/** What is counted of one method's calls, or of all. */
class CallMetrics {
  readonly durations = new Histogram(durationBounds);
  failures = 0;
  payloadTotal = 0;
  payloadMax = 0;

  record(duration: number, failed: boolean, payloadLength: number): void {
    this.durations.add(duration);
    if (failed) this.failures++;
    this.payloadTotal += payloadLength;
    this.payloadMax = Math.max(this.payloadMax, payloadLength);
  }

  get durationMetrics(): Metrics {
    const { durations } = this;
    return {
      duration_p50_us: durations.percentile(50),
      duration_p95_us: durations.percentile(95),
      duration_p99_us: durations.percentile(99),
      duration_max_us: durations.max,
      slow_8ms_ratio_ppm: ratioPpm(durations.countAbove(8_000), durations.count),
      slow_16ms_ratio_ppm: ratioPpm(durations.countAbove(16_000), durations.count),
    };
  }
}

/** One segment of the measurement. */
export class OmpFfiMetricsWindow {
  // One second more than a segment lasts, for the calls that outlive it.
  readonly #busyTime = new Uint32Array(maxSeconds + 1);
  /**
   * Indexed by the second in which a call ends.
   */
  readonly #callsEnded = new Uint32Array(maxSeconds + 1);
  readonly #total = new CallMetrics();
  readonly #methods = new Map<string, CallMetrics>();
  #malformedCalls = 0;

  constructor(private readonly start: number) {}

  /**
   * Calls without a method count here too, so a window that has only those is still reported.
   */
  get isEmpty(): boolean {
    return this.#total.durations.count === 0;
  }

  isOverAt(time: number): boolean {
    return time - this.start >= maxSeconds * second;
  }

  recordCall(call: RecordedCall): void {
    const { method, endTime, payloadLength } = call;
    // A negative duration would lower the totals and the busy time.
    const duration = Math.max(call.duration, 0);
    const failed = call.failed || method === undefined;
    this.#total.record(duration, failed, payloadLength);
    if (method === undefined) this.#malformedCalls++;
    else this.#metricsOf(method).record(duration, failed, payloadLength);
    this.#recordBusyTime(duration, endTime - this.start);
  }

  #metricsOf(method: string): CallMetrics {
    let metrics = this.#methods.get(method);
    if (!metrics) {
      metrics = new CallMetrics();
      this.#methods.set(method, metrics);
    }
    return metrics;
  }

  #recordBusyTime(duration: number, end: number): void {
    // A call that ended before the window opened stays in the totals but belongs to none of its
    // seconds.
    if (end <= 0) return;
    const begin = Math.max(end - duration, 0);
    // An end on a boundary belongs to the second before it: 2,000,000 gives index 1. Ends beyond
    // the limit share the last slot.
    const last = Math.min(Math.floor((end - 1) / second), maxSeconds);
    this.#callsEnded[last] = (this.#callsEnded[last] ?? 0) + 1;
    for (let i = Math.floor(begin / second); i <= last; i++) {
      // The part of the call that lies in second i: from 700,000 to 1,200,000, index 0 gets
      // 300,000 and index 1 gets 200,000.
      const busy = Math.min(end, (i + 1) * second) - Math.max(begin, i * second);
      this.#busyTime[i] = (this.#busyTime[i] ?? 0) + busy;
    }
  }

  buildReport(closingTime: number): OmpFfiSegmentReport {
    // The closing time can equal the start or lie before it. At least 1 keeps the rates finite and
    // leaves one slot, without which the maximum over no seconds would be -Infinity.
    const time = Math.max(closingTime - this.start, 1);
    // A second that has begun counts as a slot of its own: 1.2 s look at two.
    const seconds = Math.ceil(time / second);
    // Microseconds of a second are parts per million.
    const utilization = new Histogram(utilizationBounds);
    // Calls that overlap can add up to more than a second, hence the cap.
    for (const busy of this.#busyTime.subarray(0, seconds)) utilization.add(Math.min(busy, second));
    const total = this.#total;
    // The sum of full durations, including time outside the window that the slots leave out.
    const { count: calls, total: busyTime } = total.durations;
    return {
      metrics: {
        segment_ms: Math.trunc(time / 1_000),
        calls_total: calls,
        calls_per_min_x100: ratePerMinuteX100(calls, time),
        calls_1s_max: Math.max(...this.#callsEnded.subarray(0, seconds)),
        methods_unique: this.#methods.size,
        processing_total_us: busyTime,
        utilization_avg_ppm: ratioPpm(busyTime, time),
        utilization_1s_p95_ppm: utilization.percentile(95),
        utilization_1s_max_ppm: utilization.max,
        ...total.durationMetrics,
        payload_chars_total: total.payloadTotal,
        payload_chars_per_min: ratePerMinute(total.payloadTotal, time),
        payload_chars_max: total.payloadMax,
        failures: total.failures,
        malformed_calls: this.#malformedCalls,
      },
      methods: [...this.#methods]
        .sort(([a], [b]) => (a < b ? -1 : 1))
        .map(([method, metrics]) => ({
          method,
          metrics: {
            calls: metrics.durations.count,
            calls_per_min_x100: ratePerMinuteX100(metrics.durations.count, time),
            total_us: metrics.durations.total,
            segment_utilization_ppm: ratioPpm(metrics.durations.total, time),
            channel_time_share_ppm: ratioPpm(metrics.durations.total, busyTime),
            ...metrics.durationMetrics,
            payload_chars_total: metrics.payloadTotal,
            payload_chars_max: metrics.payloadMax,
            failures: metrics.failures,
          },
        })),
    };
  }
}
