/*
 * Builds a table from file name to SVG text for the weapon pictures. A row of `kinds` holds
 * several ids and one finished drawing, and the export at the end repeats that drawing under each
 * of its ids. Drawings are put together around the origin by joining strings, so a later part
 * covers an earlier one and the order of arguments is the stacking order. The small helpers at the
 * top supply pieces that several weapons share.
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
  turn,
} from '../parts/drawing.ts';
import { emblem } from '../parts/glyph.ts';
import { type Tone, tones } from '../parts/palette.ts';

const { steel, silver, brown, olive, red, gold, bronze } = tones;
/**
 * Thinner than the defaults of `solid`: the shaded rim reaches 7 / 2 + 4 = 7.5 inwards instead of
 * 8 / 2 + 14 = 18, which would swamp a barrel 14 high.
 */
const part = (path: string, tone: Tone) => solid(path, tone, { depth: 4, outline: 7 });
/**
 * The loop is open at the top, so a body that reaches below y = 4 has to be drawn after it to hide
 * the two ends.
 */
const trigger = (x: number) => cord(`M${x} 4v20h34V4`, 4, steel.base, 4);
const grip = (x: number, tone: Tone) => part(`M${x} -4h38l-14 68h-40z`, tone);
const stock = (tone: Tone) => part('M-168-14l92-8v34l-34 4-52 34z', tone);
/**
 * `extras` lie over the barrel, stock and trigger but under the silver body and the wooden
 * fore-end, which hide their inner edges. The turn of -10 degrees lifts the right end.
 */
const longGun = (wood: Tone, ...extras: string[]) =>
  turn(
    -10,
    0,
    0,
    part(box(40, -24, 130, 14, 3), steel),
    stock(wood),
    trigger(-50),
    ...extras,
    part(box(-82, -28, 124, 38, 6), silver),
    part(box(36, -18, 78, 28, 10), wood),
  );

/** Each kind is one drawing, 366 by 200 around its middle, for all of its ids. */
const kinds: [ids: (number | 'unknown')[], drawing: string][] = [
  [
    [0, 1],
    turn(
      -8,
      0,
      0,
      part(box(-34, 30, 72, 52, 8), tones.blue),
      part(box(-58, -44, 116, 92, 30), bronze),
      ...[0, 1, 2, 3].map((finger) =>
        part(box(-60 + finger * 30, finger % 3 ? -76 : -68, 30, 66, 15), bronze),
      ),
      part(box(-66, -16, 80, 32, 16), bronze),
    ),
  ],
  [
    [2, 3, 5, 6, 7, 15],
    turn(
      -20,
      0,
      0,
      part('M-150-9H-70L130-25a25 25 0 0 1 0 50L-70 9h-80z', tones.sand),
      part(box(-152, -11, 76, 22, 4), red),
      part(oval(-154, 0, 9, 17), brown),
    ),
  ],
  [
    [4, 8],
    turn(
      -18,
      0,
      0,
      part('M-34-22H144C120 14 84 24 40 24h-74z', silver),
      part(box(-134, -19, 96, 38, 14), brown),
      part(box(-46, -36, 18, 72, 8), gold),
    ),
  ],
  [
    [16, 17, 18, 39],
    part(box(-18, -76, 36, 40, 6), steel) +
      solid(oval(0, 16, 54, 64), olive, {
        depth: 8,
        on: line('M-56-6h112M-56 36h112M-18-50v132M18-50v132', 5),
      }) +
      cord('M14-70c36 4 54 36 54 76', 8, silver.base, 4) +
      cord(oval(-38, -62, 16), 4, gold.base, 3),
  ],
  [
    [22, 23, 24],
    turn(
      -8,
      0,
      0,
      place(
        0,
        -6,
        1.15,
        trigger(-26),
        grip(-58, brown),
        part(box(-64, -16, 138, 22, 5), steel),
        part(box(66, -54, 12, 14), steel),
        part(box(-74, -46, 164, 36, 7), silver),
        line('M-56-36v16M-44-36v16M-32-36v16', 4),
      ),
    ),
  ],
  [[25, 26, 27], longGun(brown, part(box(40, -10, 112, 14, 3), steel))],
  [
    [28, 29, 32],
    turn(
      -8,
      0,
      0,
      part(box(70, -30, 56, 18, 3), steel),
      cord('M-70-30h-54v46', 6, steel.base, 4),
      part(box(22, 0, 26, 80, 4), steel),
      trigger(-30),
      grip(-60, olive),
      part(box(-78, -46, 160, 52, 8), silver),
      line('M16-26h44', 6),
    ),
  ],
  [
    [30, 31],
    longGun(
      bronze,
      part('M-8 4h32c0 26 8 42 22 56L18 76C0 56-8 34-8 4z', steel),
      grip(-74, brown),
      part('M140-24l8-20h8v20z', steel),
    ),
  ],
  [
    [33, 34],
    longGun(
      olive,
      part(box(-30, -40, 30, 16), steel),
      part('M-72-64l30 6h54l34-8v34l-34-6h-54l-30 4z', steel),
    ),
  ],
  [
    [35, 36, 37, 38],
    turn(
      -10,
      0,
      0,
      grip(-40, brown),
      part('M-166-40l36 10H84V8h-214l-36 10z', olive),
      part('M80-26l32-16 58 31-58 31L80 4z', red),
      part(box(-84, -34, 22, 46, 4), gold),
    ),
  ],
  [
    ['unknown'],
    shape(oval(0, 0, 72), tones.night.base) +
      patch(oval(0, 0, 58), tones.night.dark) +
      emblem('crosshairs', 0, 0, 104, gold.base),
  ],
];

/**
 * The origin of a drawing lands at 160, 94, left of the middle at 183, because the long guns reach
 * further once drawn. The key ends in .webp while the value is SVG text. An id listed in two rows
 * would get the later row's drawing.
 */
export default Object.fromEntries(
  kinds.flatMap(([ids, drawing]) =>
    ids.map((id) => [`weapon_${id}.webp`, picture(366, 200, place(160, 94, 0.9, drawing))]),
  ),
);
