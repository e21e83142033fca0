/*
 * Hands the client's 'death' calls on to DeathInteractor and keeps no state of its own. The
 * decorators say how the arguments are read, in the order of the method parameters.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int } from '#game/core/client-interaction/parameter.ts';
import { DeathInteractor } from '../../domain/death-interactor.ts';

/**
 * Resolved on each call, so loading this module does not need a built container.
 */
const death = () => getIt.get(DeathInteractor);

@ClientCallableClass('death')
export class DeathWrapper {
  @ClientCallable(int, int)
  show(hospitalPrice: number, hospitalUnlockSeconds: number) {
    death().show(hospitalPrice, hospitalUnlockSeconds);
  }

  @ClientCallable(int)
  setAmbulanceTimer(seconds: number) {
    death().setAmbulanceTimer(seconds);
  }

  @ClientCallable(int)
  showTransition(reason: number) {
    death().showTransition(reason);
  }

  @ClientCallable()
  hide() {
    death().hide();
  }

  @ClientCallable(flag)
  toggleTutorial(isVisible: boolean) {
    death().toggleTutorial(isVisible);
  }
}
