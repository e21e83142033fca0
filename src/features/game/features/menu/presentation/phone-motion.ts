/*
 * Describes the phone's movements as scenes and plays them. A scene has a duration in milliseconds
 * and, for each layer, tracks of keys: a fraction of the duration, a value, and an optional easing
 * toward the next key. A caller names a scene and a layer to play, and keeps the returned
 * Animation to cancel it, reverse it or learn of its end.
 */
import { cubic, easeInOut, easeOut, smooth } from '#core/animation/easing.ts';
import {
  type MotionNode,
  type MotionScene,
  type MotionTrack,
  poseAt,
} from '#core/animation/motion-scene.ts';

/**
 * Runs from 35 ms to the end of a scene of 415 ms. The fractions are tied to phoneOpen's duration,
 * so the two change together.
 */
const arrive = (from: number, to: number): MotionTrack => [
  [35 / 415, from, cubic(0.33, 1, 0.68, 1)],
  [1, to],
];

export const phoneOpen = {
  duration: 415,
  nodes: {
    body: {
      opacity: [
        [35 / 415, 0, easeOut],
        [255 / 415, 1],
      ],
      scale: arrive(0.8, 1),
      x: arrive(80, 0),
      y: arrive(-160, 0),
    },
  },
} satisfies MotionScene;

/**
 * Within phoneClose's 453 ms this moves from about 200 to 403 ms. The opacity reaches 0 near 303
 * ms, so the phone is out of sight before it stops.
 */
const depart = (from: number, to: number): MotionTrack => [
  [0.441943, from],
  [0.889377, to],
];

export const phoneClose = {
  duration: 453,
  nodes: {
    body: {
      opacity: [
        [0.441943, 1],
        [0.66868, 0],
      ],
      scale: depart(1, 0.8),
      x: depart(0, 80),
      y: depart(0, -160),
    },
  },
} satisfies MotionScene;

/**
 * About 199 and 404 ms of externalOpen's 800.
 */
const [turnStart, coverStart] = [0.248835, 0.505126];

/**
 * Angles are in radians: -1.571 is a quarter turn anticlockwise.
 */
const turning: MotionNode = {
  rotation: [
    [turnStart, 0, smooth],
    [1, -1.571],
  ],
  scale: [
    [turnStart, 1, smooth],
    [1, 2],
  ],
  x: [
    [turnStart, 0, easeInOut],
    [1, -704],
  ],
  y: [
    [turnStart, 0, easeInOut],
    [1, -120],
  ],
};

/** The phone turns on its side and fills the screen. */
export const externalOpen = {
  duration: 800,
  markers: { coverStart },
  nodes: {
    body: turning,
    /** Gives way to a screen that the client draws below it. */
    coveredBody: {
      ...turning,
      opacity: [
        [coverStart, 1, easeOut],
        [1, 0],
      ],
    },
    content: {
      opacity: [
        [turnStart, 1, easeOut],
        [coverStart, 0],
      ],
    },
  },
} satisfies MotionScene;

/**
 * Home is gone by 400 ms and the garage starts at 800 ms; the icon fills the time between.
 */
export const screenForward = {
  duration: 1000,
  nodes: {
    home: {
      opacity: [
        [0.19995, 1, easeOut],
        [0.400025, 0],
      ],
    },
    garage: {
      opacity: [
        [0.80005, 0, easeOut],
        [1, 1],
      ],
    },
    icon: {
      opacity: [
        [0.19995, 0, easeOut],
        [0.3958, 1],
        [0.804151, 1, easeOut],
        [1, 0],
      ],
      scale: [
        [0.19995, 1.5, cubic(0, 0, 0.399, 1)],
        [0.804151, 1],
      ],
    },
  },
} satisfies MotionScene;

/**
 * The garage fades out in the first 200 ms and home fades in over the rest.
 */
export const screenBack = {
  duration: 400,
  nodes: {
    home: {
      opacity: [
        [0.499845, 0, easeOut],
        [1, 1],
      ],
    },
    garage: {
      opacity: [
        [0, 1, easeOut],
        [0.499845, 0],
      ],
    },
  },
} satisfies MotionScene;

/**
 * Keyframes are kept by node alone, so a node has to stay unchanged and be played with one
 * duration; reusing it with another would give frames sampled for the first.
 */
const sampled = new Map<MotionNode, Keyframe[]>();

/** Hands a layer's motion to the compositor, a key for every 8 ms. The last pose stays. */
export function play<N extends string>(
  element: Element | null,
  { duration, nodes }: { duration: number; nodes: Record<N, MotionNode> },
  layer: NoInfer<N>,
): Animation {
  const node = nodes[layer];
  // 415 ms gives 52 steps and 53 frames, the last exactly at progress 1.
  const steps = Math.ceil(duration / 8);
  const frames =
    sampled.get(node) ??
    Array.from({ length: steps + 1 }, (_, step) => {
      // The translation comes first in the transform, so that its pixels are neither scaled nor
      // rotated.
      const { x, y, scaleX, rotation, opacity } = poseAt(node, step / steps);
      return {
        opacity,
        transform: `translate(${x}px, ${y}px) scale(${scaleX}) rotate(${rotation}rad)`,
      };
    });
  sampled.set(node, frames);
  // An effect without an element is allowed: it moves nothing but still finishes.
  const animation = new Animation(new KeyframeEffect(element, frames, { duration, fill: 'both' }));
  animation.play();
  return animation;
}
