/*
 * Registers what buying needs as lazy singletons: the store's billing, the repository of orders
 * and the purchase service that takes both.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { OrdersRepository } from '#core/orders/orders-repository.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { StoreBilling } from '#platform/store/store-billing.ts';
import { InAppPurchaseService } from './in-app-purchase-service.ts';

export function registerInAppPurchase(it: Registry) {
  it.lazySingleton(StoreBilling);
  // Two of its dependencies are looked up by name, the authorized HTTP client and the shop's
  // address; the other three by their class.
  it.lazySingleton(OrdersRepository, [
    named.masterAuthorizedDio,
    named.shopUrl,
    SecureStorage,
    AccountStoreRepository,
    AuthRepository,
  ]);
  it.lazySingleton(InAppPurchaseService, [StoreBilling, OrdersRepository]);
}
