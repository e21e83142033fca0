/*
 * Combines the current anomalies wave with the hub's level lock into one state, and handles the
 * claim of the wave's reward. A tap either starts a claim or produces a message directly; a
 * claim's outcome returns through a stream and ends in a message, a reveal or a warning.
 */
import { combineLatest } from 'rxjs';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import type {
  HalloweenAnomaliesInteractor,
  HalloweenAnomaliesRewardStatus,
  HalloweenAnomaliesWave,
} from '../../domain/halloween-anomalies-interactor.ts';
import type { HalloweenHubInteractor } from '../../domain/halloween-hub-interactor.ts';

interface HalloweenAnomaliesState {
  readonly wave?: HalloweenAnomaliesWave;
  readonly lockLevel?: number;
  /** Locked below the required level, whatever the wave says. */
  readonly rewardStatus: HalloweenAnomaliesRewardStatus;
}

/** The message to show. */
export type HalloweenAnomaliesUiEvent =
  'halloweenRewardAlreadyClaimed' | 'halloweenRewardNotAvailable';

export class HalloweenAnomaliesCubit extends EventsBloc<
  HalloweenAnomaliesState,
  HalloweenAnomaliesUiEvent
> {
  protected override readonly logSource = 'halloweenHub';

  constructor(
    private readonly anomalies: HalloweenAnomaliesInteractor,
    reveal: GameRewardsInteractor,
    hub: HalloweenHubInteractor,
  ) {
    // Locked until both streams have emitted, so an early tap cannot start a claim.
    super({ rewardStatus: 'locked' });
    const states = combineLatest(
      [anomalies.waveStream, hub.categoriesStream],
      (wave, { anomalies: { lockLevel } }): HalloweenAnomaliesState => ({
        wave,
        lockLevel,
        rewardStatus: wave && lockLevel === undefined ? wave.rewardStatus : 'locked',
      }),
    );
    this.mirror(states, 'wave');
    this.listen('claimResult', anomalies.outcomeStream, ({ result, rewards }) => {
      if (result === 'alreadyClaimed') this.addEvent('halloweenRewardAlreadyClaimed');
      else if (result !== 'success') this.addEvent('halloweenRewardNotAvailable');
      else if (rewards.length > 0) void reveal.present(rewards);
      else this.logWarning('Anomalies claim succeeded without rewards');
    });
    // Called last, so the subscriptions above already exist when the tab's opening triggers an
    // emission.
    anomalies.onTabOpened();
  }

  /**
   * Decides by the merged status, not the wave's own. With a claimable wave and a `lockLevel` of 5
   * the state says locked, so the tap only reports that the reward is not available.
   */
  onRewardTap(): void {
    const { rewardStatus } = this.state;
    if (rewardStatus === 'claimable') void this.anomalies.claim();
    else if (rewardStatus === 'claimed') this.addEvent('halloweenRewardAlreadyClaimed');
    else this.addEvent('halloweenRewardNotAvailable');
  }
}
