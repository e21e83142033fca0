/*
 * Checks that nothing cuts off the marks above a capital letter. Each case is drawn with a bare E
 * and again with the same letter under its marks; the rows of pixels in which the two pictures
 * differ give the height of the marks.
 */
import type { ReactNode } from 'react';
import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppDialogMessage } from '../app-dialog/app-dialog-message.tsx';
import { OverlayTitle } from '../overlay-scaffold/overlay-title.tsx';
import { AppTextWithBorder } from './app-text-with-border.tsx';

afterEach(() => page.viewport(915, 412));

async function look() {
  const picture = new Image();
  const base64 = await page.elementLocator(document.body).screenshot({ save: false });
  picture.src = `data:image/png;base64,${base64}`;
  await picture.decode();
  const { width, height } = picture;
  const context = new OffscreenCanvas(width, height).getContext('2d');
  context?.drawImage(picture, 0, 0);
  const { buffer } = context?.getImageData(0, 0, width, height).data ?? {};
  // One number holds the four bytes of a pixel, so pixels compare at once and an index divided by
  // the width gives the row.
  return { width, dots: new Uint32Array(buffer ?? []) };
}

test.each<[string, ReactNode]>([
  ["a screen's title", <OverlayTitle key="">E</OverlayTitle>],
  ["a dialog's text", <AppDialogMessage key="" title="" message="E" primaryText="" />],
  [
    'golden letters',
    <AppTextWithBorder key="" gradient="linear-gradient(red, red)">
      E
    </AppTextWithBorder>,
  ],
])('the marks above the capitals of %s are whole', async (_, node) => {
  await page.viewport(2560, 1152);
  await render(
    <div style={{ display: 'grid', height: '100%', placeItems: 'center', fontSize: 56 }}>
      {node}
    </div>,
  );
  // A font that arrived between the two pictures would change more than the marks.
  await document.fonts.ready;
  const letter = page.getByText('E', { exact: true }).element();
  const bare = await look();
  letter.textContent = 'Ế';
  const marked = await look();
  const rows = new Set<number>();
  marked.dots.forEach((dot, at) => {
    if (dot !== bare.dots[at]) rows.add(Math.floor(at / marked.width));
  });
  // Turns rows of the picture into CSS pixels: if it is half as wide as the window, 10 rows are 20
  // pixels.
  const height = (rows.size * innerWidth) / marked.width;
  // Cut at the line, they are a tenth of the letters' size high.
  expect(height / Number.parseFloat(getComputedStyle(letter).fontSize)).toBeGreaterThan(0.16);
});
