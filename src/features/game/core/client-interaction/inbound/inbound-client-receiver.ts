import {
  decodeCall,
  type InboundClientCall,
  isOneWaySpeedUpdate,
  mergeCalls,
} from './inbound-client-call.ts';

export interface InboundClientBatch {
  calls: InboundClientCall[];
  /** Calls that were left in the queue when the batch was cut. */
  stillQueued: number;
}

const flushDelayMs = 8;
const batchCalls = 32;
const batchCharacters = 65_536;
const pauseCalls = 256;
const pauseCharacters = 524_288;

/**
 * Takes the client's calls off the main thread's hands: decodes them and sends them over in
 * batches, one at a time.
 */
export class InboundClientReceiver {
  /** What came while too much was queued; it waits undecoded, and none is dropped. */
  readonly #held: unknown[] = [];
  #queue: InboundClientCall[] = [];
  #queuedCharacters = 0;
  #timer: ReturnType<typeof setTimeout> | undefined;
  #isBatchInFlight = false;

  constructor(private readonly send: (batch: InboundClientBatch) => void) {}

  receive(message: unknown): void {
    if (this.#isFull) this.#held.push(message);
    else this.#take(message);
  }

  /** The main thread is done with the batch in flight. */
  acknowledge(): void {
    this.#isBatchInFlight = false;
    this.#scheduleFlush(0);
  }

  get #isFull(): boolean {
    return this.#queue.length >= pauseCalls || this.#queuedCharacters >= pauseCharacters;
  }

  #take(message: unknown): void {
    let call = decodeCall(message);
    const last = this.#queue.at(-1);
    this.#queuedCharacters += call.payloadLength;
    if (last && isOneWaySpeedUpdate(call) && isOneWaySpeedUpdate(last)) {
      this.#queue.pop();
      this.#queuedCharacters -= last.payloadLength;
      call = mergeCalls(call, last);
    }
    this.#queue.push(call);
    if (call.reply || this.#queue.length >= batchCalls || this.#isFull) {
      clearTimeout(this.#timer);
      this.#timer = undefined;
      this.#scheduleFlush(0);
    } else {
      this.#scheduleFlush(flushDelayMs);
    }
  }

  /** A pending timer is never restarted, so no call waits longer than the delay. */
  #scheduleFlush(delay: number): void {
    if (this.#isBatchInFlight || this.#queue.length === 0 || this.#timer !== undefined) return;
    this.#timer = setTimeout(() => this.#flush(), delay);
  }

  #flush(): void {
    this.#timer = undefined;
    let count = 0;
    let characters = 0;
    for (const { payloadLength } of this.#queue.slice(0, batchCalls)) {
      // The first call goes, however long it is.
      if (count > 0 && characters + payloadLength > batchCharacters) break;
      count++;
      characters += payloadLength;
    }
    const calls = this.#queue.slice(0, count);
    this.#queue = this.#queue.slice(count);
    this.#queuedCharacters -= characters;
    this.#isBatchInFlight = true;
    this.send({ calls, stillQueued: this.#queue.length });

    let taken = 0;
    while (taken < this.#held.length && !this.#isFull) this.#take(this.#held[taken++]);
    this.#held.splice(0, taken);
  }
}
