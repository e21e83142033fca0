import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { named } from '#core/di/named.ts';
import { InAppPurchaseService } from '#core/in-app-purchase/in-app-purchase-service.ts';
import { MetaAppEventsRepository } from '#core/meta-app-events/meta-app-events-repository.ts';
import { OrdersRepository } from '#core/orders/orders-repository.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import { PurchaseFlowRepository } from '#game/core/purchase/data/purchase-flow-repository.ts';
import { AghanimInteractor } from '#game/core/purchase/domain/aghanim-interactor.ts';
import { InAppPurchaseInteractor } from '#game/core/purchase/domain/in-app-purchase-interactor.ts';
import { PurchaseAttribution } from '#game/core/purchase/domain/purchase-attribution.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { ShopNewService } from '#game/features/shop/data/shop-new-service.ts';
import { ShopBadgesNotifier } from '#game/features/shop/domain/shop-badges-notifier.ts';
import { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import { UrlLauncher } from '#platform/device/url-launcher.ts';
import { WebView } from '#platform/device/web-view.ts';
import { ShopServiceValidationInteractor } from './domain/shop-service-validation-interactor.ts';
import { AghanimCheckoutCubit } from './presentation/checkout/aghanim-checkout-cubit.ts';
import { AghanimFlowListener } from './presentation/checkout/aghanim-flow-listener.ts';
import { ProductPurchaseCubit } from './presentation/product-purchase-cubit.ts';
import { PurchaseLabels } from './presentation/purchase-labels.ts';
import { PurchaseLoadingOverlay } from './presentation/purchase-loading-overlay.tsx';
import { checkoutRoute, gemsPurchaseFlowRoute, purchaseRoutes } from './routes.ts';

export const purchase: GameFeature = {
  register(it) {
    it.lazySingleton(PurchaseFlowRepository, [
      named.masterAuthorizedDio,
      named.shopUrl,
      ClientInteraction,
    ]);
    it.factory(MetaAppEventsRepository);
    it.factory(PurchaseAttribution, [MetaAppEventsRepository, TikTokInteractor]);
    it.lazySingleton(InAppPurchaseInteractor, [
      InAppPurchaseService,
      OrdersRepository,
      AccountStoreRepository,
      ServerSelectRepository,
      ClientInteraction,
      AnalyticsInteractor,
      PurchaseAttribution,
    ]);
    it.lazySingleton(AghanimInteractor);
    // At once: what was paid in an earlier run is delivered without anybody asking.
    it.singleton(PurchaseInteractor, [
      PurchaseFlowRepository,
      InAppPurchaseInteractor,
      AghanimInteractor,
      ServerSelectRepository,
      OrdersRepository,
      named.platformType,
      named.localeName,
    ]);
    it.lazySingleton(PlayerBalanceInteractor, [
      StorageInteractor,
      AnalyticsInteractor,
      PurchaseInteractor,
      PlayerInfoInteractor,
    ]);
    it.factory(PlayerBalanceCubit, [PlayerBalanceInteractor]);
    it.factory(ShopServiceValidationInteractor, [ShopNewService]);
    it.factory(ProductPurchaseCubit, [
      PurchaseInteractor,
      PlayerSlotsInteractor,
      StorageInteractor,
      ShopServiceValidationInteractor,
      AnalyticsInteractor,
      ShopBadgesNotifier,
    ]);
    it.factory(WebView);
    it.factory(AghanimCheckoutCubit, [WebView, AnalyticsInteractor, UrlLauncher]);
  },
  gameRoutes: [
    checkoutRoute,
    gemsPurchaseFlowRoute,
    purchaseRoutes.confirmation,
    purchaseRoutes.insufficientFunds,
  ],
  gameBlocs: [{ place: 6, bloc: ProductPurchaseCubit }],
  overlays: { purchaseLoading: PurchaseLoadingOverlay },
  listeners: [PurchaseLabels, AghanimFlowListener],
};
