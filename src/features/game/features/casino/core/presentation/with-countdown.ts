/*
 * Turns each state of a table into a value per second with the time left. A new state cancels the
 * countdown of the one before, so two never run at once.
 */
import { interval, map, type Observable, startWith, switchMap, take } from 'rxjs';
import { TimeFormatter } from '#core/time/time-formatter.ts';

export interface Countdown {
  readonly timeLeftSeconds: number;
  /** As "01:05". */
  readonly phaseTimeLeft: string;
  /**
   * True from 5 seconds left down to 0.
   */
  readonly isTimerEnding: boolean;
}

/** Counts the seconds of each state of a table down to zero, until the next state comes. */
export const withCountdown = <T extends { phaseTimeLeft: number }>(
  tables: Observable<T>,
): Observable<{ table: T; countdown: Countdown }> =>
  tables.pipe(
    switchMap((table) => {
      // A negative time counts as 0 and gives a single value of 0. With 3, the value 3 comes at
      // once, and ticks 0, 1 and 2 give 2, 1 and 0.
      const seconds = Math.max(table.phaseTimeLeft, 0);
      return interval(1000).pipe(
        take(seconds),
        map((tick) => seconds - tick - 1),
        startWith(seconds),
        map((timeLeftSeconds) => ({
          table,
          countdown: {
            timeLeftSeconds,
            phaseTimeLeft: TimeFormatter.formatCountdownPadded(timeLeftSeconds * 1000),
            isTimerEnding: timeLeftSeconds <= 5,
          },
        })),
      );
    }),
  );
