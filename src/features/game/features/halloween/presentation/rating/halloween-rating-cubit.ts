/*
 * Merges the leaderboard with the hub's rating status into one state for the rating tab, and turns
 * claim results into messages or a reward reveal. The constructor hooks up the streams first and
 * then reports the tab as opened. A claim goes out through claimReward, but its result comes back
 * through the outcome stream, where a refusal becomes a UI event and a success is logged and
 * revealed.
 */
import { combineLatest } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { HalloweenAnalytics } from '../../domain/halloween-analytics.ts';
import type { HalloweenCategoryStatus } from '../../domain/halloween-category.ts';
import type { HalloweenHubInteractor } from '../../domain/halloween-hub-interactor.ts';
import type {
  HalloweenRatingBoard,
  HalloweenRatingInteractor,
} from '../../domain/halloween-rating-interactor.ts';
import { HalloweenSound } from '../../domain/halloween-sound.ts';

export interface HalloweenRatingState extends HalloweenRatingBoard {
  readonly status: HalloweenCategoryStatus;
  readonly lockLevel?: number;
}

/**
 * Keyed by the claim results other than success, with keys of the localized texts as values. A new
 * result needs an entry here before the lookup in the claim listener compiles.
 */
const refusals = {
  alreadyClaimed: 'halloweenRewardAlreadyClaimed',
  notEligible: 'halloweenRatingRewardNotAvailable',
  unavailable: 'halloweenRatingUnavailable',
} as const;

/** The message to show. */
export type HalloweenRatingUiEvent = (typeof refusals)[keyof typeof refusals];

export const canClaim = ({ status, player }: HalloweenRatingState) =>
  status === 'finished' && player?.status === 'claimable';

export class HalloweenRatingCubit extends EventsBloc<HalloweenRatingState, HalloweenRatingUiEvent> {
  protected override readonly logSource = 'halloweenRating';

  constructor(
    private readonly rating: HalloweenRatingInteractor,
    reveal: GameRewardsInteractor,
    hub: HalloweenHubInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly sound: SoundInteractor,
  ) {
    super({ rows: [], status: 'active' });
    // Nothing is emitted until both streams have a value, so the empty active board passed to
    // super stands until then.
    const states = combineLatest(
      [rating.boardStream, hub.categoriesStream],
      (board, { rating: { status, lockLevel } }) => ({ ...board, status, lockLevel }),
    );
    this.mirror(states, 'rating');
    this.listen('claimResult', rating.outcomeStream, ({ result, rewards }) => {
      if (result !== 'success') return this.addEvent(refusals[result]);
      // An empty reward list stops here, with no analytics event and no reveal.
      if (rewards.length === 0) return this.logWarning('Rating claim succeeded without rewards');
      analytics.logEvent(AnalyticsEventType.halloweenRatingRewardReceive, {
        ...this.#standing(),
        reward: HalloweenAnalytics.rewards(rewards),
      });
      void reveal.present(rewards);
    });
    // Comes after the subscriptions, so whatever the streams emit in response already has a
    // listener.
    rating.onTabOpened();
  }

  onShown(): void {
    const standing = this.#standing();
    this.analytics.logEvent(AnalyticsEventType.halloweenRatingScreenOpen, {
      ...standing,
      is_reward_eligible: this.state.player?.entry?.tier !== undefined,
    });
    if (this.state.status === 'finished') {
      this.analytics.logEvent(AnalyticsEventType.halloweenScreenRaringResultsReceive, standing);
    }
  }

  /**
   * The sound plays even when canClaim is false and nothing is sent.
   */
  claimReward(): void {
    void this.sound.play(HalloweenSound.buttonPress);
    if (canClaim(this.state)) void this.rating.claim();
  }

  /**
   * Without an entry, place and amount are left out instead of being sent as undefined. An entry
   * with place 5 and score 1200 gives place 5 and amount 1200.
   */
  #standing() {
    const entry = this.state.player?.entry;
    return {
      ...(entry && { place: entry.place, amount: entry.score }),
      top: HalloweenAnalytics.top(this.state.rows.slice(0, 3)),
    };
  }
}
