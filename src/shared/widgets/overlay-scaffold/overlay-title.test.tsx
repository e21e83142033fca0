/*
 * Measures the plate of a title at both ends of its range: one letter still gives 229, and a text
 * far too long stops at 900.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { canvasRect } from '../canvas-rect.ts';
import { OverlayTitle } from './overlay-title.tsx';

test.each([
  ['A', 229],
  ['A title that is far too long for any plate in this game, whatever its letters', 900],
])('the plate of "%s" is %i wide', async (title, width) => {
  await render(<OverlayTitle>{title}</OverlayTitle>);
  // The heading is the plate alone, without the row around it; the width may be off by less than
  // half a unit.
  expect(canvasRect(page.getByRole('heading').element()).width).toBeCloseTo(width, 0);
});
