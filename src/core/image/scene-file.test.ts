import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { sceneFileOf } from './scene-file.ts';

const table = 'assets/images/casino/casino_dice_bg';
const backdrop = 'assets/images/halloween/halloween_bg_bay';

afterEach(() => page.viewport(915, 412));

test.each([
  [1600, 720, `${table}.webp`, undefined, `${table}.1600.webp`],
  [2400, 1080, `${table}.webp`, undefined, `${table}.2400.webp`],
  [2400, 1080, `${backdrop}.webp`, 2826, `${backdrop}.2650.webp`],
  // The cut files would be too soft, or too low.
  [2400, 1200, `${table}.webp`, undefined, `${table}.webp`],
  [3200, 1440, `${table}.webp`, undefined, `${table}.webp`],
  [1280, 800, `${table}.webp`, undefined, `${table}.webp`],
  [1600, 720, 'assets/images/character.webp', undefined, 'assets/images/character.webp'],
])(
  'a screen of %i × %i loads %s, drawn %s wide, from %s',
  async (width, height, path, drawn, file) => {
    await page.viewport(width, height);
    expect(sceneFileOf(path, drawn)).toBe(file);
  },
);
