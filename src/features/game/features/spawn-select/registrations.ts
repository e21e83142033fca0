/*
 * Plugs the spawn choice into the game: it registers the service and the cubit for injection, ties
 * the 'spawnSelect' screen to its page and lists the cubit among the feature's blocs. The page is
 * imported lazily, so its module is fetched when the route needs it.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { SpawnSelectService } from './data/spawn-select-service.ts';
import { SpawnSelectCubit } from './presentation/spawn-select-cubit.ts';

export const spawnSelect: GameFeature = {
  register(it) {
    it.factory(SpawnSelectService, [PlayerClient]);
    // SpawnSelectService in this list comes from the registration above, which in turn needs
    // PlayerClient.
    it.factory(SpawnSelectCubit, [
      GameNavigationInteractor,
      SpawnSelectService,
      AnalyticsInteractor,
      SoundInteractor,
    ]);
  },
  routes: [
    screenRoute(
      'spawnSelect',
      lazy(() => import('./presentation/spawn-select-page.tsx')),
    ),
  ],
  // Not the page's own: the screen may open again while its last page still fades.
  blocs: [SpawnSelectCubit],
};
