import { getIt } from '#core/di/get-it.ts';
import type { LogSource } from './log-source.ts';
import { type LogLevel, Talker } from './talker.ts';

/** The base of every class that logs; each names its area. */
export abstract class Loggable {
  protected readonly logSource: LogSource = 'other';

  protected logDebug(message: string, exception?: unknown): void {
    this.#log('debug', message, exception);
  }

  protected logInfo(message: string): void {
    this.#log('info', message);
  }

  protected logWarning(message: string, exception?: unknown, stack?: string): void {
    this.#log('warning', message, exception, stack);
  }

  protected logError(message: string, exception?: unknown, stack?: string): void {
    this.#log('error', message, exception, stack);
  }

  /** Reports a failure that was dealt with. */
  protected logHandle(exception: unknown, message?: string): void {
    getIt.get(Talker).handle(exception, `[${this.logSource}] ${message ?? String(exception)}`);
  }

  #log(level: LogLevel, message: string, exception?: unknown, stack?: string): void {
    getIt.get(Talker).log({ key: this.logSource, level, message, exception, stack });
  }
}

/** The end of an address, enough to tell it in a log line. */
export const logUrlTail = (url: string) => (url.length <= 40 ? url : `…${url.slice(-40)}`);
