/*
 * Draws the art of the cases page: rarity halos, the roulette arrow, the info panel, tutorial
 * pictures and a storage placeholder. Rewards and chests are first built as strings, then placed
 * on cards, and the cards are gathered into tutorial steps or the cupboard. The exported record
 * wraps each group in a picture of fixed size. Constants must stand above their users, since
 * everything is evaluated while the module loads, and list order decides what covers what.
 */
import {
  box,
  cord,
  family,
  groundShadow,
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
  turn,
  within,
} from '../../parts/drawing.ts';
import { frame } from '../../parts/frame.ts';
import { emblem } from '../../parts/glyph.ts';
import { ink, paper, type Rarity, rarities, type Tone, tones } from '../../parts/palette.ts';
import { chest, dustHeap, gem } from '../../parts/treasure.ts';
import { vehicle } from '../../parts/vehicle.ts';
import { carnivalMask, crown, fedora, guitar, headphones } from '../../parts/wear.ts';

const { gold, night, blue, ice, purple, pink, red, green, silver, brown, white, black } = tones;

/** Rays that fade towards the rim, over a lit floor. */
const halo = ({ light, base }: Tone) =>
  picture(
    1200,
    720,
    `<radialGradient id="fade" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="360"><stop stop-color="${light}"/><stop offset=".45" stop-color="${base}" stop-opacity=".55"/><stop offset="1" stop-color="${base}" stop-opacity="0"/></radialGradient>`,
    '<g transform="translate(600 360) scale(1.66 1)">',
    patch(oval(0, 0, 360), 'url(#fade)', 0.6),
    patch(star(0, 0, 900, 16, 0.06), 'url(#fade)', 0.7),
    '</g>',
    sparkle(200, 200, 30, light),
    sparkle(1010, 160, 40, light),
    sparkle(1060, 480, 20, light),
    sparkle(130, 470, 16, light),
  );

/** A reward on its card, 200 by 220 around a point. The thing is drawn on 512. */
const card = (x: number, y: number, tilt: number, rarity: Rarity, thing: string, size = 1) =>
  turn(
    tilt,
    x,
    y,
    place(
      x - 100 * size,
      y - 110 * size,
      size,
      frame(rarity, 200, 220),
      place(14, 14, 0.335, thing),
    ),
  );

/**
 * The reward drawings share a 512 grid because a card scales them by 0.335: 512 becomes about 172,
 * which fits the 200-wide frame with some 14 left on either side.
 */
const car = place(-20, 40, 0.86, vehicle({ body: 'coupe', paint: red }));
/**
 * Turning about 256, 256, the middle of the grid, keeps the guitar centred on its card.
 */
const axe = turn(48, 256, 256, guitar(red));
const hat = fedora(white, black);
const mask = place(0, 50, 1, carnivalMask(purple));
const phones = headphones(blue);

/**
 * The disc is 0.74 of the star's radius, about 234 for 316, and both are translucent, so the
 * middle looks brighter than the tips.
 */
const rays = (x: number, y: number, radius: number, { light }: Tone) =>
  patch(star(x, y, radius, 14, 0.55), light, 0.14) + patch(oval(x, y, radius * 0.74), light, 0.12);

/**
 * At 0 degrees the arrow points right, and positive angles turn it clockwise: 62 aims down to the
 * right, -48 up to the right and 130 down to the left. The pivot x, y is where shaft meets head,
 * not the tip.
 */
const arrow = (x: number, y: number, degrees: number) =>
  turn(
    degrees,
    x,
    y,
    place(x, y, 1, solid('M-56-22H0v-32l62 54L0 54V22h-56z', gold, { depth: 8 })),
  );

const tick = (x: number, y: number) =>
  solid(oval(x, y, 32), green, { depth: 6, outline: 6 }) + emblem('check-bold', x, y, 42);

const openCase = chest({ body: blue, trim: gold, lid: 'open', sign: 'star', seal: red });
const specialCase = chest({
  body: purple,
  trim: ice,
  lid: 'dome',
  sign: 'lightning-bolt',
  seal: pink,
  contents: gem(190, -156, 62, 0, pink),
});

/** A cupboard of rewards, 522 by 528. */
const cupboard = [
  groundShadow(261, 500, 240),
  ...[84, 398].map((x) => solid(box(x, 470, 40, 36, 8), brown, { depth: 6 })),
  solid(box(40, 70, 442, 412, 22), brown),
  ...[96, 286].map((y) => shape(box(66, y, 390, 168, 10), night.dark, 6)),
  solid(box(22, 40, 478, 48, 16), gold, { depth: 8 }),
  card(140, 186, -6, 'epic', axe, 0.66),
  card(380, 186, 6, 'rare', hat, 0.66),
  card(261, 172, 0, 'legendary', crown(), 0.8),
  place(56, 272, 0.48, vehicle({ body: 'coupe', paint: red })),
  dustHeap(410, 456, 0.46),
  sparkle(490, 130, 28),
  sparkle(26, 300, 20),
].join('');

/**
 * Each list is painted front to back in reverse: rays first, then cards, then whatever stands
 * before them. In the first step the open chest comes last and hides the lower part of the cards,
 * so they seem to rise out of it. The rays centre on 372, 316, the middle of the 744 by 632
 * picture. The cupboard at 1.12 is about 585 by 591 and still fits. The keys become part of the
 * file names, so renaming one renames its picture.
 */
const steps = {
  first: [
    rays(372, 316, 316, gold),
    card(170, 210, -20, 'rare', hat),
    card(574, 210, 20, 'epic', car),
    card(372, 140, 0, 'legendary', crown(), 1.15),
    place(150, 210, 0.84, openCase),
  ],
  second: [
    rays(372, 316, 316, purple),
    card(140, 170, -12, 'uncommon', phones),
    arrow(170, 370, 62),
    dustHeap(300, 600, 0.86),
    arrow(500, 450, -48),
    place(380, 20, 0.7, specialCase),
  ],
  third: [
    rays(372, 316, 316, purple),
    card(140, 190, -6, 'uncommon', phones),
    card(604, 190, 6, 'rare', hat),
    card(372, 170, 0, 'epic', mask),
    tick(216, 84),
    tick(694, 102),
    arrow(190, 400, 50),
    arrow(554, 400, 130),
    dustHeap(372, 604, 0.9),
  ],
  four: [rays(372, 316, 316, gold), place(80, 20, 1.12, cupboard)],
};

/**
 * Covers the whole tutorial background and is used both as its fill and as its clip.
 */
const band = 'M0 0H2560V736H0z';
const panel = 'M22 4H2278l18 18v84l-18 18H22L4 106V22z';
/**
 * Symmetrical about x 450, with a notch 24 deep at both ends; the tails are paired about that same
 * line.
 */
const ribbon = 'M70 8H830l-24 56 24 56H70l24-56z';

/**
 * The halo's gradient is measured in drawing units, so the 900-radius star fades out at 360 just
 * like the disc; the stretch of 1.66 then brings 360 to about 598, nearly half the 1200 width. In
 * the info panel, e6 is appended as the alpha digits of a hex colour, about 0.9, which needs
 * night.dark to be a plain six-digit value.
 */
export default {
  ...family(
    'shop_case_rarity_*.webp',
    { common: ice, epic: rarities.epic, legendary: rarities.legendary },
    halo,
  ),
  'shop_case_roulette_arrow.webp': picture(
    736,
    64,
    pair(368, patch('M20 12L330 6v12z', gold.base)),
    solid('M326 5h84l-42 53z', gold, { depth: 6, outline: 7 }),
  ),
  'shop_case_info_panel.webp': picture(
    2300,
    128,
    shape(panel, `${night.dark}e6`, 6),
    within(
      panel,
      patch('M0 0H900L840 128H0z', night.base, 0.8),
      patch('M0 0H2300V12H0z', paper, 0.16),
    ),
    line('M40 122H2260', 3, gold.base),
  ),
  'shop_info_icon.webp': picture(
    112,
    112,
    solid(oval(56, 56, 51), gold, { depth: 8 }),
    emblem('information-variant', 56, 54, 84, ink),
  ),
  'discount_stars.png': picture(
    320,
    160,
    sparkle(28, 112, 24),
    sparkle(290, 36, 28),
    sparkle(62, 22, 14),
  ),
  'case_tutorial_background.webp': picture(
    2560,
    736,
    patch(band, night.dark),
    within(
      band,
      patch(star(800, 380, 3000, 20, 0.03), night.base, 0.4),
      patch('M0 640L2560 560V736H0z', ink, 0.35),
    ),
    ...[8, 728].map((y) => cord(`M-20 ${y}H2580`, 8, gold.base, 5)),
  ),
  'case_tutorial_header.webp': picture(
    900,
    128,
    pair(450, solid('M6 30H130v80H6l30-40z', { ...red, base: red.dark }, { depth: 6 })),
    solid(ribbon, red, { depth: 10 }),
    line('M112 22H788M112 104H788', 3, gold.base),
  ),
  ...family('case_tutorial_*_step_art.webp', steps, (parts) =>
    picture(744, 632, ...parts, sparkle(700, 400, 28), sparkle(46, 480, 22, silver.light)),
  ),
  'storage/storage_placeholder_art.webp': picture(522, 528, cupboard),
};
