/*
 * Checks the end of a countdown with the clock fixed at 100 s: 10 s remaining gives 110,000, and a
 * previous end survives a difference of exactly 2,000 ms but not 2,001.
 */
import { expect, test } from 'vitest';
import { CountdownTime } from './countdown-time.ts';

const now = () => new Date(100_000);

test.each([
  ['none', undefined, 110_000],
  ['2 s earlier', 108_000, 108_000],
  ['2 s later', 112_000, 112_000],
  ['more than 2 s away', 112_001, 110_000],
])('previous end: %s', (_, previous, end) => {
  const previousEnd = previous === undefined ? undefined : new Date(previous);
  expect(CountdownTime.fromRemaining(10, previousEnd, { now }).getTime()).toBe(end);
});

test('an end beyond the calendar is still a date', () => {
  expect(CountdownTime.fromRemaining(2 ** 63).getTime()).toBeGreaterThan(Date.now());
});
