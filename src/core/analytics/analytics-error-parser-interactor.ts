/*
 * Turns an application error into one of three analytics events and hands it to the analytics
 * queue together with the message. Logging only queues the event, so nothing here waits for its
 * delivery.
 */
import { ApiError, type AppError, NetworkError } from '#core/error/app-error.ts';
import { Loggable } from '#core/log/loggable.ts';
import { AnalyticsEventType } from './analytics-event-type.ts';
import type { AnalyticsInteractor } from './analytics-interactor.ts';

/**
 * The checks run in this order, and an error of neither class counts as a system error.
 */
function eventFor(error: AppError): AnalyticsEventType {
  if (error instanceof ApiError) return AnalyticsEventType.apiError;
  if (error instanceof NetworkError) return AnalyticsEventType.networkError;
  return AnalyticsEventType.systemError;
}

/** Counts the errors that a player is shown. */
export class AnalyticsErrorParserInteractor extends Loggable {
  protected override readonly logSource = 'analytics';

  constructor(private readonly analytics: AnalyticsInteractor) {
    super();
  }

  loggingError(error: AppError, message: string): void {
    const type = eventFor(error);
    this.analytics.logEvent(type, { error_message: message });
    this.logDebug(`Error logged: ${type}, message: ${message}`);
  }
}
