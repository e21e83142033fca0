/*
 * Checks rounding up to whole seconds; toBe tells -0 from 0, so -500 must give a plain 0.
 */
import { expect, test } from 'vitest';
import { DurationExtension } from './duration-extension.ts';

test.each([
  [1200, 2],
  [3000, 3],
  [-500, 0],
])('%d ms rounded up to seconds', (duration, seconds) => {
  expect(DurationExtension.inSecondsCeil(duration)).toBe(seconds);
  expect(DurationExtension.ceilToSecond(duration)).toBe(seconds * 1000);
});
