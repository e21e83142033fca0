/*
 * Sends the player's answer to a dialog to the client as one `dialog:response` call.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { outgoingText } from '#game/core/command/outgoing-text.ts';
import { type DialogButtonClickEntity, dialogResponseCodes } from '../domain/dialog.ts';

export class DialogService extends Loggable {
  protected override readonly logSource = 'dialog';

  constructor(private readonly client: PlayerClient) {
    super();
  }

  /** A failure reaches the caller, who keeps the dialog open. */
  async respond({ response, listItem, inputText }: DialogButtonClickEntity): Promise<void> {
    this.logDebug(
      `[DialogService] Dialog response: response=DialogButtonClickType.${response}, listItem=${listItem}`,
    );
    // The order is fixed: button code, row, text. Answering `yes` on row 1 without text sends
    // `[1,1,""]`. The `await` lets a rejected call reject `respond` as well.
    await this.client.callMethod('dialog:response', [
      dialogResponseCodes[response],
      listItem,
      outgoingText(inputText),
    ]);
  }
}
