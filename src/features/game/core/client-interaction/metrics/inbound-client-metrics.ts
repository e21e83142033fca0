/*
 * Adds up figures about decoded calls and their batches until a snapshot takes them and counting
 * starts anew. Calls and batches are recorded separately, and both write to the same set of
 * counters.
 */
import type { InboundClientCall } from '../inbound/inbound-client-call.ts';
import type { InboundClientBatch } from '../inbound/inbound-client-receiver.ts';

const nothing = {
  received_calls: 0,
  coalesced_calls: 0,
  decode_total_us: 0,
  queue_wait_max_us: 0,
  pending_calls_max: 0,
  batches: 0,
  batch_calls_max: 0,
  decoded_failures: 0,
};

/** What is counted of the thread that receives the client's calls. */
export class InboundClientMetrics {
  #counters = { ...nothing };

  recordCall({ mergedCount, decodeTime, decodeError }: InboundClientCall, queueWait: number): void {
    const counters = this.#counters;
    counters.received_calls += mergedCount;
    // A call that stands for three adds 3 to the received ones and 2 here.
    counters.coalesced_calls += mergedCount - 1;
    counters.decode_total_us += decodeTime;
    counters.queue_wait_max_us = Math.max(counters.queue_wait_max_us, queueWait);
    if (decodeError !== undefined) counters.decoded_failures++;
  }

  recordBatch({ calls, stillQueued }: InboundClientBatch): void {
    const counters = this.#counters;
    // The batch itself is not part of this number, only what stayed queued behind it.
    counters.pending_calls_max = Math.max(counters.pending_calls_max, stillQueued);
    counters.batches++;
    counters.batch_calls_max = Math.max(counters.batch_calls_max, calls.length);
  }

  /** Starts again from zero; gives nothing when nothing came. */
  takeSnapshot(): Readonly<Record<string, number>> | undefined {
    const counters = this.#counters;
    if (counters.batches === 0 && counters.received_calls === 0) return undefined;
    // A fresh copy, so later calls change neither the snapshot handed out nor the zeros.
    this.#counters = { ...nothing };
    return counters;
  }
}
