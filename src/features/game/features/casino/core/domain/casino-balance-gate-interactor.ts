import { BehaviorSubject, combineLatest, distinctUntilChanged, type Observable, scan } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** Keeps the counters from telling of a win before the reels or the wheel have stopped. */
export class CasinoBalanceGateInteractor extends Loggable {
  protected override readonly logSource = 'casinoChips';
  readonly #isHeld = new BehaviorSubject(false);
  #watchdog: ReturnType<typeof setTimeout> | undefined;

  hold(): void {
    this.logDebug('CasinoBalanceGateInteractor.hold');
    clearTimeout(this.#watchdog);
    this.#watchdog = setTimeout(() => {
      this.logWarning('CasinoBalanceGateInteractor: watchdog fired, force release');
      this.release();
    }, 7000);
    if (!this.#isHeld.value) this.#isHeld.next(true);
  }

  release(): void {
    clearTimeout(this.#watchdog);
    if (!this.#isHeld.value) return;
    this.logDebug('CasinoBalanceGateInteractor.release');
    this.#isHeld.next(false);
  }

  /** The balance to show: while the gate is held it only falls. */
  gateIncreases(balances: Observable<number>): Observable<number> {
    return combineLatest([balances, this.#isHeld]).pipe(
      scan((shown, [value, isHeld]) => (isHeld ? Math.min(shown, value) : value), Infinity),
      distinctUntilChanged(),
    );
  }

  dispose(): void {
    clearTimeout(this.#watchdog);
    this.#isHeld.complete();
  }
}
