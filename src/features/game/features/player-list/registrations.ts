/*
 * Registers the player list and the route of its screen, whose page is imported lazily. The
 * interactor is a singleton, so players added while the page is closed are kept for it, whereas
 * the cubit comes from a factory and starts with an empty search.
 */
import { lazy } from '#core/routing/lazy-page.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { PlayerListService } from './data/player-list-service.ts';
import { PlayerListInteractor } from './domain/player-list-interactor.ts';
import { PlayerListCubit } from './presentation/player-list-cubit.ts';

export const playerList: GameFeature = {
  register(it) {
    it.factory(PlayerListService, [PlayerClient]);
    it.singleton(PlayerListInteractor, [GameLaunchInteractor]);
    it.factory(PlayerListCubit, [PlayerListInteractor, PlayerListService]);
  },
  routes: [
    screenRoute(
      'players',
      lazy(() => import('./presentation/player-list-modal-page.tsx')),
    ),
  ],
};
