/*
 * Checks the exact messages the tracker sends for fingers going down, moving and lifting. Each
 * told() empties the list, so an expectation sees only what was sent since the last one.
 */
import { expect, test } from 'vitest';
import { TouchTracker } from './touch-tracker.ts';

function track(pixelRatio = 1) {
  const sent: string[] = [];
  const touch = new TouchTracker(
    (message) => sent.push(message.join(' ')),
    () => 16,
    () => pixelRatio,
  );
  return { touch, told: () => sent.splice(0) };
}

// At ratio 2, 100.4 becomes 200.8 and goes out as 201; -2.5 at ratio 1 goes to -3.
test.each([
  { ratio: 2, at: [100.4, 50.5], told: ['2 0 201 101 0 0 0 0'] },
  { ratio: 1, at: [-2.5, 2.5], told: ['2 0 -3 3 0 0 0 0'] },
  { ratio: 1, at: [Number.NaN, 1], told: ['2 0 0 1 0 0 0 0'] },
  { ratio: 0, at: [1, 1], told: [] },
] as const)(
  'a finger at $at with the pixel ratio $ratio',
  ({ ratio, at: [x, y], told: expected }) => {
    const { touch, told } = track(ratio);
    touch.down(7, x, y);
    expect(told()).toEqual(expected);
  },
);

test('moves go out once a frame, and before what follows them', async () => {
  const { touch, told } = track();
  touch.down(7, 1, 1);
  touch.down(8, 2, 2);
  told();
  for (const x of [3, 4, 5]) for (const finger of [8, 7]) touch.move(finger, x, finger);
  expect(told()).toEqual([]);
  // One flush sends both slots' moves together, so no poll can catch half of them.
  await expect.poll(told).toEqual(['3 0 5 7 5 8 0 0', '3 1 5 7 5 8 0 0']);

  touch.move(8, 6, 6);
  // Flushes finger 8's move before slot 2 is filled, hence the zeros in the first message.
  touch.down(9, 9, 9);
  touch.move(7, 1, 1);
  touch.lift(7, 'up');
  expect(told()).toEqual([
    '3 1 5 7 6 6 0 0',
    '2 2 5 7 6 6 9 9',
    '3 0 1 1 6 6 9 9',
    '1 0 1 1 6 6 9 9',
  ]);
});

test('a fourth finger never counts, a new one takes the lowest slot, and all can be cancelled', () => {
  const { touch, told } = track();
  for (const finger of [1, 2, 3, 4]) touch.down(finger, finger, finger);
  touch.lift(2, 'up');
  touch.lift(1, 'cancel');
  expect(told()).toHaveLength(5);
  touch.move(4, 9, 9);
  touch.lift(4, 'up');
  touch.down(5, 5, 5);
  // Finger 3 went down before finger 5, so slot 2 is cancelled before slot 0.
  touch.releaseAll();
  expect(told()).toEqual(['2 0 5 5 0 0 3 3', '4 2 5 5 0 0 3 3', '4 0 5 5 0 0 0 0']);
});
