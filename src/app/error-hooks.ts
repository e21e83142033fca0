import type { ErrorInfo } from 'react';
import { redact } from '#core/log/redact.ts';
import type { FirebaseCrashlytics } from '#platform/firebase/firebase-crashlytics.ts';

/** Reports every error that nobody caught as a fatal one. */
export function installErrorHooks(crashlytics: FirebaseCrashlytics): void {
  const report = (error: unknown) => recordFatal(crashlytics, error);
  window.addEventListener('error', (event) => {
    // Resources that fail to load raise an event without an error.
    if (event.error) report(event.error);
  });
  window.addEventListener('unhandledrejection', (event) => report(event.reason));
}

/** What React is told to do with an error of the component tree. */
export const reportFrameworkError =
  (crashlytics: FirebaseCrashlytics) => (error: unknown, info: ErrorInfo) => {
    console.error(error, info.componentStack);
    recordFatal(crashlytics, error, info.componentStack ?? '');
  };

function recordFatal(crashlytics: FirebaseCrashlytics, error: unknown, information = ''): void {
  const stack = error instanceof Error ? (error.stack ?? '') : '';
  crashlytics
    .recordError({
      error: redact(String(error)),
      stack: redact(stack + information),
      fatal: true,
    })
    // Reported itself, this failure would come back here.
    .catch((failure: unknown) => console.error(failure));
}
