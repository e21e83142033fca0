/*
 * Draws a 72-unit glyph for each entry of a table, whose keys tell the resulting files apart.
 */
import { family } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';

const icons = {
  account: 'account-circle',
  controls: 'gamepad-variant',
  game: 'target',
  audio: 'volume-high',
  display: 'monitor-shimmer',
  exit: 'arrow-left-bold',
};

export default family('settings_menu_*.svg', icons, (name) => glyph(name, 72));
