/*
 * Receives the client's ping as an integer and passes it to `GamePingInteractor`, which completes
 * the pending request; a negative number means unknown.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';
import { GamePingInteractor } from '../../domain/game-ping-interactor.ts';

@ClientCallableClass('ping')
export class GamePingWrapper {
  @ClientCallable(int)
  update(ping: number) {
    getIt.get(GamePingInteractor).onPingReceived(ping);
  }
}
