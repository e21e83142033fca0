/*
 * Lets the game client start a purchase by sku. The promise isn't awaited, so the client's call
 * returns without the outcome.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';
import { InAppPurchaseInteractor } from '#game/core/purchase/domain/in-app-purchase-interactor.ts';

@ClientCallableClass('inAppPurchase')
export class InAppPurchaseWrapper {
  @ClientCallable(text)
  purchase(sku: string) {
    void getIt.get(InAppPurchaseInteractor).purchaseForClient(sku);
  }
}
