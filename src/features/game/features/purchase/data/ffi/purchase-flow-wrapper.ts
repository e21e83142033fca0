/*
 * Takes two requests from the game client, one to open a purchase and one to load a pack. Neither
 * is awaited; the pack goes back in a call of its own, purchaseFlow:onProductDataReceived, not as
 * a return value.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { OfferInteractor } from '#game/features/offer/offer-interactor.ts';

@ClientCallableClass('purchaseFlow')
export class PurchaseFlowWrapper {
  @ClientCallable(text)
  openGooglePurchase(sku: string) {
    void getIt.get(PurchaseInteractor).openGooglePurchase(sku);
  }

  @ClientCallable(int, flag)
  requestProductData(packId: number, isFemale: boolean) {
    void getIt.get(OfferInteractor).requestProductData(packId, isFemale);
  }
}
