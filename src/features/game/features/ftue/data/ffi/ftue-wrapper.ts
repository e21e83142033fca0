/*
 * Exposes the tutorial to the game client: each method is marked callable under 'ftue', takes
 * plain numbers and flags, and hands them to FtueInteractor. The decorators list the parameter
 * kinds in the order of the arguments, so the two must be changed together.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { double, flag, int } from '#game/core/client-interaction/parameter.ts';
import { FtueInteractor } from '../../domain/ftue-interactor.ts';

/**
 * Looked up on each call and not stored, so loading this module needs no interactor yet.
 */
const ftue = () => getIt.get(FtueInteractor);

@ClientCallableClass('ftue')
export class FtueWrapper {
  @ClientCallable(int, flag)
  toggleUIForStep(step: number, toggle: boolean) {
    ftue().toggleUIForStep(step, toggle);
  }

  @ClientCallable(int)
  setTutorialStatus(status: number) {
    void ftue().applyTutorialStatus(status);
  }

  @ClientCallable()
  requestTutorialEntry() {
    void ftue().requestTutorialEntry();
  }

  @ClientCallable(int)
  setControlPointStep(step: number) {
    ftue().setControlPointStep(step);
  }

  @ClientCallable()
  getCurrentStep() {
    return ftue().ftueStep;
  }

  @ClientCallable(int, int, int)
  setStartVehicle(model: number, color1: number, color2: number) {
    void ftue().setStartVehicle({ model, color1, color2 });
  }

  @ClientCallable()
  getStartSkinId() {
    return ftue().answerStartSkinId();
  }

  @ClientCallable()
  getMicroSession() {
    return ftue().answerMicroSession();
  }

  /** Both horizontal edges come first. */
  @ClientCallable(int, double, double, double, double)
  getClientUIElementRectCallback(
    id: number,
    left: number,
    right: number,
    top: number,
    bottom: number,
  ) {
    // Named here because the order differs: 5, 10, 90, 20, 40 becomes id 5 with left 10, top 20,
    // right 90, bottom 40.
    ftue().updateClientUIElementRect(id, { left, top, right, bottom });
  }
}
