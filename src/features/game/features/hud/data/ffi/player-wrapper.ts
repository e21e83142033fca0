/*
 * Passes the health that the client sends, a number that may have a fraction, to the service that
 * keeps it.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { double } from '#game/core/client-interaction/parameter.ts';
import { PlayerService } from '../player-service.ts';

@ClientCallableClass('player')
export class PlayerWrapper {
  @ClientCallable(double)
  hp(hp: number) {
    getIt.get(PlayerService).hp(hp);
  }
}
