/*
 * Maps file names to shop category glyphs, all at size 80 so that they match in a row, and to an
 * information sign centred on a blue disc.
 */
import { oval, picture, shape } from '../parts/drawing.ts';
import { emblem, glyph } from '../parts/glyph.ts';
import { tones } from '../parts/palette.ts';

export default {
  'shop/all.svg': glyph('view-grid', 80),
  'shop/vip.svg': glyph('crown', 80),
  'shop/skin.svg': glyph('tshirt-crew', 80),
  'shop/car.svg': glyph('car-sports', 80),
  'shop/accessories.svg': glyph('sunglasses', 80),
  'shop/other.svg': glyph('package-variant-closed', 80),
  'storage_info.svg': picture(
    48,
    48,
    shape(oval(24, 24, 22), tones.blue.base, 4),
    emblem('information-variant', 24, 24, 38),
  ),
};
