/*
 * Draws money, chips, gems and dust in growing piles. An entry is a list of parts from back to
 * front, which the frame spreads into one picture before adding two sparkles. Stacks, bundles and
 * chests come from the shared treasure parts, and the table decides only their number, place and
 * size.
 */
import { family, groundShadow, picture, place, sparkle } from '../../../art/parts/drawing.ts';
import { tones } from '../../../art/parts/palette.ts';
import {
  cashBundle,
  chest,
  chip,
  chipStack,
  coin,
  coinStack,
  dustHeap,
  gem,
  hoard,
  sack,
} from '../../../art/parts/treasure.ts';

const { gold, red, blue, black, green, purple, pink, brown, silver } = tones;
/**
 * One shadow shared by several piles. It stands first in their lists, as it would otherwise cover
 * what rests on it.
 */
const ground = groundShadow(256, 452, 224);
/**
 * `hoard` chooses the spots and calls this for what lies there. The cash chest passes bundles
 * instead and leaves the tilt unused.
 */
const coinHoard = hoard((x, y, tilt) => coin(x, y, 42, tilt));

/**
 * Positions inside `place` are scaled before they are shifted: in `coins_2` the stack at 200, 410
 * lands at 200 × 1.5 − 128 = 172 and 410 × 1.5 − 200 = 415. Bundles are listed from the lowest up,
 * so that each rests on the one before: the tall pile of `cash_3` climbs from 300 to 144 in steps
 * of 52, shifted by 8 on odd levels.
 */
const piles = {
  coins_1: [coin(256, 256, 190, -12)],
  coins_2: [ground, place(-128, -200, 1.5, coinStack(200, 410, 6)), coin(336, 336, 118, 12)],
  coins_3: [
    ground,
    place(-64, -110, 1.25, coinStack(250, 390, 10), coinStack(160, 420, 6), coinStack(350, 416, 4)),
    coin(268, 380, 84, -10),
  ],
  coins_4: [
    ground,
    sack(240, 440, brown, coin(-50, -272, 44, -20) + coin(50, -274, 44, 25) + coin(0, -300, 48)),
    coinStack(410, 436, 5),
    coin(104, 408, 56, -16),
  ],
  coins_5: [
    chest({
      body: brown,
      trim: silver,
      lid: 'open',
      sign: 'star',
      seal: gold,
      contents: coinHoard,
    }),
  ],
  coins_6: [
    place(
      26,
      10,
      0.9,
      chest({
        body: red,
        trim: gold,
        lid: 'open',
        sign: 'crown',
        seal: purple,
        contents:
          coinHoard + coin(200, -168, 46, 14) + gem(116, -70, 44, -20, red) + gem(290, -76, 44, 20),
      }),
    ),
    coinStack(74, 440, 7),
    coinStack(440, 440, 6),
    coinStack(360, 474, 3),
    coinStack(150, 474, 2),
    coin(256, 454, 46, 10),
  ],
  gems_1: [gem(256, 256, 204, -8)],
  cash_1: [cashBundle(256, 230, 1.7)],
  cash_2: [cashBundle(250, 310, 1.55), cashBundle(266, 244, 1.55), cashBundle(246, 178, 1.55)],
  cash_3: [
    ...[0, 1, 2, 3].map((level) => cashBundle(200 + (level % 2) * 8, 300 - level * 52, 1.25)),
    cashBundle(326, 360, 1.25),
    cashBundle(318, 308, 1.25),
  ],
  cash_4: [
    chest({
      body: black,
      trim: silver,
      lid: 'open',
      sign: 'cash',
      seal: green,
      contents: hoard((x, y) => cashBundle(x + 8, y - 12, 0.52)),
    }),
    cashBundle(396, 432, 0.7),
  ],
  chips: [
    ground,
    place(
      -64,
      -110,
      1.25,
      chipStack(256, 384, 9, black),
      chipStack(156, 420, 6, blue),
      chipStack(358, 420, 4, green),
    ),
    chip(256, 366, 100, red, -12),
  ],
  dust: [
    ground,
    dustHeap(256, 442, 1.24),
    gem(256, 120, 44, 12, purple),
    gem(140, 236, 28, -24, pink),
    gem(372, 224, 32, 26, pink),
    sparkle(180, 160, 20, purple.light),
    sparkle(330, 156, 16, purple.light),
  ],
};

/**
 * The icon stays out of `piles` because it has half the size and no sparkles. Its coin lands at 79
 * × 1.6, 80 × 1.6, about 126, 128, the middle of 256.
 */
export default {
  ...family('*.webp', piles, (parts) =>
    picture(512, 512, ...parts, sparkle(478, 40, 28), sparkle(54, 130, 24)),
  ),
  // Drawn small and enlarged: its outline holds against a gold button.
  'coin_icon.webp': picture(256, 256, place(0, 0, 1.6, coin(79, 80, 62, -12))),
} as Record<string, string>;
