/*
 * Tells the game what the purchase feature contributes: its classes for the container, its routes,
 * the blocs it provides, an overlay and its listeners. The list beside each class names what that
 * class is built from, and much of it is registered elsewhere. Purchases and balances meet in
 * PlayerBalanceInteractor, which takes PurchaseInteractor and serves both the balance cubit and
 * the currency interactor.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import { GainsInteractor } from '#game/core/currency/gains-interactor.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import { PlayerService } from '#game/core/player/player-service.ts';
import { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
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
  // GainsInteractor is built during this call. The classes it takes are not registered here, so
  // the container has to know them before this feature is registered.
  register(it) {
    // At once: it compares what the client tells from its first word on.
    it.singleton(GainsInteractor, [GameRewardsInteractor, PlayerService, PurchaseInteractor]);
    // Shared, because the classes built on it must see the same balances.
    it.lazySingleton(PlayerBalanceInteractor, [
      StorageInteractor,
      AnalyticsInteractor,
      PurchaseInteractor,
      PlayerInfoInteractor,
      GainsInteractor,
    ]);
    // The cubit is made anew for whoever asks, while the balances themselves live in the shared
    // interactor.
    it.factory(PlayerBalanceCubit, [PlayerBalanceInteractor]);
    it.lazySingleton(PlayerCurrencyInteractor, [PlayerInfoInteractor, PlayerBalanceInteractor]);
    it.factory(ShopServiceValidationInteractor, [ShopNewService]);
    // Each purchase cubit has its own state, so an instance taken elsewhere does not follow the
    // one the game provides through gameBlocs.
    it.factory(ProductPurchaseCubit, [
      PurchaseInteractor,
      PlayerSlotsInteractor,
      StorageInteractor,
      ShopServiceValidationInteractor,
      AnalyticsInteractor,
      ShopBadgesNotifier,
    ]);
    it.factory(WebView);
    // Takes the WebView from the factory above, so each checkout gets a web view of its own.
    it.factory(AghanimCheckoutCubit, [
      WebView,
      AnalyticsInteractor,
      UrlLauncher,
      GameLaunchInteractor,
    ]);
  },
  gameRoutes: [
    checkoutRoute,
    gemsPurchaseFlowRoute,
    purchaseRoutes.confirmation,
    purchaseRoutes.insufficientFunds,
  ],
  gameBlocs: [
    { place: 6, bloc: ProductPurchaseCubit },
    { place: 12, bloc: PlayerBalanceCubit },
  ],
  overlays: { purchaseLoading: PurchaseLoadingOverlay },
  listeners: [PurchaseLabels, AghanimFlowListener],
};
