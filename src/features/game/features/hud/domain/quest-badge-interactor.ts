import { BehaviorSubject } from 'rxjs';

/** Whether there are quests that the player hasn't looked at. */
export class QuestBadgeInteractor {
  readonly #hasUnread = new BehaviorSubject(false);

  readonly hasUnreadQuestsStream = this.#hasUnread.asObservable();

  onHasUnreadQuestsChanged(hasUnread: boolean): void {
    this.#hasUnread.next(hasUnread);
  }

  dispose(): void {
    this.#hasUnread.complete();
  }
}
