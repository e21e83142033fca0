/*
 * Receives the client's two exchange messages, three integers in each, and passes them on
 * unchanged to ChipsExchangeInteractor. The interactor is looked up when a message arrives, so
 * this class keeps no state of its own.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';
import { ChipsExchangeInteractor } from '../../domain/chips-exchange-interactor.ts';

@ClientCallableClass('casino')
export class ChipsExchangeWrapper {
  @ClientCallable(int, int, int)
  sendChipsExchangeInfo(rate: number, minChips: number, maxChips: number) {
    getIt.get(ChipsExchangeInteractor).onExchangeInfo(rate, minChips, maxChips);
  }

  @ClientCallable(int, int, int)
  sendChipsExchangeResult(kind: number, chips: number, reals: number) {
    getIt.get(ChipsExchangeInteractor).onExchangeResult(kind, chips, reals);
  }
}
