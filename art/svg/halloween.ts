/*
 * Builds the Halloween menu icons and a few extra pictures. The drawings in `icons` are centred on
 * the origin, so `icon` can scale and tilt them before moving them to the middle of a picture. The
 * same set goes through `family` twice, for the plain and the selected look.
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
  turn,
} from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';
import { ink, tones } from '../parts/palette.ts';
import { bat, ghost, pumpkin } from '../parts/scenery.ts';
import { skull } from '../parts/skull.ts';
import { gift, witchHat } from '../parts/spooky.ts';

const { black, bronze, gold, green, purple, red, silver, white } = tones;

/**
 * Drawn upright, then turned 45 degrees about the origin, so that `duel` gets a crossed pair by
 * mirroring it about x = 0.
 */
const sword = turn(
  45,
  0,
  0,
  solid('M0-122l20 26V50h-40V-96z', silver, { depth: 6 }),
  cord('M0 56v46', 14, bronze.dark),
  cord('M-34 54h68', 14, gold.base),
);

/** Around the origin, about 220 across. */
const icons = {
  pumpkin: place(0, 96, 0.8, pumpkin(1, 0)),
  rating:
    pair(0, cord('M56-66h36q4 62-50 70', 12, gold.dark, 7)) +
    solid('M-64-92H64C66 0 40 24 14 34v28h34v36h-96V62h34V34C-40 24-66 0-64-92z', gold) +
    place(0, -34, 0.62, bat(-0.4)),
  anomalies: place(0, 90, 1.12, turn(8, 0, -80, ghost())),
  witch_hat: place(0, 62, 0.78, turn(-8, 0, 0, witchHat)),
  family_wars:
    solid('M0-102q44 24 90 22C96 20 60 76 0 104-60 76-96 20-90-80q46 2 90-22z', red) +
    place(0, -4, 0.82, skull),
  duel: pair(0, sword),
  hell_race:
    shape(
      'M0 100C-120 90-110-20-76-66q6 28 22 32Q-50-90 6-112C0-70 40-70 50-48q16-10 18-34C120-10 116 90 0 100z',
      red.base,
    ) +
    solid(oval(0, 32, 68), black, { depth: 8 }) +
    solid(oval(0, 32, 36), white, { depth: 5, outline: 6 }) +
    patch(oval(0, 32, 11), ink),
  night:
    solid('M20-98A100 100 0 1 0 98 34 78 78 0 0 1 20-98z', gold) + place(44, -30, 0.8, bat(-0.4)),
  gift: place(0, 6, 0.94, gift(purple, green)),
};

/**
 * Returns a function, so scale and tilt are fixed once for a whole family. A drawing 220 across
 * becomes about 81 at 0.37 and 92 at 0.42, both within 96.
 */
const icon = (scale: number, tilt: number) => (drawn: string) =>
  picture(96, 96, place(48, 48, scale, turn(tilt, 0, 0, drawn)));

/**
 * The slot's frames just overlap: the outer line covers 0 to 12 from the edge, the inner one 11.5
 * to 14.5.
 */
export default {
  ...family('halloween/halloween_nav_*.svg', icons, icon(0.37, 0)),
  ...family('halloween/halloween_nav_*_selected.svg', icons, icon(0.42, -6)),
  'halloween/halloween_refresh.svg': glyph('refresh', 40),
  'halloween/halloween_shop_slot_selected.svg': picture(
    264,
    368,
    line(box(6, 6, 252, 356, 20), 12, gold.base),
    line(box(13, 13, 238, 342, 14), 3, gold.light),
  ),
  'halloween_alert.svg': picture(
    32,
    32,
    shape(oval(16, 16, 14), red.base, 3),
    line('M16 8v9M16 23v.5', 4.5, white.light),
  ),
};
