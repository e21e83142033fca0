/*
 * Takes the client's analytics calls and passes them to AnalyticsInteractor. Free-form events go
 * through the parser first, while the lead and deposit events have a fixed type and fixed
 * parameters. The decorator arguments follow the order of the method parameters, so both must
 * change together.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { any, double, optional, text } from '#game/core/client-interaction/parameter.ts';
import { ClientEventParamsParser } from '../client-event-params-parser.ts';

@ClientCallableClass('analytics')
export class AnalyticsWrapper {
  readonly #parser = new ClientEventParamsParser();

  @ClientCallable(text, optional(any, undefined))
  sendEvent(eventName: string, params: unknown) {
    const parsed = this.#parser.parse(eventName, params);
    // Reached even when the parameters were rejected; parsed is then undefined and the event goes
    // out without them.
    getIt.get(AnalyticsInteractor).logEventByName(eventName, parsed);
  }

  @ClientCallable()
  lead120d1() {
    getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.lead120d1);
  }

  @ClientCallable(double, text)
  deposit(value: number, currency: string) {
    getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.deposit, { value, currency });
  }

  @ClientCallable(double, text)
  firstDeposit(value: number, currency: string) {
    getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.firstDeposit, { value, currency });
  }
}
