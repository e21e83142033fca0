/*
 * Holds the advent calendar state for the page and turns claim outcomes into a message, a reward
 * reveal or a logged warning. The calendar and the hub's advent status are merged into one state,
 * so a change in either reaches the page. Claims run one way: a claim method asks the interactor
 * and ignores its return value, and the result comes back through the outcome stream that the
 * constructor listens to.
 */
import { combineLatest } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameReward } from '#game/core/rewards/game-reward.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type {
  HalloweenAdventCalendar,
  HalloweenAdventInteractor,
} from '../../domain/halloween-advent-interactor.ts';
import { HalloweenAnalytics } from '../../domain/halloween-analytics.ts';
import type { HalloweenCategoryStatus } from '../../domain/halloween-category.ts';
import type { HalloweenHubInteractor } from '../../domain/halloween-hub-interactor.ts';
import { HalloweenSound } from '../../domain/halloween-sound.ts';

interface HalloweenAdventState extends HalloweenAdventCalendar {
  readonly status: HalloweenCategoryStatus;
  /**
   * Present while a level requirement applies; the page treats any defined value as locked,
   * whatever `status` says.
   */
  readonly lockLevel?: number;
}

/** The message to show. */
export type HalloweenAdventUiEvent =
  'halloweenRewardAlreadyClaimed' | 'halloweenRewardNotAvailable';

export class HalloweenAdventCubit extends EventsBloc<HalloweenAdventState, HalloweenAdventUiEvent> {
  protected override readonly logSource = 'halloweenAdvent';

  constructor(
    private readonly advent: HalloweenAdventInteractor,
    reveal: GameRewardsInteractor,
    hub: HalloweenHubInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly sound: SoundInteractor,
  ) {
    // The starting state has no days and stands until both streams have emitted, because
    // `combineLatest` holds back its first value until then.
    super({ days: [], status: 'active' });
    const states = combineLatest(
      [advent.calendarStream, hub.categoriesStream],
      (calendar, { advent: { status, lockLevel } }) => ({ ...calendar, status, lockLevel }),
    );
    this.mirror(states, 'calendar');
    // Each check returns, so order matters: the reveal and the analytics run only for a success
    // that brought rewards.
    this.listen('claimResult', advent.outcomeStream, ({ result, rewards, request }) => {
      if (result === 'alreadyClaimed') return this.addEvent('halloweenRewardAlreadyClaimed');
      if (result !== 'success') return this.addEvent('halloweenRewardNotAvailable');
      if (rewards.length === 0) return this.logWarning('Advent claim succeeded without rewards');
      this.#trackReceived(rewards, request);
      void reveal.present(rewards);
    });
    // Comes after both subscriptions, so whatever opening the tab emits at once is not missed.
    advent.onTabOpened();
  }

  claimNext(): void {
    void this.sound.play(HalloweenSound.buttonPress);
    void this.advent.claimNext();
  }

  claimAll(): void {
    void this.sound.play(HalloweenSound.buttonPress);
    void this.advent.claimAll();
  }

  /**
   * `claimed` holds zero-based day indexes, and a missing request becomes an empty list, which
   * ends in the warning. Claiming [2, 3] sends level 4, day numbers built from 3 and 4, and a
   * count of 2.
   */
  #trackReceived(rewards: readonly GameReward[], claimed: readonly number[] = []): void {
    const last = claimed.at(-1);
    if (last === undefined) {
      this.logWarning('Advent receive analytics skipped: claim days are unknown');
      return;
    }
    // The kind is looked up in the current state; an index with no day there counts as regular.
    const { kinds, numbers } = HalloweenAnalytics.adventDays(
      claimed.map((index) => ({
        kind: this.state.days[index]?.isMilestone ? 'holiday' : 'regular',
        number: index + 1,
      })),
    );
    this.analytics.logEvent(AnalyticsEventType.halloweenSpookyAdventReceive, {
      level: last + 1,
      reward: HalloweenAnalytics.rewards(rewards),
      kind: kinds,
      reward_day_number: numbers,
      is_auto_claim: false,
      rewards_claimed_count: claimed.length,
      reward_types: HalloweenAnalytics.rewardTypes(rewards),
    });
  }
}
