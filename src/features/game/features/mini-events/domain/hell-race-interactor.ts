/*
 * Checks the client's race reports and turns them into a state, with the standing and a clock, and
 * into one-time announcements. The clock goes from idle to running at the zero of the countdown
 * or, for a race joined late, at the first report with race time; finishing or elimination stops
 * it, and a reset returns it to idle. Later reports refresh the standing but leave a running or
 * stopped clock as it is.
 */
import { BehaviorSubject, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { MatchAnnouncement } from './match-announcement.ts';

export interface HellRaceData {
  readonly place: number;
  readonly totalPlaces: number;
  readonly checkpointCount: number;
  readonly totalCheckpoints: number;
  readonly raceSeconds: number;
  /** Who has not finished by then is out. */
  readonly finishDeadline?: Date;
}

/** Once it runs, it runs here, whatever later reports say. Times are in milliseconds. */
export type HellRaceClock =
  | { readonly kind: 'idle' }
  | { readonly kind: 'running'; readonly startedAt: number }
  | { readonly kind: 'stopped'; readonly elapsed: number };

export interface HellRaceState {
  readonly data?: HellRaceData;
  readonly clock: HellRaceClock;
}

const noRace: HellRaceState = { clock: { kind: 'idle' } };
/**
 * In seconds. The limit keeps the deadline within what a Date can hold.
 */
const tenYears = 315_360_000;
const isWithin = (value: number, most: number) => value >= 0 && value <= most;

/** The race as the client reports it. */
export class HellRaceInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'hellRace';
  readonly #state = new BehaviorSubject(noRace);
  readonly #announcements = new Subject<MatchAnnouncement>();

  readonly stateStream = this.#state.asObservable();
  readonly announcements = this.#announcements.asObservable();

  update(
    place: number,
    totalPlaces: number,
    checkpointCount: number,
    totalCheckpoints: number,
    raceSeconds: number,
    finishSeconds: number,
  ): void {
    const isValid =
      isWithin(place, totalPlaces) &&
      isWithin(checkpointCount, totalCheckpoints) &&
      raceSeconds >= 0 &&
      isWithin(finishSeconds, tenYears);
    if (!this.#accepts('update', isValid)) return;
    const now = Date.now();
    const { data, clock } = this.#state.value;
    // Zero means that no deadline is set. Otherwise the seconds left become a moment in time, so a
    // viewer can count down without further reports.
    const finishDeadline = finishSeconds > 0 ? new Date(now + finishSeconds * 1000) : undefined;
    // Only the change from no deadline to one is announced. The first report has no data before
    // it, so joining during the elimination stays quiet.
    if (data && !data.finishDeadline && finishDeadline) {
      this.#announcements.next({ kind: 'eliminationStart' });
    }
    // A first report of 95 seconds puts the start 95,000 ms before now.
    const isJoining = clock.kind === 'idle' && raceSeconds > 0;
    this.#state.next({
      data: { place, totalPlaces, checkpointCount, totalCheckpoints, raceSeconds, finishDeadline },
      clock: isJoining ? { kind: 'running', startedAt: now - raceSeconds * 1000 } : clock,
    });
  }

  countdown(seconds: number): void {
    if (!this.#accepts('countdown', seconds >= 0)) return;
    // The clock already runs when listeners hear of the start.
    if (seconds === 0) this.#setClock({ kind: 'running', startedAt: Date.now() });
    this.#announcements.next(seconds > 0 ? { kind: 'countdown', seconds } : { kind: 'start' });
  }

  showFinishBanner(place: number): void {
    if (!this.#accepts('showFinishBanner', place >= 1)) return;
    this.#stopClock();
    this.#announcements.next({ kind: 'finish', place });
  }

  eliminated(): void {
    this.#stopClock();
    this.#announcements.next({ kind: 'eliminated' });
  }

  reset(keepResultBanner: boolean): void {
    this.#state.next(noRace);
    this.#announcements.next({ kind: 'reset', keepResultBanner });
  }

  resetOverlay(): void {
    this.reset(false);
  }

  dispose(): void {
    this.#state.complete();
    this.#announcements.complete();
  }

  #stopClock(): void {
    const { clock } = this.#state.value;
    // A second stop keeps the elapsed time of the first.
    if (clock.kind !== 'running') return;
    this.#setClock({ kind: 'stopped', elapsed: Date.now() - clock.startedAt });
  }

  #setClock(clock: HellRaceClock): void {
    this.#state.next({ ...this.#state.value, clock });
  }

  #accepts(method: string, isValid: boolean): boolean {
    if (!isValid) this.logWarning(`[HellRaceInteractor] ignored invalid hellRace:${method}`);
    return isValid;
  }
}
