/*
 * Paints the halo and the sparks that go with the case as it comes in, and holds the tracks by
 * which the backdrop and the case itself arrive. Times are shares of the 1000 ms of
 * `caseIntroMotion`, and its `caseSettled` marker ties the parts together: the case grows until
 * then, and the halo and the core light start there. Halo and sparks have separate painters
 * because the case is drawn between them.
 */
import { cubic, easeOut, smooth } from '#core/animation/easing.ts';
import { drawNode, type MotionScene, valueAt } from '#core/animation/motion-scene.ts';
import type { Context } from '../motion/scene-canvas.tsx';
import { shade } from '../motion/sprites.ts';
import { flare, tween } from '../motion/tracks.ts';
import { at, drawLightRing, radialGlow } from './case-flow-shapes.ts';
import { caseIntroMotion } from './case-transition-scene.ts';

/**
 * Halo and core start at this time, so it must stay below 0.519896, the next key in their tracks.
 */
const { caseSettled } = caseIntroMotion.markers;

const spark = (...span: [number, number]) => ({
  borderWidth: tween(span, [156, 0], smooth),
  opacity: tween(span, [0, 1], easeOut),
});

/** They move by the clock of the wipe. */
export const appearanceNodes = {
  backdrop: {
    opacity: tween([0, 0.337333], [0, 1]),
    scale: tween([0, 0.665267], [1.2, 1], easeOut),
  },
  pop: {
    opacity: tween([0, caseSettled], [0, 1]),
    scale: tween([0, caseSettled], [0.5, 1], cubic(0.339, 2.852, 1, 1.054)),
  },
  halo: {
    opacity: [
      [caseSettled, 0, easeOut],
      [0.519896, 1, easeOut],
      [0.702859, 0.1, easeOut],
      [1, 0],
    ],
    scale: tween([caseSettled, 1], [0.2, 1], easeOut),
  },
  core: { opacity: flare([caseSettled, 0.519896, 0.702859], smooth) },
  earlySpark: spark(0.443111, 0.65007),
  lateSpark: spark(0.496101, 0.702859),
} satisfies MotionScene['nodes'];

const { halo, core, earlySpark, lateSpark } = appearanceNodes;

/**
 * Node, size from tip to tip, then the place, which the painter shifts by (10, -7).
 */
const sparks = [
  [lateSpark, 203, -337.5, 222.5],
  [earlySpark, 173, 372.5, -102.5],
  [lateSpark, 90, -104, -293],
  [lateSpark, 90, 248, 249],
  [earlySpark, 120, -376, -134],
] as const;

const sparkBox = 108.996;
const sparkOutline = new Path2D(
  'M34.7042 34.7042C47.3368 29.7609 61.6585 29.7611 74.2911 34.7042C79.2347 47.337 79.2344 61.6583 74.2911 74.2911C61.6583 79.2344 47.337 79.2347 34.7042 74.2911C29.7611 61.6585 29.7609 47.3368 34.7042 34.7042Z',
);

/** At its thickest the outline fills these four points; without them it would be a round blot. */
const sparkPoints = new Path2D('M0-101Q4-4 101 0Q4 4 0 101Q-4 4-101 0Q-4-4 0-101Z');

const coreFalloff = [0.741, 0.714, 0.635, 0.529, 0.392, 0.263, 0.161, 0.086, 0.031, 0.008, 0].map(
  (share) => 0.45 * share,
);

export const paintAppearanceHalo = (context: Context, time: number) =>
  drawNode(context, halo, time, () => drawLightRing(context));

export function paintAppearanceSparks(context: Context, time: number): void {
  drawNode(context, core, time, () => {
    context.globalCompositeOperation = 'lighter';
    radialGlow(context, 1169.9, 'case-core', coreFalloff);
  });
  for (const [node, size, x, y] of sparks) {
    const stroke = valueAt(node.borderWidth, time);
    // A canvas ignores a line width of 0 and keeps the one before, so without this a finished
    // spark would still leave a thin line.
    if (stroke <= 0) continue;
    at(context, [x + 10, y - 7], () =>
      drawNode(context, node, time, () => {
        // The points span 202 units, so a size of 203 gives a scale of about 1, and 90 gives 0.443
        // with tips about 90 apart.
        const scale = (0.537 * size) / sparkBox;
        context.scale(scale, scale);
        // The clip comes before the shift, since the points lie around the middle but the outline
        // is measured from the upper left of its box. `at` undoes the clip before the next spark.
        context.clip(sparkPoints);
        context.translate(-sparkBox / 2, -sparkBox / 2);
        context.lineWidth = stroke;
        context.lineJoin = 'round';
        context.strokeStyle = shade('white');
        context.stroke(sparkOutline);
      }),
    );
  }
}
