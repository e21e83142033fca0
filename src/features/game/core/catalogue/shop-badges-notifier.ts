import { asapScheduler, type Observable, observeOn, Subject } from 'rxjs';
import type { ShopSection } from './shop.ts';

export interface ShopBadgeNotification {
  readonly section: ShopSection;
  readonly action: 'clear' | 'refresh';
}

/** Any screen says here that the news of a section have changed. */
export class ShopBadgesNotifier {
  readonly #notifications = new Subject<ShopBadgeNotification>();

  readonly stream: Observable<ShopBadgeNotification> = this.#notifications.pipe(
    observeOn(asapScheduler),
  );

  /** The back end is to be asked again. */
  refresh(section: ShopSection): void {
    this.#notifications.next({ section, action: 'refresh' });
  }

  /** The player has seen all of it. */
  notify(section: ShopSection): void {
    this.#notifications.next({ section, action: 'clear' });
  }
}
