/*
 * Draws the slot symbols, dice, slot machine, prize wheel and two heaps of winnings. The slot
 * machine is split into a back picture with the cabinet and paper drums and a front picture with
 * shading, win lines and arrows. Both have the same size and use the same drum boxes, so they line
 * up when stacked. The wheel is built by drawing everything in the twelve o'clock position and
 * turning it about the centre (768, 768).
 */
import {
  box,
  cord,
  family,
  groundShadow,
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
} from '../../parts/drawing.ts';
import { bulb, crown, die, glow, seven } from '../../parts/gaming.ts';
import { ink, paper, tones } from '../../parts/palette.ts';
import { times } from '../../parts/scenery.ts';
import { cashBundle, chip, chipStack } from '../../parts/treasure.ts';

const { gold, red, green, purple, brown, night, blue, black, silver, teal } = tones;

/**
 * The leaf's path starts at 0, 0, so it tilts about the stalk end and (x, y) is where it is
 * attached.
 */
const leaf = (x: number, y: number, tilt: number) =>
  place(
    x,
    y,
    1,
    turn(tilt, 0, 0, solid('M0 0Q14-34 56-24 44 12 0 0z', green, { depth: 5, outline: 7 })),
  );
const gleam = (x: number, y: number) => turn(30, x, y, patch(oval(x, y, 8, 16), '#fff', 0.8));

/**
 * Parts are painted in order, back to front. The grapes start with the lowest, so those higher up
 * overlap it, and the melon's rind, white and flesh are ever smaller bowls laid over one another
 * before the whole slice is tilted.
 */
const symbols = {
  grapes:
    cord('M106 62q-2-24-18-36', 8, brown.base, 5) +
    leaf(108, 52, 0) +
    [
      [108, 172],
      [86, 140],
      [130, 140],
      [64, 106],
      [152, 106],
      [108, 110],
      [84, 76],
      [132, 78],
    ]
      .map(([x = 0, y = 0]) => solid(oval(x, y, 26), purple, { depth: 6, outline: 7 }))
      .join(''),
  apple:
    cord('M108 70q-4-26-16-42', 8, brown.base, 5) +
    leaf(108, 50, -4) +
    solid('M108 68C60 40 22 76 30 124s46 84 78 66c32 18 70-18 78-66s-30-84-78-56z', red) +
    gleam(62, 100),
  watermelon: turn(
    -20,
    108,
    108,
    solid('M16 76a92 96 0 0 0 184 0z', green, { depth: 5 }),
    patch('M32 80a76 74 0 0 0 152 0z', paper),
    patch('M40 80a68 66 0 0 0 136 0z', '#ff5468'),
    patch(box(42, 80, 132, 10), red.light),
    line('M16 76h184', 8),
    ...[
      [68, 102],
      [88, 122],
      [108, 104],
      [128, 122],
      [148, 102],
    ].map(([x = 0, y = 0]) => patch(oval(x, y, 4.5, 8), ink)),
  ),
  lemon:
    leaf(104, 58, -24) +
    turn(
      -24,
      108,
      116,
      solid('M30 102C52 40 164 40 186 102q20 14 0 28C164 192 52 192 30 130q-20-14 0-28z', {
        light: '#fffbc9',
        base: '#ffe23d',
        dark: '#eeb017',
      }),
    ) +
    gleam(74, 104),
  seven: place(108, 108, 0.94, seven) + sparkle(184, 150, 20, gold.dark),
};

// The machine is two pictures, with the reels between them.
const drums = [344, 670, 996].map((x) => box(x - 148, 226, 296, 654, 22));
/**
 * The six stops lie at 0, 0.2, 0.4, 0.6, 0.8 and 1 down the drum. The stretch from 0.4 to 0.6 is
 * clear and both ends are darkest, which makes a flat strip look round.
 */
const drumShade = `<linearGradient id="drum" x2="0" y2="1">${[0.62, 0.12, 0, 0, 0.12, 0.62].map((opacity, index) => `<stop offset="${index / 5}" stop-color="${ink}" stop-opacity="${opacity}"/>`).join('')}</linearGradient>`;

/**
 * The lever goes first so that the body hides its inner side. The top has three bulbs from each
 * end, at x = 202, 272, 342 and 1138, 1068, 998, leaving room for the crest between 390 and 950.
 * The pale gold band from y = 446 to 662 marks the middle row of the drums.
 */
const cabinet = picture(
  1340,
  1000,
  cord('M1230 640h56V380', 22, silver.base, 7),
  solid(oval(1286, 350, 46), red),
  solid(box(1210, 570, 56, 140, 16), gold, { depth: 8 }),
  solid(box(104, 120, 1132, 856, 72), red, { depth: 16, outline: 10 }),
  solid(box(166, 196, 1008, 714, 40), gold, { depth: 8 }),
  shape(box(184, 214, 972, 678, 28), night.dark, 6),
  ...drums.map((drum) => patch(drum, paper)),
  patch(box(196, 446, 948, 216), gold.base, 0.3),
  times(9, (index) => bulb(136, 240 + index * 78) + bulb(1202, 240 + index * 78)),
  times(13, (index) => bulb(202 + index * 78, 938, 11)),
  times(3, (index) => bulb(202 + index * 70, 160) + bulb(1138 - index * 70, 160)),
  solid('M390 184V110Q670-70 950 110v74z', gold, { depth: 8, outline: 10 }),
  shape('M414 164V122Q670-36 926 122v42z', night.dark, 6),
  place(570, 114, 0.42, seven),
  place(770, 114, 0.42, seven),
  place(670, 104, 0.52, seven),
  shape(star(478, 132, 22), gold.base, 5),
  shape(star(862, 132, 22), gold.base, 5),
);

/**
 * The gradient has to be in this picture because the drums refer to it by its id. The two cords
 * repeat the edges of the cabinet's gold band, 446 and 662, so a change to one needs the same
 * change in the other.
 */
const glass = picture(
  1340,
  1000,
  drumShade,
  ...drums.map((drum) => shape(drum, 'url(#drum)', 10)),
  cord('M190 446h960M190 662h960', 5, gold.base, 2),
  solid('M150 508l76 46-76 46z', gold, { depth: 5 }),
  solid('M1190 508l-76 46 76 46z', gold, { depth: 5 }),
);

// The gold sector is the big win.
const sectorTones = [red, night, gold, teal, purple, night, red, night, teal, purple, red, night];
/**
 * A sector of 30 degrees, 15 to either side of straight up. For a radius of 654 the arc starts
 * about 169 left of and 632 above the centre and ends about 339 further right.
 */
const wedge = (radius: number) =>
  `M768 768l${-radius * Math.sin(Math.PI / 12)} ${-radius * Math.cos(Math.PI / 12)}a${radius} ${radius} 0 0 1 ${2 * radius * Math.sin(Math.PI / 12)} 0z`;

/**
 * Twelve tones at 30 degrees fill the circle, so a change in their number needs new angles here
 * and in wedge. The spokes are offset by 15 degrees to fall on the seams between sectors. The 36
 * rim bulbs sit at radius 697, midway between the rings of 672 and 722. The hub comes late because
 * it has to cover the wedge tips and the inner ends of the spokes.
 */
const wheel = picture(
  1536,
  1536,
  shape(oval(768, 768, 750), gold.dark, 12),
  patch(oval(768, 768, 734), gold.base),
  shape(oval(768, 768, 722), red.dark, 6),
  shape(oval(768, 768, 672), gold.base, 6),
  ...sectorTones.map((tone, index) =>
    turn(
      index * 30,
      768,
      768,
      patch(wedge(654), tone.dark),
      patch(wedge(630), tone.base),
      glow(768, 270, 124, 150, tone.light, 0.55),
      patch(wedge(340), tone.dark, 0.6),
      shape(star(768, 478, 20), tone.light, 4),
    ),
  ),
  line(oval(768, 768, 654), 8),
  times(12, (index) =>
    turn(
      index * 30 + 15,
      768,
      768,
      cord('M768 768V112', 8, gold.base, 4),
      shape(oval(768, 112, 14), silver.light, 6),
    ),
  ),
  times(36, (index) => turn(index * 10 + 5, 768, 768, bulb(768, 71))),
  solid(oval(768, 768, 216), gold, { outline: 10 }),
  shape(oval(768, 768, 176), night.dark),
  times(12, (index) => turn(index * 30, 768, 768, bulb(768, 617, 8))),
  place(768, 764, 0.98, crown),
);

/**
 * The key takes the place of the star in a family's file name, so the die drawn with a count of 0
 * is stored as blank. In the two heaps, what is listed later lies in front.
 */
export default {
  ...family('casino_slots_symbol_*.webp', symbols, (symbol) => picture(216, 216, symbol)),
  ...family('casino_die_*.webp', { blank: 0, 1: 1, 2: 2, 3: 3, 4: 4, 5: 5, 6: 6 }, (count) =>
    picture(216, 216, place(108, 108, 1, die(count))),
  ),
  'casino_slots_drums.webp': cabinet,
  'casino_slots_machine.webp': glass,
  'casino_wheel_circle.webp': wheel,
  'casino_wheel_pointer.webp': picture(
    72,
    150,
    solid('M36 144L6 46a31 34 0 1 1 60 0z', tones.white, { depth: 6 }),
    shape(oval(36, 38, 14), red.base, 6),
  ),
  'casino_jackpot.webp': picture(
    1000,
    660,
    groundShadow(500, 620, 440),
    place(260, 300, 1.4, turn(-12, 0, 0, seven)),
    place(740, 300, 1.4, turn(12, 0, 0, seven)),
    place(500, 270, 1.7, seven),
    place(500, 62, 0.62, crown),
    chipStack(150, 590, 5, blue),
    chipStack(850, 590, 6, green),
    chipStack(270, 610, 7, black),
    chipStack(730, 610, 6, red),
    chipStack(390, 620, 4, red),
    chipStack(610, 620, 5, purple),
    chip(500, 556, 84, red, -12),
    sparkle(90, 160, 40),
    sparkle(920, 130, 34),
  ),
  'casino_reals_pile.webp': picture(
    720,
    720,
    groundShadow(360, 630, 330),
    times(5, (level) => cashBundle(350 + (level % 2) * 12, 430 - level * 62, 1.5)),
    times(2, (level) => cashBundle(200, 540 - level * 54, 1.3)),
    times(3, (level) => cashBundle(520 - level * 6, 550 - level * 54, 1.3)),
    sparkle(620, 160, 40),
    sparkle(90, 280, 28),
  ),
};
