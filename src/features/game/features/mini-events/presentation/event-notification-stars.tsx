/*
 * Draws a fixed set of sparks that grow and shrink in a loop of two seconds. Each spark has a
 * place, a size, a rotation and one of the shared keyframe tracks, and starts its own animation
 * when its image is mounted.
 */
import { useCallback } from 'react';

/**
 * Offset and scale pair up by index, so both lists of a track must have the same length. A second
 * 0 in scale holds the spark invisible: track a starts to grow at 0.65062 of 2000 ms, about 1301
 * ms in.
 */
const tracks = {
  a: {
    offset: [0, 0.65062, 0.7, 0.75, 0.8, 0.85, 0.9, 0.95, 0.95062, 1],
    scale: [0, 0, 0.067, 0.321, 0.793, 1.27, 1.529, 1.6, 1.6, 1.57],
  },
  b: {
    offset: [
      0, 0.2569, 0.3, 0.35, 0.4, 0.45, 0.5, 0.55, 0.5569, 0.6, 0.65, 0.7, 0.75, 0.8, 0.85, 0.9,
      0.9069, 0.95, 1,
    ],
    scale: [
      0, 0, 0.05, 0.277, 0.727, 1.22, 1.508, 1.599, 1.6, 1.577, 1.478, 1.275, 0.998, 0.767, 0.641,
      0.601, 0.6, 0.622, 0.721,
    ],
  },
  c: { offset: [0, 0.9522, 1], scale: [0, 0, 0.063] },
  d: {
    offset: [
      0, 0.05, 0.1, 0.15, 0.2, 0.25, 0.3, 0.35, 0.4, 0.45, 0.5, 0.55, 0.6, 0.65, 0.7, 0.75, 0.8,
      0.85, 0.9, 0.95, 1,
    ],
    scale: [
      0, 0.069, 0.326, 0.8, 1.274, 1.531, 1.6, 1.569, 1.457, 1.24, 0.96, 0.743, 0.631, 0.6, 0.63,
      0.743, 0.95, 1.157, 1.27, 1.3, 1.254,
    ],
  },
  e: {
    offset: [0, 0.77348, 0.8, 0.85, 0.9, 0.95, 1],
    scale: [0, 0, 0.018, 0.177, 0.556, 1.073, 1.438],
  },
};

/**
 * x and y are centres: the first spark has its left edge at 374.87 - 56.37 = 318.5. x is also the
 * React key, so no two sparks may share it.
 */
const sparks = [
  { x: 374.87, y: 141.17, size: 112.74, rotation: 0, track: tracks.a },
  { x: 706.11, y: 126.34, size: 151.88, rotation: Math.PI / 4, track: tracks.b },
  { x: 220.01, y: 165.5, size: 151.88, rotation: -1.8326, track: tracks.c },
  { x: 587.04, y: 96.42, size: 52.23, rotation: 0.1099, track: tracks.d },
  { x: 273.15, y: 169.4, size: 36.49, rotation: 1.7254, track: tracks.d },
  { x: 770.11, y: 134.12, size: 36.49, rotation: 1.7254, track: tracks.e },
];

/** The sparkles of a result. The browser's compositor moves them. */
export const EventNotificationStars = () =>
  sparks.map((spark) => <Spark key={spark.x} {...spark} />);

function Spark({ x, y, size, rotation, track }: (typeof sparks)[number]) {
  // The callback keeps its identity while the track is the same. A new function on each render
  // would make React detach the ref and restart the animation.
  const twinkle = useCallback(
    (image: HTMLImageElement) => {
      // Only scale is animated, so the rotation set in the style stays in force.
      const animation = image.animate(track, { duration: 2000, iterations: Infinity });
      return () => animation.cancel();
    },
    [track],
  );
  return (
    <img
      ref={twinkle}
      src="assets/images/event_notifications/event_notice_spark.webp"
      alt=""
      style={{ left: x - size / 2, top: y - size / 2, width: size, rotate: `${rotation}rad` }}
    />
  );
}
