/*
 * Wires the shop into the game: its dependencies, its route, its HUD button and its place among
 * the game's blocs. The two `create` functions turn services from the locator into the plain
 * streams and callbacks that the cubits take. The page's code is split off and loaded by a
 * listener ahead of the first visit. `ShopBadgesCubit` also feeds the game status with
 * `hasShopNews`.
 */
import { useEffect } from 'react';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import type { Get } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { RemoteConfigFeatureFlags } from '#core/remote-config/remote-settings.ts';
import { lazy, loadAhead } from '#core/routing/lazy-page.ts';
import { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { CasesNoveltyInteractor } from '#game/features/cases/domain/cases-novelty-interactor.ts';
import { FtubInteractor } from '#game/features/first-top-up-bonus/domain/ftub-interactor.ts';
import { StorageRepository } from '#game/features/storage/data/storage-repository.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { ShopNewRepository } from './data/shop-new-repository.ts';
import { ShopNewInteractor } from './domain/shop-new-interactor.ts';
import { prefetchShopPictures } from './domain/shop-prefetch.ts';
import { hasAnyNews, ShopBadgesCubit } from './presentation/blocs/shop-badges-cubit.ts';
import { ShopCubit } from './presentation/blocs/shop-cubit.ts';
import { ShopHudWidget } from './presentation/widgets/shop-hud-widget.tsx';

/**
 * The cubit gets no locator, just what it needs from each service, so a new dependency has to be
 * added here as well.
 */
function createShopCubit(get: Get) {
  const player = get(PlayerInfoInteractor);
  return new ShopCubit({
    repository: get(ShopNewRepository),
    client: get(ShopNewService),
    badges: get(ShopBadgesNotifier),
    initData: get(GameInitDataInteractor),
    navigation: get(GameNavigationInteractor),
    analytics: get(AnalyticsInteractor),
    platform: get(named.platformType),
    lifecycle: get(AppLifecycle).changes,
    refreshRequests: get(ShopNewInteractor).refreshRequestStream,
    purchases: get(PurchaseInteractor).purchaseSuccessStream,
    balances: {
      softBalance: player.softBalanceStream,
      velnoCoins: player.velnoCoinsStream,
      vipSeconds: player.vipSecondsStream,
    },
    hasNewOffer: get(FtubInteractor).unseenNovelty,
    // These callbacks run when the cubit calls them, not while it is being built, so making the
    // cubit asks for no balances through them.
    requestBalances: () => player.requestAllInfo(),
    requestVipTime: () => player.requestInfo('vipSeconds'),
    // The repository is looked up at the call too, not at creation.
    country: () => get(CountryCodeRepository).getCountryCode({ force: true }),
    // The flag is read anew at each call, so the cubit does not hold on to the value from its
    // creation.
    areNewbieOffersStoreOnly: () =>
      RemoteConfigFeatureFlags.newbieOfferGpOnlyEnabled(get(FirebaseRemoteConfigCustom)),
    // Binds the image loader as the first argument and passes on whatever the cubit gives.
    prefetch: (...args) => prefetchShopPictures(get(ImageLoadInteractor), ...args),
  });
}

/**
 * News is gathered from three sources, one for each section of the shop, beside the shared
 * notifier.
 */
const createShopBadgesCubit = (get: Get) =>
  new ShopBadgesCubit(get(ShopBadgesNotifier), {
    main: get(ShopNewRepository),
    storage: get(StorageRepository),
    cases: get(CasesNoveltyInteractor),
  });

/**
 * The dynamic import keeps the page out of the code that loads with this module. The same route
 * object goes to `routes` and to `loadAhead`, so what is loaded ahead is the page that will open.
 */
const route = screenRoute(
  'shop',
  lazy(() => import('./presentation/pages/shop-root-page.tsx')),
);

/** The first tap on the shop waits for nothing. */
function ShopCodeLoader() {
  // Runs once after mounting. `void` drops the result, since an effect may return nothing but a
  // cleanup function.
  useEffect(() => void loadAhead([route]), []);
  return null;
}

export const shop: GameFeature = {
  register(it) {
    // A singleton, so the cubit takes `refreshRequestStream` from the same object that other users
    // of the interactor hold.
    it.singleton(ShopNewInteractor);
    it.factory(ShopNewRepository, [named.masterAuthorizedDio, named.shopUrl]);
    it.factory(ShopCubit, createShopCubit);
    it.factory(ShopBadgesCubit, createShopBadgesCubit);
  },
  routes: [route],
  hudBlocks: { shopButton: ShopHudWidget },
  listeners: [ShopCodeLoader],
  gameBlocs: [
    { place: 3, bloc: ShopCubit },
    { place: 7, bloc: ShopBadgesCubit },
  ],
  status: [statusOf(ShopBadgesCubit, (state) => ({ hasShopNews: hasAnyNews(state) }))],
};
