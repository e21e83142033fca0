/*
 * Limits how many downloads, transcodes and decodes run at once, and lets askers of one key share
 * a running download or transcode. Consumers are counted per key apart from the work itself: when
 * the count falls to zero, the key's download is aborted and forgotten. Keys can also be marked
 * dead for a while, which callers have to ask about themselves. Disposal aborts one signal that
 * the work of all three kinds is tied to.
 */
import type { ImagePriority } from '../image-entity.ts';
import { PrioritySemaphore, type Ticket } from './priority-semaphore.ts';

const deadTtlMs = 300_000;

interface Download {
  ticket: Ticket;
  cancellation: AbortController;
  result: Promise<unknown>;
}

/** Limits and orders the expensive work. Askers of one key share one download or transcode. */
export class ImageLoadQueue {
  readonly #network = new PrioritySemaphore(5);
  /**
   * Half the cores, held between 1 and 3: one core gives 0 and so 1, four give 2, eight give 4 and
   * so 3.
   */
  readonly #transcode = new PrioritySemaphore(
    Math.min(Math.max(Math.floor(navigator.hardwareConcurrency / 2), 1), 3),
  );
  readonly #decode = new PrioritySemaphore(4);

  readonly #downloads = new Map<string, Download>();
  readonly #transcodes = new Map<string, Promise<unknown>>();
  readonly #consumers = new Map<string, number>();
  readonly #deadSince = new Map<string, number>();
  readonly #life = new AbortController();

  scheduleNetwork<T>(
    key: string,
    priority: ImagePriority,
    task: (signal: AbortSignal) => Promise<T>,
  ): Promise<T> {
    // A joiner's own task is never run; it gets the running result and can at most raise the
    // priority.
    const running = this.#downloads.get(key);
    if (running) {
      this.#network.raisePriority(running.ticket, priority);
      // A key has one kind of task.
      return running.result as Promise<T>;
    }
    const ticket = { priority };
    const cancellation = new AbortController();
    const signal = AbortSignal.any([cancellation.signal, this.#life.signal]);
    const result = this.#inSlot(this.#network, ticket, signal, () => task(signal)).finally(() => {
      // After a cancellation the key may already belong to a newer download. Comparing tickets
      // keeps the old one from removing it.
      if (this.#downloads.get(key)?.ticket === ticket) this.#downloads.delete(key);
    });
    this.#downloads.set(key, { ticket, cancellation, result });
    return result;
  }

  scheduleTranscode<T>(key: string, task: () => Promise<T>): Promise<T> {
    const result =
      (this.#transcodes.get(key) as Promise<T> | undefined) ??
      this.#inSlot(this.#transcode, { priority: 'normal' }, this.#life.signal, task).finally(() =>
        this.#transcodes.delete(key),
      );
    // The cleanup above runs in a later microtask at the earliest, so it can't come before this
    // line and leave a finished promise behind.
    this.#transcodes.set(key, result);
    return result;
  }

  scheduleDecode<T>(priority: ImagePriority, signal: AbortSignal, task: () => Promise<T>) {
    return this.#inSlot(
      this.#decode,
      { priority },
      AbortSignal.any([signal, this.#life.signal]),
      task,
    );
  }

  /**
   * Counts a consumer of a key until its work ends or its signal says that it has left. The key's
   * download is cancelled when none is left.
   */
  async consume<T>(key: string, signal: AbortSignal | undefined, work: () => Promise<T>) {
    // Thrown before the count goes up, so a consumer that has already left needs no matching
    // decrement.
    signal?.throwIfAborted();
    this.#consumers.set(key, (this.#consumers.get(key) ?? 0) + 1);
    const leave = () => {
      const count = (this.#consumers.get(key) ?? 1) - 1;
      if (count > 0) return void this.#consumers.set(key, count);
      this.#consumers.delete(key);
      this.#downloads.get(key)?.cancellation.abort(cancelled(`superseded: ${key}`));
      // Removed at once, without waiting for the task to end, so that the next asker starts anew
      // and does not join an aborted download.
      this.#downloads.delete(key);
    };
    signal?.addEventListener('abort', leave);
    try {
      return await work();
    } finally {
      signal?.removeEventListener('abort', leave);
      // On an abort the listener has already counted this consumer out; a second call would take
      // away somebody else's place.
      if (!signal?.aborted) leave();
    }
  }

  hasConsumer(key: string): boolean {
    return this.#consumers.has(key);
  }

  markDead(key: string): void {
    this.#deadSince.set(key, Date.now());
  }

  isDead(key: string): boolean {
    // An unknown key gives an infinite age and so is not dead. Marks that have run out are dropped
    // on the next question.
    if (Date.now() - (this.#deadSince.get(key) ?? -Infinity) < deadTtlMs) return true;
    this.#deadSince.delete(key);
    return false;
  }

  dispose(): void {
    this.#life.abort(cancelled('queue disposed'));
  }

  #inSlot<T>(
    slots: PrioritySemaphore,
    ticket: Ticket,
    signal: AbortSignal,
    task: () => Promise<T>,
  ) {
    return slots.run(ticket, async () => {
      // The signal is checked when the slot is given, not during the wait: cancelled work keeps
      // its place in the queue and then fails without starting its task. Once started, the task
      // has to watch the signal itself.
      signal.throwIfAborted();
      return task();
    });
  }
}

const cancelled = (reason: string) => new DOMException(reason, 'AbortError');
