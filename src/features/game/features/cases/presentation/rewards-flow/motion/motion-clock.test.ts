/*
 * Feeds frames by hand to a clock that plays once and one that repeats, and checks their values,
 * their shared frame and that none is pending at the end.
 */
import { expect, test, vi } from 'vitest';
import { MotionClock } from './motion-clock.ts';

test('clocks share a frame, begin with their first one, and ask for none at rest', () => {
  const frames: FrameRequestCallback[] = [];
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => frames.push(frame));
  const frameAt = (ms: number) => frames.shift()?.(ms);
  const [once, loop] = [new MotionClock(500), new MotionClock(200)];
  const [paint, onEnd] = [vi.fn(), vi.fn()];
  for (const { listeners } of [once, loop]) listeners.add(paint);

  once.forward({ onEnd });
  loop.repeat();
  frameAt(9000);
  frameAt(9250);
  // 250 ms after the first frame: 250 / 500 is 0.5, and 250 / 200 is 1.25 turns, shown as 0.25.
  expect([once.value, loop.value, loop.turns]).toEqual([0.5, 0.25, 1.25]);
  expect(paint).toHaveBeenCalledTimes(2);
  frameAt(9700);
  frameAt(9800);
  expect([once.value, onEnd.mock.calls.length]).toEqual([1, 1]);

  loop.stop();
  once.reverse(0.5, 300);
  frameAt(10_000);
  frameAt(10_150);
  // Half of the 300 ms have passed, so half of 0.5 is left.
  expect(once.value).toBeCloseTo(0.25);
  frameAt(10_400);
  expect([once.value, frames.length]).toEqual([0, 0]);
});
