import type { LogSource } from './log-source.ts';
import { Loggable } from './loggable.ts';

/** The lines of one class about one flow: each begins with both, so a flow can be followed. */
export class FlowLog extends Loggable {
  readonly #prefix: string;

  constructor(
    owner: string,
    readonly flowId?: string,
    protected override readonly logSource: LogSource = 'payment',
  ) {
    super();
    this.#prefix = `[${owner}]${flowId ? `[${flowId}]` : ''} `;
  }

  debug = (text: string) => this.logDebug(this.#prefix + text);
  info = (text: string) => this.logInfo(this.#prefix + text);
  warning = (text: string) => this.logWarning(this.#prefix + text);
  error = (text: string) => this.logError(this.#prefix + text);
  report = (exception: unknown, text: string) => this.logHandle(exception, this.#prefix + text);
}

/** `a=1, b=null`. */
export const labelled = (values: Readonly<Record<string, unknown>>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${Array.isArray(value) ? `[${value}]` : (value ?? null)}`)
    .join(', ');
