/*
 * Receives the hub's tabs, badges, currency and info texts from the client and forwards each call
 * to `HalloweenHubInteractor`, holding nothing between calls.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { HalloweenHubInteractor } from '../../domain/halloween-hub-interactor.ts';

@ClientCallableClass('halloweenHub')
export class HalloweenHubWrapper {
  /**
   * State, seconds and level come together in one call for one tab, told apart by position alone.
   */
  @ClientCallable(int, int, int, int)
  sendTab(tabId: number, state: number, seconds: number, requiredLevel: number) {
    getIt.get(HalloweenHubInteractor).onTab(tabId, state, seconds, requiredLevel);
  }

  /**
   * The badge has its own call, so it can change without the tab being sent again.
   */
  @ClientCallable(int, flag)
  sendTabBadge(tabId: number, show: boolean) {
    getIt.get(HalloweenHubInteractor).onTabBadge(tabId, show);
  }

  @ClientCallable(int)
  sendCurrency(amount: number) {
    getIt.get(HalloweenHubInteractor).onCurrency(amount);
  }

  @ClientCallable(int, text, text)
  showInfo(sectionId: number, title: string, content: string) {
    getIt.get(HalloweenHubInteractor).onInfo(sectionId, title, content);
  }
}
