/*
 * Maps chat picture names to drawings; the history arrows are one chevron, flipped top to bottom.
 */
import { line, picture } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';

export default {
  'chat_binder_book.svg': glyph('book-open-page-variant', 64),
  'chat_history_up.svg': picture(64, 39, line('M9 31 32 8l23 23', 10, '#fff')),
  'chat_history_down.svg': picture(64, 39, line('M9 8l23 23L55 8', 10, '#fff')),
};
