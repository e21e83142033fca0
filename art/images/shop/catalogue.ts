/*
 * Generates the shop's card backs, benefit icons, buttons and VIP badges. Most come from small
 * tables whose keys fill in the file name and whose values choose colour and sign, so a new entry
 * yields another picture. The large badge is composed by hand, back to front: glow, wings and
 * crown, then the shield that hides their lower parts, then lettering.
 */
import {
  box,
  cord,
  family,
  line,
  oval,
  pair,
  patch,
  picture,
  place,
  shape,
  solid,
  sparkle,
  star,
  within,
} from '../../parts/drawing.ts';
import { frame } from '../../parts/frame.ts';
import { emblem } from '../../parts/glyph.ts';
import { ink, paper, rarities, type Tone, tones } from '../../parts/palette.ts';
import { crown, wing } from '../../parts/wear.ts';

const { gold, green, orange, purple, red, night, blue, teal, pink, brown } = tones;

/**
 * Adds an event back to the shared rarities; being listed last, pink would win over an event entry
 * there.
 */
const backs = { ...rarities, event: pink };

/**
 * The const assertion keeps each entry a fixed pair with a literal sign name, so it can be
 * destructured into sign and tone below.
 */
const benefits = {
  salary: ['cash', green],
  experience: ['chevron-triple-up', blue],
  hp: ['heart', red],
  transport: ['car', orange],
  priority: ['run-fast', teal],
  home: ['home', brown],
  chat: ['chat', purple],
  'fortune-wheel': ['ferris-wheel', pink],
} as const;

/**
 * The dark and base boxes share a top edge but are 122 and 112 high, so a 10-unit dark strip shows
 * below as the button's thickness.
 */
const button = ({ light, base, dark }: Tone) =>
  picture(
    248,
    132,
    patch(box(0, 0, 248, 132, 24), ink),
    patch(box(5, 5, 238, 122, 19), dark),
    patch(box(5, 5, 238, 112, 19), base),
    patch(box(20, 9, 208, 6, 3), light),
  );

const shield = 'M290 220h420v190q0 130-210 210-210-80-210-210z';

/**
 * The badge's inner clip lies 3 units inside the night shield, half its 6-wide outline, so the
 * burst does not run over that line.
 */
export default {
  ...family('cardback_horisont_*.webp', backs, (tone) => picture(312, 244, frame(tone, 312, 244))),
  ...family('cardback_vertical_*.webp', backs, (tone) => picture(240, 264, frame(tone, 240, 264))),
  'cardback_horisont_stroke.webp': picture(
    312,
    244,
    line(box(5, 5, 302, 234, 9), 10),
    line(box(6, 6, 300, 232, 8), 7, gold.base),
    line('M6 70V14a8 8 0 0 1 8-8h70M306 174v56a8 8 0 0 1-8 8h-70', 7, gold.light),
  ),
  ...family('shop-vip-icon-*.webp', benefits, ([sign, tone]) =>
    picture(
      96,
      96,
      solid(box(4, 4, 88, 88, 22), tone, { outline: 6, depth: 5 }),
      emblem(sign, 48, 47, 62, paper),
    ),
  ),
  ...family(
    'shop_vip_button_*.webp',
    { green, orange: gold, bright_orange: { ...orange, base: '#ffa245' } },
    button,
  ),
  'shop_vip_badge_purple.webp': picture(
    248,
    40,
    shape('M10 2h236l-8 36H2z', purple.dark, 4),
    patch('M13 5h228l-2 8H11z', purple.base),
  ),
  'shop_vip_badge.webp': picture(
    1000,
    660,
    patch(star(500, 350, 310, 16, 0.5), gold.base, 0.18),
    patch(oval(500, 350, 220), gold.base, 0.14),
    pair(500, place(-20, 30, 1.35, wing(gold))),
    place(330, -34, 0.665, crown()),
    solid(shield, gold, { outline: 10 }),
    shape('M322 250h356v158q0 108-178 178-178-70-178-178z', night.dark, 6),
    within(
      'M325 253h350v155q0 106-175 174-175-68-175-174z',
      patch(star(500, 380, 400, 12, 0.1), night.light, 0.35),
    ),
    place(
      227,
      105,
      1.1,
      cord('M126 196l38 96 38-96M248 196v96M302 292v-96h34c46 0 46 60 0 60h-34', 22, gold.base, 7),
    ),
    solid(star(500, 510, 46), gold, { outline: 6, depth: 6 }),
    sparkle(770, 100, 36),
    sparkle(230, 540, 26),
  ),
};
