/*
 * Takes the calls that the client makes to `carDealer` and does nothing with them, since the
 * methods are all empty.
 */
import { ClientCallableClass, Dropped } from '#game/core/client-interaction/client-callable.ts';

/** The dealer has no screen yet. */
@ClientCallableClass('carDealer')
export class CarDealerWrapper {
  @Dropped(1) beginVehicles() {}
  @Dropped(1) addVehicles() {}
  @Dropped(2) showAssortmentInfo() {}
  @Dropped(2) showNotEnoughCurrency() {}
  @Dropped(0) showNotEnoughVehicleSlots() {}
  @Dropped(3) showPurchaseConfirm() {}
  @Dropped(1) showPurchaseSuccess() {}
}
