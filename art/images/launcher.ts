/*
 * Draws the launcher's large scenes, the parts of its character creation screen and a standing
 * figure, and exports them by file name. Small parts go through `sharp`, which doubles both the
 * canvas and the drawing, so their coordinates stay in shown units; the wide scenes call `picture`
 * with full pixel sizes. Scenes are painted from back to front. The skylines vary through
 * `chance`, fed with an index plus a seed, so two rows with different seeds draw on different
 * numbers.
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
} from '../parts/drawing.ts';
import { complexions, figure, hairColours } from '../parts/figure.ts';
import { emblem } from '../parts/glyph.ts';
import { ink, paper, type Tone, tone, tones } from '../parts/palette.ts';
import { chance, times } from '../parts/scenery.ts';
import { fedora, sunglasses } from '../parts/wear.ts';

const { gold, night, red, blue, teal, sand, steel, white, black, orange, purple } = tones;

/** At twice the size at which it is shown. */
const sharp = (width: number, height: number, ...parts: string[]) =>
  picture(2 * width, 2 * height, place(0, 0, 2, ...parts));

/**
 * Twelve wedges, 30 degrees apart, all with their tip at x, y. Each is a quarter of `reach` wide
 * at its far end: a reach of 200 opens to 50. The far corners lie slightly beyond `reach`, so a
 * round picture still needs a clip.
 */
const rays = (x: number, y: number, reach: number, colour: string, opacity: number) =>
  times(12, (index) =>
    turn(
      index * 30,
      x,
      y,
      patch(`M${x} ${y}l${reach} ${-reach / 8}v${reach / 4}z`, colour, opacity),
    ),
  );

/** Houses across the whole width; `lit` is how bright their windows are. */
const skyline = (ground: number, tallest: number, colour: string, lit: number, seed: number) =>
  times(22, (index) => {
    // The houses start at -20 and the last ends at 2606, so a row overlaps both sides of a canvas
    // 2560 wide. With `tallest` at 400, a chance of 0 gives a height of 140 and a chance of 1
    // gives 400.
    const [x, height] = [index * 120 - 20, tallest * (0.35 + 0.65 * chance(index + seed))];
    // Heights are taken off the ground line because y grows downwards.
    const top = ground - height;
    // Three panes to a floor, with floors 38 apart. A house 400 high gets 9 floors and 27 panes,
    // the last ending 348 below the top. A height below 38 would make the count negative; the
    // lowest here is 0.35 of 230, or 80.5. A pane that stays dark adds an empty string.
    const windows = times(3 * Math.floor(height / 38 - 1), (pane) =>
      chance(pane * 3 + index * 7 + seed) > 0.55
        ? patch(
            box(x + 18 + (pane % 3) * 28, top + 24 + Math.floor(pane / 3) * 38, 14, 20),
            gold.base,
            lit,
          )
        : '',
    );
    // Houses 0, 3, 6 and so on carry a raised block with a mast. The block reaches 2 into the
    // wall, so no seam shows between them.
    const roof = index % 3 ? '' : box(x + 28, top - 28, 50, 30) + box(x + 50, top - 70, 6, 44);
    // Walls and roof form one path, and the windows come after it so that they are not covered.
    return patch(box(x, top, 106, height) + roof, colour) + windows;
  });

/**
 * The foot of the trunk is the origin and its top is 24, -330. One frond is drawn from that point
 * and turned about it six times, so all three places that name the point must change together.
 */
const palm = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    cord('M0 0q-14-170 24-330', 22, tones.bronze.dark),
    ...[-150, -105, -62, -20, 25, 160].map((angle) =>
      turn(
        angle,
        24,
        -330,
        shape('M24-330q80-74 176 6-46-8-60 6-18-20-44-6-26-20-72-6z', teal.dark, 6),
      ),
    ),
  );

/**
 * The handle goes first, so the case covers its ends. The straps are 14 wide and sit 26 from
 * either side; for a width of 140 they start at 26 and 100, and the handle spans 44 to 96.
 */
const suitcase = (x: number, y: number, width: number, height: number, paint: Tone) =>
  cord(`M${x + width / 2 - 26} ${y}v-34h52v34`, 8, steel.light) +
  solid(box(x, y, width, height, 20), paint, {
    on: patch(box(x + 26, y, 14, height) + box(x + width - 40, y, 14, height), ink, 0.3),
  });

/** The hall of the airport, with the city behind its panes and a light on whoever has arrived. */
const arrivals = picture(
  2560,
  1152,
  ...['#141c47', '#1d2a63', '#33357f', '#5b3f92', '#9a4f92', '#e0766f'].map((colour, index) =>
    patch(box(0, index && 170 + index * 105, 2560, 900), colour),
  ),
  times(46, (index) =>
    sparkle(chance(index) * 2560, 60 + chance(index + 99) * 330, 5 + chance(index + 7) * 8),
  ),
  patch(oval(1280, 500, 470), gold.base, 0.1),
  patch(oval(1280, 500, 390), gold.base, 0.16),
  patch(oval(1280, 500, 310), gold.base),
  patch(oval(1262, 484, 284), '#ffe08a'),
  turn(
    -16,
    1690,
    250,
    line('M1470 252h150', 6, night.light),
    turn(45, 1690, 250, emblem('airplane', 1690, 250, 150, paper)),
  ),
  skyline(850, 400, '#2b2a6b', 0.35, 3),
  place(-56, 0, 1.03, skyline(835, 230, night.dark, 0.9, 41)),
  palm(840, 880, 1.15),
  palm(1690, 880, 0.95),
  ...[110, 760, 1800, 2450].map((x) => solid(box(x - 20, -20, 40, 900), night, { depth: 8 })),
  solid(box(-20, -30, 2600, 84), night),
  patch(box(0, 860, 2560, 300), '#1b2a5e'),
  times(21, (index) =>
    line(`M${index * 128} 870L${1280 + (index - 10) * 300} 1152`, 4, night.base),
  ),
  line('M0 930h2560M0 1010h2560M0 1110h2560', 4, night.base),
  solid(box(-20, 836, 2600, 44), night, { depth: 8 }),
  patch('M1060 884h440l260 268H800z', red.dark),
  patch('M1084 884h392l236 268H848z', red.base),
  line('M1060 884L800 1152M1500 884l260 268', 8, gold.base),
  suitcase(770, 850, 140, 200, teal),
  suitcase(850, 960, 150, 116, orange),
);

/**
 * Left edge and width are fixed, so two pages line up if the second starts where the first ends:
 * 26 plus 322 is 348.
 */
const page = (y: number, height: number, on: string) =>
  solid(box(26, y, 576, height, 22), tone(paper, '#fbf0d6', sand.base), {
    depth: 6,
    outline: 5,
    on,
  });
/**
 * Each row is four waves of 160, or 640 wide, and the rows reach down to 812. That covers the
 * passport's 628 by 799, so both pages can share the pattern.
 */
const waves = times(30, (row) =>
  line(`M0 ${row * 28}${'q40-22 80 0t80 0'.repeat(4)}`, 2, '#efdcb2'),
);
/**
 * A radius of 40 gives rings at 40 and 31 around an emblem of size 46.
 */
const stamp = (x: number, y: number, radius: number, colour: string, sign: string) =>
  line(oval(x, y, radius), 5, colour) +
  line(oval(x, y, radius - 9), 2, colour) +
  emblem(sign, x, y, radius * 1.15, colour);

/**
 * The shade band starts at 348, where the pages meet, and is painted over the lower page to form
 * the fold. The stamps are turned about their own centres, which tilts them without moving them.
 */
const passport = sharp(
  628,
  799,
  patch(box(10, 14, 614, 785, 40), ink, 0.5),
  solid(box(4, 4, 620, 782, 38), tone(red.base, red.dark, '#7c1a30'), { depth: 8 }),
  page(26, 322, waves),
  page(348, 414, waves + patch(box(0, 348, 628, 14), sand.dark, 0.35)),
  solid('M78 112q44 0 74-22 30 22 74 22v66q0 60-74 92-74-32-74-92z', night, {
    depth: 8,
    outline: 6,
  }),
  line('M94 126q34-2 58-18 24 16 58 18v52q0 48-58 74-58-26-58-74z', 4, gold.base),
  emblem('palm-tree', 152, 180, 90, gold.base),
  shape('M118 90l-8-38 24 16 18-26 18 26 24-16-8 38z', gold.base, 5),
  times(3, (index) => shape(star(112 + index * 40, 304, 14), gold.base, 3)),
  line('M60 700c20-60 44-50 30-10s30-40 44-16 20 14 36-4 10 26 34 8 30-6 70-8', 4, blue.dark),
  times(22, (index) => line(`M${68 + index * 23} 726l-10 7 10 7`, 3, sand.dark)),
  turn(-14, 500, 680, stamp(500, 680, 40, red.base, 'check-bold')),
  turn(
    10,
    400,
    680,
    line(box(358, 652, 84, 56, 8), 4, purple.base),
    emblem('airplane', 400, 680, 44, purple.base),
  ),
);

/**
 * The plate keeps a margin of 4 on the canvas at any height. The face is drawn over it and has to
 * bring its own position.
 */
const key = (height: number, paint: Tone, face: string) =>
  sharp(96, height, solid(box(4, 4, 88, height - 8, 22), paint, { depth: 8, outline: 6 }), face);
/**
 * Clips the rays and the glow of `skin_decor`, leaving 3 free on each side of its canvas of 267 by
 * 294.
 */
const card = box(3, 3, 261, 288, 23);

/**
 * Each key becomes part of a file name in the export below, so renaming one renames its picture.
 */
const creation = {
  background: arrivals,
  passport,
  back_button: key(96, red, emblem('arrow-u-left-top-bold', 47, 46, 60)),
  dice_button: key(
    100,
    gold,
    turn(
      12,
      47,
      48,
      shape(box(23, 24, 48, 48, 11), paper, 5),
      ...[
        [-12, -12],
        [12, -12],
        [0, 0],
        [-12, 12],
        [12, 12],
      ].map(([x = 0, y = 0]) => patch(oval(47 + x, 48 + y, 5), ink)),
    ),
  ),
  field: sharp(
    532,
    100,
    patch(box(2, 6, 528, 92, 22), sand.dark),
    shape(box(3, 3, 526, 89, 21), '#fff', 4),
  ),
  portrait_decor_right: sharp(
    152,
    188,
    turn(12, 76, 94, shape(box(24, 14, 108, 156, 6), gold.base, 4)),
  ),
  portrait_decor_left: sharp(221, 202, turn(-18, 66, 96, stamp(66, 96, 58, teal.base, 'earth'))),
  portrait_lines: sharp(224, 224, rays(112, 130, 200, '#fff', 0.25)),
  portrait_grunge: sharp(
    216,
    216,
    patch('M120 8h44L12 180v-48z', '#fff', 0.12),
    turn(-2, 108, 108, line(box(4, 4, 208, 208), 4)),
  ),
  skin_decor: sharp(
    267,
    294,
    within(card, rays(134, 110, 260, '#fff', 0.13), patch(oval(134, 110, 84), '#fff', 0.2)),
  ),
  skin_selected: sharp(
    288,
    315,
    cord(box(10, 10, 268, 295, 28), 10, gold.base, 4),
    shape(oval(246, 42, 30), gold.base, 5),
    emblem('check-bold', 246, 42, 40, ink),
  ),
};

/**
 * Placed at x 280, half the canvas width of 560, which centres a figure drawn around x = 0.
 */
const resident = figure({
  sex: 'male',
  skin: complexions.tan,
  hair: ['crop', hairColours.brown],
  pose: 'proud',
  top: { tone: white },
  jacket: { tone: red, collar: gold, hem: 448 },
  legs: { tone: black },
  shoes: white,
  hat: fedora(white, red),
  glasses: sunglasses(gold, black),
});

/**
 * In the server skyline the front row's ground lands at 510 times 1.03, about 525, just under the
 * canvas edge at 520. The circle around the rays trims their corners, which reach about 383 from
 * the centre against its radius of 380.
 */
export default {
  ...Object.fromEntries(
    Object.entries(creation).map(([name, svg]) => [
      `create_character/character_creation_${name}.webp`,
      svg,
    ]),
  ),
  'character.webp': picture(560, 1120, place(280, 24, 1.38, resident)),
  'choose_server_skyline.webp': picture(
    2560,
    520,
    skyline(520, 440, '#202a66', 0.12, 5),
    place(-56, 0, 1.03, skyline(510, 230, '#141c47', 0.4, 17)),
  ),
  'choose_server_rays.webp': picture(
    760,
    760,
    within(oval(380, 380, 380), rays(380, 380, 380, blue.base, 0.1)),
    patch(oval(380, 380, 230), blue.base, 0.18),
    sparkle(200, 250, 22),
    sparkle(570, 200, 16),
  ),
};
