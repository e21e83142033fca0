/*
 * Merges several streams of partial figures into one snapshot that is kept for late subscribers.
 * The client's streams give reals and coins, while the storage's balances give gems, dust and the
 * dust goal. The refresh methods only ask for fresh figures and return none, so a caller reads the
 * result from `current` or `currenciesStream`. Everything followed lives until `dispose`.
 */
import { dequal } from 'dequal';
import { BehaviorSubject, distinctUntilChanged, map, type Observable, Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import type { PlayerBalanceInteractor } from './player-balance-interactor.ts';

export interface PlayerCurrencies {
  readonly velnoCoins: number;
  readonly reals: number;
  readonly casinoChips: number;
  /** These two are the back end's, and unknown until it has told them. */
  readonly velnoGem?: number;
  readonly dust?: number;
  readonly dustGoal: number;
}

class PlayerCurrencyRefreshNonFatalException extends NonFatalException {}

/** All of the player's money, from the client and from the storage, in one snapshot. */
export class PlayerCurrencyInteractor extends Loggable {
  protected override readonly logSource = 'currency';
  readonly #subscriptions = new Subscription();
  /**
   * Zeros stand here until a source speaks, so a zero may also mean that nothing has come yet.
   */
  readonly #currencies = new BehaviorSubject<PlayerCurrencies>({
    velnoCoins: 0,
    reals: 0,
    casinoChips: 0,
    dustGoal: 0,
  });

  readonly currenciesStream = this.#currencies.asObservable();

  constructor(
    private readonly info: PlayerInfoInteractor,
    private readonly storage: PlayerBalanceInteractor,
  ) {
    super();
    this.follow(info.softBalanceStream.pipe(map((reals) => ({ reals }))));
    this.follow(info.velnoCoinsStream.pipe(map((velnoCoins) => ({ velnoCoins }))));
    this.follow(
      storage.balancesStream.pipe(
        map(({ vg, dust, requiredDust }) => ({ velnoGem: vg, dust, dustGoal: requiredDust })),
      ),
    );
  }

  get current(): PlayerCurrencies {
    return this.#currencies.value;
  }

  /** The reals: now, and whenever they change. */
  watch(): Observable<number> {
    // A change of dust or coins also emits a snapshot, so repeated reals are dropped here.
    return this.#currencies.pipe(
      map(({ reals }) => reals),
      distinctUntilChanged(),
    );
  }

  /** Takes some of the currencies from whoever keeps them. */
  follow(changes: Observable<Partial<PlayerCurrencies>>): void {
    this.#subscriptions.add(
      changes.subscribe((change) => {
        // A change replaces only the keys it carries: `{ reals: 50 }` over `{ velnoCoins: 7,
        // reals: 20 }` leaves the coins at 7. If two sources carry the same key, the last to emit
        // wins.
        const next = { ...this.current, ...change };
        // Compared by content, because `next` is a new object each time and would otherwise wake
        // subscribers with equal figures.
        if (!dequal(next, this.current)) this.#currencies.next(next);
      }),
    );
  }

  /** Never fails; the answers come through the streams. */
  async refreshClientCurrencies(): Promise<void> {
    try {
      // One after the other: if the first request fails, the second isn't made.
      await this.info.requestInfo('softBalance');
      await this.info.requestInfo('velnoCoins');
    } catch (original) {
      this.logHandle(
        new PlayerCurrencyRefreshNonFatalException({ original }),
        'Не удалось запросить валюты у клиента',
      );
    }
  }

  /** Never fails. */
  async refreshServerCurrencies(): Promise<void> {
    try {
      await this.storage.refresh();
    } catch (original) {
      this.logHandle(
        new PlayerCurrencyRefreshNonFatalException({ original }),
        'Не удалось загрузить балансы storage',
      );
    }
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
    // Completing ends `currenciesStream` and every `watch` for their subscribers.
    this.#currencies.complete();
  }
}
