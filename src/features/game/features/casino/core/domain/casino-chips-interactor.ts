/*
 * Holds the latest chip count in one subject and shares it three ways: as a stream, as a plain
 * getter and as a feed to the currency interactor. A new count replaces the old one as it is, with
 * no check.
 */
import { BehaviorSubject, map } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';

/** The player's chips, as the client last told them. */
export class CasinoChipsInteractor extends Loggable {
  protected override readonly logSource = 'casinoChips';
  /**
   * Starts at 0, so a subscriber gets 0 at once if no balance has arrived yet.
   */
  readonly #chips = new BehaviorSubject(0);

  readonly chipsStream = this.#chips.asObservable();

  constructor(currencies: PlayerCurrencyInteractor) {
    super();
    currencies.follow(this.#chips.pipe(map((casinoChips) => ({ casinoChips }))));
  }

  get chips(): number {
    return this.#chips.value;
  }

  onChipsBalance(chips: number): void {
    this.logDebug(`CasinoChipsInteractor.onChipsBalance(${chips})`);
    this.#chips.next(chips);
  }

  dispose(): void {
    this.#chips.complete();
  }
}
