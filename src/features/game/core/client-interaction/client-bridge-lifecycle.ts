import { InboundClientNonFatalException } from './exceptions.ts';

/** The bridge is brought up once in a process, and what ended it is never forgotten. */
export class ClientBridgeLifecycle {
  #initialization: Promise<void> | undefined;
  #failure: InboundClientNonFatalException | undefined;

  async initialize(action: () => Promise<void>): Promise<void> {
    this.throwFailure();
    this.#initialization ??= action().then(
      () => this.throwFailure(),
      (error: unknown) => {
        throw InboundClientNonFatalException.from(error);
      },
    );
    return this.#initialization;
  }

  /** The first failure stays. */
  fail(error: unknown): void {
    this.#failure ??= InboundClientNonFatalException.from(error);
  }

  throwFailure(): void {
    if (this.#failure) throw this.#failure;
  }
}
