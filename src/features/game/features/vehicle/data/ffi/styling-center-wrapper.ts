import { ClientCallableClass, Dropped } from '#game/core/client-interaction/client-callable.ts';

/** The styling centre has no screen yet. */
@ClientCallableClass('stylingCenter')
export class StylingCenterWrapper {
  @Dropped(13) init() {}
  @Dropped(2) getForViewCallback() {}
}
