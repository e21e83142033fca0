import { interval, Subscription } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { type NpcDialogue, typingInterval } from '../domain/npc-dialogue.ts';
import type { NpcDialogueInteractor } from '../domain/npc-dialogue-interactor.ts';

export interface NpcDialogueState {
  readonly dialogue?: NpcDialogue;
  /** In code units. */
  readonly revealedCount: number;
}

/** Without the first half of a character that takes two code units. */
export const visibleText = ({ dialogue, revealedCount }: NpcDialogueState) =>
  dialogue?.text.slice(0, revealedCount).replace(/[\uD800-\uDBFF]$/, '') ?? '';

/** In microseconds; a faster text comes several characters a tick. */
const shortestTick = 16_000;

/** Types the current line out. */
export class NpcDialogueCubit extends BaseBloc<NpcDialogueState> {
  constructor(private readonly interactor: NpcDialogueInteractor) {
    super({ revealedCount: 0 });
    this.listen('npc_dialogue_current_subscription', interactor.currentStream, (dialogue) =>
      this.#onDialogueChanged(dialogue),
    );
  }

  /** The first tap completes the text; only a later one is the client's. */
  onTap(isOnDialogue: boolean): void {
    const { dialogue, revealedCount } = this.state;
    if (!dialogue) return;
    if (revealedCount < dialogue.text.length) this.#reveal(dialogue, Infinity);
    else this.interactor.onTap(isOnDialogue);
  }

  #onDialogueChanged(dialogue: NpcDialogue | undefined): void {
    this.#stopTyping();
    this.safeEmit({ dialogue, revealedCount: 0 });
    if (!dialogue?.text) return;
    const pace = typingInterval(dialogue);
    if (pace === 0) {
      this.#reveal(dialogue, Infinity);
      return;
    }
    const period = Math.max(pace, shortestTick);
    this.listen('typing', interval(period / 1000), (tick) =>
      this.#reveal(dialogue, Math.floor((period * (tick + 1)) / pace)),
    );
  }

  #reveal(dialogue: NpcDialogue, count: number): void {
    const { length } = dialogue.text;
    if (count >= length) this.#stopTyping();
    this.safeEmit({ dialogue, revealedCount: Math.min(count, length) });
  }

  #stopTyping(): void {
    this.cancelOnDispose(Subscription.EMPTY, 'typing');
  }
}
