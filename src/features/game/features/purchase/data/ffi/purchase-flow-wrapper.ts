import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';

@ClientCallableClass('purchaseFlow')
export class PurchaseFlowWrapper {
  @ClientCallable(text)
  openGooglePurchase(sku: string) {
    void getIt.get(PurchaseInteractor).openGooglePurchase(sku);
  }

  // Not built yet: requestProductData(packId: int, isFemale: flag) calls OfferInteractor.requestProductData
}
