/*
 * Pairs three checkout picture names with glyphs at the default size.
 */
import { glyph } from '../parts/glyph.ts';

export default {
  'checkout/back.svg': glyph('arrow-left'),
  'checkout/refresh.svg': glyph('refresh'),
  'checkout/open_in_browser.svg': glyph('open-in-app'),
};
