/*
 * Draws the case and reward pictures and exports them by file name. Repeated marks are made by
 * rotating one drawing around a centre, and artwork needed at several sizes is drawn once on a
 * fixed grid and scaled. The halftone ring, card outline and both helpers are set up first because
 * the exported record uses them as it is built.
 */
import {
  box,
  cord,
  line,
  oval,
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
import { ink, paper, tones } from '../../parts/palette.ts';
import { chest, dustHeap, gem } from '../../parts/treasure.ts';

const { gold, purple, pink, night, green, ice, teal } = tones;

/**
 * Spaces the copies evenly from 0 degrees and joins them into one string: a count of 12 gives 0,
 * 30, 60 and so on to 330. The last copy stops one step short of 360, so none lands on the first.
 */
const around = (count: number, draw: (degrees: number, index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw((360 * index) / count, index)).join('');

/** Dots that are largest halfway between the ring's edges. */
const halftoneRing = [-3, -2, -1, 0, 1, 2, 3].map((row) =>
  around(90, (degrees) =>
    turn(
      degrees + 2 * (row % 2),
      267,
      266.5,
      patch(oval(267, 42 + 13 * row, 6.4 - 1.5 * Math.abs(row)), '#fff'),
    ),
  ),
);

/**
 * One outline serves as fill, clip and both border strokes of the dust card, so they stay aligned.
 */
const card = box(4, 4, 248, 320, 14);

const checkbox = (...parts: string[]) => picture(96, 96, ...parts);

/**
 * The artwork is laid out on a 512 grid, so a side of 768 scales it by 1.5 and 288 by 0.5625.
 */
const specialCase = (side: number) =>
  picture(
    side,
    side,
    place(
      0,
      0,
      side / 512,
      chest({
        body: purple,
        trim: ice,
        lid: 'dome',
        sign: 'lightning-bolt',
        seal: pink,
        contents:
          gem(128, -132, 40, -24, teal) +
          gem(254, -132, 40, 24, teal) +
          gem(190, -156, 62, 0, pink),
      }),
      sparkle(452, 100, 38),
      sparkle(58, 160, 26),
    ),
  );

/**
 * In the logo, odd steps give dots and even steps stars, so the count of 20 must stay even for
 * them to alternate all the way round. The special frame joins star and box in one path; the
 * even-odd rule leaves the box empty because it is enclosed twice, and the replace touches just
 * the first path tag. On the dust card the gems sit at half scale inside a doubled group, so their
 * coordinates are output pixels.
 */
export default {
  'special_case_full.webp': specialCase(768),
  'case_for_dust_bar.webp': specialCase(288),
  'case_transition_logo.webp': picture(
    800,
    801,
    line(oval(400, 400, 372), 20, paper),
    line(oval(400, 400, 290), 8, paper),
    around(20, (degrees, index) =>
      turn(degrees, 400, 400, patch(index % 2 ? oval(400, 72, 9) : star(400, 72, 26), paper)),
    ),
    patch('M206 404v-36q0-92 92-92h204q92 0 92 92v36H458v-42H342v42z', paper),
    patch('M206 428h136v22q0 52 58 76 58-24 58-76v-22h136v130q0 22-22 22H228q-22 0-22-22z', paper),
    patch('M364 384h72v64q0 36-36 54-36-18-36-54z', paper),
    sparkle(400, 196, 58, paper),
    sparkle(300, 216, 28, paper),
    sparkle(500, 216, 28, paper),
  ),
  'case_reward_halftone_ring.webp': picture(534, 533, ...halftoneRing),
  'case_reward_special_frame.webp': picture(
    228,
    228,
    patch(`${star(114, 109, 112, 12, 0.68)}${box(58, 53, 112, 112, 8)}`, gold.base, 0.7).replace(
      '<path',
      '<path fill-rule="evenodd"',
    ),
    cord(box(54, 49, 120, 120, 12), 8, gold.light, 3),
    sparkle(176, 46, 30, paper),
    sparkle(52, 170, 20, paper),
  ),
  'shop_case_dust_card.webp': picture(
    512,
    656,
    place(
      0,
      0,
      2,
      patch(card, '#2a1460'),
      within(
        card,
        patch(oval(128, 140, 150), '#3d1d82'),
        patch(oval(128, 140, 96), purple.dark),
        around(12, (degrees) =>
          turn(degrees, 128, 140, patch('M128 140l-30-240h60z', purple.light, 0.1)),
        ),
        patch(box(0, 240, 256, 90), ink, 0.55),
      ),
      dustHeap(128, 212, 0.58),
      place(0, 0, 0.5, gem(256, 126, 36, 12, purple), gem(134, 226, 24, -24, pink)),
      place(0, 0, 0.5, gem(380, 206, 28, 26, pink)),
      sparkle(204, 48, 16, paper),
      sparkle(70, 66, 9, purple.light),
      line(card, 8),
      line(card, 4, purple.light),
    ),
  ),
  'checkbox_inactive.webp': checkbox(
    shape(box(8, 8, 80, 80, 16), tones.silver.base),
    shape(box(19, 19, 58, 58, 8), night.dark, 3),
  ),
  'checkbox_active.webp': checkbox(
    solid(box(8, 8, 80, 80, 16), green, { depth: 7 }),
    cord('M28 50l15 15 26-32', 11, paper, 4),
  ),
};
