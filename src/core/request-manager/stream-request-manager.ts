import { firstValueFrom, ReplaySubject, TimeoutError, timeout } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

interface RequestOptions<V> {
  /** Names the asking class in the log. */
  tag: string;
  /** Counts as the answer when none comes. */
  fallback: V;
  /** In milliseconds. */
  timeLimit?: number;
}

/** Pairs requests with answers that come back another way; a key has one request at a time. */
export class StreamRequestManager<K, V> extends Loggable {
  protected override readonly logSource = 'requestManager';
  readonly #pending = new Map<K, ReplaySubject<V>>();

  /** Sends the request with `action`, or shares the pending one. Fails only when `action` does. */
  async request(key: K, action: () => Promise<void>, options: RequestOptions<V>): Promise<V> {
    const pending = this.#pending.get(key);
    if (pending) {
      this.logDebug(`[${options.tag}] Reusing pending request for key: ${key}`);
      return this.#answerOf(key, pending, options);
    }
    const answer = new ReplaySubject<V>(1);
    this.#pending.set(key, answer);
    try {
      await action();
      return await this.#answerOf(key, answer, options);
    } catch (error) {
      answer.error(error);
      throw error;
    } finally {
      // An answered key may already have its next request.
      if (this.#pending.get(key) === answer) this.#pending.delete(key);
    }
  }

  hasRequest(key: K): boolean {
    return this.#pending.has(key);
  }

  completeRequest(key: K, value: V): void {
    const answer = this.#pending.get(key);
    this.#pending.delete(key);
    answer?.next(value);
  }

  dispose(): void {
    for (const answer of this.#pending.values()) answer.error('Disposed');
    this.#pending.clear();
  }

  async #answerOf(
    key: K,
    answer: ReplaySubject<V>,
    { tag, fallback, timeLimit = 1000 }: RequestOptions<V>,
  ): Promise<V> {
    try {
      return await firstValueFrom(answer.pipe(timeout({ first: timeLimit })));
    } catch (error) {
      const isLate = error instanceof TimeoutError;
      const problem = isLate ? `timeout for key: ${key}` : `error for key: ${key} - ${error}`;
      this.logDebug(`[${tag}] Request ${problem}`);
      return fallback;
    }
  }
}
