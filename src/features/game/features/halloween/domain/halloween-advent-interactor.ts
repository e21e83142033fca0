/*
 * Folds the client's messages about days and time into one immutable calendar value, which
 * calendarStream replays to a new subscriber. The day count has to come first, because a day's
 * update is dropped unless its index already exists. Both claims derive their indices from the
 * current value, and hand the base class a sending function just when there is something to claim.
 */
import { BehaviorSubject } from 'rxjs';
import { CountdownTime } from '#core/time/countdown-time.ts';
import type { HalloweenActivityService } from '../data/halloween-activity-service.ts';
import { ClaimInteractor } from './claim-interactor.ts';

// By their codes on the wire.
const dayStatuses = ['locked', 'current', 'claimable', 'claimed'] as const;
const results = ['success', 'alreadyClaimed', 'notAvailable', 'eventEnded', 'levelTooLow'] as const;

export type HalloweenAdventClaimResult = (typeof results)[number];

export interface HalloweenAdventDay {
  readonly status: (typeof dayStatuses)[number];
  readonly isMilestone: boolean;
}

export interface HalloweenAdventCalendar {
  readonly days: readonly HalloweenAdventDay[];
  readonly nextRewardAt?: Date;
}

const undescribed: HalloweenAdventDay = { status: 'locked', isMilestone: false };

/**
 * Gives zero-based indices in ascending order, since flatMap drops the empty arrays: locked,
 * claimable, claimed, claimable yields [1, 3].
 */
export const claimableDays = (days: readonly HalloweenAdventDay[]) =>
  days.flatMap(({ status }, index) => (status === 'claimable' ? index : []));

/** Each day is drawn, so a wild number would end the application. */
const mostDays = 366;

/** The calendar of daily gifts. A claim's request is the indices of its days. */
export class HalloweenAdventInteractor extends ClaimInteractor<
  HalloweenAdventClaimResult,
  number[]
> {
  protected override readonly logSource = 'halloweenAdvent';
  readonly #calendar = new BehaviorSubject<HalloweenAdventCalendar>({ days: [] });

  readonly calendarStream = this.#calendar.asObservable();

  constructor(private readonly service: HalloweenActivityService) {
    super('HalloweenAdventInteractor', results);
  }

  setConfig(dayCount: number): void {
    if (dayCount < 0) {
      this.warn(`setConfig: negative dayCount=${dayCount}, ignored`);
      return;
    }
    if (dayCount > mostDays) {
      this.warn(`setConfig: dayCount=${dayCount} above ${mostDays}, ignored`);
      return;
    }
    this.info(`setConfig: dayCount=${dayCount}`);
    // Days already described survive a repeated or larger count, and a smaller one cuts the tail:
    // going from 5 to 3 forgets days 3 and 4.
    const { days } = this.#calendar.value;
    this.#change({ days: Array.from({ length: dayCount }, (_, day) => days[day] ?? undescribed) });
  }

  updateDay(dayIndex: number, code: number, isMilestone: boolean): void {
    const { days } = this.#calendar.value;
    const status = dayStatuses[code];
    // This test must precede with(), which throws a RangeError beyond the end and counts a
    // negative index from the back.
    if (!days[dayIndex]) {
      this.warn(`sendDay: dayIndex=${dayIndex} out of range 0..${days.length - 1}, ignored`);
    } else if (!status) {
      this.warn(`sendDay: unknown status=${code} for day ${dayIndex}, ignored`);
    } else {
      this.debug(`sendDay: day=${dayIndex}, status=${status}, milestone=${isMilestone}`);
      this.#change({ days: days.with(dayIndex, { status, isMilestone }) });
    }
  }

  setTimer(secondsLeft: number): void {
    this.debug(`sendTimer: secondsLeft=${secondsLeft}`);
    // Anything below one second clears the time: the explicit undefined survives the spread in
    // #change and overwrites the old value.
    const previous = this.#calendar.value.nextRewardAt;
    this.#change({
      nextRewardAt:
        secondsLeft < 1 ? undefined : CountdownTime.fromRemaining(secondsLeft, previous),
    });
  }

  claimNext(): Promise<boolean> {
    // Without a claimable day the index falls back to -1, which marks that there is nothing to
    // send.
    const [dayIndex = -1] = claimableDays(this.#calendar.value.days);
    const send = () => this.service.call('claim', { dayIndex });
    return this.request('claimNext', [dayIndex], dayIndex < 0 ? undefined : send);
  }

  claimAll(): Promise<boolean> {
    const days = claimableDays(this.#calendar.value.days);
    const send = () => this.service.call('claimAll');
    return this.request('claimAll', days, days.length > 0 ? send : undefined);
  }

  override dispose(): void {
    this.#calendar.complete();
    super.dispose();
  }

  #change(change: Partial<HalloweenAdventCalendar>): void {
    this.#calendar.next({ ...this.#calendar.value, ...change });
  }
}
