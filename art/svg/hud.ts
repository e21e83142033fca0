/*
 * Maps names of game display pictures to small drawings and single glyphs. Heart, shield and
 * drumstick are built once and used under two names each, so a change to one shows in both places.
 */
import { box, line, oval, patch, picture, shape, solid, star, turn } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';
import { tones } from '../parts/palette.ts';

const small = { depth: 7, outline: 9 };
const icon = (...parts: string[]) => picture(96, 96, ...parts);

const heart = icon(
  solid(
    'M48 88C18 66 6 50 6 33a22 22 0 0 1 42-8 22 22 0 0 1 42 8c0 17-12 33-42 55z',
    tones.red,
    small,
  ),
);
/**
 * Spreading `small` keeps the common outline and depth while adding the blue centre.
 */
const shield = icon(
  solid('M48 6c12 8 24 11 37 11 2 36-10 59-37 73C21 76 9 53 11 17c13 0 25-3 37-11z', tones.silver, {
    ...small,
    on: patch(
      'M48 24c7 4 14 6 21 7-1 19-7 32-21 41-14-9-20-22-21-41 7-1 14-3 21-7z',
      tones.blue.base,
    ),
  }),
);
/**
 * The bone comes first so the meat covers its upper end. Both are drawn upright, then turned about
 * (48, 48), the middle of the picture.
 */
const drumstick = icon(
  turn(
    40,
    48,
    48,
    shape('M41 56v18a11 11 0 1 0 7 17 11 11 0 1 0 7-17V56z', tones.white.base, 6),
    solid('M48 68C30 62 21 46 21 29a27 27 0 0 1 54 0c0 17-9 33-27 39z', tones.orange, small),
  ),
);

/**
 * The cup's handles are a single oval from x = 10 to 86, whose middle is hidden by the bowl at 22
 * to 74.
 */
export default {
  'ic_hud_bar_health.svg': heart,
  'ic_hud_bar_armor.svg': shield,
  'ic_hud_bar_satiety.svg': drumstick,
  'heart_icon.svg': heart,
  'hud_armor.svg': shield,
  'hud_satiety_icon.svg': drumstick,
  'hud_cup.svg': icon(
    line(oval(48, 32, 38, 16), 9, tones.gold.dark),
    shape(box(28, 74, 40, 16, 4) + box(42, 56, 12, 18), tones.gold.dark, 6),
    solid('M22 8h52v26a26 26 0 0 1-52 0z', tones.gold, small),
  ),
  'ic_y_star.svg': icon(solid(star(48, 52, 45), tones.gold, small)),
  'phone_menu.svg': glyph('cellphone'),
  'quests_menu.svg': glyph('clipboard-check'),
  'vehicle/engine.svg': glyph('engine'),
  'vehicle/light.svg': glyph('car-light-high'),
  'vehicle/fuel.svg': glyph('gas-station'),
  'vehicle/charge.svg': glyph('lightning-bolt'),
  'vehicle/locked.svg': glyph('lock'),
  'vehicle/unlocked.svg': glyph('lock-open-variant'),
};
