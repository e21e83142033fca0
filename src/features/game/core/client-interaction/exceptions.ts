import { NonFatalException } from '#core/log/non-fatal.ts';

/** A call of the application to the client that failed. */
export class ClientInteractionNonFatalException extends NonFatalException {
  constructor(original: unknown, namespace: string, method: string) {
    super({ namespace, method, original });
  }
}

/** What ended the bridge, or the fault of one inbound call. */
export class InboundClientNonFatalException extends NonFatalException {
  constructor(cause: unknown) {
    super(String(cause));
    this.cause = cause;
  }

  static from(error: unknown): InboundClientNonFatalException {
    return error instanceof InboundClientNonFatalException
      ? error
      : new InboundClientNonFatalException(error);
  }
}

/** The client called something that doesn't exist. */
export class MethodCallException extends Error {
  override readonly name = 'MethodCallException';
}
