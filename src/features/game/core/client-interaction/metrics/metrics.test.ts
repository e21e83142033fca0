/*
 * Checks the figures and the order of the metrics reports, from a single window up to what a
 * collector sends. The first tests feed OmpFfiMetricsWindow through reportOf with times relative
 * to a common start, so that the expected figures can be worked out by hand. The later ones drive
 * a collector with a Subject in place of the lifecycle's changes and a tracker that stores its
 * snapshots. Reports leave asynchronously, so those tests await dispose before they look at what
 * was sent.
 */
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import type { AppLifecycleState } from '#platform/device/app-lifecycle.ts';
import { traceClock } from '../method-invoker.ts';
import { buildOmpFfiMethodTraceName } from './omp-ffi-method-trace-name.ts';
import { OmpFfiMetricsCollector } from './omp-ffi-metrics-collector.ts';
import { OmpFfiMetricsWindow, type RecordedCall } from './omp-ffi-metrics-window.ts';

const second = 1_000_000;
const start = traceClock();

const call = (endTime: number, duration: number, rest: Partial<RecordedCall> = {}) => ({
  method: 'player:hp',
  duration,
  endTime: start + endTime,
  failed: false,
  payloadLength: 10,
  ...rest,
});

function reportOf(calls: RecordedCall[], closingTime: number) {
  const window = new OmpFfiMetricsWindow(start);
  for (const each of calls) window.recordCall(each);
  return window.buildReport(start + closingTime);
}

test('a report holds the figures of the channel and of each method, in order', () => {
  // The negative duration counts as 0, so the total is 8,000 + 8,001 + 20,000 = 36,001. The call
  // without a method is both malformed and failed, which makes two failures.
  const report = reportOf(
    [
      call(1 * second, 8_000),
      call(1 * second, 8_001, { failed: true, payloadLength: 30 }),
      call(2 * second, 20_000, { method: 'chat:add' }),
      call(2 * second, -5, { method: undefined, payloadLength: 100 }),
    ],
    90 * second,
  );
  // Compared as a list of entries, because toEqual ignores the order of an object's keys. Four
  // calls in 90 s are 2.67 a minute, hence 267. Calls that end at exactly 1 s belong to the first
  // second and those at 2 s to the next, two in each.
  expect(Object.entries(report.metrics)).toEqual([
    ['segment_ms', 90_000],
    ['calls_total', 4],
    ['calls_per_min_x100', 267],
    ['calls_1s_max', 2],
    ['methods_unique', 2],
    ['processing_total_us', 36_001],
    ['utilization_avg_ppm', 400],
    ['utilization_1s_p95_ppm', 0],
    ['utilization_1s_max_ppm', 20_000],
    ['duration_p50_us', 8_000],
    ['duration_p95_us', 20_000],
    ['duration_p99_us', 20_000],
    ['duration_max_us', 20_000],
    ['slow_8ms_ratio_ppm', 500_000],
    ['slow_16ms_ratio_ppm', 250_000],
    ['payload_chars_total', 150],
    ['payload_chars_per_min', 100],
    ['payload_chars_max', 100],
    ['failures', 2],
    ['malformed_calls', 1],
  ]);
  expect(report.methods.map(({ method }) => method)).toEqual(['chat:add', 'player:hp']);
  // This is player:hp: 16,001 of the channel's 36,001 µs are 444,460 ppm, but of the 90 s only 178
  // ppm.
  expect(Object.entries(report.methods[1]?.metrics ?? {})).toEqual([
    ['calls', 2],
    ['calls_per_min_x100', 133],
    ['total_us', 16_001],
    ['segment_utilization_ppm', 178],
    ['channel_time_share_ppm', 444_460],
    ['duration_p50_us', 8_000],
    ['duration_p95_us', 8_001],
    ['duration_p99_us', 8_001],
    ['duration_max_us', 8_001],
    ['slow_8ms_ratio_ppm', 500_000],
    ['slow_16ms_ratio_ppm', 0],
    ['payload_chars_total', 40],
    ['payload_chars_max', 30],
    ['failures', 1],
  ]);
});

// Among 100 calls of 40 µs and one of a second, the 99th percentile still falls on a short one and
// reads 50, the bound above 40. A second lies beyond the last bound and reads as the maximum.
test.each([
  { durations: [50, 1_000_000], p50: 50, p99: 1_000_000 },
  { durations: [51, 1_000_000], p50: 100, p99: 1_000_000 },
  { durations: [...Array<number>(100).fill(40), 1_000_000], p50: 50, p99: 50 },
  { durations: [0], p50: 0, p99: 0 },
])('percentiles are the bounds of their buckets, $p50 and $p99', ({ durations, p50, p99 }) => {
  const { metrics } = reportOf(
    durations.map((duration) => call(second, duration)),
    second,
  );
  expect(metrics).toMatchObject({ duration_p50_us: p50, duration_p99_us: p99 });
});

// In the last row the call begins at 1,799 s and runs past the end of the segment: it fills that
// second and is counted in the window's one extra slot.
test.each([
  // Of 2.5 s that end at 3.2 s, 0.3 s are in the first second; the call counts where it ends.
  { end: 3.2, duration: 2.5, closing: 1, busiest: 300_000, calls: 0 },
  { end: 3.2, duration: 2.5, closing: 3, busiest: 1_000_000, calls: 0 },
  { end: 3.2, duration: 0.2, closing: 4, busiest: 200_000, calls: 1 },
  { end: 2, duration: 0.5, closing: 2, busiest: 500_000, calls: 1 },
  { end: 0.1, duration: 0.3, closing: 1, busiest: 100_000, calls: 1 },
  { end: 1_900, duration: 101, closing: 1_900, busiest: 1_000_000, calls: 1 },
])('$duration s that end at $end s fill the first $closing s', (each) => {
  const { metrics } = reportOf(
    [call(each.end * second, each.duration * second)],
    each.closing * second,
  );
  expect(metrics).toMatchObject({
    utilization_1s_max_ppm: each.busiest,
    calls_1s_max: each.calls,
  });
});

// The prefix has 15 characters and "chat_" five, so 80 letters make exactly 100 and stay whole.
// With 85, the first 91 characters stay, and an underscore with eight hash digits fills the name
// up to 100.
test.each([
  ['player:hp', 'omp_ffi_method_player_hp'],
  [`chat:${'w'.repeat(80)}`, `omp_ffi_method_chat_${'w'.repeat(80)}`],
  [`chat:${'w'.repeat(85)}`, `omp_ffi_method_chat_${'w'.repeat(71)}_0e4046e8`],
  [`player:${'ж'.repeat(83)}`, `omp_ffi_method_player_${'_'.repeat(69)}_86d48504`],
])('the trace of %s is %s', (method, name) => {
  expect(buildOmpFfiMethodTraceName(method)).toBe(name);
});

function startedCollector() {
  const sent: { name: string; attributes: object; metrics: Record<string, number> }[] = [];
  const changes = new Subject<AppLifecycleState>();
  const tracker = {
    async recordSnapshot(name: string, attributes: object, metrics: Record<string, number>) {
      // Delays the entry, so a dispose that didn't wait for the sending would leave the list
      // incomplete.
      await Promise.resolve();
      sent.push({ name, attributes, metrics });
    },
  };
  const collector = new OmpFfiMetricsCollector(tracker as never, { changes, state: 'resumed' });
  // Comes before the start, so it must not show up in any count.
  collector.recordCall(call(0, 0));
  collector.start();
  // Pairs the flush reason, which is the first attribute, with the number of calls, for the
  // channel's reports only.
  const reasons = () =>
    sent
      .filter(({ name }) => name === 'ruz_adu_dareriz_uduvude')
      .map(({ attributes, metrics }) => [Object.values(attributes)[0], metrics.calls_total]);
  return { sent, changes, collector, reasons };
}

test('a segment ends when the application goes or comes back, and with the collector', async () => {
  const { changes, collector, reasons } = startedCollector();
  // Neither inactive nor the repeated resumed ends a segment, and hidden after paused stays in the
  // background, so the calls are reported in pairs.
  const states = ['inactive', 'paused', 'hidden', 'resumed', 'resumed', 'detached'] as const;
  for (const state of states) {
    collector.recordCall(call(0, 0));
    changes.next(state);
  }
  // No window is open at this point, so the return to the foreground sends nothing.
  changes.next('resumed');
  collector.recordCall(call(0, 0));
  await collector.dispose();
  collector.recordCall(call(0, 0));
  await collector.dispose();
  expect(reasons()).toEqual([
    ['background', 2],
    ['background', 2],
    ['detach', 2],
    ['dispose', 1],
  ]);
  expect(changes.observed).toBe(false);
});

test('the first call that starts half an hour later begins the next segment', async () => {
  const { sent, collector, reasons } = startedCollector();
  collector.recordCall(call(100, 100));
  // Begins one microsecond before the limit, so it stays in the first segment although it ends
  // later.
  collector.recordCall(call(1_800 * second + 99, 100));
  // Begins at exactly 1,800 s, where the first segment is over.
  collector.recordCall(call(1_800 * second + 100, 100));
  await collector.dispose();
  expect(reasons()).toEqual([
    ['max_duration', 2],
    ['dispose', 1],
  ]);
  expect(sent[0]?.metrics.segment_ms).toBe(1_800_000);
});

test('what the inbound thread delivers is sent once, between channel and methods', async () => {
  const { sent, changes, collector } = startedCollector();
  const inbound = { payloadLength: 0, receivedAt: 0, decodeTime: 20, mergedCount: 3 };
  const failed = { ...inbound, mergedCount: 1, decodeError: 'Expected JSON object' };
  collector.useInboundWorker();
  collector.recordInboundBatch({ calls: [inbound, failed], stillQueued: 7 });
  collector.recordInboundBatch({ calls: [inbound], stillQueued: 0 });
  // The expected sums come from these two calls and not from the batches: 3 + 1 received, 2 merged
  // away, 20 + 20 µs of decoding.
  collector.recordInboundCall(inbound, 500);
  collector.recordInboundCall(failed, 400);
  collector.recordCall(call(0, 0));
  changes.next('paused');
  // Opens a second segment without inbound calls, which therefore has no inbound report.
  collector.recordCall(call(0, 0));
  await collector.dispose();

  const channel = { flush_reason: 'background', dispatch_mode: 'worker' };
  expect(sent.map(({ name }) => name)).toEqual([
    'ruz_adu_dareriz_uduvude',
    'voz_izi_vuduziv_irerevu',
    'omp_ffi_method_player_hp',
    'ruz_adu_dareriz_uduvude',
    'omp_ffi_method_player_hp',
  ]);
  expect(sent[1]?.attributes).toEqual(channel);
  expect(Object.entries(sent[1]?.metrics ?? {})).toEqual([
    ['received_calls', 4],
    ['coalesced_calls', 2],
    ['decode_total_us', 40],
    ['queue_wait_max_us', 500],
    ['pending_calls_max', 7],
    ['batches', 2],
    ['batch_calls_max', 2],
    ['decoded_failures', 1],
  ]);
  expect(sent[2]?.attributes).toEqual({ method: 'player:hp', ...channel });
});
