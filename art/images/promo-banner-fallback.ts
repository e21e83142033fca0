/*
 * Composes one wide fallback banner: a night panel crossed by rays, with a chest and two sparkles
 * painted over it.
 */
import { box, patch, picture, place, solid, sparkle, turn } from '../parts/drawing.ts';
import { tones } from '../parts/palette.ts';
import { chest } from '../parts/treasure.ts';

const { night, blue, gold, purple, red } = tones;

/**
 * Twelve steps of 30 degrees close the circle; each wedge has its tip on the pivot 880, 600.
 */
const rays = Array.from({ length: 12 }, (_, index) =>
  turn(index * 30, 880, 600, patch('M880 600l-200-1500h400z', blue.base, 0.16)),
);

export default {
  'promo_banner_fallback.webp': picture(
    2560,
    1184,
    solid(box(420, 132, 1720, 920, 48), night, { on: rays.join(''), outline: 12 }),
    place(
      560,
      270,
      1.25,
      chest({ body: purple, trim: gold, lid: 'dome', sign: 'star', seal: red }),
    ),
    sparkle(1200, 330, 44),
    sparkle(560, 420, 30),
  ),
};
