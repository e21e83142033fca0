/*
 * Maps file names to the sign-in glyphs and to both states of a checkbox.
 */
import { box, line, picture, shape } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';
import { tones } from '../parts/palette.ts';

/**
 * Both checkbox states use this one outline, so the box keeps its place and size when it is
 * toggled.
 */
const square = box(3, 3, 42, 42, 10);

export default {
  'facebook_icon.svg': glyph('facebook', 56),
  'google_icon.svg': glyph('google', 56, '#e0443e'),
  'guest_icon.svg': glyph('account', 56, '#6e3801'),
  'ic_checkbox_checked.svg': picture(
    48,
    48,
    shape(square, tones.gold.base, 4),
    line('M13 25l8 8 14-17', 6),
  ),
  'ic_checkbox_unchecked.svg': picture(
    48,
    48,
    shape(square, '#ffffff1a', 0),
    line(square, 4, '#fff'),
  ),
};
