import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { RequestState } from '#core/bloc/request-state.ts';
import { inTime, patience } from '#core/time/in-time.ts';
import { PurchaseErrorKey } from '#game/core/purchase/domain/purchase-result.ts';
import type { PlayerBalanceEntity } from './player-balance-entity.ts';
import {
  type PlayerBalanceInteractor,
  PlayerBalanceNonFatalException,
} from './player-balance-interactor.ts';

export interface PlayerBalanceState {
  readonly status: RequestState;
  /** `balances?.vg`, `balances?.icons.vg`. */
  readonly balances?: PlayerBalanceEntity;
  readonly isExchanging: boolean;
}

/** The wallet, for the length of a game. A screen that shows it calls `loadBalances`. */
export class PlayerBalanceCubit extends BaseBloc<PlayerBalanceState> {
  protected override readonly logSource = 'currency';

  constructor(private readonly interactor: PlayerBalanceInteractor) {
    super({ status: 'initial', isExchanging: false });
    this.listen('balancesStream', interactor.balancesStream, (balances) =>
      this.change({ status: 'success', balances }),
    );
  }

  /** Never fails; balances that are there stay. */
  async loadBalances(): Promise<void> {
    if (!this.state.balances) this.change({ status: 'loading' });
    try {
      await this.interactor.refresh();
    } catch (original) {
      this.logHandle(new PlayerBalanceNonFatalException({ original }), 'loadBalances failed');
      if (!this.state.balances) this.change({ status: 'error' });
    }
  }

  /** For a decision that needs them: what isn't there yet is loaded first. Never fails. */
  async knownBalances(): Promise<PlayerBalanceEntity | undefined> {
    if (!this.state.balances) {
      await inTime(this.loadBalances(), patience, 'The balances have not come').catch(() => {});
    }
    return this.state.balances;
  }

  requestVelnoCoinsInfo(): Promise<void> {
    return this.interactor.requestVelnoCoinsInfo();
  }

  /** Never fails. A second tap while one exchange runs spends nothing, and has no outcome. */
  async exchangeVcToVg(amount: number): Promise<'done' | PurchaseErrorKey | undefined> {
    if (this.state.isExchanging) return undefined;
    this.change({ isExchanging: true });
    const outcome = await this.interactor.exchangeVcToVg(amount);
    this.change({ isExchanging: false });
    if (outcome.kind === 'done') return 'done';
    const exception = new PlayerBalanceNonFatalException({ original: outcome.error });
    this.logHandle(exception, 'exchangeVcToVg failed');
    return PurchaseErrorKey.fromError(outcome.error) ?? 'generic';
  }
}
