import { asapScheduler, type Observable, observeOn, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** Tells the features that reload then when the client has entered its server. */
export class ServerSessionInteractor extends Loggable {
  protected override readonly logSource = 'serverSession';
  readonly #entered = new Subject<void>();

  readonly enteredStream: Observable<void> = this.#entered.pipe(observeOn(asapScheduler));

  onEntered(): void {
    this.logDebug('[ServerSessionInteractor] server entered');
    this.#entered.next();
  }

  dispose(): void {
    this.#entered.complete();
  }
}
