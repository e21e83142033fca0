import { type Easing, linear } from './easing.ts';

/** A time, in shares of the scene's duration, the value then, and the way to the next key. */
export type MotionKey = readonly [time: number, value: number, easing?: Easing];

/** Keys in the order of their times. */
export type MotionTrack = readonly [MotionKey, ...MotionKey[]];

/** What moves on one layer: lengths in canvas pixels, angles in radians. The rest is at rest. */
export interface MotionNode {
  x?: MotionTrack;
  y?: MotionTrack;
  /** Both ways, unless one has a track of its own. */
  scale?: MotionTrack;
  scaleX?: MotionTrack;
  scaleY?: MotionTrack;
  rotation?: MotionTrack;
  opacity?: MotionTrack;
  height?: MotionTrack;
  borderWidth?: MotionTrack;
}

/**
 * A movement of several layers as a table. Written with `satisfies MotionScene`, a layer, track or
 * marker that it lacks is found by the compiler.
 */
export interface MotionScene {
  /** In milliseconds. */
  duration: number;
  /** Moments that something else waits for, in shares of the duration. */
  markers?: Readonly<Record<string, number>>;
  nodes: Readonly<Record<string, MotionNode>>;
}

/** The value at a time; before the first key and after the last one it stands still. */
export function valueAt(track: MotionTrack, time: number): number {
  const index = track.findLastIndex(([start]) => start <= time);
  const from = track[index] ?? track[0];
  const to = track[index + 1] ?? from;
  if (to === from) return from[1];
  const [start, value, easing = linear] = from;
  return value + (to[1] - value) * easing((time - start) / (to[0] - start));
}

/** How a layer stands at a time. */
export function poseAt(node: MotionNode, time: number) {
  const at = (track: MotionTrack | undefined, atRest: number) =>
    track ? valueAt(track, time) : atRest;
  return {
    x: at(node.x, 0),
    y: at(node.y, 0),
    scaleX: at(node.scaleX ?? node.scale, 1),
    scaleY: at(node.scaleY ?? node.scale, 1),
    rotation: at(node.rotation, 0),
    opacity: Math.min(Math.max(at(node.opacity, 1), 0), 1),
  };
}

/** Draws a layer as it stands at a time, around its middle, unless it can't be seen. */
export function drawNode(
  context: CanvasRenderingContext2D,
  node: MotionNode,
  time: number,
  draw: () => void,
): void {
  const { x, y, scaleX, scaleY, rotation, opacity } = poseAt(node, time);
  if (opacity === 0) return;
  context.save();
  context.globalAlpha *= opacity;
  context.translate(x, y);
  context.rotate(rotation);
  context.scale(scaleX, scaleY);
  draw();
  context.restore();
}
