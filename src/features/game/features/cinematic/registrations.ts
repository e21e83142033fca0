/*
 * Plugs the cinematic feature into the game host: its dependencies, a lazily loaded route with a
 * fade, the cubit, a status flag and an overlay owner. The flag is derived from the request, so
 * isCinematicActive is true while holding as well as while playing.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade } from '#core/routing/route-transition.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { CinematicService } from './data/cinematic-service.ts';
import { CinematicInteractor } from './domain/cinematic-interactor.ts';
import { CinematicCubit } from './presentation/cinematic-cubit.ts';

export const cinematic: GameFeature = {
  register(it) {
    it.factory(CinematicService, [PlayerClient]);
    // Has to be a singleton: the cubit and the page both resolve it, and playback reported by the
    // page must change the session that the cubit mirrors.
    it.singleton(CinematicInteractor, [
      CinematicService,
      GameLaunchInteractor,
      AnalyticsInteractor,
      AppLifecycle,
    ]);
    it.factory(CinematicCubit, [CinematicInteractor]);
  },
  routes: [
    appRoute(
      'CinematicRoute',
      lazy(() => import('./presentation/cinematic-page.tsx')),
      { transition: fade(300) },
    ),
  ],
  blocs: [CinematicCubit],
  status: [statusOf(CinematicCubit, ({ request }) => ({ isCinematicActive: Boolean(request) }))],
  overlayOwners: [{ place: 16, owner: CinematicInteractor }],
};
