/*
 * Receives the client's toggle of the loading screen and passes its one flag to the
 * LoadingGameService, looked up at each call.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag } from '#game/core/client-interaction/parameter.ts';
import { LoadingGameService } from '../loading-game-service.ts';

@ClientCallableClass('loadGameScreen')
export class LoadingGameWrapper {
  @ClientCallable(flag)
  toggle(toggle: boolean) {
    getIt.get(LoadingGameService).toggle(toggle);
  }
}
