/*
 * Exposes the duel to the game client under the name halloweenDuel. Each call goes straight to the
 * interactor from the container, which does the checking of values and publishes the result.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { DarkDuelInteractor } from '../../domain/dark-duel-interactor.ts';

@ClientCallableClass('halloweenDuel')
export class DarkDuelWrapper {
  /**
   * The kinds stand in the order of the parameters, so the two have to change together; five
   * numbers of the same kind would swap unnoticed.
   */
  @ClientCallable(int, int, int, int, int)
  updateMatchInfo(
    deaths: number,
    kills: number,
    currentPlayers: number,
    initialPlayers: number,
    remainingSeconds: number,
  ) {
    getIt
      .get(DarkDuelInteractor)
      .updateMatchInfo(deaths, kills, currentPlayers, initialPlayers, remainingSeconds);
  }

  @ClientCallable(text, text, flag)
  addKill(killerName: string, victimName: string, isLocalKiller: boolean) {
    getIt.get(DarkDuelInteractor).addKill(killerName, victimName, isLocalKiller);
  }

  @ClientCallable(flag, text)
  combatNotice(isLocalKiller: boolean, playerName: string) {
    getIt.get(DarkDuelInteractor).combatNotice(isLocalKiller, playerName);
  }

  @ClientCallable(text, int)
  weaponReceived(weaponName: string, ammo: number) {
    getIt.get(DarkDuelInteractor).weaponReceived(weaponName, ammo);
  }

  @ClientCallable(int)
  countdown(remainingSeconds: number) {
    getIt.get(DarkDuelInteractor).countdown(remainingSeconds);
  }

  @ClientCallable(flag)
  showEndBanner(won: boolean) {
    getIt.get(DarkDuelInteractor).showEndBanner(won);
  }

  /**
   * True asks listeners to leave the result banner up while the stats and the kill feed go.
   */
  @ClientCallable(flag)
  reset(keepResultBanner: boolean) {
    getIt.get(DarkDuelInteractor).reset(keepResultBanner);
  }
}
