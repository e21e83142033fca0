/*
 * Draws the smaller casino controls: buttons, membership cards, crowns, a glow and a notice panel.
 * Buttons and cards each have a builder that takes colours, so their states differ by tone alone,
 * and the remaining pictures are composed directly in the exported map of file names.
 */
import {
  box,
  cord,
  line,
  patch,
  picture,
  place,
  shape,
  sparkle,
  within,
} from '../../parts/drawing.ts';
import { crown, glow } from '../../parts/gaming.ts';
import { ink, paper, type Tone, tone, tones } from '../../parts/palette.ts';
import { times } from '../../parts/scenery.ts';
import { chip } from '../../parts/treasure.ts';

const { gold, blue, steel, night, purple, black } = tones;

/**
 * The dark body reaches y = 109 but the face stops at 94, which leaves a thick lower edge. The
 * sign's coordinates are absolute: 'M34 52h44' is centred on x = 56, so it suits a width of 112
 * and would sit to the left on a wider button.
 */
function button(width: number, { light, base, dark }: Tone, sign = '') {
  return picture(
    width,
    112,
    shape(box(3, 3, width - 6, 106, 20), dark, 6),
    patch(box(6, 6, width - 12, 88, 17), base),
    patch(box(20, 12, width - 40, 8, 4), light),
    sign && cord(sign, 12, paper, 4),
  );
}

/**
 * Stripes and glow are clipped to the card, whereas the trim is drawn afterwards, outside the
 * clip, so that its full width shows.
 */
function vipCard(ground: Tone, trim: string) {
  const outline = box(4, 4, 816, 140, 18);
  return picture(
    824,
    151,
    patch(box(2, 10, 820, 141, 20), ink, 0.4),
    within(
      outline,
      patch(outline, ground.dark),
      times(9, (index) => patch(`M${index * 110} 0h50l-70 150h-50z`, ground.base, 0.3)),
      glow(84, 74, 170, 130, ground.light, 0.6),
    ),
    cord(outline, 4, trim, 2),
  );
}

/**
 * In the notice panel the chips come before the tails and the box, which cover their lower edges
 * and make them seem to stand behind it.
 */
export default {
  'casino_dice_btn_main.webp': button(600, tone('#c2f2a0', '#38ab4c', '#17622f')),
  'casino_dice_btn_disabled.webp': button(600, steel),
  'casino_dice_btn_minus.webp': button(112, blue, 'M34 52h44'),
  'casino_dice_btn_plus.webp': button(112, blue, 'M34 52h44M56 30v44'),
  'casino_vip_card_unlocked.webp': vipCard(purple, gold.base),
  'casino_vip_card_locked.webp': vipCard(black, steel.light),
  'casino_vip_crown.webp': picture(256, 200, place(128, 106, 1, crown)),
  'casino_blackjack_seat_crown.webp': picture(
    204,
    160,
    `<g opacity=".3">${place(102, 84, 0.72, crown)}</g>`,
  ),
  'casino_counter_back_glow.webp': picture(400, 144, glow(200, 72, 200, 72, blue.base, 0.9)),
  'casino_notify_info_bg.webp': picture(
    1272,
    206,
    chip(580, 66, 34, steel, -20),
    chip(692, 66, 34, steel, 20),
    chip(636, 52, 42, blue),
    shape('M64 104h110v92H64l34-46zM1208 104h-110v92h110l-34-46z', night.dark),
    shape(box(136, 88, 1000, 112, 14), night.base),
    line('M160 102h952', 5, night.light),
    sparkle(740, 36, 16, blue.light),
  ),
};
