/*
 * Lets the game client choose the action button's icon by an integer code, which goes unchecked to
 * the interactor; that one logs unknown codes.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';
import { ActionButtonInteractor } from '../../domain/action-button-interactor.ts';

@ClientCallableClass('actionButton')
export class ActionButtonWrapper {
  @ClientCallable(int)
  setType(type: number) {
    getIt.get(ActionButtonInteractor).setType(type);
  }
}
