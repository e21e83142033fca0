/*
 * Receives the state of a wave and the results of claims from the client, and passes both on to
 * `HalloweenAnomaliesInteractor` without checking or storing them.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, list } from '#game/core/client-interaction/parameter.ts';
import { HalloweenAnomaliesInteractor } from '../../domain/halloween-anomalies-interactor.ts';

@ClientCallableClass('halloweenAnomalies')
export class HalloweenAnomaliesWrapper {
  /**
   * All four values are integers, so two of them swapped here or in the call below would still
   * compile.
   */
  @ClientCallable(int, int, int, int)
  sendWave(found: number, total: number, rewardStatus: number, nextWaveSeconds: number) {
    getIt.get(HalloweenAnomaliesInteractor).onWave(found, total, rewardStatus, nextWaveSeconds);
  }

  @ClientCallable(int, list)
  sendClaimResult(result: number, rewards: unknown[]) {
    getIt.get(HalloweenAnomaliesInteractor).onResult(result, rewards);
  }
}
