/*
 * Checks which file `sceneFileOf` picks for a picture, a screen and a drawn width. It runs in a
 * browser page, because the function reads the window's size and density.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { sceneFileOf } from './scene-file.ts';

const table = 'assets/images/casino/casino_dice_bg';
const backdrop = 'assets/images/halloween/halloween_bg_bay';

afterEach(() => page.viewport(915, 412));

// The first row needs 800 × 2 = 1600 dots. The second counts 2.625 as 2 and needs about 1831, so
// 1920.
test.each([
  [800, 360, 2, `${table}.webp`, undefined, `${table}.1600.webp`],
  [915, 412, 2.625, `${table}.webp`, undefined, `${table}.1920.webp`],
  [915, 412, 2.625, `${backdrop}.webp`, 2826, `${backdrop}.2120.webp`],
  // The cut files would be too soft, or too low.
  [915, 458, 2.625, `${table}.webp`, undefined, `${table}.webp`],
  [1200, 540, 2, `${table}.webp`, undefined, `${table}.webp`],
  [1280, 800, 1, `${table}.webp`, undefined, `${table}.webp`],
  [800, 360, 2, 'assets/images/character.webp', undefined, 'assets/images/character.webp'],
])(
  'a screen of %i × %i with %d dots a pixel loads %s, drawn %s wide, from %s',
  async (width, height, density, path, drawn, file) => {
    await page.viewport(width, height);
    vi.stubGlobal('devicePixelRatio', density);
    expect(sceneFileOf(path, drawn)).toBe(file);
  },
);
