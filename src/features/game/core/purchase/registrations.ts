/*
 * Tells the locator how to build what purchases need: each entry pairs a class with the
 * dependencies it is given. The lazy entries wait until somebody asks for them, a factory builds
 * anew for each who asks, and `PurchaseInteractor`, which most of the others lead to, is built at
 * once. The stored wishes have to be read before that, so they are resolved ahead of it.
 */
import { AghanimAuthLinkDomainService } from '#core/aghanim-auth/aghanim-auth-link-domain-service.ts';
import { AghanimAuthorizationRepository } from '#core/aghanim-auth/aghanim-authorization-repository.ts';
import { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { InAppPurchaseService } from '#core/in-app-purchase/in-app-purchase-service.ts';
import { MetaAppEventsRepository } from '#core/meta-app-events/meta-app-events-repository.ts';
import { OrdersRepository } from '#core/orders/orders-repository.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { WishesRepository } from '#game/core/spending/wishes-repository.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { PurchaseFlowRepository } from './data/purchase-flow-repository.ts';
import { AghanimInteractor } from './domain/aghanim-interactor.ts';
import { Buyers } from './domain/buyers.ts';
import { InAppPurchaseInteractor } from './domain/in-app-purchase-interactor.ts';
import { PurchaseAttribution } from './domain/purchase-attribution.ts';
import { PurchaseInteractor } from './domain/purchase-interactor.ts';

export function registerPurchase(it: Registry) {
  // One instance serves both the hub launch and `PurchaseInteractor`, so whatever it keeps is
  // common to the two.
  it.lazySingleton(Buyers, [AuthRepository, AppRouter, GameNavigationInteractor]);
  it.lazySingleton(AghanimHubLaunchInteractor, [
    AghanimAuthLinkDomainService,
    AghanimAuthorizationRepository,
    Buyers,
  ]);
  // Two of the three are named values, not classes: the locator can't tell them by type, so the
  // names have to match those under which they were registered.
  it.lazySingleton(PurchaseFlowRepository, [
    named.masterAuthorizedDio,
    named.shopUrl,
    PlayerClient,
  ]);
  // Neither of these two factories is shared through the locator, but the lazy singleton below
  // keeps the `PurchaseAttribution` it was built with for as long as it lives.
  it.factory(MetaAppEventsRepository);
  it.factory(PurchaseAttribution, [MetaAppEventsRepository, TikTokInteractor]);
  it.lazySingleton(InAppPurchaseInteractor, [
    InAppPurchaseService,
    OrdersRepository,
    AccountStoreRepository,
    ServerSelectRepository,
    PlayerClient,
    AnalyticsInteractor,
    PurchaseAttribution,
  ]);
  it.lazySingleton(AghanimInteractor);
  // `restore` reads storage asynchronously, while a constructor can't wait. Registered as an
  // ordinary singleton, the repository would reach `PurchaseInteractor` as a promise instead of a
  // finished object.
  it.preResolved(WishesRepository, (get) =>
    WishesRepository.restore(
      get(SecureStorage),
      get(SharedPrefsService),
      get(AccountStoreRepository),
    ),
  );
  // At once: what was paid in an earlier run is delivered without anybody asking.
  it.singleton(PurchaseInteractor, [
    PurchaseFlowRepository,
    InAppPurchaseInteractor,
    AghanimInteractor,
    Buyers,
    ServerSelectRepository,
    WishesRepository,
    OrdersRepository,
    named.platformType,
    named.localeName,
  ]);
}
