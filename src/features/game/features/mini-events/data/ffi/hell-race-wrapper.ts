/*
 * Exposes the race to the game client under the name hellRace and hands each call to the
 * interactor, where the checks, the clock and the announcements live.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int } from '#game/core/client-interaction/parameter.ts';
import { HellRaceInteractor } from '../../domain/hell-race-interactor.ts';

@ClientCallableClass('hellRace')
export class HellRaceWrapper {
  /**
   * Six numbers of one kind, so only their order tells them apart, here and in the interactor's
   * update.
   */
  @ClientCallable(int, int, int, int, int, int)
  update(
    place: number,
    totalPlaces: number,
    checkpointCount: number,
    totalCheckpoints: number,
    raceSeconds: number,
    finishSeconds: number,
  ) {
    getIt
      .get(HellRaceInteractor)
      .update(place, totalPlaces, checkpointCount, totalCheckpoints, raceSeconds, finishSeconds);
  }

  /**
   * Zero is a value of its own: it starts the race.
   */
  @ClientCallable(int)
  countdown(remainingSeconds: number) {
    getIt.get(HellRaceInteractor).countdown(remainingSeconds);
  }

  @ClientCallable(int)
  showFinishBanner(place: number) {
    getIt.get(HellRaceInteractor).showFinishBanner(place);
  }

  @ClientCallable()
  eliminated() {
    getIt.get(HellRaceInteractor).eliminated();
  }

  @ClientCallable(flag)
  reset(keepResultBanner: boolean) {
    getIt.get(HellRaceInteractor).reset(keepResultBanner);
  }
}
