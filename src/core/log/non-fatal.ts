import { redact } from './redact.ts';

/** The mark of an error that the crash reporter files as non-fatal. */
export interface NonFatal {
  readonly isNonFatal: true;
}

export const isNonFatal = (error: unknown): error is NonFatal =>
  typeof error === 'object' && error !== null && 'isNonFatal' in error;

/**
 * The base of the report wrappers, one for each failure of a feature. A subclass hands over the
 * fields that identify the operation, the wrapped error last under the name `original` or
 * `cause`; one that only has a message hands over the message.
 */
export abstract class NonFatalException extends Error implements NonFatal {
  readonly isNonFatal = true;
  readonly #text: string;

  constructor(content: Readonly<Record<string, unknown>> | string) {
    const fields = redact(
      typeof content === 'string'
        ? content
        : Object.entries(content)
            .map(([name, value]) => `${name}: ${value}`)
            .join(', '),
    );
    super(
      fields,
      typeof content === 'string' ? undefined : { cause: content.original ?? content.cause },
    );
    this.name = this.constructor.name;
    this.#text =
      typeof content === 'string' ? `${this.name}: ${fields}` : `${this.name}(${fields})`;
  }

  override toString(): string {
    return this.#text;
  }
}
