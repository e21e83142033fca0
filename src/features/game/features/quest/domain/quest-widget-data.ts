/** In the order of the client's codes. */
export const questKinds = ['main', 'side', 'event'] as const;

export type QuestWidgetProgress =
  { readonly current: number; readonly target: number } | 'completed';

export interface QuestTimer {
  readonly endsAt: Date;
  /** The countdown shows this long before its end; with 0, always. */
  readonly secondsShow: number;
  readonly secondsHighlight: number;
}

export interface QuestWidgetData {
  /** Without it no quest is shown. */
  readonly content?: {
    readonly title: string;
    readonly text: string;
    readonly kind: (typeof questKinds)[number];
  };
  readonly distanceMeters?: number;
  readonly progress?: QuestWidgetProgress;
  readonly timer?: QuestTimer;
}

export function timerPhaseAt({ secondsShow, secondsHighlight }: QuestTimer, remainingMs: number) {
  const seconds = Math.trunc(remainingMs / 1000);
  if (secondsShow > 0 && secondsShow < seconds) return 'hidden';
  return secondsHighlight < seconds ? 'normal' : 'highlighted';
}
