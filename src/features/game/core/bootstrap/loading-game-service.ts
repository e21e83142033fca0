import { BehaviorSubject, type Observable } from 'rxjs';
import type { LogSource } from '../../../../core/log/log-source.ts';
import { Loggable } from '../../../../core/log/loggable.ts';

/** Whether the client shows its own loading screen. */
export class LoadingGameService extends Loggable {
  readonly #isLoading = new BehaviorSubject(false);

  readonly toggleStream: Observable<boolean> = this.#isLoading.asObservable();

  protected override get logSource(): LogSource {
    return 'loadingGame';
  }

  toggle(isLoading: boolean): void {
    this.logInfo(`LoadingGameService toggle: ${isLoading}`);
    this.#isLoading.next(isLoading);
  }

  dispose(): void {
    this.#isLoading.complete();
  }
}
