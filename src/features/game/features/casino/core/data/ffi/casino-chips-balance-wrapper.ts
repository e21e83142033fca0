/*
 * Takes the chip balance that the client sends under 'casino' and passes it on to the interactor,
 * which is looked up at each call.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';
import { CasinoChipsInteractor } from '../../domain/casino-chips-interactor.ts';

@ClientCallableClass('casino')
export class CasinoChipsBalanceWrapper {
  @ClientCallable(int)
  sendChipsBalance(chips: number) {
    getIt.get(CasinoChipsInteractor).onChipsBalance(chips);
  }
}
