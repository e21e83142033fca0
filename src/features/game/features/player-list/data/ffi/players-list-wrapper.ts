/*
 * Lets the game client fill and empty the player list. An add packs its five arguments into one
 * entry, and a repeated id updates that player, since the interactor matches entries by id.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { PlayerListInteractor } from '../../domain/player-list-interactor.ts';

@ClientCallableClass('playerList')
export class PlayersListWrapper {
  @ClientCallable(int, int, text, int, int)
  add(id: number, color: number, nickname: string, level: number, ping: number) {
    getIt.get(PlayerListInteractor).addPlayer({ id, color, nickname, level, ping });
  }

  @ClientCallable()
  clear() {
    getIt.get(PlayerListInteractor).clearPlayers();
  }
}
