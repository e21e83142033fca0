import { ClientCallableClass, Dropped } from '#game/core/client-interaction/client-callable.ts';

/** The garage has no screen yet. */
@ClientCallableClass('garage')
export class GarageWrapper {
  @Dropped(1) beginVehicles() {}
  @Dropped(1) addVehicles() {}
}
