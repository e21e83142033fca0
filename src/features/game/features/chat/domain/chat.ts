export interface ChatMessage {
  /** Counts the lines of the process. */
  readonly id: number;
  /** With its colour tags. */
  readonly text: string;
}

export const maxChatLines = 40;

/** The quick buttons, with the client's codes. */
export const chatButtons = {
  none: { code: -1, prefix: '' },
  me: { code: 0, prefix: '/me' },
  tryButton: { code: 1, prefix: '/try' },
  doButton: { code: 2, prefix: '/do' },
} as const;

export type ChatButtonType = keyof typeof chatButtons;
