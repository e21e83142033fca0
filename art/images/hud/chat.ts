/*
 * Draws the chat's up and down chevrons from two paths in one style.
 */
import { cord, family, picture } from '../../parts/drawing.ts';
import { paper } from '../../parts/palette.ts';

export default family(
  'ic_hud_chat_chevron_*.webp',
  { up: 'M24 72 68 27l44 45', down: 'M24 26l44 45 44-45' },
  (path) => picture(136, 98, cord(path, 22, paper, 8)),
);
