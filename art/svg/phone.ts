/*
 * Exports a single picture, the `play` glyph, under its file name.
 */
import { glyph } from '../parts/glyph.ts';

export default { 'wallet_chevron.svg': glyph('play') };
