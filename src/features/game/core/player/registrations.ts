/*
 * Registers the player service and the interactors built on it. Each list of dependencies follows
 * the order of the constructor's parameters.
 */
import type { Registry } from '#core/di/locator.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { PlayerInfoInteractor } from './player-info-interactor.ts';
import { PlayerLocationInteractor } from './player-location-interactor.ts';
import { PlayerProgressInteractor } from './player-progress-interactor.ts';
import { PlayerService } from './player-service.ts';
import { PlayerSlotsInteractor } from './player-slots-interactor.ts';

export function registerPlayer(it: Registry) {
  // Must be shared: the pushed values live in this object, and a second one would start empty and
  // miss what `PlayerWrapper` feeds to the first.
  it.singleton(PlayerService, [PlayerClient]);
  it.lazySingleton(PlayerInfoInteractor, [PlayerService, GameInitDataInteractor]);
  it.lazySingleton(PlayerLocationInteractor, [PlayerService]);
  it.lazySingleton(PlayerSlotsInteractor, [PlayerService]);
  // Can be made anew each time, since it holds no subscription and the service replays the values
  // to it.
  it.factory(PlayerProgressInteractor, [PlayerService]);
}
