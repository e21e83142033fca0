/** In the order of the client's codes: a scene that takes the screen, a call that leaves it free. */
export const npcDialogueTypes = ['fullscreen', 'modal'] as const;

export interface NpcDialogue {
  readonly id: string;
  readonly type: (typeof npcDialogueTypes)[number];
  readonly text: string;
  /** Below 1 it has no picture of its own. */
  readonly imageId: number;
  /** How long it is spoken, in milliseconds. */
  readonly duration?: number;
}

/** In microseconds for each character, so that the text stands before the voice ends. */
export const typingInterval = ({ duration, text }: NpcDialogue): number =>
  duration && text ? Math.floor(Math.round(duration * 700) / text.length) : 60_000;
