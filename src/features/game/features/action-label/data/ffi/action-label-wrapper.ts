/*
 * Passes the client's calls to show or hide a label on to the label service, after turning the
 * numeric style code into a style.
 */
import { getIt } from '#core/di/get-it.ts';
import { ActionLabelStyle } from '#game/core/action-label/action-label.ts';
import { ActionLabelService } from '#game/core/action-label/action-label-service.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, optional, text } from '#game/core/client-interaction/parameter.ts';

@ClientCallableClass('actionLabel')
export class ActionLabelWrapper {
  /**
   * These stand in the order of the method's parameters and must change with them. The action id
   * may be missing, as for a label that expects no answer.
   */
  @ClientCallable(int, text, text, int, optional(int, undefined), text, text)
  show(
    code: number,
    caption: string,
    message: string,
    time: number,
    actionId: number | undefined,
    button1: string,
    button2: string,
  ) {
    const style = ActionLabelStyle.fromSystemId(code);
    getIt
      .get(ActionLabelService)
      .show({ style, caption, text: message, time, actionId, button1, button2 });
  }

  @ClientCallable()
  hide() {
    getIt.get(ActionLabelService).hide();
  }
}
