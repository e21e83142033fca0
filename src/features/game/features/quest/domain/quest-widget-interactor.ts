/*
 * Holds the quest tracker's state as one snapshot in a BehaviorSubject, so that a late subscriber
 * gets the current one at once. A setter checks its input where it can be wrong, then merges just
 * its own fields into the snapshot; input that fails is logged and leaves the state as it was.
 * Hiding the quest puts back an empty snapshot, which drops distance, progress and timer too.
 */
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { CountdownTime } from '#core/time/countdown-time.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import { type QuestWidgetData, questKinds } from './quest-widget-data.ts';

/** The current quest, as the client sets it piece by piece. */
export class QuestWidgetInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'quests';
  readonly #data = new BehaviorSubject<QuestWidgetData>({});

  readonly dataStream = this.#data.asObservable();

  /** Distance, progress and timer of the quest before stay until the client hides them. */
  setQuest(title: string, text: string, type: number): void {
    // An index into questKinds: 1 gives 'side', while 3 or -1 gives undefined and is ignored
    // below.
    const kind = questKinds[type];
    if (title === '' || text === '') this.#ignore('setQuest with empty payload ignored');
    else if (!kind) this.#ignore(`setQuest with unknown type ignored: ${type}`);
    else this.#change({ content: { title, text, kind } });
  }

  hide(): void {
    this.#data.next({});
  }

  updateDistance(meters: number): void {
    if (meters < 0) this.#ignore(`negative distance ignored: ${meters}`);
    else this.#change({ distanceMeters: meters });
  }

  hideDistance(): void {
    this.#change({ distanceMeters: undefined });
  }

  setProgress(current: number, target: number): void {
    // A target of at least 1 keeps the progress bar from dividing by zero. A current above the
    // target is let through.
    if (current < 0 || target < 1) this.#ignore(`invalid progress ignored: ${current}/${target}`);
    else this.#change({ progress: { current, target } });
  }

  hideProgress(): void {
    this.#change({ progress: undefined });
  }

  setCompleted(): void {
    // The keys have to be there with undefined: the spread in #change then overwrites the old
    // values, while keys left out would keep them.
    this.#change({ progress: 'completed', distanceMeters: undefined, timer: undefined });
  }

  /** The end is kept here, so that a panel that comes back goes on counting. */
  setTimer(secondsLeft: number, secondsShow: number, secondsHighlight: number): void {
    if (Math.min(secondsLeft, secondsShow, secondsHighlight) < 0) {
      this.#ignore(`negative timer ignored: ${secondsLeft}/${secondsShow}/${secondsHighlight}`);
      return;
    }
    // The end set before goes along so that a small drift does not move it. With the end at 300 s
    // and 100 s gone, 199 s left would mean 299 s, yet 300 s stays; 197 s left moves it to 297 s.
    const endsAt = CountdownTime.fromRemaining(secondsLeft, this.#data.value.timer?.endsAt);
    this.#change({ timer: { endsAt, secondsShow, secondsHighlight } });
  }

  hideTimer(): void {
    this.#change({ timer: undefined });
  }

  resetOverlay(): void {
    this.hide();
  }

  dispose(): void {
    this.#data.complete();
  }

  #change(change: QuestWidgetData): void {
    this.#data.next({ ...this.#data.value, ...change });
  }

  #ignore(reason: string): void {
    this.logWarning(`[QuestWidgetInteractor] ${reason}`);
  }
}
