/*
 * Pairs a failed step's name with the error it raised.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';

export class PermissionsCheckNonFatalException extends NonFatalException {
  constructor(step: string, original: unknown) {
    super({ step, original });
  }
}
