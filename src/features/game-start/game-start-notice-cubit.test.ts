/*
 * Drives the cubit with hand-fed percentages and fake time.
 */
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { GameStartNoticeCubit } from './game-start-notice-cubit.ts';

test('the notice follows the download for three seconds and never returns', () => {
  vi.useFakeTimers();
  const percent = new Subject<number>();
  const notice = new GameStartNoticeCubit(percent);
  // Values arrive at 0, 2 and 4 seconds; the timer started by the first one fires at 3, so 60
  // finds the notice dismissed.
  const shown = [10, 35, 60].map((value) => {
    percent.next(value);
    const { isVisible, progressPercent } = notice.state;
    vi.advanceTimersByTime(2000);
    return isVisible && progressPercent;
  });
  expect(shown).toEqual([10, 35, false]);
});
