import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { RequestState } from '#core/bloc/request-state.ts';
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

/** The wallet of a screen, which provides it and calls `loadBalances`. */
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

  requestVelnoCoinsInfo(): Promise<void> {
    return this.interactor.requestVelnoCoinsInfo();
  }

  /** Whether the coins were exchanged. A second tap while one exchange runs spends nothing. */
  async exchangeVcToVg(amount: number): Promise<boolean> {
    if (this.state.isExchanging) return false;
    this.change({ isExchanging: true });
    try {
      await this.interactor.exchangeVcToVg(amount);
      return true;
    } catch (original) {
      this.logHandle(new PlayerBalanceNonFatalException({ original }), 'exchangeVcToVg failed');
      return false;
    } finally {
      this.change({ isExchanging: false });
    }
  }
}
