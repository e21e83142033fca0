/*
 * Checks the shares of a session, which overlap: a frame of 500 ms counts as jank and as 500+.
 */
import { expect, test } from 'vitest';
import { JankSession } from './jank-screen-tracking-service.ts';

test('a frame of 16 ms is slow but no jank', () => {
  const session = new JankSession();
  expect(session.metrics).toEqual([]);
  // Five frames, so each weighs 20 percent; 8 falls into the range it opens.
  for (const duration of [7.9, 8, 16.9, 17, 500]) session.onFrame(duration);
  expect(Object.fromEntries(session.metrics)).toEqual({
    frames_jank: 40,
    frames_0_8: 20,
    frames_8_12: 20,
    frames_12_16: 0,
    frames_16_60: 40,
    frames_60_500: 0,
    'frames_500+': 20,
  });
});
