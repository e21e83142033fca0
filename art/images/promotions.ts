/*
 * Builds the promotion pictures as a record from file path to finished picture. Large grounds,
 * ribbons and the gem come ready-made from the shared parts, while the two choice cards go through
 * one local helper and the badge is composed in place. Arguments are painted in order, so whatever
 * comes later in a call covers what came before.
 */
import {
  box,
  line,
  oval,
  patch,
  picture,
  shape,
  solid,
  sparkle,
  star,
  turn,
  within,
} from '../parts/drawing.ts';
import { emblem } from '../parts/glyph.ts';
import { ink, paper, type Tone, tones } from '../parts/palette.ts';
import { bonusGem, bonusGround, bonusPanel, dawnGround, ribbon } from '../parts/promotions.ts';

const { gold, green, night, red, steel, purple, ice } = tones;

/**
 * Paints the edge, clips the burst, glow and dark foot to that same outline, then strokes it. The
 * rim runs 6 units further in, so it lies over the inner half of the 12-wide stroke. Marks come
 * last and outside the clip, so they cover both borders.
 */
function tile(ground: Tone, rim: string, ...marks: string[]) {
  const edge = box(10, 8, 420, 644, 26);
  return picture(
    440,
    660,
    patch(edge, ground.dark),
    within(
      edge,
      patch(star(220, 205, 600, 14, 0.05), ground.base, 0.6),
      patch(oval(220, 205, 160), ground.light, 0.3),
      patch('M0 440l440-24v244H0z', ink, 0.7),
    ),
    line(edge, 12),
    line(box(16, 14, 408, 632, 20), 7, rim),
    ...marks,
  );
}

export default {
  'velno_dawn/velno_dawn_card_background.webp': picture(1696, 896, dawnGround()),
  'velno_dawn/velno_dawn_title_background.webp': picture(860, 104, ribbon(purple, 860, 104)),
  'velno_dawn/velno_dawn_purchase_panel.webp': picture(936, 204, bonusPanel()),
  'velno_dawn/velno_dawn_purchase_gem.webp': picture(190, 190, bonusGem()),
  'velno_dawn/velno_dawn_purchase_spark.webp': picture(80, 80, sparkle(40, 40, 38, ice.light)),
  'velno_dawn/velno_dawn_full_button_background.webp': picture(
    440,
    112,
    solid(box(4, 4, 432, 104, 20), steel, { depth: 6, on: patch(box(0, 0, 440, 112), ink, 0.35) }),
  ),
  'ftub/first_top_up_bonus_bg.webp': picture(1696, 896, bonusGround()),
  'ftub/ftub_top_label.webp': picture(528, 80, ribbon(red, 528, 80)),
  'ftub/card_choice_default.webp': tile(night, night.light),
  'ftub/card_choice_selected.webp': tile(
    green,
    gold.base,
    solid(oval(376, 62, 36), green, { outline: 7, depth: 5 }),
    emblem('check-bold', 376, 62, 48, paper),
  ),
  'promo_banner/promo_banner_last_chance_badge.webp': picture(
    360,
    152,
    turn(
      -5,
      180,
      76,
      solid('M70 44h280l-26 40 26 40H70z', red, { depth: 7 }),
      ...[190, 236, 282].map((x) => emblem('exclamation-thick', x, 84, 64, paper)),
      solid(star(88, 78, 70, 12, 0.8), gold, { depth: 6, outline: 7 }),
      shape(oval(88, 78, 44), night.dark, 5),
      emblem('timer-sand', 88, 78, 66, gold.light),
    ),
  ),
};
