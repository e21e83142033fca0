/** Takes the arguments of a call of the application, as the types that it declares. */
export type Handler = { handle(...args: unknown[]): unknown }['handle'];

/** A game or a scene: its timers and answers end with it. */
export class Span {
  readonly #life = new AbortController();
  readonly #handlers = new Map<string, Handler[]>();

  /** Answers a call of the application, by "namespace:method". */
  on(method: string, handler: Handler): void {
    this.#handlers.set(method, [...(this.#handlers.get(method) ?? []), handler]);
  }

  /** Whether anybody answered. */
  hear(method: string, args: unknown[]): boolean {
    const handlers = this.#life.signal.aborted ? undefined : this.#handlers.get(method);
    for (const handler of handlers ?? []) handler(...args);
    return handlers !== undefined;
  }

  /** Gives a function that calls it off. */
  after(ms: number, action: () => void): () => void {
    const stop = this.every(ms, () => {
      stop();
      action();
    });
    return stop;
  }

  /** Gives a function that stops it. */
  every(ms: number, action: () => void): () => void {
    const timer = window.setInterval(action, ms);
    const stop = () => {
      clearInterval(timer);
      this.#life.signal.removeEventListener('abort', stop);
    };
    this.onEnd(stop);
    return stop;
  }

  /** Never returns when the end comes first. */
  wait(ms: number): Promise<void> {
    return new Promise((resolve) => this.after(ms, resolve));
  }

  onEnd(action: () => void): void {
    if (this.#life.signal.aborted) action();
    else this.#life.signal.addEventListener('abort', action);
  }

  end(): void {
    this.#life.abort();
  }
}
