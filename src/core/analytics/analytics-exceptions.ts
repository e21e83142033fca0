import { NonFatalException } from '#core/log/non-fatal.ts';

export class AnalyticsEventSendNonFatalException extends NonFatalException {
  constructor(original: unknown, eventType: string) {
    super({ eventType, original });
  }
}

/** The rules, the back end or the table of waiting events has failed. */
export class AnalyticsNonFatalException extends NonFatalException {
  constructor(original: unknown) {
    super({ original });
  }
}
