/*
 * Takes the client's calls that switch HUD elements and hands them to the interactors, keeping
 * nothing itself. Four of the calls concern the HUD's visibility and one the quest badge.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int } from '#game/core/client-interaction/parameter.ts';
import { HudInteractor } from '../../domain/hud-interactor.ts';
import { QuestBadgeInteractor } from '../../domain/quest-badge-interactor.ts';

@ClientCallableClass('hud')
export class HudWrapper {
  @ClientCallable(int, flag)
  toggle(elementIndex: number, toggle: boolean) {
    getIt.get(HudInteractor).setElementVisibility(elementIndex, toggle);
  }

  /**
   * The return value is the client's answer. An index of 0 answers false even when all are shown.
   */
  @ClientCallable(int)
  isActive(element: number) {
    return getIt.get(HudInteractor).isElementVisible(element);
  }

  @ClientCallable()
  hide() {
    getIt.get(HudInteractor).hide();
  }

  @ClientCallable()
  restore() {
    getIt.get(HudInteractor).restore();
  }

  @ClientCallable(flag)
  setHasUnreadQuests(hasUnread: boolean) {
    getIt.get(QuestBadgeInteractor).onHasUnreadQuestsChanged(hasUnread);
  }
}
