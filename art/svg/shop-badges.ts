/*
 * Maps file names to timer, shop and badge pictures. Plain glyphs stand beside two stars and two
 * flags that differ only in tone.
 */
import { patch, picture, shape, solid, star } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';
import { type Tone, tones } from '../parts/palette.ts';

const { red, purple, night, gold } = tones;

/** It is stretched to the width of its text. */
const flag = ({ base, dark }: Tone) =>
  picture(
    216,
    56,
    shape('M2 2h211l-16 52H2z', dark, 4),
    patch('M4 4h206l-7 23H4z', base, 0.6),
  ).replace('<svg ', '<svg preserveAspectRatio="none" ');

/**
 * The flags carry `preserveAspectRatio="none"`, so they fill whatever box they get; the glyphs and
 * stars keep their proportions.
 */
export default {
  'timer.svg': glyph('timer-outline'),
  'infinity.svg': glyph('infinity'),
  'test_drive.svg': glyph('steering'),
  'shop/expand.svg': glyph('chevron-down'),
  'badge_timer.svg': flag(purple),
  'badge_counter.svg': flag(night),
  'badge_discount.svg': picture(
    144,
    144,
    solid(star(72, 72, 68, 12, 0.82), red, { outline: 6, depth: 6 }),
  ),
  'shop/animated_accessory_star.svg': picture(
    64,
    64,
    solid(star(32, 34, 30, 5, 0.55), gold, { outline: 5, depth: 4 }),
  ),
};
