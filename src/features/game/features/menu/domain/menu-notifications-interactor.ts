/*
 * Keeps the latest unread flag and replays it to each new subscriber, skipping repeats of the same
 * value.
 */
import { BehaviorSubject, distinctUntilChanged } from 'rxjs';

export class MenuNotificationsInteractor {
  readonly #hasUnread = new BehaviorSubject(false);

  readonly hasUnreadMessagesStream = this.#hasUnread.pipe(distinctUntilChanged());

  onHasUnreadMessagesChanged(hasUnread: boolean): void {
    this.#hasUnread.next(hasUnread);
  }

  dispose(): void {
    this.#hasUnread.complete();
  }
}
