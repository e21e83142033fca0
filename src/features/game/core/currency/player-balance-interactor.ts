import { BehaviorSubject, filter, type Observable, Subscription } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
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

/** The storage's balances, fresh after every purchase, and the exchange of coins for gems. */
export class PlayerBalanceInteractor extends Loggable {
  protected override readonly logSource = 'currency';
  readonly #balances = new BehaviorSubject<PlayerBalanceEntity | undefined>(undefined);
  readonly #subscriptions = new Subscription();
  #load: Promise<PlayerBalanceEntity> | undefined;

  /** The balances now, if they were loaded, and whenever they are published. */
  readonly balancesStream: Observable<PlayerBalanceEntity> = this.#balances.pipe(
    filter((balances) => balances !== undefined),
  );

  constructor(
    private readonly storage: Storage,
    private readonly analytics: AnalyticsInteractor,
    private readonly purchases: Pick<
      PurchaseInteractor,
      'purchaseSuccessStream' | 'sendBalanceChanged'
    >,
    private readonly playerInfo: PlayerInfoInteractor,
  ) {
    super();
    this.#subscriptions.add(
      purchases.purchaseSuccessStream.subscribe(({ productId, flowId }) => {
        this.logDebug(
          'PlayerBalanceInteractor: purchase success received, refreshing balances: ' +
            `storeItemId=${productId}, flowId=${flowId}`,
        );
        void this.#reloadAfterChange();
      }),
    );
    this.#subscriptions.add(
      playerInfo.velnoCoinsStream.subscribe((vc) => {
        if (this.balances && this.balances.vc !== vc) this.#publish({ ...this.balances, vc });
      }),
    );
  }

  get balances(): PlayerBalanceEntity | undefined {
    return this.#balances.value;
  }

  /** Those who ask at the same time share one request, and its failure. */
  refresh(): Promise<PlayerBalanceEntity> {
    this.#load ??= this.storage
      .getBalances()
      .then((balances) => this.#publish(balances))
      .finally(() => {
        this.#load = undefined;
      });
    return this.#load;
  }

  requestVelnoCoinsInfo(): Promise<void> {
    return this.playerInfo.requestInfo('velnoCoins');
  }

  /** Fails unless the back end has said yes, or the gems have arrived. */
  async exchangeVcToVg(amount: number): Promise<void> {
    const before = this.balances;
    const answer = await this.storage.exchangeVcToVg(amount).catch(async (error: unknown) => {
      // The answer may have been lost, and a second try would cost the coins again.
      if (!(before && error instanceof DioException && !error.response)) throw error;
      await this.#reloadAfterChange();
      if ((this.balances ?? before).vg < before.vg + amount * before.vgPerVc) throw error;
      this.purchases.sendBalanceChanged().catch(() => {});
    });
    if (!answer) return;
    const { vcBalance: vc, vgBalance: vg } = answer;
    const isReloaded = await this.#reloadAfterChange();
    if (!isReloaded && this.balances) this.#publish({ ...this.balances, vc, vg });
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
    this.#balances.complete();
  }

  async #reloadAfterChange(): Promise<boolean> {
    // An answer that is on its way was given before the change.
    await this.#load?.catch(() => {});
    try {
      await this.refresh();
      return true;
    } catch (original) {
      this.logHandle(
        new PlayerBalanceNonFatalException({ original }),
        'PlayerBalanceInteractor: failed to refresh balances',
      );
      return false;
    }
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
