/*
 * Tests the value of a track at a time, the pose of a layer, and the easing curves. The curves are
 * compared with the browser's own `cubic-bezier()`, so the tests need an environment that has the
 * Web Animations API.
 */
import { expect, test } from 'vitest';
import { cubic, decelerate, easeOut, hold, smooth } from './easing.ts';
import { type MotionTrack, poseAt, valueAt } from './motion-scene.ts';

/**
 * An easing belongs to the stretch after its key: `easeOut` shapes the way from 0.4 to 0.6, and
 * `hold` keeps 40 until 0.8. The two keys at 0.8 make a jump, where the later one, 100, wins. At
 * 0.25 a quarter of the first stretch has passed, which gives 10 + 10 * 0.25 = 12.5.
 */
const track: MotionTrack = [
  [0.2, 10],
  [0.4, 20, easeOut],
  [0.6, 40, hold],
  [0.8, 60],
  [0.8, 100],
  [0.9, 200],
];

test.each([
  ['before the first key', 0, 10],
  ['between two keys', 0.25, 12.5],
  ['on a key', 0.4, 20],
  ['on the way that the key before it names', 0.5, 20 + 20 * easeOut(0.5)],
  ['until a jump', 0.7999, 40],
  ['where two keys share a time, the later one', 0.8, 100],
  ['after the last key', 1, 200],
])('the value %s', (_, time, value) => {
  expect(valueAt(track, time)).toBeCloseTo(value, 5);
});

test('a layer rests where nothing moves it, and its scale may differ by axis', () => {
  // `scaleY` has its own track and ignores `scale`, and the opacity of 1.2 is clamped to 1.
  expect(poseAt({ scale: [[0, 2]], scaleY: [[0, 3]], opacity: [[0, 1.2]] }, 0.5)).toEqual({
    x: 0,
    y: 0,
    scaleX: 2,
    scaleY: 3,
    rotation: 0,
    opacity: 1,
  });
  expect(poseAt({ scale: [[0, 2]] }, 0.5)).toMatchObject({ scaleX: 2, scaleY: 2 });
});

test.each([
  ['0.5, 0, 0.5, 1', smooth],
  ['0, 0, 0, 1', decelerate],
  ['1, 0.006, 1, 1', cubic(1, 0.006, 1, 1)],
  ['0.175, 0.885, 0.32, 1.275', cubic(0.175, 0.885, 0.32, 1.275)],
])('cubic(%s) is the curve that the browser draws', (points, easing) => {
  // The effect has no target and no keyframes, as only its timing is read. `fill: 'both'` matters
  // at time 1: without it the progress would be null after the end, and the `NaN` below would fail
  // the test.
  const effect = new KeyframeEffect(null, null, {
    duration: 1e5,
    easing: `cubic-bezier(${points})`,
    fill: 'both',
  });
  const animation = new Animation(effect);
  for (const time of [0, 0.001, 0.1, 0.25, 0.5, 0.9, 0.999, 1]) {
    animation.currentTime = time * 1e5;
    expect(easing(time)).toBeCloseTo(effect.getComputedTiming().progress ?? Number.NaN, 3);
  }
});
