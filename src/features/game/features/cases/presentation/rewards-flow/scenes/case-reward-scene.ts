/*
 * Holds the motion with which a reward enters and the endless turn of its rays, and paints the
 * halo and rays behind it. The painters take no time, so they draw a still picture, and fading and
 * turning are left to the tracks.
 */
import { easeOut, smooth } from '#core/animation/easing.ts';
import type { MotionScene } from '#core/animation/motion-scene.ts';
import type { RarityType } from '#shared/models/rarity-type.ts';
import type { Context } from '../motion/scene-canvas.tsx';
import { drawGlow } from '../motion/sprites.ts';
import { tween } from '../motion/tracks.ts';
import { disc, drawStarRays, square } from './case-flow-shapes.ts';

/**
 * The rays turn by 0.17557 in these 500 ms, close to the pace of `raysSpin`, which makes 0.698 / 4
 * = 0.1745 in the same time.
 */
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

/**
 * The spread is shallow, so a node named here replaces the whole one of `first`; that is why
 * `splash` states both of its tracks.
 */
const next: typeof first = {
  ...first,
  nodes: {
    ...first.nodes,
    splash: { opacity: tween([0, 1], [1, 0], smooth), scale: tween([0, 1], [0, 1.5], easeOut) },
    halftone: { opacity: tween([0.408, 1], [0, 1], smooth) },
  },
};

export const CaseRewardEntrance = { first, next };

/** The rays turn by 0.698 in two seconds, and never jump back. */
export const raysSpin = {
  duration: (2000 * 2 * Math.PI) / 0.698,
  nodes: { rays: { rotation: tween([0, 1], [0, -2 * Math.PI]) } },
} satisfies MotionScene;

const halo = { ...square(749.928), path: disc(749.928), sigma: 125 };

export function paintRewardHalo(context: Context, rarity: RarityType): void {
  context.globalAlpha = 0.43;
  // The glow object is new at each call, so the string has to be the key; otherwise each call
  // would blur and keep another sprite. One sprite for each rarity is enough.
  drawGlow(context, { ...halo, token: `${rarity}-item` }, `halo ${rarity}`);
}

export const paintRewardRays = (context: Context) => drawStarRays(context, 0.2, 0.1);
