/*
 * Puts the layers of the case's arrival and of its bursting in order, each for one moment given as
 * a share of its motion. It keeps no state: the caller brings the time and the picture of the
 * case, and without a picture the other layers are painted all the same.
 */
import { drawNode } from '#core/animation/motion-scene.ts';
import type { Context, Size } from '../motion/scene-canvas.tsx';
import { drawPicture } from '../motion/sprites.ts';
import {
  appearanceNodes,
  paintAppearanceHalo,
  paintAppearanceSparks,
} from './case-appearance-scene.ts';
import { caseOpeningMotion, paintBurstParticles, paintBurstRays } from './case-burst-scene.ts';
import { drawBackdrop, square } from './case-flow-shapes.ts';
import { paintTransition } from './case-transition-scene.ts';
import { paintWaitingBackdrop } from './case-waiting-scene.ts';

export const caseSize = 600;

/** Nothing while it loads, null when it can't be had. */
export type CaseArt = ImageBitmap | null | undefined;

/**
 * The longer side becomes 600: a picture of 1200 by 800 is drawn at 600 by 400.
 */
export const drawCase = (context: Context, art: CaseArt) =>
  drawPicture(context, art, square(caseSize), 'contain');

/** From the wipe until the case waits. */
export function paintCaseIntro(context: Context, size: Size, time: number, art: CaseArt): void {
  drawNode(context, appearanceNodes.backdrop, time, () => drawBackdrop(context, size));
  paintWaitingBackdrop(context);
  paintAppearanceHalo(context, time);
  drawNode(context, appearanceNodes.pop, time, () => drawCase(context, art));
  paintAppearanceSparks(context, time);
  // Last, because the wipe has to cover the other layers while they come in.
  paintTransition(context, size, time);
}

/** From the player's tap on. */
export function paintCaseBurst(context: Context, size: Size, time: number, art: CaseArt): void {
  // The flash in the particles is blended with the pixels of this canvas, so the backdrop has to
  // be on it and not just below it.
  drawBackdrop(context, size);
  paintBurstRays(context, time);
  drawNode(context, caseOpeningMotion.nodes.shake, time, () => drawCase(context, art));
  paintBurstParticles(context, size, time);
}
