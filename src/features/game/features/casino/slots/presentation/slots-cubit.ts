/*
 * Holds the slot machine's state and carries a spin from the tap to the announced win. The state
 * joins what the interactor tells of the machine and its paytable with the bet and the phase,
 * which are kept here. A tap only asks for a spin; the result comes back on a stream of its own,
 * is stored, and goes out as an event that the reels play. The view has to call back when the
 * reels have stopped, because the win is held back until then.
 */
import { combineLatest } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { CasinoAnalyticsInteractor } from '../../core/domain/casino-analytics-interactor.ts';
import type { CasinoBalanceGateInteractor } from '../../core/domain/casino-balance-gate-interactor.ts';
import type { CasinoChipsInteractor } from '../../core/domain/casino-chips-interactor.ts';
import { clampBet } from '../../core/domain/clamp-bet.ts';
import { SpinCubit, type SpinState } from '../../core/presentation/spin-cubit.ts';
import {
  isBigWin,
  type SlotsPaytable,
  type SlotsResultEntity,
  type SlotsStateEntity,
  type SlotsSymbol,
  type SlotsWinTier,
  winTierOf,
} from '../domain/slots-entities.ts';
import type { SlotsInteractor } from '../domain/slots-interactor.ts';

export interface SlotsReady extends SlotsStateEntity, SpinState {
  readonly paytable: SlotsPaytable;
  readonly bet: number;
}

export type SlotsEvent =
  | { kind: 'spin'; grid: readonly SlotsSymbol[] }
  | { kind: 'win'; winChips: number; tier: SlotsWinTier }
  | { kind: 'wait' }
  | { kind: 'error' };

export class SlotsCubit extends SpinCubit<SlotsReady, SlotsEvent> {
  protected override readonly logSource = 'casinoSlots';
  #result: SlotsResultEntity | undefined;

  constructor(
    private readonly slots: SlotsInteractor,
    private readonly balance: CasinoChipsInteractor,
    private readonly analytics: CasinoAnalyticsInteractor,
    sounds: SoundInteractor,
    gate: CasinoBalanceGateInteractor,
  ) {
    super(sounds, gate);
    const inputs = combineLatest([slots.stateStream, slots.paytableStream]);
    // Runs once both streams have spoken, so there is no state before that. Later updates keep the
    // running phase and the chosen bet, and hold the bet against the new limits; the first bet is
    // minBet.
    this.listen('slotsState', inputs, ([machine, paytable]) =>
      this.safeEmit({
        ...machine,
        paytable,
        spinPhase: this.state?.spinPhase ?? 'idle',
        bet: clampBet(this.state?.bet ?? machine.minBet, machine.minBet, machine.maxBet),
      }),
    );
    this.listen('slotsResult', slots.resultStream, (result) => this.#onResult(result));
  }

  async onSpinTap(): Promise<void> {
    if (!this.state) return;
    const { spinPhase, isAvailable, bet } = this.state;
    if (spinPhase !== 'idle') return this.addEvent({ kind: 'wait' });
    if (!isAvailable) return;
    this.analytics.logEvent(AnalyticsEventType.machineSlotsPressTwist);
    this.awaitResult(this.balance.chips >= bet);
    // The result may arrive on its stream before this call settles. The phase is then already
    // spinning, and going back to idle would break off a spin that is being shown.
    if ((await this.slots.spin(bet)) || this.state.spinPhase === 'spinning') return;
    this.enter('idle');
    this.addEvent({ kind: 'error' });
  }

  onBetStep(direction: 1 | -1): void {
    if (this.state?.spinPhase !== 'idle') return;
    const { betStep, minBet, maxBet } = this.state;
    const bet = clampBet(this.state.bet + direction * betStep, minBet, maxBet);
    // At either limit a step changes nothing, so it is neither emitted nor logged.
    if (bet === this.state.bet) return;
    this.safeEmit({ ...this.state, bet });
    this.analytics.logEvent(AnalyticsEventType.machineSlotsPressBet, { bet });
  }

  /** The last reel has stopped. */
  onSpinComplete(): void {
    const result = this.#result;
    // A repeated call for the same spin finds the phase idle again and ends here, so a win is
    // announced once.
    if (!result || this.state?.spinPhase !== 'spinning') return;
    this.enter('idle');
    this.logDebug(`SlotsCubit.onSpinComplete isWin=${result.isWin}`);
    if (result.isWin) {
      this.play(isBigWin(result) ? 'slotsWinBig' : 'rewardSmall');
      this.addEvent({ kind: 'win', winChips: result.winChips, tier: winTierOf(result) });
    } else {
      this.play('lose');
    }
  }

  /** Taken in every phase: a result that comes too late has been paid for all the same. */
  #onResult(result: SlotsResultEntity): void {
    this.logDebug(`SlotsCubit._onResult isWin=${result.isWin} winChips=${result.winChips}`);
    if (!this.state) return;
    // Stored before the event goes out, since onSpinComplete reads it when the reels stop.
    this.#result = result;
    this.enter('spinning');
    this.play('slotsSpin');
    this.addEvent({ kind: 'spin', grid: result.grid });
  }
}
