/*
 * Shapes the dialog feature's failures into reports with the details needed to trace them.
 * DialogInteractor builds them and hands them to its log; the contract exception is also thrown,
 * by its check, to stop a dialog from opening. They take what they need from the dialog, such as
 * its id and style, and not the whole entity.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { DialogButtonClickEntity, DialogOpenEntity } from './dialog.ts';

const styleOf = ({ style }: DialogOpenEntity) => `DialogStyle.${style}`;

export class DialogOpenContractNonFatalException extends NonFatalException {
  /**
   * The original stays null when the check itself refuses the dialog; it is set when parsing threw
   * something else.
   */
  constructor(dialogId: string, reason: string, original: unknown = null) {
    super({ dialogId, reason, original });
  }
}

export class DialogEmptyListNonFatalException extends NonFatalException {
  constructor(dialog: DialogOpenEntity) {
    super({ dialogId: dialog.dialogId, style: styleOf(dialog), content: dialog.content });
  }
}

export class DialogImportanceContractNonFatalException extends NonFatalException {
  constructor(dialogId: string, importanceValue: number) {
    super({ dialogId, importanceValue });
  }
}

/**
 * Puts the refused index next to the number of rows, so a listItem of 3 with a count of 3 shows as
 * one past the end.
 */
export class DialogInvalidListItemNonFatalException extends NonFatalException {
  constructor(dialog: DialogOpenEntity, { response, listItem }: DialogButtonClickEntity) {
    super({
      dialogId: dialog.dialogId,
      style: styleOf(dialog),
      response: `DialogButtonClickType.${response}`,
      listItem,
      selectableItemCount: dialog.rows?.length,
    });
  }
}

export class DialogStaleResponseNonFatalException extends NonFatalException {
  constructor(source: DialogOpenEntity, active: DialogOpenEntity) {
    super({
      sourceDialogId: source.dialogId,
      sourceStyle: styleOf(source),
      activeDialogId: active.dialogId,
      activeStyle: styleOf(active),
    });
  }
}

export class DialogButtonClickNonFatalException extends NonFatalException {
  constructor(original: unknown) {
    super({ original });
  }
}
