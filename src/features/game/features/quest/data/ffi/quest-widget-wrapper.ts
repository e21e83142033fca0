/*
 * Lets the game client drive the quest tracker. Calls under the name questWidget come in here with
 * their parameters declared as text or int, and each goes straight on to the shared
 * QuestWidgetInteractor. No state is kept and no value is checked here: the interactor turns away
 * empty texts, unknown types and negative numbers.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { QuestWidgetInteractor } from '../../domain/quest-widget-interactor.ts';

@ClientCallableClass('questWidget')
export class QuestWidgetWrapper {
  /**
   * The descriptors stand in the order of the method's parameters, so a parameter added or moved
   * needs the same change here.
   */
  @ClientCallable(text, text, int)
  setQuest(title: string, body: string, type: number) {
    getIt.get(QuestWidgetInteractor).setQuest(title, body, type);
  }

  @ClientCallable()
  hide() {
    getIt.get(QuestWidgetInteractor).hide();
  }

  @ClientCallable(int)
  updateDistance(meters: number) {
    getIt.get(QuestWidgetInteractor).updateDistance(meters);
  }

  @ClientCallable()
  hideDistance() {
    getIt.get(QuestWidgetInteractor).hideDistance();
  }

  @ClientCallable(int, int)
  setProgress(current: number, target: number) {
    getIt.get(QuestWidgetInteractor).setProgress(current, target);
  }

  @ClientCallable()
  hideProgress() {
    getIt.get(QuestWidgetInteractor).hideProgress();
  }

  @ClientCallable()
  setCompleted() {
    getIt.get(QuestWidgetInteractor).setCompleted();
  }

  @ClientCallable(int, int, int)
  setTimer(secondsLeft: number, secondsShow: number, secondsHighlight: number) {
    getIt.get(QuestWidgetInteractor).setTimer(secondsLeft, secondsShow, secondsHighlight);
  }

  @ClientCallable()
  hideTimer() {
    getIt.get(QuestWidgetInteractor).hideTimer();
  }
}
