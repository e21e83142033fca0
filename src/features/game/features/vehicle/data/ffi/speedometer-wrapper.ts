/*
 * Turns the client's speedometer calls into updates of the shared SpeedometerService. Speed comes
 * by itself and the other readings together, so each call changes its own part and leaves the rest
 * standing.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { any, double } from '#game/core/client-interaction/parameter.ts';
import { noReadings, SpeedometerService } from '../speedometer-service.ts';

@ClientCallableClass('speedometer')
export class SpeedometerWrapper {
  @ClientCallable(double)
  updateSpeed(speed: number) {
    getIt.get(SpeedometerService).update({ speed });
  }

  /** The switches may come as flags or as 0 and 1. */
  @ClientCallable(double, any, double, any, any, any, any)
  updateInfo(
    fuel: number,
    _durabilityLevel: unknown,
    mileage: number,
    engine: unknown,
    light: unknown,
    lock: unknown,
    isElectric: unknown,
  ) {
    // The durability level is taken to keep the arguments in place, but is not passed on.
    getIt.get(SpeedometerService).update({
      fuel,
      mileage,
      isEngineOn: Boolean(engine),
      isLightOn: Boolean(light),
      isLocked: Boolean(lock),
      isElectric: Boolean(isElectric),
    });
  }

  @ClientCallable()
  reset() {
    // `noReadings` has every field, so nothing earlier survives.
    getIt.get(SpeedometerService).update(noReadings);
  }
}
