/*
 * Paints the burst of the opening case: turning rays behind it, then a flash, a glow, a star, four
 * speed lines and a growing wave in front. The tracks run over shares of 1000 ms, and the caller
 * draws the shaken case between the two painters. Shapes and glows are built once when the module
 * loads, because the blurred sprites are kept under the glow objects themselves. In a frame only
 * the time changes, and it places those ready shapes.
 */
import { cubic, easeOut, smooth } from '#core/animation/easing.ts';
import {
  drawNode,
  type MotionNode,
  type MotionScene,
  type MotionTrack,
} from '#core/animation/motion-scene.ts';
import type { Context, Size } from '../motion/scene-canvas.tsx';
import { drawGlow, type Glow, shade } from '../motion/sprites.ts';
import { flare, tween } from '../motion/tracks.ts';
import {
  at,
  disc,
  drawStarRays,
  fill,
  fillBox,
  type Point,
  polygon,
  square,
  starPath,
} from './case-flow-shapes.ts';

/**
 * There are 22 jolts, so a string of sides needs 22 characters; a missing one would count as a
 * minus. With a reach of 8, "-+" means -8 at 0.0498 and 8 at 0.0996.
 */
const jolts = [
  0.0498, 0.0996, 0.1494, 0.1992, 0.2492, 0.299, 0.3488, 0.3986, 0.4484, 0.4982, 0.5482, 0.598,
  0.636, 0.6858, 0.7356, 0.7854, 0.8352, 0.8852, 0.92, 0.945, 0.9728, 1,
];

/** To which side each jolt goes. */
const shake = (reach: number, sides: string): MotionTrack => [
  [0, 0],
  ...jolts.map((time, index) => [time, sides[index] === '+' ? reach : -reach] as const),
];

/**
 * The shake ends off its place, at x = -8, which isn't seen because the case has faded out by
 * 0.92.
 */
export const caseOpeningMotion = {
  duration: 1000,
  nodes: {
    rays: {
      opacity: tween([0.7976, 0.92], [1, 0], smooth),
      rotation: tween([0, 1], [0.785, 0], easeOut),
      scale: tween([0, 0.4982], [0, 1], smooth),
    },
    shake: {
      opacity: tween([0.7552, 0.92], [1, 0], easeOut),
      x: shake(8, '-+-+-+-+-+-++-+-+-+-+-'),
      y: shake(6.4, '-++--++--++-++--++--++'),
    },
    flash: { opacity: flare([0.1992, 0.7976, 1], smooth) },
    backglow: { opacity: flare([0, 0.9166, 1], smooth), scale: tween([0, 1], [1, 2], smooth) },
    star: {
      opacity: [
        [0, 0, smooth],
        [0.0682, 1],
        [0.648, 1, smooth],
        [0.6858, 0],
      ],
      scale: tween([0, 0.6858], [0.2, 1], easeOut),
    },
    wave: {
      opacity: flare([0.636, 0.704, 1], smooth),
      scale: tween([0.636, 1], [1, 8], cubic(0.45, 1.45, 0.8, 1)),
    },
  },
} satisfies MotionScene;

interface SpeedLine extends Size {
  /** In its box, from the upper left. */
  corners: Point[];
  /**
   * Flips the corners left to right, but neither the base nor the flight.
   */
  isMirrored?: boolean;
  tint: string;
  /** The place that its flight is measured from. */
  base: Point;
  /**
   * Both ends are offsets from the base: the first line starts at (1360.5, -767.5) and ends at
   * (1360.5 - 1358.81, -767.5 + 769.469), about (1.7, 2), so it flies in from the upper right to
   * the middle.
   */
  from: Point;
  to: Point;
  /**
   * The flight and the shrinking last from start to end; the opacity begins to fall only at
   * `fade`.
   */
  times: [start: number, fade: number, end: number];
  endScale: number;
}

// biome-ignore format: a table
const speedLineTable: SpeedLine[] = [
  {
    width: 561, height: 439, corners: [[50, 339], [511, 50], [511, 169.5], [50, 389]],
    tint: 'case-flash', base: [1360.5, -767.5], from: [0, 0], to: [-1358.81, 769.469],
    times: [0.0758, 0.2752, 0.3488], endScale: 0.2,
  },
  {
    width: 886, height: 651, corners: [[50, 515], [836, 50], [836, 205.5], [50, 601]],
    tint: 'case-flash', base: [-1115, -606.5], from: [-567.651, -263.972], to: [1035.6, 564.6],
    times: [0.2136, 0.4876, 0.5376], endScale: 0.2, isMirrored: true,
  },
  {
    width: 1207, height: 456, corners: [[1076, 50], [1157, 50], [527.5, 406], [50, 365.5]],
    tint: 'case-line-violet', base: [1071, 466.5], from: [671.5, 360.501], to: [-1065.37, -466.653],
    times: [0, 0.3642, 0.3986], endScale: 0.1, isMirrored: true,
  },
  {
    width: 861, height: 607.5, corners: [[779, 50], [811, 50], [259.5, 557.5], [50, 557.5]],
    tint: 'case-line-cyan', base: [-733, 561.75], from: [-533.5, 341.001], to: [670.306, -513.417],
    times: [0.2422, 0.5672, 0.598], endScale: 0.3,
  },
];

const blueGlow = { token: 'case-glow', sigma: 25 };

/**
 * Each result serves as its own `Glow` and thereby as its sprite key. Making these objects anew in
 * a frame would add another blurred canvas each time.
 */
const speedLines = speedLineTable.map((line) => {
  const { width, height, base, from, to, tint } = line;
  const [start, fade, end] = line.times;
  const side = line.isMirrored ? -1 : 1;
  const node: MotionNode = {
    opacity: tween([fade, end], [1, 0], easeOut),
    x: tween([start, end], [base[0] + from[0], base[0] + to[0]]),
    y: tween([start, end], [base[1] + from[1], base[1] + to[1]]),
    scale: tween([start, end], [1, line.endScale], smooth),
  };
  // Moves the corners from the upper left of the box to its middle. Mirrored, (50, 515) in a box
  // of 886 by 651 becomes (393, 189.5).
  const path = polygon(line.corners.map(([x, y]) => [side * (x - width / 2), y - height / 2]));
  return { ...blueGlow, width, height, path, tint, node };
});

const { nodes } = caseOpeningMotion;
/**
 * The blur is wide, so its sprite is tiny: a box of 191 + 6 * 76.9 = 652.4 at 4 / 76.9 dots for a
 * pixel is 34 dots wide.
 */
const backglow: Glow = { ...square(191), path: disc(191), token: 'case-backglow', sigma: 76.9 };
const star: Glow = { ...square(700), ...blueGlow, path: starPath(700, 4, 0.382) };
const wave = disc(410);

/** Behind the case. */
export const paintBurstRays = (context: Context, time: number) =>
  drawNode(context, nodes.rays, time, () => drawStarRays(context, 0.5, 1));

/** In front of it. */
export function paintBurstParticles(context: Context, size: Size, time: number): void {
  drawNode(context, nodes.flash, time, () => {
    // Brightens what is already on the canvas, so the backdrop and the case have to be painted
    // before it.
    context.globalCompositeOperation = 'color-dodge';
    context.fillStyle = shade('case-flash');
    fillBox(context, size);
  });
  const drawGlowing = (node: MotionNode, shape: Glow, token: string) =>
    drawNode(context, node, time, () => {
      // The blur goes below the sharp shape, and one node holds both, so they move and fade
      // together.
      drawGlow(context, shape);
      fill(context, shape.path, token);
    });
  // The common middle of the burst lies a little to the upper right of the canvas middle. The
  // flash is painted before this shift, as its box must cover the whole canvas.
  at(context, [58.25, -60.75], () => {
    drawNode(context, nodes.backglow, time, () => drawGlow(context, backglow));
    drawGlowing(nodes.star, star, 'case-flash');
    for (const line of speedLines) drawGlowing(line.node, line, line.tint);
    drawNode(context, nodes.wave, time, () => fill(context, wave, 'case-flash'));
  });
}
