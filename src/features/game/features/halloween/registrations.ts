/*
 * Connects the event to the game: register tells the locator how to build its services,
 * interactors and cubits, and the other fields give the host two pages, the icon's cubit and the
 * HUD badge. Dependencies run one way, from the client through a service and an interactor to a
 * cubit. Interactors are singletons, so cubits built at different times work on the same one. The
 * pages sit behind dynamic imports, so their code can load when it is first needed.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Get } from '#core/di/locator.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { PlayerService } from '#game/core/player/player-service.ts';
import { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import {
  type HalloweenActivity,
  HalloweenActivityService,
} from './data/halloween-activity-service.ts';
import { HalloweenHubService } from './data/halloween-hub-service.ts';
import { HalloweenAdventInteractor } from './domain/halloween-advent-interactor.ts';
import { HalloweenAnomaliesInteractor } from './domain/halloween-anomalies-interactor.ts';
import { HalloweenHubInteractor } from './domain/halloween-hub-interactor.ts';
import { HalloweenRatingInteractor } from './domain/halloween-rating-interactor.ts';
import { HalloweenShopInteractor } from './domain/halloween-shop-interactor.ts';
import { HalloweenAdventCubit } from './presentation/advent/halloween-advent-cubit.ts';
import { HalloweenAnomaliesCubit } from './presentation/anomalies/halloween-anomalies-cubit.ts';
import {
  HalloweenEventBadge,
  HalloweenEventIconCubit,
} from './presentation/halloween-event-badge.tsx';
import { HalloweenHubCubit } from './presentation/hub/halloween-hub-cubit.ts';
import { HalloweenRatingCubit } from './presentation/rating/halloween-rating-cubit.ts';
import { HalloweenShopCubit } from './presentation/shop/halloween-shop-cubit.ts';

/**
 * One service class serves four activities and differs by the string it is given. A string can't
 * be looked up by class, so the interactors that need it are registered with a function instead of
 * a list of dependencies.
 */
const serviceOf = (get: Get, activity: HalloweenActivity) =>
  new HalloweenActivityService(get(PlayerClient), activity);

/** The seasonal event: a hub with a tab for each activity, and a shop. The client runs it all. */
export const halloween: GameFeature = {
  register(it) {
    it.factory(HalloweenHubService, [PlayerClient]);
    it.singleton(HalloweenHubInteractor, [HalloweenHubService, PlayerService]);
    it.singleton(
      HalloweenAdventInteractor,
      (get) => new HalloweenAdventInteractor(serviceOf(get, 'halloweenAdvent')),
    );
    it.singleton(
      HalloweenRatingInteractor,
      (get) => new HalloweenRatingInteractor(serviceOf(get, 'halloweenRating')),
    );
    it.singleton(
      HalloweenAnomaliesInteractor,
      (get) => new HalloweenAnomaliesInteractor(serviceOf(get, 'halloweenAnomalies')),
    );
    it.singleton(
      HalloweenShopInteractor,
      (get) =>
        new HalloweenShopInteractor(
          serviceOf(get, 'halloweenShop'),
          get(GameRewardsInteractor),
          get(GameInitDataInteractor),
        ),
    );

    // Tuples to be spread into the lists below. The const assertion keeps their length and order
    // in the type, and their order is the order of constructor arguments, so swapping two entries
    // here affects the cubits that spread them.
    const granting = [GameRewardsInteractor, HalloweenHubInteractor] as const;
    const effects = [AnalyticsInteractor, SoundInteractor] as const;
    it.factory(HalloweenEventIconCubit, [HalloweenHubInteractor]);
    it.factory(HalloweenHubCubit, [HalloweenHubInteractor, GameNavigationInteractor, ...effects]);
    it.factory(HalloweenAdventCubit, [HalloweenAdventInteractor, ...granting, ...effects]);
    it.factory(HalloweenRatingCubit, [HalloweenRatingInteractor, ...granting, ...effects]);
    it.factory(HalloweenAnomaliesCubit, [HalloweenAnomaliesInteractor, ...granting]);
    // The shop takes the sound alone, so it names that one instead of spreading effects, which
    // would also put analytics before it.
    it.factory(HalloweenShopCubit, [HalloweenShopInteractor, ...granting, SoundInteractor]);
  },
  routes: [
    screenRoute(
      'halloweenHub',
      lazy(() => import('./presentation/hub/halloween-hub-root-page.tsx')),
    ),
    screenRoute(
      'halloweenShop',
      lazy(() => import('./presentation/shop/halloween-shop-root-page.tsx')),
    ),
  ],
  gameBlocs: [{ place: 9, bloc: HalloweenEventIconCubit }],
  hudBlocks: { eventBadge: HalloweenEventBadge },
};
