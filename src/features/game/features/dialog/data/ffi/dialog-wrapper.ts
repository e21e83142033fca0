/*
 * Receives the client's `dialog` calls and hands them to the `DialogInteractor` singleton,
 * bundling the positional arguments of `show` into one object.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, list, optional, text } from '#game/core/client-interaction/parameter.ts';
import { DialogInteractor } from '../../domain/dialog-interactor.ts';

@ClientCallableClass('dialog')
export class DialogWrapper {
  /**
   * The parsers match the parameters by position, so both must change together. The last may be
   * omitted and is then `undefined`. The lists arrive as `unknown[]`, with their elements still
   * unchecked.
   */
  @ClientCallable(text, int, text, text, list, list, text, optional(int, undefined))
  show(
    dialogId: string,
    style: number,
    title: string,
    content: string,
    labels: unknown[],
    responses: unknown[],
    subtitle: string,
    importanceValue: number | undefined,
  ) {
    getIt
      .get(DialogInteractor)
      .show({ dialogId, style, title, content, labels, responses, subtitle, importanceValue });
  }

  @ClientCallable()
  hide() {
    getIt.get(DialogInteractor).hide();
  }
}
