/*
 * Checks the colour arithmetic against hand-computed values, contrast limits and the browser's own
 * canvas. The contrast cases build on one another: first the ratio, then the choice among
 * candidates, then the search for a readable colour. The soft-light test needs a browser, because
 * it compares with real pixels.
 */
import { expect, test } from 'vitest';
import { type Color, cssColor } from './color.ts';
import { ColorUtil } from './color-util.ts';

const { contrastRatio, ensureContrast, fromRGBA } = ColorUtil;
const black = fromRGBA(0x000000ff);
const white = fromRGBA(0xffffffff);
const grey = fromRGBA(0x808080ff);

test('reads the bytes of an RGBA integer', () => {
  // The bytes are ff, 33, 66 and 00, so 51 / 255 gives 0.2 and 102 / 255 gives 0.4.
  expect(fromRGBA(0xff336600)).toEqual({ red: 1, green: 0.2, blue: 0.4, alpha: 0 });
  expect(ColorUtil.getOpaqueColor(0xff336600)).toEqual({ red: 1, green: 0.2, blue: 0.4, alpha: 1 });
  expect(ColorUtil.getBrightness(0x336600ff)).toBe(0.4);
});

test.each([
  ['white on black', black, white, 21],
  ['a colour on itself', grey, grey, 1],
  ['nothing visible', white, fromRGBA(0x00000000), 1],
  ['half transparent white on black', black, { ...white, alpha: 0.5 }, 5.28],
])('contrast of %s', (_, background, foreground, ratio) => {
  // White on black is 1.05 / 0.05 = 21. Half transparent white is first laid over black, which
  // gives channels of 0.5 and a luminance near 0.214, hence 0.264 / 0.05 = 5.28.
  expect(contrastRatio(background, foreground)).toBeCloseTo(ratio, 2);
});

test('highestContrastColor keeps the earlier of equals and needs a candidate', () => {
  const sameAsWhite = { ...white };
  // toBe compares identity, so the equal copy that comes later would fail here.
  expect(ColorUtil.highestContrastColor(black, [grey, white, sameAsWhite])).toBe(white);
  expect(() => ColorUtil.highestContrastColor(black, [])).toThrow('Must not be empty.');
});

test('ensureContrast leaves a readable colour alone', () => {
  const readable = { ...white, alpha: 0.9 };
  // The very same object comes back, with its alpha of 0.9 and not flattened.
  expect(ensureContrast(black, readable)).toBe(readable);
});

test.each<[string, Color, Color, number, 'darker' | 'lighter']>([
  ['both ways are open, black is nearer', grey, grey, 3, 'darker'],
  ['both ways are open, white is nearer', grey, fromRGBA(0xc0c0c0ff), 3, 'lighter'],
  ['only white reaches the ratio', fromRGBA(0x202020ff), fromRGBA(0x303030ff), 3, 'lighter'],
  ['only black reaches the ratio', fromRGBA(0xe0e0e0ff), white, 3, 'darker'],
])('ensureContrast when %s', (_, background, foreground, targetRatio, way) => {
  // For grey on grey the luminance is about 0.216. A ratio of 3 needs about 0.039 below or 0.748
  // above, and the darker one is nearer.
  const color = ensureContrast(background, foreground, { targetRatio });
  expect(contrastRatio(background, color)).toBeGreaterThanOrEqual(targetRatio);
  // The result may not overshoot either: the search must stop close to the smallest sufficient
  // change.
  expect(contrastRatio(background, color)).toBeCloseTo(targetRatio, 2);
  expect(color.red < background.red ? 'darker' : 'lighter').toBe(way);
});

test('ensureContrast falls back to black or white when no colour is enough', () => {
  // Against this grey black reaches about 5.3 and white about 3.9, so black is the better of two
  // insufficient choices.
  expect(ensureContrast(grey, grey, { targetRatio: 15 })).toEqual(black);
});

test('softLight gives what the browser paints', () => {
  const backdrop = fromRGBA(0x20a0f0ff);
  // With this backdrop the channels reach each branch of the formula: red the polynomial, green
  // the darkening half, blue the square root.
  const source = fromRGBA(0xe04090cc);
  const context = new OffscreenCanvas(1, 1).getContext('2d');
  if (!context) throw new Error('No canvas');
  context.fillStyle = cssColor(backdrop);
  context.fillRect(0, 0, 1, 1);
  context.globalCompositeOperation = 'soft-light';
  context.fillStyle = cssColor(source);
  context.fillRect(0, 0, 1, 1);
  const [red = 0, green = 0, blue = 0] = context.getImageData(0, 0, 1, 1).data;

  const blended = ColorUtil.softLight(backdrop, source);
  // The canvas holds whole bytes, so rounding needs some tolerance.
  expect(Math.abs(blended.red * 255 - red)).toBeLessThan(1.5);
  expect(Math.abs(blended.green * 255 - green)).toBeLessThan(1.5);
  expect(Math.abs(blended.blue * 255 - blue)).toBeLessThan(1.5);
  expect(blended.alpha).toBe(1);
});
