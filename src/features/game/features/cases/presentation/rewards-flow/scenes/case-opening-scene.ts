import { drawNode } from '#core/animation/motion-scene.ts';
import { giftPicture } from '#shared/widgets/item-picture.tsx';
import type { Context, Size } from '../motion/scene-canvas.tsx';
import { drawPicture, pictureAt } from '../motion/sprites.ts';
import {
  appearanceNodes,
  paintAppearanceHalo,
  paintAppearanceSparks,
} from './case-appearance-scene.ts';
import { caseOpeningMotion, paintBurstParticles, paintBurstRays } from './case-burst-scene.ts';
import { drawBackdrop, square } from './case-flow-shapes.ts';
import { paintTransition } from './case-transition-scene.ts';
import { paintWaitingBackdrop, paintWaitingShine } from './case-waiting-scene.ts';

export const caseSize = 600;

export interface CaseOpeningMoment {
  intro: number;
  waiting: number;
  /** From the player's tap on. */
  opening?: number;
  /** Nothing while the case's picture loads, null when it has none. */
  artUrl: string | null | undefined;
}

function artAt(url: CaseOpeningMoment['artUrl']) {
  if (url === undefined) return undefined;
  const art = url === null ? null : pictureAt(url);
  return art === null ? pictureAt(giftPicture, caseSize) : art;
}

/** The whole opening, from the backdrop up to the wipe. */
export function paintCaseOpening(context: Context, size: Size, moment: CaseOpeningMoment): void {
  const { intro, waiting, opening } = moment;
  const art = artAt(moment.artUrl);
  const drawCase = () => drawPicture(context, art, square(caseSize), 'contain');

  if (intro < 1 || opening !== undefined) {
    drawNode(context, appearanceNodes.backdrop, intro, () => drawBackdrop(context, size));
  }
  if (opening === undefined) {
    paintWaitingBackdrop(context, waiting);
    paintAppearanceHalo(context, intro);
    drawNode(context, appearanceNodes.pop, intro, drawCase);
    paintAppearanceSparks(context, intro);
    paintWaitingShine(context, waiting);
    paintTransition(context, size, intro);
  } else {
    // A tap counts only after the intro, of which nothing is left by then.
    paintBurstRays(context, opening);
    drawNode(context, caseOpeningMotion.nodes.shake, opening, drawCase);
    paintBurstParticles(context, size, opening);
  }
}
