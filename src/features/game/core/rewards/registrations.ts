/*
 * Registers the rewards interactor as one shared instance, since the queue and the stream of what
 * is on display live in it. Its dependencies follow the constructor's order.
 */
import type { Registry } from '#core/di/locator.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { GameObjectContentDatasource } from '#game/core/omp-content/game-object-content-datasource.ts';
import { GameRewardsInteractor } from './game-rewards-interactor.ts';

export function registerRewards(it: Registry) {
  it.singleton(GameRewardsInteractor, [
    GameObjectContentDatasource,
    GameInitDataInteractor,
    PlayerClient,
  ]);
}
