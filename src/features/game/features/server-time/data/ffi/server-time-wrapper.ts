/*
 * Hands the client's clock reports to `ServerTimeInteractor`. The number is in seconds since the
 * epoch: the interactor multiplies it by 1000 for `Date`.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';
import { ServerTimeInteractor } from '../../domain/server-time-interactor.ts';

@ClientCallableClass('serverTime')
export class ServerTimeWrapper {
  @ClientCallable(int)
  update(currentTime: number) {
    getIt.get(ServerTimeInteractor).updateTime(currentTime);
  }
}
