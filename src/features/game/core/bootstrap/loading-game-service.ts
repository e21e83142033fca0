import { BehaviorSubject, type Observable } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** Whether the client shows its own loading screen. */
export class LoadingGameService extends Loggable {
  protected override readonly logSource = 'loadingGame';
  readonly #isLoading = new BehaviorSubject(false);

  readonly toggleStream: Observable<boolean> = this.#isLoading.asObservable();

  toggle(isLoading: boolean): void {
    this.logInfo(`LoadingGameService toggle: ${isLoading}`);
    this.#isLoading.next(isLoading);
  }

  dispose(): void {
    this.#isLoading.complete();
  }
}
