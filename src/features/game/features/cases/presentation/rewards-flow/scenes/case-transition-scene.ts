/*
 * Paints the wipe that hides the screen and clears it again: a cover, a highlight, a sweeping
 * light, two sheets of lines and a logo, in this order from bottom to top. It is laid out on a
 * fixed stage that is scaled to cover the canvas, so the numbers below are stage units. The
 * markers are shared with the scene of the case's arrival, which runs on the same clock.
 */
import { cubic, easeInOut, easeOut, smooth } from '#core/animation/easing.ts';
import { drawNode, type MotionScene } from '#core/animation/motion-scene.ts';
import type { Context, Size } from '../motion/scene-canvas.tsx';
import { drawPicture, pictureAt, shade } from '../motion/sprites.ts';
import { flare, tween } from '../motion/tracks.ts';
import { at, drawBackdrop, fillBox, polygon } from './case-flow-shapes.ts';

/**
 * Shares of the duration, in rising order: the cover is full at the first and gone at the last, so
 * the case settles while the cover is fading.
 */
const markers = { wipeCovered: 0.145571, caseSettled: 0.39992, wipeCleared: 0.639872 };

export const caseIntroMotion = {
  duration: 1000,
  markers,
  nodes: {
    cover: { opacity: flare([0, markers.wipeCovered, markers.wipeCleared], smooth) },
    highlight: { opacity: flare([0, 0.255949, markers.wipeCleared], smooth) },
    sweep: { x: tween([0, 0.796041], [-3000, 3000], easeOut) },
    fallingLines: {
      opacity: flare([0, 0.459708, 0.796041], smooth, { peak: 0.5, fall: easeInOut }),
      x: tween([0, 0.80084], [350, -1200], easeOut),
      y: tween([0, 0.80084], [-1200, 2000], easeOut),
      rotation: [[0, Math.PI]],
    },
    risingLines: {
      opacity: flare([0, 0.459108, 0.80084], smooth, { peak: 0.5, fall: easeInOut }),
      x: tween([0, 0.80084], [-350, 1200], easeOut),
      y: tween([0, 0.80084], [1200, -2000], easeOut),
    },
    logo: {
      opacity: flare([0, 0.124775, 0.661468], smooth, { peak: 0.4, fall: cubic(1, 0.006, 1, 1) }),
      scale: tween([0, 0.665467], [1, 0.7], easeOut),
    },
  },
} satisfies MotionScene;

/**
 * The larger ratio wins, so no edge stays bare: on a canvas of 1920 by 1080 the scale is 0.698,
 * the stage becomes 1920 by 1440, and 180 pixels are cut off above and below.
 */
const stage = { width: 2752, height: 2064 };
const sheet = { width: 1226.3, height: 1727.44 };
const sweepBar = polygon([
  [0, 0],
  [2625.12, 0],
  [1762.33, 1920],
  [0, 1920],
]);

/** The wipe with which the flow begins and ends. */
export function paintTransition(context: Context, size: Size, time: number): void {
  const { nodes } = caseIntroMotion;
  const lines = pictureAt('assets/svg/case_transition_lines.svg');
  const logo = pictureAt('assets/images/shop/case_transition_logo.webp');
  // Comes after the pictures are asked for, so even a call at rest starts loading them. The tracks
  // are over by now, and nothing is left to paint.
  if (time === 1) return;
  const scale = Math.max(size.width / stage.width, size.height / stage.height);
  const [left, top] = [-stage.width / 2, -stage.height / 2];
  context.save();
  context.scale(scale, scale);

  drawNode(context, nodes.cover, time, () => {
    const dusk = context.createLinearGradient(0, top, 0, -top);
    dusk.addColorStop(0, shade('case-wipe-top', 0.6));
    dusk.addColorStop(1, shade('case-wipe-bottom', 0.6));
    context.fillStyle = dusk;
    fillBox(context, stage);
    // Draws nothing until its picture has loaded; until then the dusk alone makes the cover.
    drawBackdrop(context, stage);
  });
  drawNode(context, nodes.highlight, time, () => {
    context.globalCompositeOperation = 'lighter';
    context.fillStyle = shade('case-wipe-highlight', 0.5);
    fillBox(context, stage);
  });
  drawNode(context, nodes.sweep, time, () => {
    // The bar is measured from the upper left of the stage. Its right edge starts at -1376 - 3000
    // + 2625 = -1751 and its left edge ends at -1376 + 3000 = 1624, so it is outside the stage,
    // which reaches from -1376 to 1376, both before and after.
    context.translate(left, top);
    // Strongest on the right, the side that leads as the bar moves, and fading out behind it.
    const light = context.createLinearGradient(2075.78, 0, 0, 0);
    light.addColorStop(0, shade('case-wipe-sweep', 0.5));
    light.addColorStop(1, shade('case-wipe-sweep', 0));
    context.globalCompositeOperation = 'screen';
    context.fillStyle = light;
    context.fill(sweepBar);
  });
  for (const [node, x] of [
    [nodes.fallingLines, 1619.53],
    [nodes.risingLines, -285.58],
  ] as const) {
    // Moves to the middle of the sheet first, since `drawPicture` draws around the middle and the
    // falling sheet is turned by half a circle there. That sheet's middle is at x = -1376 +
    // 1619.53 + 613.15 = 856.68.
    at(context, [left + x + sheet.width / 2, top + 291.16 + sheet.height / 2], () =>
      drawNode(context, node, time, () => drawPicture(context, lines, sheet)),
    );
  }
  drawNode(context, nodes.logo, time, () => {
    context.translate(0, -0.62);
    drawPicture(context, logo, { width: 800, height: 801.24 });
  });
  // Takes the stage's scale off again, so the caller goes on in canvas pixels.
  context.restore();
}
