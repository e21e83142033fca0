/*
 * Feeds the counters of reals and chips through one shared gate. The base class subscribes and
 * emits, while each subclass only chooses its stream.
 */
import type { Observable } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import type { CasinoBalanceGateInteractor } from '../domain/casino-balance-gate-interactor.ts';
import type { CasinoChipsInteractor } from '../domain/casino-chips-interactor.ts';

/** What a counter of the top bar shows. */
abstract class GatedBalanceCubit extends BaseBloc<number> {
  constructor(balances: Observable<number>, gate: CasinoBalanceGateInteractor) {
    super(0);
    // With 500 shown and the gate held, a balance of 700 stays hidden until the release, while one
    // of 400 shows at once.
    this.listen('balance', gate.gateIncreases(balances), (balance) => this.safeEmit(balance));
  }
}

export class CasinoRealBalanceCubit extends GatedBalanceCubit {
  constructor(info: PlayerInfoInteractor, gate: CasinoBalanceGateInteractor) {
    super(info.softBalanceStream, gate);
    // Sent after super has subscribed to the stream. A failed request is only logged, and the
    // counter keeps what it shows.
    info.requestInfo('softBalance').catch((error: unknown) => this.logHandle(error));
  }
}

export class CasinoChipsBalanceCubit extends GatedBalanceCubit {
  constructor({ chipsStream }: CasinoChipsInteractor, gate: CasinoBalanceGateInteractor) {
    super(chipsStream, gate);
  }
}
