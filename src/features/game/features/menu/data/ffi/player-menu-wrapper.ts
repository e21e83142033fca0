/*
 * Passes the client's playerMenu calls on to the menu's interactors, which publish them as streams
 * for the cubits.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag } from '#game/core/client-interaction/parameter.ts';
import { MenuChipsInteractor } from '../../domain/menu-chips-interactor.ts';
import { MenuNotificationsInteractor } from '../../domain/menu-notifications-interactor.ts';

@ClientCallableClass('playerMenu')
export class PlayerMenuWrapper {
  /**
   * This value is kept, so a cubit made later still learns it.
   */
  @ClientCallable(flag)
  setHasUnreadMessages(hasUnread: boolean) {
    getIt.get(MenuNotificationsInteractor).onHasUnreadMessagesChanged(hasUnread);
  }

  /**
   * Only an event: nobody hears it later.
   */
  @ClientCallable()
  showChipsNavigationPopup() {
    getIt.get(MenuChipsInteractor).onNavigationPopupRequested();
  }
}
