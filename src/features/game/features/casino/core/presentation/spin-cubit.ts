import { timer } from 'rxjs';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { CasinoBalanceGateInteractor } from '../domain/casino-balance-gate-interactor.ts';
import { CasinoGameCubit } from './casino-game-cubit.ts';

export interface SpinState {
  readonly spinPhase: 'idle' | 'awaitingResult' | 'spinning';
  readonly isAvailable: boolean;
}

export const canSpin = (state: SpinState) => state.isAvailable && state.spinPhase === 'idle';

/** The cycle of the slots and the wheel. Every phase but idle holds the gate. */
export abstract class SpinCubit<S extends SpinState, E> extends CasinoGameCubit<S, E> {
  constructor(
    sounds: SoundInteractor,
    private readonly gate: CasinoBalanceGateInteractor,
  ) {
    super(sounds);
  }

  /**
   * A second spin would be paid again, so it waits as long as the first may still be answered. Who
   * can't pay gets no answer, and can lower the bet soon.
   */
  protected awaitResult(canPay: boolean): void {
    this.play('arcadeButton');
    this.enter('awaitingResult');
    this.listen('resultTimeout', timer(canPay ? 10_000 : 1000), () => {
      if (this.state?.spinPhase !== 'awaitingResult') return;
      this.logWarning(`${this.constructor.name}: no result of the spin in time`);
      this.enter('idle');
    });
  }

  protected enter(spinPhase: SpinState['spinPhase']): void {
    if (this.isClosed) return;
    if (spinPhase === 'idle') this.gate.release();
    else this.gate.hold();
    if (this.state) this.safeEmit({ ...this.state, spinPhase });
  }

  override close(): Promise<void> {
    if (!this.isClosed) this.gate.release();
    return super.close();
  }
}
