/*
 * Draws a half-transparent letter with an outside outline on red, takes a picture of it, and reads
 * the red of one point inside the letter and one beside it.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppTextWithBorder } from './app-text-with-border.tsx';

test('the outline lies around translucent letters, and does not show through them', async () => {
  await render(
    <div
      data-testid="ground"
      style={{
        display: 'grid',
        placeItems: 'center',
        width: 600,
        height: 600,
        fontSize: 400,
        background: '#f00',
        color: '#fff8',
      }}
    >
      <AppTextWithBorder borderColor="#000" borderWidth={30} position="outside">
        I
      </AppTextWithBorder>
    </div>,
  );
  await document.fonts.ready;
  const picture = new Image();
  picture.src = `data:image/png;base64,${await page.getByTestId('ground').screenshot({ save: false })}`;
  await picture.decode();
  const context = new OffscreenCanvas(600, 600).getContext('2d');
  // Drawn at 600 by 600, whatever the screen's pixel density, so that the points below are CSS
  // pixels.
  context?.drawImage(picture, 0, 0, 600, 600);
  const redAt = (x: number) => context?.getImageData(x, 300, 1, 1).data[0];
  // Half-transparent white leaves red at 255 over the ground, but would bring it to about 136 over
  // black.
  expect(redAt(300)).toBeGreaterThan(250);
  expect(redAt(335)).toBeLessThan(200);
});
