/*
 * Draws prize cases from a table of styles. One shared `chest` turns a row into a case, and the
 * frame behind it takes its glow from the same row's trim, so a new case needs only a new row.
 */
import {
  box,
  cord,
  family,
  line,
  oval,
  patch,
  picture,
  place,
  sparkle,
  star,
} from '../../../art/parts/drawing.ts';
import { ink, paper, tones } from '../../../art/parts/palette.ts';
import { chest, gem } from '../../../art/parts/treasure.ts';
import { crown } from '../../../art/parts/wear.ts';

const { gold, silver, blue, night, green, red, black, pink, purple, teal, orange, ice } = tones;
/**
 * Twelve columns by four rows: index 13 is column 1, row 1.
 */
const grid = (draw: (x: number, y: number) => string) =>
  Array.from({ length: 48 }, (_, index) => draw(index % 12, Math.floor(index / 12))).join('');
const planks = line('M0 66h300M0 98h300', 4, `${ink}55`);
/**
 * Twelve squares of 25 make 300, the length of the planks. Neighbours differ because their sums
 * are odd and even in turn.
 */
const chequers = grid((x, y) => patch(box(x * 25, 54 + y * 25, 25, 25), (x + y) % 2 ? paper : ink));
/**
 * Two points with an inner ratio of 1 make a square on its corner. A radius of 15 at steps of 30
 * lets the tips meet.
 */
const quilt = grid((x, y) => patch(star(x * 30, 40 + y * 30, 15, 2, 1), paper, 0.25));
/**
 * Negative heights lie above the body's patterns.
 */
const handle = cord('M140-100v-24q0-14 14-14h84q14 0 14 14v24', 14, black.base);

/**
 * `as const` keeps words such as 'dome' as exact types instead of plain strings.
 */
const cases = {
  daily: {
    body: blue,
    trim: gold,
    lid: 'dome',
    sign: 'calendar-star',
    seal: orange,
    pattern: planks,
  },
  standard: {
    body: green,
    trim: silver,
    lid: 'flat',
    sign: 'star',
    seal: night,
    pattern: planks,
    contents: handle,
  },
  vehicle: {
    body: red,
    trim: silver,
    lid: 'flat',
    sign: 'steering',
    seal: black,
    pattern: chequers,
    contents: handle,
  },
  skin: {
    body: pink,
    trim: tones.white,
    lid: 'flat',
    sign: 'tshirt-crew',
    seal: purple,
    pattern: quilt,
    contents: handle,
  },
  legendary: {
    body: black,
    trim: gold,
    lid: 'dome',
    sign: 'crown',
    seal: red,
    pattern: quilt,
    contents: place(70, -282, 0.48, crown()),
  },
  special: {
    body: purple,
    trim: ice,
    lid: 'dome',
    sign: 'lightning-bolt',
    seal: pink,
    pattern: quilt,
    contents:
      gem(128, -132, 40, -24, teal) + gem(254, -132, 40, 24, teal) + gem(190, -156, 62, 0, pink),
  },
} as const;

export default family('*.webp', cases, (style) =>
  picture(
    512,
    512,
    patch(star(256, 266, 246, 14, 0.55), style.trim.light, 0.16),
    patch(oval(256, 266, 190), style.trim.light, 0.14),
    chest(style),
    sparkle(452, 100, 38),
    sparkle(58, 160, 26),
    sparkle(116, 84, 16),
  ),
);
