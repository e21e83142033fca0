/*
 * Passes the client's slot machine calls on to the slots interactor, after turning symbol ids into
 * names and scaling the multiplier. It keeps no state.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { double, flag, int, list } from '#game/core/client-interaction/parameter.ts';
import { slotsSymbolOf } from '../../domain/slots-entities.ts';
import { SlotsInteractor } from '../../domain/slots-interactor.ts';

const slots = () => getIt.get(SlotsInteractor);

@ClientCallableClass('casino')
export class SlotsWrapper {
  @ClientCallable(int, int, int, flag)
  sendSlotsState(minBet: number, maxBet: number, betStep: number, isAvailable: boolean) {
    slots().onState({ minBet, maxBet, betStep, isAvailable });
  }

  @ClientCallable()
  clearSlotsSymbols() {
    slots().clearSymbols();
  }

  @ClientCallable(int, double)
  sendSlotsSymbol(symbolId: number, tenths: number) {
    // The multiplier arrives ten times too large: 15 becomes 1.5 and 25.4 becomes 2.54. Rounding
    // before the division leaves two decimals.
    slots().onSymbol(slotsSymbolOf(symbolId), Math.round(tenths * 10) / 100);
  }

  @ClientCallable(list, flag, int)
  sendSlotsResult(grid: unknown[], isWin: boolean, winChips: number) {
    // An unknown id throws, so a grid with one bad symbol isn't delivered at all.
    slots().onResult({ grid: grid.map(slotsSymbolOf), isWin, winChips });
  }
}
