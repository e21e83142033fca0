import type { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { getIt } from '#core/di/get-it.ts';

export const VelnoPassAnalytics = {
  /** No season is known yet, so there are no parameters of it to add. */
  log(type: AnalyticsEventType, parameters?: Readonly<Record<string, unknown>>): void {
    getIt.get(AnalyticsInteractor).logEvent(type, parameters);
  },
};
