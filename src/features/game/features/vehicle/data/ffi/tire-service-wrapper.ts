import { ClientCallableClass, Dropped } from '#game/core/client-interaction/client-callable.ts';

/** The tire service has no screen yet. */
@ClientCallableClass('tireShop')
export class TireServiceWrapper {
  @Dropped(4) init() {}
  @Dropped(2) getForViewCallback() {}
}
