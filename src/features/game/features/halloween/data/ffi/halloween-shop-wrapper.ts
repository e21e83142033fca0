/*
 * Receives the shop, single products and purchase results from the client and forwards them to
 * `HalloweenShopInteractor` without keeping them.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, list } from '#game/core/client-interaction/parameter.ts';
import { HalloweenShopInteractor } from '../../domain/halloween-shop-interactor.ts';

@ClientCallableClass('halloweenShop')
export class HalloweenShopWrapper {
  @ClientCallable(int, list)
  sendShop(closeSeconds: number, products: unknown[]) {
    getIt.get(HalloweenShopInteractor).onShop(closeSeconds, products);
  }

  /**
   * This list is one product, while the list in `sendShop` holds all the products it brings.
   */
  @ClientCallable(list)
  sendProduct(product: unknown[]) {
    getIt.get(HalloweenShopInteractor).onProduct(product);
  }

  @ClientCallable(int, list)
  sendPurchaseResult(result: number, rewards: unknown[]) {
    getIt.get(HalloweenShopInteractor).onResult(result, rewards);
  }
}
