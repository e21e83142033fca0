/*
 * Paints the casino's backgrounds: card and dice tables, the slot hall, the wheel's hall and a few
 * smaller panels. Tables and the slot hall are drawn in coordinates where y runs from -720 to
 * 1200, and room shifts them down into a picture 1920 high. hall returns bare drawing and no
 * picture, so it can also go straight into the wheel's 1200-high picture, where whatever lies
 * above y = 0 falls outside.
 */
import {
  box,
  cord,
  line,
  oval,
  patch,
  picture,
  place,
  sparkle,
  turn,
  within,
} from '../../parts/drawing.ts';
import { die, glow } from '../../parts/gaming.ts';
import { emblem } from '../../parts/glyph.ts';
import { ink, type Tone, tone, tones } from '../../parts/palette.ts';
import { times } from '../../parts/scenery.ts';
import { chip, chipStack, coin } from '../../parts/treasure.ts';

const { gold, red, blue, black, green, brown, night, purple } = tones;
const whole = box(0, -720, 2560, 1920);

/** A phone shows the lowest 1,200; a taller screen sees more above them, at the same scale. */
const room = (...parts: string[]) => picture(2560, 1920, place(0, 720, 1, ...parts));

const suits = ['cards-spade', 'cards-heart', 'cards-club', 'cards-diamond'];

/**
 * There are 16 rows of 20 emblems, with odd rows moved by half a step of 136. Twenty is a multiple
 * of four, so without the added row number a column would show the same suit all the way down.
 */
const suitPattern = (colour: string, opacity: number) =>
  `<g opacity="${opacity}">${times(320, (index) => {
    const row = Math.floor(index / 20);
    return emblem(
      suits[(index + row) % 4] ?? '',
      (index % 20) * 136 + (row % 2) * 68,
      row * 128 - 738,
      56,
      colour,
    );
  })}</g>`;

/**
 * Goes last in both table and hall, so that it darkens the edges of everything beneath it.
 */
const shade = glow(1000, 440, 2200, 1750, ink, 0.8, true);

/** A table from above, with its padded rail along the lower edge. */
function table(felt: Tone, ...print: string[]) {
  // One open path serves as the shadow, the padding and the highlight of the rail, and closed off
  // at the bottom it also fills the floor beyond the table. The print is laid down before it, so
  // the rail covers any print that reaches the edge.
  const rail = 'M-56 860Q-44 1184 250 1184H2700';
  return room(
    patch(whole, felt.base),
    glow(850, 520, 1000, 700, felt.light, 0.9),
    suitPattern(felt.dark, 0.22),
    ...print,
    patch(`${rail}V1300H-30z`, night.dark),
    place(8, -22, 1, `<g opacity=".3">${line(rail, 110)}</g>`),
    cord(rail, 92, gold.dark, 7),
    place(-4, 8, 1, cord(rail, 76, brown.dark, 4), place(2, -14, 1, line(rail, 18, brown.base))),
    shade,
  );
}

/** A wall of the hall, lit from behind what stands before it. */
const hall = (wall: Tone, x: number, y: number, ...parts: string[]) =>
  [
    patch(whole, wall.dark),
    times(24, (ray) => turn(ray * 15, x, y, patch(`M${x} ${y}l-150-2400h300z`, wall.base, 0.45))),
    suitPattern(ink, 0.14),
    glow(x, y, 1100, 900, wall.light, 0.75),
    ...parts,
    shade,
  ].join('');

const printed = (...parts: string[]) => `<g opacity=".4">${parts.join('')}</g>`;
/**
 * The chip stacks are painted from back to front over a shared shadow, and (x, y) is the foot of
 * the tallest one.
 */
const stacks = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    patch(oval(50, 50, 150, 44), ink, 0.3),
    chipStack(0, 0, 7, black),
    chipStack(112, 22, 4, blue),
    chipStack(24, 58, 3, red),
  );

const bank = box(0, 0, 812, 388);

export default {
  'casino_blackjack_bg.webp': table(
    tone('#2aa46c', '#136b4d', '#083d33'),
    printed(line('M150 324Q260 634 848 642T1530 324', 5, gold.base)),
    stacks(1200, 404, 0.9),
  ),
  'casino_dice_bg.webp': table(tone('#cf4152', '#8c2140', '#4d1230')),
  'casino_slots_bg.webp': room(
    hall(
      tone('#b45cf0', '#4b2a94', '#24175c'),
      820,
      600,
      patch(box(0, 1074, 2560, 126), night.dark),
      cord('M-20 1074h2600', 10, gold.dark),
      stacks(56, 1064, 0.8),
      sparkle(120, 300, 36),
      sparkle(1490, 220, 28),
      sparkle(70, 640, 22),
    ),
  ),
  // The wheel hangs from the top, so its light stays there.
  'casino_wheel_bg.webp': picture(
    2560,
    1200,
    hall(
      tone('#5fa8ff', night.base, night.dark),
      780,
      900,
      sparkle(130, 340, 40),
      sparkle(1430, 290, 34),
      sparkle(1500, 400, 20),
    ),
  ),
  'casino_blackjack_halftone.webp': picture(
    629,
    629,
    times(27 * 27, (index) => {
      // The grid runs from 2 to 626 in steps of 24, and its middle dot lies exactly on (314, 314).
      const [x, y] = [(index % 27) * 24 + 2, Math.floor(index / 27) * 24 + 2];
      // The dot has radius 10 in the centre and shrinks with distance: at 288 away it is about 0.7
      // and is kept, at 312 it is below zero and is dropped by the test that follows.
      const radius = 10 - Math.hypot(x - 314, y - 314) / 31;
      return radius > 0.5 ? patch(oval(x, y, radius), '#fff') : '';
    }),
  ),
  'casino_dice_bank_bg.webp': picture(
    812,
    388,
    within(
      bank,
      patch(bank, night.dark),
      times(16, (ray) =>
        turn(ray * 22.5, 690, 230, patch('M690 230l-90-900h180z', night.base, 0.45)),
      ),
      glow(690, 230, 300, 300, gold.base, 0.45),
      place(
        660,
        290,
        0.9,
        chipStack(0, 0, 9, black),
        chipStack(96, 30, 6, green),
        chipStack(-30, 64, 4, red),
      ),
      place(748, 326, 0.36, turn(14, 0, 0, die(5))),
      sparkle(764, 80, 26),
    ),
  ),
  'casino_slots_win_chips_bg.webp': picture(
    2560,
    1200,
    times(44, (index) => {
      // A step of 2.4 radians is close to the golden angle, so the chips spread round without
      // forming spokes. The reach varies from 0.74 to about 1.15, which keeps the middle empty and
      // pushes some centres past the edge.
      const [angle, reach] = [index * 2.4, 0.74 + ((index * 7) % 10) / 22];
      const [x, y] = [1280 + 1300 * reach * Math.cos(angle), 600 + 620 * reach * Math.sin(angle)];
      // The size runs from 44 to 100. It repeats every five chips, just as the colour does, so
      // each colour keeps one size; red is 44 and green is 100.
      const size = 44 + ((index * 13) % 5) * 14;
      // Four paints against a remainder of five: every fifth index finds none and becomes a coin.
      const paint = [red, blue, purple, green][index % 5];
      return paint ? chip(x, y, size, paint, index * 37) : coin(x, y, size, index * 37);
    }),
  ),
};
