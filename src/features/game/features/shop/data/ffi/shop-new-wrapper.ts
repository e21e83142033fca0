/*
 * Takes the client's `newShop` calls and spreads them by subject: refreshes go to the shop's
 * interactor, answers on changes of SIM card, family name and nickname to `ShopNewService`, and
 * case changes to the cases feature. Each target is looked up at the call, not when the wrapper is
 * created.
 */
import { getIt } from '#core/di/get-it.ts';
import { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { CasesNoveltyInteractor } from '#game/features/cases/domain/cases-novelty-interactor.ts';
import { ShopNewInteractor } from '../../domain/shop-new-interactor.ts';

@ClientCallableClass('newShop')
export class ShopNewWrapper {
  @ClientCallable()
  refresh() {
    getIt.get(ShopNewInteractor).onRefreshRequested();
  }

  /**
   * The parameter kinds stand in the order of the method's arguments: `int` for `number`, `flag`
   * for `isValid`.
   */
  @ClientCallable(int, flag)
  isValidChangeSimCard(number: number, isValid: boolean) {
    getIt.get(ShopNewService).isValidChangeSimCard(number, isValid);
  }

  @ClientCallable(flag)
  isCanChangeFamilyName(isCan: boolean) {
    getIt.get(ShopNewService).isCanChangeFamilyName(isCan);
  }

  @ClientCallable(text, flag)
  isValidChangeFamilyName(name: string, isValid: boolean) {
    getIt.get(ShopNewService).isValidChangeFamilyName(name, isValid);
  }

  @ClientCallable(text, flag)
  isValidChangeNickname(nickname: string, isValid: boolean) {
    getIt.get(ShopNewService).isValidChangeNickname(nickname, isValid);
  }

  @ClientCallable()
  onCasesChanged() {
    // The refresh isn't awaited, so the call returns before it has finished.
    void getIt.get(CasesNoveltyInteractor).refresh();
  }
}
