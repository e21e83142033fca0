/*
 * Receives the client's advent calls and passes their values unchanged to
 * `HalloweenAdventInteractor`, keeping no state of its own.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, list } from '#game/core/client-interaction/parameter.ts';
import { HalloweenAdventInteractor } from '../../domain/halloween-advent-interactor.ts';

/**
 * The interactor is looked up on each call, so the wrapper needs no constructor arguments.
 */
@ClientCallableClass('halloweenAdvent')
export class HalloweenAdventWrapper {
  @ClientCallable(int)
  sendConfig(dayCount: number) {
    getIt.get(HalloweenAdventInteractor).setConfig(dayCount);
  }

  /**
   * The decorator's types go by position and must keep the order of the parameters: two integers,
   * then the flag.
   */
  @ClientCallable(int, int, flag)
  sendDay(dayIndex: number, status: number, isMilestone: boolean) {
    getIt.get(HalloweenAdventInteractor).updateDay(dayIndex, status, isMilestone);
  }

  @ClientCallable(int)
  sendTimer(secondsLeft: number) {
    getIt.get(HalloweenAdventInteractor).setTimer(secondsLeft);
  }

  /**
   * The rewards arrive as an untyped list and are left for the interactor to read.
   */
  @ClientCallable(int, list)
  sendClaimResult(result: number, rewards: unknown[]) {
    getIt.get(HalloweenAdventInteractor).onResult(result, rewards);
  }
}
