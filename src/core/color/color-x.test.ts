/*
 * Compares the colour conversions with what the browser paints. CSS colours are painted on a
 * one-pixel canvas and read back as RGBA integers, the form in which expected and actual values
 * meet. The filter is checked on a real element through a screenshot.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { cssColor } from './color.ts';
import { ColorUtil } from './color-util.ts';
import { ColorX } from './color-x.ts';

const { fromRGBA } = ColorUtil;

// The expected colours are CSS's own HSL: the same hue and saturation with another lightness.
test.each([
  ['a colour', 'hsl(30 60% 40% / 0.5)', 'hsl(30 60% 34% / 0.5)', 'hsl(30 60% 67% / 0.5)'],
  ['black', 'hsl(0 0% 0%)', 'hsl(0 0% 0%)', 'hsl(0 0% 45%)'],
  ['white', 'hsl(0 0% 100%)', 'hsl(0 0% 85%)', 'hsl(0 0% 100%)'],
])('darken and lighten %s', (_, color, darker, lighter) => {
  // Darkening multiplies the lightness by 0.85, so 40% becomes 34%. Lightening goes 45% of the way
  // to white, so 40% becomes 67%.
  const given = fromRGBA(painted(color));
  expectClose(ColorX.toRGBA(ColorX.darken(given)), painted(darker));
  expectClose(ColorX.toRGBA(ColorX.lighten(given)), painted(lighter));
});

test('an RGBA integer survives both ways, the highest bit included', () => {
  // Values from 0x80000000 up would come out negative without the unsigned shift in toRGBA.
  for (const rgba of [0, 0x01020304, 0x7f80ff00, 0xfffefdfc, 0xffffffff]) {
    expect(ColorX.toRGBA(fromRGBA(rgba))).toBe(rgba);
  }
  // The leading zero must survive, since the hex text alone has seven digits.
  expect(cssColor(fromRGBA(0x0102037f))).toBe('#0102037f');
});

test('a colour filter paints the shape of a picture', async () => {
  const picture = document.createElement('div');
  picture.style.cssText = 'width: 8px; height: 8px; background: blue';
  // The blue must vanish entirely: the filter takes only the alpha from the picture.
  picture.style.filter = ColorX.toColorFilter(fromRGBA(0xff8000ff));
  document.body.append(picture);
  await expect
    .poll(async () => {
      const base64 = await page.elementLocator(picture).screenshot({ save: false });
      const image = new Image();
      image.src = `data:image/png;base64,${base64}`;
      await image.decode();
      // The offset puts pixel (4, 4), inside the square, on the single canvas pixel.
      return paint((context) => context.drawImage(image, -4, -4));
    })
    .toBe(0xff8000ff);
});

function paint(draw: (context: OffscreenCanvasRenderingContext2D) => void): number {
  const context = new OffscreenCanvas(1, 1).getContext('2d');
  if (!context) throw new Error('No canvas');
  draw(context);
  // getUint32 reads big-endian by default, so the bytes R, G, B, A become 0xRRGGBBAA.
  return new DataView(context.getImageData(0, 0, 1, 1).data.buffer).getUint32(0);
}

function painted(color: string): number {
  return paint((context) => {
    context.fillStyle = color;
    context.fillRect(0, 0, 1, 1);
  });
}

function expectClose(actual: number, expected: number) {
  for (const shift of [24, 16, 8, 0]) {
    const difference = ((actual >>> shift) & 0xff) - ((expected >>> shift) & 0xff);
    // The canvas rounds to bytes, and translucent colours lose a little more through premultiplied
    // alpha.
    expect(Math.abs(difference)).toBeLessThanOrEqual(2);
  }
}
