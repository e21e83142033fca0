import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';

export class HudRealsCubit extends BaseBloc<number> {
  readonly isGauge = true;

  constructor(currencies: PlayerCurrencyInteractor) {
    super(currencies.current.reals);
    this.cancelOnDispose(
      currencies.watch().subscribe((reals) => this.safeEmit(reals)),
      'reals',
    );
    void currencies.refreshClientCurrencies();
  }
}
