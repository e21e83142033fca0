/*
 * Exports one picture: an information sign in `paper`, centred on a raised blue disc.
 */
import { oval, picture, solid } from '../parts/drawing.ts';
import { emblem } from '../parts/glyph.ts';
import { paper, tones } from '../parts/palette.ts';

export default {
  'velno_dawn_info_icon.svg': picture(
    88,
    88,
    solid(oval(44, 44, 39), tones.blue, { outline: 7, depth: 5 }),
    emblem('information-variant', 44, 44, 76, paper),
  ),
};
