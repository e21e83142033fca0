/*
 * Receives the rating table, the player's own place and the results of claims, and hands them to
 * `HalloweenRatingInteractor` as they come.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, list, text } from '#game/core/client-interaction/parameter.ts';
import { HalloweenRatingInteractor } from '../../domain/halloween-rating-interactor.ts';

@ClientCallableClass('halloweenRating')
export class HalloweenRatingWrapper {
  /**
   * The rows are untyped here; their shape is up to the interactor.
   */
  @ClientCallable(list)
  sendTable(rows: unknown[]) {
    getIt.get(HalloweenRatingInteractor).setTable(rows);
  }

  /**
   * The name sits between integers, and the three after it can be mixed up without a type error.
   */
  @ClientCallable(int, text, int, int, int)
  sendPlayer(place: number, name: string, score: number, rewardTier: number, rewardStatus: number) {
    getIt.get(HalloweenRatingInteractor).setPlayer(place, name, score, rewardTier, rewardStatus);
  }

  @ClientCallable(int, list)
  sendClaimResult(result: number, rewards: unknown[]) {
    getIt.get(HalloweenRatingInteractor).onResult(result, rewards);
  }
}
