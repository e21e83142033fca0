/*
 * Lets the game client set or clear the character's effect. The types listed in the decorator
 * stand in the order of the method's parameters; the icon id and the time are checked later, in
 * the interactor.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { PlayerEffectInteractor } from '../../domain/player-effect-interactor.ts';

@ClientCallableClass('playerEffect')
export class PlayerEffectWrapper {
  @ClientCallable(int, text, text, int)
  set(iconId: number, title: string, description: string, time: number) {
    getIt.get(PlayerEffectInteractor).set(iconId, title, description, time);
  }

  @ClientCallable()
  clear() {
    getIt.get(PlayerEffectInteractor).clear();
  }
}
