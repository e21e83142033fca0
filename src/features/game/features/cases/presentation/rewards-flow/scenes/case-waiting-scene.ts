/*
 * Holds the tracks of the waiting scene and the canvas painters for the star, its filling and the
 * rays. Track times are fractions of the duration, so 0.668733 of 3000 falls at about 2006.
 * paintWaitingBackdrop stacks the layers in painting order: plates, then filling, then rays on
 * top.
 */
import { easeOut, smooth } from '#core/animation/easing.ts';
import { drawNode, type MotionScene } from '#core/animation/motion-scene.ts';
import type { Context } from '../motion/scene-canvas.tsx';
import { drawSprite, shade } from '../motion/sprites.ts';
import { flare, pulses, tween } from '../motion/tracks.ts';
import { at, fill, polygon, square, starPath } from './case-flow-shapes.ts';

/** A five-point star grows from the middle of its box, which lies this far above its own. */
const fillingLift = 0.04775 * 1114;

export const caseWaitingMotion = {
  duration: 3000,
  nodes: {
    backdrop: { scale: pulses(1, 1.05, [0.483333, 0.966667]) },
    starFilling: {
      y: [[0, 6 - fillingLift]],
      opacity: tween([0, 0.668733], [1, 0], smooth),
      scale: tween([0, 0.668733], [0.3, 1], smooth),
    },
    // One blade's place, so that the repeat can't be seen.
    sunrays: { rotation: tween([0, 1], [0, -0.785]) },
    shine: {
      opacity: flare([0, 0.493533, 1], smooth, { peak: 0.2, fall: easeOut }),
      scale: tween([0, 1], [0.2, 1], easeOut),
    },
    prompt: { scale: pulses(1, 1.1, [1 / 6, 2 / 6, 3 / 6, 4 / 6, 5 / 6, 1]) },
  },
} satisfies MotionScene;

const plate = starPath(795.508, 5, 0.53);
const filling = starPath(1114, 5, 0.53);
const blade = polygon([
  [0, 0],
  [125.416, -1000],
  [-125.416, -1000],
]);

function drawHalftoneStar(context: Context): void {
  const [side, pitch] = [1096, 22.4076];
  drawSprite(context, 'halftone star', square(side), 0.6, (sprite) => {
    sprite.clip(starPath(side, 5, 0.55));
    sprite.fillStyle = shade('case-halftone', 0.1);
    // The dots start half a pitch inside the box, at y = (22.4076 - 1096) / 2 = -536.8, which
    // gives 49 rows. The clip above cuts off those that fall outside the star.
    for (let y = (pitch - side) / 2; y < side / 2; y += pitch) {
      for (let x = (pitch - 0.951 * side) / 2; x < side / 2; x += pitch) {
        sprite.beginPath();
        sprite.arc(x, y, 4.26, 0, 2 * Math.PI);
        sprite.fill();
      }
    }
  });
}

export function paintStarPlates(context: Context): void {
  at(context, [-0.25, -0.25], () => fill(context, plate, 'case-star', 0.01));
  at(context, [0, 9], () => drawHalftoneStar(context));
}

/**
 * Moves down by the same fillingLift that the node's y takes off, so at full scale the star ends
 * up 6 below the origin.
 */
export const paintStarFilling = (context: Context) =>
  at(context, [0, fillingLift], () => fill(context, filling, 'case-star', 0.1));

export function paintSunrays(context: Context): void {
  const light = context.createLinearGradient(0, -1000, 0, 0);
  light.addColorStop(0, shade('white', 0));
  light.addColorStop(1, shade('white', 0.03));
  context.fillStyle = light;
  // Eight turns of 45 degrees close the circle and leave the context facing as before. The
  // gradient turns with the context, so each blade fades towards its own tip.
  for (let count = 0; count < 8; count++) {
    context.fill(blade);
    context.rotate(Math.PI / 4);
  }
}

/** Behind the case, as it begins to wait. */
export function paintWaitingBackdrop(context: Context): void {
  paintStarPlates(context);
  // At 0 the filling has its first values: full opacity and a scale of 0.3.
  drawNode(context, caseWaitingMotion.nodes.starFilling, 0, () => paintStarFilling(context));
  paintSunrays(context);
}
