/*
 * Gathers log lines and hands them over with the next recorded error, as one crash entry in the
 * telemetry. A fatal error is also announced on the window as `worldfatal`. The user's identifier
 * and custom keys go to the telemetry at once.
 */
import { argument, type Methods } from '../../page/methods.ts';
import type { Telemetry } from '../../page/telemetry.ts';

/** A crash reporter keeps only the end of the log. */
const keptLines = 500;

export const firebaseCrashlytics = (telemetry: Telemetry): Methods => {
  let log: string[] = [];
  return {
    log(args) {
      log.push(argument(args, 'message', 'string'));
      if (log.length > keptLines) log.shift();
      return null;
    },
    recordError(args) {
      const { error, stack, reason } = Object(args);
      const fatal = argument(args, 'fatal', 'boolean');
      telemetry.push({ type: 'crash', fatal, reason, error, stack, log });
      // A new array and not an emptied one, because the entry just pushed still holds the old one.
      log = [];
      if (fatal)
        window.dispatchEvent(new CustomEvent('worldfatal', { detail: `${error}\n${stack}` }));
      return null;
    },
    setUserIdentifier(args) {
      const value = argument(args, 'identifier', 'string');
      telemetry.push({ type: 'key', key: 'userId', value });
      return null;
    },
    setCustomKey(args) {
      const key = argument(args, 'key', 'string');
      telemetry.push({ type: 'key', key, value: Object(args).value });
      return null;
    },
  };
};
