/*
 * Wires the rating banner into the game. The client's calls change the interactor,
 * RateUsBannerVisibilityCubit mirrors its visibility, and that value enters the game status as
 * isRateUsVisible.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { RateUsBannerService } from './data/rate-us-banner-service.ts';
import { RateUsBannerInteractor } from './domain/rate-us-banner-interactor.ts';
import { RateUsBannerCubit } from './presentation/rate-us-banner-cubit.ts';
import { RateUsBannerVisibilityCubit } from './presentation/rate-us-banner-visibility-cubit.ts';

export const rateUs: GameFeature = {
  register(it) {
    it.singleton(RateUsBannerService, [PlayerClient]);
    // A singleton, since the client's calls, both cubits and the overlay reset have to meet on the
    // same visibility. The list follows the order of the constructor's parameters.
    it.singleton(RateUsBannerInteractor, [
      RateUsBannerService,
      FirebaseRemoteConfigCustom,
      GameLaunchInteractor,
    ]);
    it.factory(RateUsBannerVisibilityCubit, [RateUsBannerInteractor]);
    // A factory, so that each showing starts again at five stars and logs its own show event. A
    // singleton would keep the last choice and log only once.
    it.factory(RateUsBannerCubit, [RateUsBannerInteractor, AnalyticsInteractor]);
  },
  routes: [
    appModalRoute(
      'RateUsBannerModalRoute',
      lazy(() => import('./presentation/rate-us-banner-modal-page.tsx')),
    ),
  ],
  blocs: [RateUsBannerVisibilityCubit],
  status: [statusOf(RateUsBannerVisibilityCubit, (isRateUsVisible) => ({ isRateUsVisible }))],
  overlayOwners: [{ place: 11, owner: RateUsBannerInteractor }],
};
