import { easeOut, smooth } from '#core/animation/easing.ts';
import { drawNode, type MotionScene } from '#core/animation/motion-scene.ts';
import type { RarityType } from '#shared/models/rarity-type.ts';
import type { Context, Size } from '../motion/scene-canvas.tsx';
import { drawGlow, drawPicture, pictureAt } from '../motion/sprites.ts';
import { tween } from '../motion/tracks.ts';
import { disc, drawBackdrop, drawStarRays, fill, square } from './case-flow-shapes.ts';

const first = {
  duration: 500,
  nodes: {
    splash: {
      opacity: tween([0, 0.8004], [1, 0], easeOut),
      scale: tween([0, 0.8004], [0, 1.5], easeOut),
    },
    halftone: { opacity: tween([0.5, 1], [0, 1], smooth) },
    rays: {
      opacity: tween([0, 1], [0, 1], smooth),
      rotation: tween([0, 1], [0, -0.17557]),
      scale: tween([0, 1], [0, 1]),
    },
    art: { opacity: tween([0, 1], [0, 1], easeOut) },
  },
} satisfies MotionScene;

const next: typeof first = {
  ...first,
  nodes: {
    ...first.nodes,
    splash: { opacity: tween([0, 1], [1, 0], smooth), scale: tween([0, 1], [0, 1.5], easeOut) },
    halftone: { opacity: tween([0.408, 1], [0, 1], smooth) },
  },
};

export const CaseRewardEntrance = { first, next };

/** Its angles are in radians: where the rays start, and how far each round turns them. */
export const raysSpin = { duration: 2000, start: -0.003, step: -0.698 };

interface RewardMoment {
  entrance: typeof first;
  entry: number;
  spinTurns: number;
  rarity: RarityType;
}

const halo = { ...square(749.928), path: disc(749.928), sigma: 125 };
const splash = disc(394);

/** The light behind a reward. */
export function paintRewardBurst(context: Context, size: Size, moment: RewardMoment): void {
  const { entrance, entry, spinTurns, rarity } = moment;
  const ring = pictureAt('assets/images/shop/case_reward_halftone_ring.webp');
  if (entry < 1) drawBackdrop(context, size);
  context.globalAlpha = 0.43;
  drawGlow(context, { ...halo, token: `${rarity}-item` }, `halo ${rarity}`);
  context.globalAlpha = 1;
  drawNode(context, entrance.nodes.halftone, entry, () => {
    context.globalAlpha *= 0.1;
    drawPicture(context, ring, { width: 534, height: 533 });
  });
  drawNode(context, entrance.nodes.rays, entry, () => {
    context.rotate(raysSpin.start + spinTurns * raysSpin.step);
    drawStarRays(context, 0.2, 0.1);
  });
  drawNode(context, entrance.nodes.splash, entry, () => {
    context.globalCompositeOperation = 'overlay';
    fill(context, splash, 'white', 0.2);
  });
}
