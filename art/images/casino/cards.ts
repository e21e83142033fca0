/*
 * Draws 52 playing cards and a card back, keyed by output path. The faces come from crossing the
 * suits with the rank strokes: middle picks the artwork for a rank, a corner mark is built once
 * and repeated upside down, and card lays both on the same paper. The pip layouts are looked up
 * first, then the court figures, and a rank found in neither gets the gold medallion, which is how
 * the ace is drawn.
 */
import {
  box,
  line,
  oval,
  patch,
  picture,
  place,
  shape,
  sparkle,
  turn,
  within,
} from '../../parts/drawing.ts';
import { crown, outlined } from '../../parts/gaming.ts';
import { emblem } from '../../parts/glyph.ts';
import { ink, paper, tones } from '../../parts/palette.ts';
import { times } from '../../parts/scenery.ts';

const { gold, red, night, sand } = tones;

/** Strokes in a box of 20 by 34. */
const signs = {
  2: 'M1 8C2-3 20-3 19 9 18 17 6 24 0 34h20',
  3: 'M1 0h18L8 13c16-1 16 22 1 21Q3 34 0 29',
  4: 'M15 34V0L0 24h21',
  5: 'M18 0H4L2 15C23 7 26 35 8 34Q3 34 0 30',
  6: 'M16 0Q0 5 0 24a10 10 0 1 0 0-1',
  7: 'M0 0h20Q9 16 7 34',
  8: 'M10 15a7.500 7.500 0 1 1 .1 0a9.500 9.500 0 1 1-.2 0',
  9: 'M4 34Q20 29 20 10a10 10 0 1 0 0 1',
  10: 'M-1 0v34M9 7a6.500 7 0 0 1 13 0v20a6.500 7 0 0 1-13 0z',
  j: 'M8 0h10v25a9 9 0 0 1-18 0',
  q: 'M0 10a9.500 10 0 0 1 19 0v13a9.500 10 0 0 1-19 0zM11 25l10 12',
  k: 'M1 0v34M19 0L1 20m7-7l12 21',
  a: 'M0 34L10 0l10 34M4 24h12',
};

const suits = {
  spades: ['cards-spade', night],
  hearts: ['cards-heart', red],
  diamonds: ['cards-diamond', red],
  clubs: ['cards-club', night],
} as const;

/** How many pips stand in the two outer columns, and where those of the middle one do. */
const layouts: Record<string, [number, number[]]> = {
  2: [0, [0, 1]],
  3: [0, [0, 0.5, 1]],
  4: [2, []],
  5: [2, [0.5]],
  6: [3, []],
  7: [3, [0.25]],
  8: [3, [0.25, 0.75]],
  9: [4, [0.5]],
  10: [4, [1 / 6, 5 / 6]],
};
const courts: Record<string, string> = { j: 'chess-knight', q: 'chess-queen', k: 'chess-king' };

const outline = box(3, 3, 190, 258, 16);
/**
 * The parts go in after the paper and before the border, so the border stays on top of them. They
 * are not clipped to the outline and must keep inside it themselves.
 */
const card = (...parts: string[]) =>
  picture(
    196,
    268,
    patch(box(2, 8, 194, 260, 18), ink, 0.4),
    patch(outline, paper),
    within(outline, patch('M0 254h187V0h9v268H0z', sand.base, 0.6)),
    ...parts,
    line(outline, 5),
  );

function middle(rank: string, [icon, tone]: (typeof suits)[keyof typeof suits], colour: string) {
  const layout = layouts[rank];
  if (layout) {
    const [rows, centre] = layout;
    // A position of 0 is the top row at y = 56 and 1 the bottom row at y = 208. Pips below the
    // middle are turned over, while one at exactly 0.5 stays upright.
    const pip = (x: number, at: number) =>
      turn(
        at > 0.5 ? 180 : 0,
        x,
        56 + 152 * at,
        emblem(icon, x, 56 + 152 * at, rows ? 48 : 64, colour),
      );
    // Seven has three rows, giving six outer pips at 0, 0.5 and 1, plus one at 0.25. A layout with
    // a single row would divide zero by zero here.
    return (
      times(rows, (row) => pip(67, row / (rows - 1)) + pip(129, row / (rows - 1))) +
      centre.map((at) => pip(98, at)).join('')
    );
  }
  const court = courts[rank];
  if (!court)
    return (
      shape(oval(98, 132, 56), gold.base, 5) +
      shape(oval(98, 132, 47), paper, 3) +
      emblem(icon, 98, 131, 88, colour) +
      sparkle(142, 82, 18, gold.dark)
    );
  const panel = box(44, 30, 108, 204, 10);
  return (
    patch(panel, tone.base) +
    within(
      panel,
      times(12, (ray) => turn(ray * 30, 98, 132, patch('M98 132l-18-140h36z', tone.dark, 0.6))),
    ) +
    line(panel, 4) +
    outlined(court, 98, 130, 108, gold.base, 8) +
    emblem(icon, 98, 54, 32, paper) +
    turn(180, 98, 210, emblem(icon, 98, 210, 32, paper))
  );
}

const faces = Object.entries(suits).flatMap(([name, suit]) =>
  Object.entries(signs).map(([rank, sign]) => {
    const colour = suit[1] === red ? '#d42a36' : night.dark;
    // The half turn about the card's centre (98, 132) carries the small emblem from (23, 74) to
    // (173, 190).
    const corner = place(13, 18, 1, line(sign, 6, colour)) + emblem(suit[0], 23, 74, 32, colour);
    return [
      `cards/casino_card_${rank}_${name}.webp`,
      card(middle(rank, suit, colour), corner, turn(180, 98, 132, corner)),
    ];
  }),
);

/**
 * The diagonals of the back start 28 apart, from x = -238 to 182 one way and from 14 to 434 the
 * other. They overrun the field so that its corners are crossed too, and the clip cuts off the
 * rest.
 */
const field = box(14, 14, 168, 236, 8);

export default {
  ...Object.fromEntries(faces),
  'cards/casino_card_back.webp': card(
    patch(field, red.dark),
    within(
      field,
      times(16, (index) =>
        line(`M${index * 28 - 238} 14l236 236M${index * 28 + 14} 14l-236 236`, 4, red.base),
      ),
    ),
    line(field, 4, gold.dark),
    shape(oval(98, 132, 54), gold.base, 5),
    shape(oval(98, 132, 45), night.dark, 3),
    place(98, 131, 0.31, crown),
  ),
};
