import { ValiError } from 'valibot';
import type { ClassSourceTalkerFilter } from './class-source-talker-filter.ts';
import { redact } from './redact.ts';

export type LogLevel = 'debug' | 'info' | 'warning' | 'error';

export interface LogRecord {
  /** Tells where the record comes from; the filter decides on it. */
  key?: string;
  title?: string;
  level: LogLevel;
  message: string;
  exception?: unknown;
  stack?: string;
  time: Date;
  /** The message is the record's whole text. */
  isWhole?: boolean;
}

export interface HandledRecord extends LogRecord {
  exception: Error;
}

export interface TalkerObserver {
  onLog(record: LogRecord): void;
  onException(record: HandledRecord): void;
  onError(record: HandledRecord): void;
}

const historyLength = 1000;

const faults = [TypeError, RangeError, ReferenceError, ValiError];

/**
 * Errors that stand for a fault in the code, as opposed to something that went wrong outside. Data
 * of another type than the code expects is one too.
 */
export const isFault = (error: unknown): error is Error =>
  faults.some((fault) => error instanceof fault);

/** The one logger of the process: filters the records, keeps the last ones, tells the observer. */
export class Talker {
  readonly #history: LogRecord[] = [];

  constructor(
    private readonly filter: ClassSourceTalkerFilter,
    private readonly observer: TalkerObserver,
  ) {}

  get history(): readonly LogRecord[] {
    return this.#history;
  }

  log(record: Omit<LogRecord, 'time'>): void {
    const accepted = this.#accept({ title: record.key, ...record, time: new Date() });
    if (accepted) this.observer.onLog(accepted);
  }

  warning(message: string, exception?: unknown, stack?: string): void {
    this.log({ key: 'warning', level: 'warning', message, exception, stack });
  }

  error(message: string, exception?: unknown, stack?: string): void {
    this.log({ key: 'error', level: 'error', message, exception, stack });
  }

  /** A failure that was dealt with and is worth a report. */
  handle(exception: unknown, message: string): void {
    if (!(exception instanceof Error)) {
      this.log({ key: 'error', level: 'error', message: String(exception) });
      return;
    }
    const key = isFault(exception) ? 'error' : 'exception';
    const accepted = this.#accept({
      key,
      title: key,
      level: 'error',
      message,
      exception,
      stack: exception.stack,
      time: new Date(),
    });
    if (!accepted) return;
    if (key === 'error') this.observer.onError(accepted);
    else this.observer.onException(accepted);
  }

  #accept<R extends LogRecord>(record: R): R | undefined {
    if (!this.filter.filter(record)) return undefined;
    const accepted = { ...record, message: redact(record.message) };
    if (this.#history.length === historyLength) this.#history.shift();
    this.#history.push(accepted);
    return accepted;
  }
}

const padded = (value: number) => String(value).padStart(2, '0');

/** "[title] | 9:05:03 87ms | message", with the exception and the stack below. */
export function recordText(record: LogRecord): string {
  const { title, time, message, exception, stack } = record;
  if (record.isWhole) return message;
  const clock = `${time.getHours()}:${padded(time.getMinutes())}:${padded(time.getSeconds())}`;
  let text = `[${title}] | ${clock} ${time.getMilliseconds()}ms | ${message}`;
  if (exception !== undefined) text += `\n${exception}`;
  if (stack) text += `\nStackTrace: ${stack}`;
  return redact(text);
}
