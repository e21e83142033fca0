/*
 * Draws things to wear as pictures of 512 by 512. Pieces are strings joined with `+`, and a later
 * piece lies over an earlier one, so their order is part of the drawing. Shapes needed only here
 * are built first, then gathered in one table under their file names, and a common frame tilts
 * each and adds the sparkles.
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
  turn,
} from '../../../art/parts/drawing.ts';
import { ink, paper, type Tone, tones } from '../../../art/parts/palette.ts';
import { coin } from '../../../art/parts/treasure.ts';
import {
  cap,
  carnivalMask,
  cowboyHat,
  crown,
  fedora,
  guitar,
  headphones,
  starGlasses,
  sunglasses,
  wing,
} from '../../../art/parts/wear.ts';

const { gold, red, white, black, brown, purple, teal, orange, olive, sand, blue } = tones;

/**
 * Built from back to front: handle and straps, bag, pocket, flap, buckles. `pattern` goes on the
 * bag alone, so pocket and flap stay plain.
 */
const backpack = (tone: Tone, trim: Tone, pattern = '') =>
  cord('M212 96c0-64 88-64 88 0', 16, trim.dark, 9) +
  pair(
    256,
    cord('M150 150C70 170 56 260 90 330', 22, trim.dark, 9),
    solid(box(70, 300, 80, 130, 24), trim, { outline: 10, depth: 8 }),
  ) +
  solid('M116 210c0-170 280-170 280 0l8 210q0 44-44 44H152q-44 0-44-44z', tone, {
    outline: 11,
    depth: 22,
    on: pattern,
  }) +
  solid(box(156, 316, 200, 118, 24), trim, { outline: 9 }) +
  line('M160 352h192', 6) +
  cord('M318 354v30', 9, gold.base, 5) +
  solid('M118 200c6-156 270-156 276 0q0 62-60 62H178q-60 0-60-62z', trim, { outline: 10 }) +
  pair(
    256,
    shape(box(168, 200, 30, 96, 8), brown.base, 7),
    shape(box(160, 240, 46, 32, 7), gold.base, 7),
  ) +
  shape(star(256, 166, 38), paper, 7);

/**
 * Blots step down by 28 while the remainder scatters them sideways. Index 4 gives 332 % 300 = 32,
 * so its blot lies at 142, 362 in the sand colour.
 */
const camouflage = [0, 1, 2, 3, 4, 5, 6, 7]
  .map((index) =>
    patch(
      oval(110 + ((index * 83) % 300), 250 + index * 28, 46, 18),
      index % 2 ? olive.dark : sand.dark,
    ),
  )
  .join('');

/**
 * The straps come first: the upper one runs from 92 to 420 and the mask covers 106 to 406, so only
 * its ends show.
 */
const hockeyMask =
  cord('M92 220h328M116 330h280', 26, black.base, 9) +
  solid(
    'M256 44c100 0 150 70 150 176 0 130-70 248-150 248S106 350 106 220c0-106 50-176 150-176z',
    white,
    { outline: 11, depth: 24 },
  ) +
  patch('M236 50h40l-10 130h-20z', blue.base) +
  pair(
    256,
    patch('M146 196q50 0 86 40c-10 46-92 40-86-40z', ink),
    patch(star(166, 306, 30), blue.base),
    patch(
      oval(228, 356, 9) +
        oval(200, 376, 9) +
        oval(230, 398, 9) +
        oval(186, 126, 8) +
        oval(164, 156, 8),
      ink,
    ),
  ) +
  line('M256 240l-16 64q16 12 32 0', 7, white.dark);

const links = Array.from({ length: 19 }, (_, index) => {
  // Degrees, counted from the lowest point of the chain: index 0 lies at 256, 304, and the next
  // ones climb on the right.
  const angle = (index * 360) / 19;
  const [x, y] = [
    256 + 150 * Math.sin((angle * Math.PI) / 180),
    180 + 124 * Math.cos((angle * Math.PI) / 180),
  ];
  // The turn lays each link along the curve. As 19 is odd, links 0 and 18 are both light; they
  // meet at the bottom, by the coin.
  return turn(-angle, x, y, cord(oval(x, y, 26, 15), 11, index % 2 ? gold.base : gold.light, 5));
});

const things = {
  cap: cap(red, black),
  fedora: fedora(white, black),
  cowboy_hat: cowboyHat(brown),
  crown: crown(),
  headphones: headphones(teal),
  sunglasses: sunglasses(gold, purple),
  star_glasses: starGlasses(),
  carnival_mask: place(0, 50, 1, carnivalMask(purple)),
  hockey_mask: hockeyMask,
  backpack: backpack(orange, blue),
  army_backpack: backpack(olive, sand, camouflage),
  wings: pair(256, place(14, 24, 0.94, wing(white))) + cord(oval(256, 92, 58, 16), 12, gold.base),
  guitar: turn(48, 256, 256, place(0, -14, 1, guitar(red))),
  gold_chain: links.join('') + coin(256, 384, 90),
};

/**
 * Shrinking to 0.96 with a shift of 10 keeps the middle in place: 256 × 0.96 + 10 is about 256.
 */
export default family('*.webp', things, (thing) =>
  picture(
    512,
    512,
    turn(-8, 256, 256, place(10, 10, 0.96, thing)),
    sparkle(458, 440, 28),
    sparkle(60, 66, 22),
  ),
);
