import { cubic, type Easing } from '#core/animation/easing.ts';
import type { MotionTrack } from '#core/animation/motion-scene.ts';

/** A track of one segment: from a value at a time to another at a later time. */
export const tween = (
  [start, end]: readonly [number, number],
  [from, to]: readonly [number, number],
  easing?: Easing,
): MotionTrack => [
  [start, from, easing],
  [end, to],
];

/** From nothing up to a peak and back to nothing. */
export const flare = (
  [start, top, end]: readonly [number, number, number],
  easing: Easing,
  { peak = 1, fall = easing } = {},
): MotionTrack => [
  [start, 0, easing],
  [top, peak, fall],
  [end, 0],
];

/** Half a cosine. */
const swell = cubic(0.37, 0, 0.63, 1);

/** Between two values, turning at each of the times. */
export const pulses = (low: number, high: number, times: readonly number[]): MotionTrack => [
  [0, low, swell],
  ...times.map((time, index) => [time, index % 2 ? low : high, swell] as const),
];
