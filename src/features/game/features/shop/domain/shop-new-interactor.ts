/*
 * Passes refresh requests on to whoever is subscribed at that moment, through the asap scheduler,
 * so a listener does not run inside the call that asked. Nothing is replayed to late subscribers.
 */
import { asapScheduler, type Observable, observeOn, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** Carries the client's wish for a fresh catalogue. */
export class ShopNewInteractor extends Loggable {
  protected override readonly logSource = 'shop';
  readonly #requests = new Subject<void>();

  readonly refreshRequestStream: Observable<void> = this.#requests.pipe(observeOn(asapScheduler));

  onRefreshRequested(): void {
    this.logInfo('ShopNewInteractor: refresh requested by ZIR');
    this.#requests.next();
  }

  dispose(): void {
    this.#requests.complete();
  }
}
