import {
  BehaviorSubject,
  distinctUntilChanged,
  filter,
  fromEvent,
  merge,
  type Observable,
  Subscription,
  take,
  timer,
} from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Outcome } from '#core/http/outcome.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import type { Buyer } from '#game/core/purchase/domain/buyers.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { KeylessSpending } from '#game/core/spending/keyless-spending.ts';
import type { GainsInteractor } from './gains-interactor.ts';
import type { PlayerBalanceEntity } from './player-balance-entity.ts';

export class PlayerBalanceNonFatalException extends NonFatalException {}

interface Storage {
  getBalances(): Promise<PlayerBalanceEntity>;
  exchangeVcToVg(amount: number): Promise<{ vcBalance: number; vgBalance: number }>;
}

const changeEvents = [
  ['vg', AnalyticsEventType.balanceVelnoGemChange],
  ['dust', AnalyticsEventType.balanceDistortionChange],
] as const;

const firstPause = 15_000;

const figuresOf = ({ vc, vg }: PlayerBalanceEntity) => ({ vc, vg });

/** The storage's balances, fresh after every purchase, and the exchange of coins for gems. */
export class PlayerBalanceInteractor extends Loggable {
  protected override readonly logSource = 'currency';
  readonly #balances = new BehaviorSubject<PlayerBalanceEntity | undefined>(undefined);
  readonly #subscriptions = new Subscription();
  #load: Promise<PlayerBalanceEntity> | undefined;
  /** The load under way was asked for before a change. */
  #isOutdated = false;
  #nextTry: Subscription | undefined;
  readonly #owner: Buyer;
  readonly #exchange = new KeylessSpending<ReturnType<typeof figuresOf>>();

  /** The balances now, if they were loaded, and whenever they are published. */
  readonly balancesStream: Observable<PlayerBalanceEntity> = this.#balances.pipe(
    filter((balances) => balances !== undefined),
  );

  constructor(
    private readonly storage: Storage,
    private readonly analytics: AnalyticsInteractor,
    private readonly purchases: Pick<
      PurchaseInteractor,
      'purchaseSuccessStream' | 'balanceDoubtStream' | 'sendBalanceChanged' | 'currentBuyer'
    >,
    private readonly playerInfo: PlayerInfoInteractor,
    gains: GainsInteractor,
  ) {
    super();
    this.#owner = purchases.currentBuyer();
    this.#subscriptions.add(
      purchases.purchaseSuccessStream.subscribe(({ productId, flowId }) => {
        this.logDebug(
          'PlayerBalanceInteractor: purchase success received, refreshing balances: ' +
            `storeItemId=${productId}, flowId=${flowId}`,
        );
        this.reload();
      }),
    );
    this.#subscriptions.add(purchases.balanceDoubtStream.subscribe(() => this.reload()));
    this.#subscriptions.add(
      gains.stream.subscribe(() => {
        // Whoever shows them for the first time loads them anyway.
        if (this.balances || this.#load) this.reload();
      }),
    );
    // The client may not have caught up with a purchase, so its word holds only until the back end's.
    this.#subscriptions.add(
      playerInfo.velnoCoinsStream.pipe(distinctUntilChanged()).subscribe((vc) => {
        if (!this.balances || this.balances.vc === vc) return;
        this.#publish({ ...this.balances, vc });
        this.reload();
      }),
    );
  }

  get balances(): PlayerBalanceEntity | undefined {
    return this.#balances.value;
  }

  /** Those who ask at the same time share one request, and its failure. */
  refresh(): Promise<PlayerBalanceEntity> {
    if (this.#load) return this.#load;
    if (!this.#owner.isSignedIn()) return Promise.reject(new Error('The session has ended'));
    this.#isOutdated = false;
    this.#load = this.storage
      .getBalances()
      .then((balances) => (this.#isOutdated ? balances : this.#publish(balances)))
      .finally(() => {
        this.#load = undefined;
      });
    return this.#load;
  }

  /** After what may have changed them. Never fails: without a line, it is done when there is one. */
  reload(pause = firstPause): void {
    this.#reloadAfterChange().catch((original: unknown) => {
      if (!this.#owner.isSignedIn()) return;
      this.logHandle(
        new PlayerBalanceNonFatalException({ original }),
        'PlayerBalanceInteractor: failed to refresh balances',
      );
      // A line that only loses answers never tells that it is back.
      const chances = merge(fromEvent(window, 'online'), timer(pause)).pipe(take(1));
      this.#nextTry?.unsubscribe();
      this.#nextTry = chances.subscribe(() => this.reload(2 * pause));
      this.#subscriptions.add(this.#nextTry);
    });
  }

  /** The same after a spending that may not have been carried out: the client has figures of its own. */
  reloadWithClient(): void {
    this.purchases.sendBalanceChanged().catch(() => {});
    this.reload();
  }

  requestVelnoCoinsInfo(): Promise<void> {
    return this.playerInfo.requestInfo('velnoCoins');
  }

  async exchangeVcToVg(amount: number): Promise<Outcome<unknown>> {
    const outcome = await this.#exchange.attempt({
      figures: this.balances && figuresOf(this.balances),
      load: async () => figuresOf(await this.#reloadAfterChange()),
      send: () => this.storage.exchangeVcToVg(amount),
    });
    if (outcome.kind !== 'done') {
      this.reloadWithClient();
      return outcome;
    }
    const { vcBalance: vc, vgBalance: vg } = outcome.answer;
    if (this.balances) this.#publish({ ...this.balances, vc, vg });
    this.reload();
    return outcome;
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
    this.#balances.complete();
  }

  async #reloadAfterChange(): Promise<PlayerBalanceEntity> {
    this.#isOutdated = true;
    await this.#load?.catch(() => {});
    return this.refresh();
  }

  #publish(balances: PlayerBalanceEntity): PlayerBalanceEntity {
    const previous = this.balances ?? balances;
    this.#balances.next(balances);
    for (const [code, event] of changeEvents) {
      const value = balances[code] - previous[code];
      if (value !== 0) this.analytics.logEvent(event, { value, new_value: balances[code] });
    }
    return balances;
  }
}
