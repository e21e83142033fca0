/*
 * Receives the client's cinematic calls and passes them on to CinematicInteractor, which decides
 * whether they apply.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, int64 } from '#game/core/client-interaction/parameter.ts';
import { CinematicInteractor } from '../../domain/cinematic-interactor.ts';

@ClientCallableClass('cinematic')
export class CinematicWrapper {
  /**
   * The parsers stand in the order of the arguments; int64 yields a bigint, so that the id can be
   * returned unchanged.
   */
  @ClientCallable(int64, int, flag)
  play(requestId: bigint, type: number, holdOnEnd: boolean) {
    getIt.get(CinematicInteractor).play(requestId, type, holdOnEnd);
  }

  @ClientCallable(int64)
  stop(requestId: bigint) {
    getIt.get(CinematicInteractor).stop(requestId);
  }

  @ClientCallable(int64)
  release(requestId: bigint) {
    getIt.get(CinematicInteractor).release(requestId);
  }
}
