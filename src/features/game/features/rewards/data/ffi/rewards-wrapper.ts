/*
 * Hands the client's rewards on to GameRewardsInteractor as they come. Only the list itself is
 * declared, so its entries stay unknown here.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { list } from '#game/core/client-interaction/parameter.ts';
import { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';

@ClientCallableClass('rewards')
export class RewardsWrapper {
  @ClientCallable(list)
  show(rewards: unknown[]) {
    getIt.get(GameRewardsInteractor).show(rewards);
  }
}
