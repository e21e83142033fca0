import { InboundClientNonFatalException } from '../exceptions.ts';
import { traceClock } from '../method-invoker.ts';
import { answerCall, type InboundClientCall } from './inbound-client-call.ts';
import type { InboundClientBatch } from './inbound-client-receiver.ts';
import { nextTurn } from './next-turn.ts';

interface Hooks {
  /** Carries out a call and gives the text of its answer. */
  dispatch(call: InboundClientCall): string;
  onError(error: InboundClientNonFatalException): void;
  /** The receiver may send the next batch. */
  acknowledge(): void;
  onBatch?(batch: InboundClientBatch): void;
  /** The wait is in microseconds. */
  onCall?(call: InboundClientCall, queueWait: number): void;
}

/** Carries out the client's calls one a turn, so that frames and touches come between them. */
export class InboundClientDispatcher {
  #batch: InboundClientCall[] = [];
  #isClosed = false;

  constructor(private readonly hooks: Hooks) {}

  /** One batch is in flight at a time. */
  receive(batch: InboundClientBatch): void {
    if (this.#isClosed) return;
    this.#batch = batch.calls;
    this.hooks.onBatch?.(batch);
    this.#drainFrom(0);
  }

  /** Whoever waits for an answer gets an empty one. */
  close(): void {
    this.#isClosed = true;
    for (const call of this.#batch) answerCall(call, '');
    this.#batch = [];
  }

  #drainFrom(position: number): void {
    nextTurn(() => {
      const call = this.#batch[position];
      if (!call) return;
      this.hooks.onCall?.(call, traceClock() - call.receivedAt);
      const answer = this.#carryOut(call);
      answerCall(call, answer);
      call.reply = undefined;
      if (position + 1 < this.#batch.length) this.#drainFrom(position + 1);
      else if (!this.#isClosed) this.hooks.acknowledge();
    });
  }

  #carryOut(call: InboundClientCall): string {
    try {
      if (call.decodeError !== undefined) {
        throw new InboundClientNonFatalException(call.decodeError);
      }
      return this.hooks.dispatch(call);
    } catch (error) {
      this.hooks.onError(InboundClientNonFatalException.from(error));
      return '';
    }
  }
}
