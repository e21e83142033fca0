/*
 * Holds the wheel's state and leads a spin from the tap to the prize. Four streams, for sectors,
 * spins, chips and VIP time, are joined into one state, to which the phase is added here. A tap
 * sends the request, the result arrives on a stream and starts the turning, and the prize is
 * announced when the view reports that the wheel has stopped. The time of the last tap is kept
 * too, so that quick tapping doesn't run from a free spin into a paid one.
 */
import { combineLatest, map } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { CountdownTime } from '#core/time/countdown-time.ts';
import { ShopAddressParams } from '#game/core/catalogue/shop-address-params.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { CasinoAnalyticsInteractor } from '../../core/domain/casino-analytics-interactor.ts';
import type { CasinoBalanceGateInteractor } from '../../core/domain/casino-balance-gate-interactor.ts';
import type { CasinoChipsInteractor } from '../../core/domain/casino-chips-interactor.ts';
import type { CasinoRewardEntity } from '../../core/domain/casino-reward-entity.ts';
import { canSpin, SpinCubit, type SpinState } from '../../core/presentation/spin-cubit.ts';
import type { CasinoWheelInteractor } from '../domain/casino-wheel-interactor.ts';
import {
  isCurrency,
  type WheelCurrency,
  type WheelInfoEntity,
  type WheelItemEntity,
  type WheelStateEntity,
} from '../domain/wheel-entities.ts';

export interface CasinoWheelData extends SpinState {
  readonly sectors: readonly WheelItemEntity[];
  readonly spinPrice: number;
  readonly hasFreeSpin: boolean;
  /**
   * Undefined while a free spin is at hand, as there is nothing to count down to.
   */
  readonly freeSpinAt: Date | undefined;
  readonly isVip: boolean;
  readonly vipFreeSpinAvailable: boolean;
  readonly vipFreeSpinAt: Date | undefined;
  readonly canAffordPaid: boolean;
}

export type WheelEvent =
  | { kind: 'spin'; sectorId: number }
  | { kind: 'currencyWin'; currency: WheelCurrency; amount: number }
  | { kind: 'reward'; reward: CasinoRewardEntity }
  | { kind: 'info'; info: WheelInfoEntity };

/**
 * A prize in this sector, 60° clockwise from the top, gets the big sound and the big reveal unless
 * it is a currency.
 */
const bigWinSector = 2;

export class CasinoWheelCubit extends SpinCubit<CasinoWheelData, WheelEvent> {
  protected override readonly logSource = 'casinoWheel';
  #result: WheelItemEntity | undefined;
  #isRequestingState = false;
  /**
   * Whether the last spin asked for was a free one.
   */
  #wasFree = false;
  #tappedAt = 0;

  constructor(
    private readonly wheel: CasinoWheelInteractor,
    { chipsStream }: CasinoChipsInteractor,
    player: PlayerInfoInteractor,
    private readonly analytics: CasinoAnalyticsInteractor,
    private readonly navigation: GameNavigationInteractor,
    sounds: SoundInteractor,
    gate: CasinoBalanceGateInteractor,
  ) {
    super(sounds, gate);
    // A failed request is only logged, so the rest of the constructor still runs.
    player.requestInfo('vipSeconds').catch((error: unknown) => this.logHandle(error));
    // The state waits until all four streams have spoken. The item stream begins with an empty
    // list, so the first state may have no sectors. Chips equal to the price are enough for a paid
    // spin.
    const spins = wheel.stateStream.pipe(map((state) => this.#spinsOf(state)));
    this.listen(
      'casinoWheelData',
      combineLatest([wheel.itemsStream, spins, chipsStream, player.vipSecondsStream]),
      ([sectors, spins, chips, vipSeconds]) =>
        this.safeEmit({
          ...spins,
          sectors,
          isVip: vipSeconds >= 1,
          canAffordPaid: chips >= spins.spinPrice,
          spinPhase: this.state?.spinPhase ?? 'idle',
        }),
    );
    this.listen('casinoWheelResult', wheel.resultStream, (item) => this.#onResult(item));
    this.listen('casinoWheelInfo', wheel.infoStream, (info) => {
      this.logDebug(`CasinoWheelCubit.onInfo rewards=${info.rewards.length}`);
      this.addEvent({ kind: 'info', info });
    });
  }

  onSpinTap(): void {
    // Measured before noteTap overwrites the time, or the pause would come out near zero. Ignored
    // taps count as well: someone tapping every 400 ms after a free spin never reaches the 1000 ms
    // that a paid one needs.
    const pause = performance.now() - this.#tappedAt;
    this.noteTap();
    if (!this.state || !canSpin(this.state)) return;
    const { vipFreeSpinAvailable, hasFreeSpin, canAffordPaid } = this.state;
    // Who taps on impatiently after a free spin has not asked for a paid one.
    if (this.#wasFree && !hasFreeSpin && pause < 1000) return;
    this.#wasFree = hasFreeSpin;
    // VIP is asked first, because hasFreeSpin is true for a VIP spin as well.
    const free = vipFreeSpinAvailable ? 'VIP' : hasFreeSpin ? 'yes' : 'no';
    this.analytics.logEvent(AnalyticsEventType.fortuneWheelTapTwist, { free });
    // A free spin passes without regard to the balance.
    this.awaitResult(hasFreeSpin || canAffordPaid);
    this.wheel.spin();
  }

  /** Also for the tap that puts the prize away: the next one may be as impatient. */
  noteTap(): void {
    this.#tappedAt = performance.now();
  }

  /** The wheel has stopped. */
  onSpinComplete(): void {
    // The phase goes back to idle even without a stored result, so the wheel can't stay locked.
    this.enter('idle');
    if (!this.#result) return;
    const { sectorId, rewardType, rewardAmount: amount, title, rarity, imageUrl } = this.#result;
    this.logDebug(`CasinoWheelCubit.onSpinComplete reward=${title}`);
    this.analytics.logEvent(AnalyticsEventType.fortuneWheelWindowWin);
    if (isCurrency(rewardType)) {
      this.play('rewardSmall');
      this.addEvent({ kind: 'currencyWin', currency: rewardType, amount });
    } else {
      // Only object prizes get here; currencies are announced with a short notice instead of a
      // reveal.
      const isBigWin = sectorId === bigWinSector;
      this.play(isBigWin ? 'rewardBig' : 'rewardMedium');
      this.addEvent({ kind: 'reward', reward: { title, rarity, imageUrl, amount, isBigWin } });
    }
  }

  onInfoTap(): void {
    this.wheel.requestInfo();
  }

  async onFreeSpinTimerExpired(): Promise<void> {
    // Calls made while a request is under way are dropped, so countdowns that end together ask
    // once.
    if (this.#isRequestingState) return;
    this.#isRequestingState = true;
    await this.wheel.requestState();
    this.#isRequestingState = false;
  }

  goToVipShop(): void {
    this.navigation.pushAddress(ShopAddressParams.toAddress({ category: 'vip' }));
  }

  #spinsOf(state: WheelStateEntity) {
    const { vipFreeSpinAvailable, isAvailable } = state;
    // A VIP spin counts even when freeSpins is 0.
    const hasFreeSpin = state.freeSpins >= 1 || vipFreeSpinAvailable;
    // Counts from the moment the client spoke. The state is replayed to a new subscriber, so the
    // current time could be much too late: 60 seconds told at 12:00:00 and read at 12:00:40 still
    // mean 12:01:00.
    const timeOf = (seconds: number, previous: Date | undefined) =>
      CountdownTime.fromRemaining(seconds, previous, { now: () => state.toldAt });
    return {
      spinPrice: state.paidSpinPrice,
      hasFreeSpin,
      freeSpinAt: hasFreeSpin
        ? undefined
        : timeOf(state.nextFreeSpinSeconds, this.state?.freeSpinAt),
      vipFreeSpinAvailable,
      vipFreeSpinAt: vipFreeSpinAvailable
        ? undefined
        : timeOf(state.vipNextFreeSpinSeconds, this.state?.vipFreeSpinAt),
      isAvailable,
    };
  }

  /** Taken in every phase: a result that comes too late has been paid for all the same. */
  #onResult(item: WheelItemEntity): void {
    this.logDebug(`CasinoWheelCubit.onResult sector=${item.sectorId}`);
    // Stored before the event goes out, because onSpinComplete takes the prize from here once the
    // wheel stands still.
    this.#result = item;
    this.enter('spinning');
    this.play('wheelSpin');
    this.analytics.logEvent(AnalyticsEventType.fortuneWheelTwistAnimation);
    this.addEvent({ kind: 'spin', sectorId: item.sectorId });
  }
}
