/*
 * Puts the platform's error into the message as text and keeps the original in `cause`.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';

export class HapticPlatformNonFatalException extends NonFatalException {
  constructor(
    message: string,
    override readonly cause: unknown,
  ) {
    super(`Platform error: ${message} (cause: ${cause})`);
  }
}
