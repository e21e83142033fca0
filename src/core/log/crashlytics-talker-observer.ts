import { DioException } from '#core/http/dio-exception.ts';
import { HttpRequestNonFatalException } from '#core/http/http-exception.ts';
import type { FirebaseCrashlytics } from '#platform/firebase/firebase-crashlytics.ts';
import { isNonFatal } from './non-fatal.ts';
import { redact } from './redact.ts';
import { type HandledRecord, type LogRecord, recordText, type TalkerObserver } from './talker.ts';

/** Hands the log to the crash reporter and turns handled errors into reports. */
export class CrashlyticsTalkerObserver implements TalkerObserver {
  constructor(private readonly crashlytics: FirebaseCrashlytics) {}

  onLog(record: LogRecord): void {
    this.crashlytics.log(recordText(record)).catch(toConsole);
  }

  onException({ exception, message }: HandledRecord): void {
    if (exception instanceof HttpRequestNonFatalException) {
      const { statusCode, method, url } = exception.original;
      this.#report(exception, `[HTTP ${statusCode ?? '?'}] ${method} ${url} - ${message}`, false);
    } else if (isNonFatal(exception)) {
      this.#report(exception, `[NON_FATAL] ${message}`, false);
    } else {
      this.#report(exception, `[EXCEPTION] ${message}`, !isFailedRequest(exception));
    }
  }

  onError({ exception, message }: HandledRecord): void {
    this.#report(exception, `[${isNonFatal(exception) ? 'NON_FATAL' : 'ERROR'}] ${message}`, false);
  }

  #report(exception: Error, reason: string, fatal: boolean): void {
    this.crashlytics
      .recordError({
        error: redact(String(exception)),
        stack: redact(originOf(exception).stack ?? ''),
        reason,
        fatal,
      })
      .catch(toConsole);
  }
}

/** A failure of the reporter itself must not come back as a crash of the application. */
const toConsole = (failure: unknown) => console.error(failure);

/** A wrapper's own stack only tells where the failure was caught. */
const originOf = (exception: Error): Error =>
  exception.cause instanceof Error ? originOf(exception.cause) : exception;

/** A back end that is away is no crash, whatever its failure was wrapped in. */
const isFailedRequest = (exception: unknown): boolean =>
  exception instanceof DioException ||
  (exception instanceof Error && isFailedRequest(exception.cause));
