/** In the order of the client's style numbers, each with its name in analytics. */
export const dialogTypeNames = {
  messageBox: 'DIALOG_STYLE_MSGBOX',
  input: 'DIALOG_STYLE_INPUT',
  list: 'DIALOG_STYLE_LIST',
  password: 'DIALOG_STYLE_PASSWORD',
  tabList: 'DIALOG_STYLE_TABLIST',
  tabListHeaders: 'DIALOG_STYLE_TABLIST_HEADERS',
} as const;

export type DialogStyle = keyof typeof dialogTypeNames;

/** By their codes. Nothing but the player's answer or the server takes a system dialog away. */
export const dialogImportances = ['normal', 'system'] as const;

export const dialogResponseCodes = { yes: 1, no: 0, cross: -1 } as const;

export type DialogButtonClickType = keyof typeof dialogResponseCodes;

export interface DialogActionEntity {
  readonly type: DialogButtonClickType;
  readonly label: string;
}

export interface DialogButtonClickEntity {
  readonly response: DialogButtonClickType;
  /** The selected row, or -1. */
  readonly listItem: number;
  readonly inputText: string;
}

/** Its texts keep their colour tags. */
export interface DialogOpenEntity {
  readonly dialogId: string;
  readonly style: DialogStyle;
  readonly title: string;
  readonly subtitle: string;
  readonly content: string;
  readonly actions: readonly DialogActionEntity[];
  /** What can be selected, in the list-like styles; a list's rows have one cell. */
  readonly rows?: readonly (readonly string[])[];
  readonly headers?: readonly string[];
  readonly importance: (typeof dialogImportances)[number];
  /** Tells two dialogs with the same texts apart. */
  readonly openSequence: number;
}

export const actionOf = ({ actions }: DialogOpenEntity, type: DialogButtonClickType) =>
  actions.find((action) => action.type === type);
