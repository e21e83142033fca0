/*
 * Keeps the player's reals as a plain number, starting from the known amount, and asks for a
 * refresh once it is listening.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';

export class HudRealsCubit extends BaseBloc<number> {
  readonly isGauge = true;

  constructor(currencies: PlayerCurrencyInteractor) {
    super(currencies.current.reals);
    this.listen('reals', currencies.watch(), (reals) => this.safeEmit(reals));
    void currencies.refreshClientCurrencies();
  }
}
