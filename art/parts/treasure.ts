/*
 * Draws things of value as markup strings, either sized from a radius or drawn in fixed
 * coordinates and then placed. Containers take their contents as finished markup and paint them
 * between their own layers, so a caller need not know the painting order. Scatter in stacks and
 * heaps comes from sines and remainders of an index, not from random numbers, and so a drawing
 * comes out the same each time.
 */
import {
  box,
  cord,
  line,
  oval,
  patch,
  place,
  shape,
  solid,
  sparkle,
  star,
  turn,
  within,
} from './drawing.ts';
import { emblem } from './glyph.ts';
import { ink, paper, type Tone, tones } from './palette.ts';
import { times } from './scenery.ts';

const { gold } = tones;
const deepGold = '#c2700f';

/** A coin on its edge. */
export function coin(x: number, y: number, radius: number, tilt = 0) {
  // Grows with the radius but stops at 10: a radius of 36 gives 4 + 1.8 = 5.8, and from 120 on it
  // stays at 10.
  const outline = Math.min(10, 4 + radius / 20);
  // `shift` moves the disc sideways and `part` shrinks it, both as fractions of the radius. The
  // width is 0.92 of the height, so the coin seems slightly turned away.
  const disc = (shift: number, part: number) =>
    oval(x + radius * shift, y, radius * part * 0.92, radius * part);
  // The dark disc lies 0.18 of the radius to the right of the gold one and shows beside it as the
  // coin's thickness. The star is drawn twice: at radius 100 the dark one lies 5 to the right and
  // 6 below the light one, as its shadow.
  return turn(
    tilt,
    x,
    y,
    shape(disc(0.1, 1), deepGold, outline),
    solid(disc(-0.08, 1), gold, { depth: radius / 14, outline }),
    patch(disc(-0.08, 0.73), deepGold),
    patch(disc(-0.05, 0.68), gold.dark),
    patch(star(x - radius * 0.02, y + radius * 0.08, radius * 0.52), deepGold),
    patch(star(x - radius * 0.07, y + radius * 0.02, radius * 0.52), gold.light),
  );
}

/** Discs on top of each other, not quite straight; the lowest lies at the point. */
function stack(x: number, y: number, count: number, edge: string, face: string) {
  const side = 'M-58-20v20a58 24 0 0 0 116 0v-20z';
  // One disc serves the whole stack. `edge` is put within the wall's shape, so callers can pass
  // plain rectangles wider than the disc, and `face` comes last to cover the wall's upper rim.
  const disc = within(side, edge, patch(box(30, -20, 30, 50), ink, 0.2)) + line(side, 6) + face;
  // Each disc lies 21 above the one before, one more than the wall's height of 20, and is painted
  // after it. The sine shifts it sideways by at most 4, and `x` in it keeps stacks from wobbling
  // alike: with x = 0, index 1 gives 4 * sin(2.3), rounded to 3.
  return times(count, (index) =>
    place(x + Math.round(4 * Math.sin(index * 2.3 + x)), y - index * 21, 1, disc),
  );
}

export const coinStack = (x: number, y: number, count: number) =>
  stack(
    x,
    y,
    count,
    patch(box(-60, -20, 120, 50), gold.dark) + patch(box(-42, -20, 26, 50), gold.base),
    shape(oval(0, -20, 58, 24), gold.base, 6) +
      patch(oval(0, -20, 40, 14), gold.dark) +
      patch(oval(2, -17, 33, 10), gold.light),
  );

export const chipStack = (x: number, y: number, count: number, tone: Tone) =>
  stack(
    x,
    y,
    count,
    patch(box(-60, -20, 120, 50), tone.base) +
      patch('M-50-20h16v50h-16zM-12-20h24v50h-24zM34-20h16v50H34z', paper),
    patch(oval(0, -20, 58, 24), tone.base) +
      patch('M-12 4h24L-12-44h24zM-54-10l14 7 80-34 14 7zM54-10l-14 7-80-34-14 7z', paper) +
      line(oval(0, -20, 58, 24), 6) +
      shape(oval(0, -20, 34, 13), tone.light, 4),
  );

/** A chip on its edge. */
export const chip = (x: number, y: number, radius: number, tone: Tone, tilt = 0) =>
  place(
    x,
    y,
    radius / 100,
    turn(
      tilt,
      0,
      0,
      shape(oval(14, 4, 100), tone.dark),
      solid(oval(0, 0, 100), tone, {
        depth: 6,
        on: times(6, (index) => turn(index * 60, 0, 0, patch(box(-18, -100, 36, 32), paper))),
      }),
      shape(oval(0, 0, 58), paper, 6),
      line(oval(0, 0, 47), 3, tone.base),
      emblem('cards-spade', 0, -1, 76, tone.dark),
    ),
  );

/**
 * The facets reach 100 from the middle, hence the scale of radius / 100. The contour's width is
 * divided by that scale to end up as thick as a coin's outline: radius 50 asks for 6.5, draws 13
 * and has it halved again. The radius must therefore not be 0.
 */
export function gem(x: number, y: number, radius: number, tilt = 0, tone = tones.ice) {
  const cut = 'M-56-72H56l44 52L0 92-100-20z';
  return place(
    x,
    y,
    radius / 100,
    turn(
      tilt,
      0,
      0,
      patch(cut, tone.base),
      patch('M-56-72H0l-42 52zM-42-20H42L0 92z', tone.light, 0.55),
      patch('M0-72l42 52h-84zM-56-72l14 52h-58z', tone.light),
      patch('M56-72l44 52L0 92 42-20z', tone.dark),
      patch('M42-20h58L0 92z', ink, 0.18),
      line('M-100-20h200M-56-72l14 52L0 92 42-20l14-52M-42-20L0-72l42 52', 2.5, tone.dark),
      line(cut, (100 / radius) * Math.min(10, 4 + radius / 20)),
    ),
  );
}

/** A bundle of notes, 260 wide, around the middle of its top. */
export const cashBundle = (x: number, y: number, scale = 1) =>
  place(
    x,
    y,
    scale,
    patch('M-130 10l90 46v40l-90-46z', '#e3f5d0'),
    patch('M-40 56l170-66v40L-40 96z', '#a3cf9a'),
    line('M-130 24l90 46L130 4M-130 37l90 46 170-66', 3, tones.green.dark),
    patch('M-130 10L40-56l90 46-170 66z', tones.green.base),
    `<g transform="matrix(.85 -.33 .9 .46 0 0)">`,
    line(box(-86, -36, 172, 72, 10), 5, tones.green.light),
    patch(oval(0, 0, 44, 28), tones.green.dark),
    patch(oval(-64, 0, 9, 12) + oval(64, 0, 9, 12), tones.green.light),
    '</g>',
    line('M-130 10l90 46L130-10M-40 56v40', 4),
    shape('M-62-16l34-14 90 46v40L28 70V30z', gold.base, 4),
    patch('M30 31l30-12v36L30 67z', gold.dark),
    line('M-130 10L40-56l90 46v40L-40 96l-90-46z', 7),
  );

/** A glittering heap, 360 wide, standing on the point. */
export function dustHeap(x: number, y: number, scale = 1, tone = tones.purple) {
  const grains = times(150, (index) => {
    // Squaring the index breaks up the even rhythm that a plain sine would show. Grains spread up
    // to 170 to each side and up to 190 high.
    const [across, up] = [
      Math.sin(index * index * 1.7) * 170,
      Math.abs(Math.sin(index * index * 2.9)) * 190,
    ];
    // Sizes go from 3 to 6 and the colours take turns. `index % 3` stays within 0 to 2, so the
    // fallback is not reached.
    return patch(
      star(across, -up, 3 + (index % 4), 2, 1),
      [tone.light, tones.pink.light, tone.dark][index % 3] ?? paper,
    );
  });
  const mound =
    'M-150-6q16-22 38-30 4-26 28-38 4-28 28-42 6-28 28-42 10-26 28-26t28 26q22 12 28 42 24 12 30 42 22 10 28 38 22 8 36 30c0 28-300 28-300 0z';
  const heap = solid(mound, tone, {
    depth: 26,
    outline: 7,
    on: patch('M0-190L-130-10l50-20 10-30 20 6 8-44 22 6z', tone.light, 0.45) + grains,
  });
  // The same heap is used three times, the two small ones in front of the big one's feet. Its 150
  // grains thus appear 450 times in the markup, which matters when raising their number.
  return place(
    x,
    y,
    scale,
    heap,
    place(-118, 8, 0.42, heap),
    place(126, 12, 0.36, heap),
    sparkle(14, -96, 28, paper),
    sparkle(-44, -30, 16, paper),
    sparkle(66, -34, 13, paper),
  );
}

/** A sack, 300 wide, standing on the point, with `contents` in its mouth at (0, -260). */
export const sack = (x: number, y: number, tone: Tone, contents: string) =>
  place(
    x,
    y,
    1,
    shape(oval(0, -262, 104, 26), tone.dark),
    contents,
    solid(
      'M-66-204c-60 40-96 104-84 160 8 40 70 48 150 48s142-8 150-48c12-56-24-120-84-160z',
      tone,
      { depth: 26 },
    ),
    solid(
      'M-66-200c-10-20-44-34-44-60 20-10 34 14 60 12s30 10 52 10 28-12 50-10 38-22 58-12c0 26-34 40-44 60z',
      tone,
      { depth: 8 },
    ),
    line('M-40-186q-20 18-28 40M36-186q18 14 26 34', 6, tone.dark),
    cord('M-68-202q68 22 136 0M50-196q40 6 50 48', 11, gold.base, 5),
    shape(star(-4, -88, 54), gold.base, 6),
    patch('M-4-134v46l-44-15 31-4z', gold.light),
  );

interface Chest {
  body: Tone;
  trim: Tone;
  /**
   * `dome` and `flat` differ in the outline and gleam of the closed lid; `open` replaces it by a
   * raised lid with the dark inside in front.
   */
  lid: 'dome' | 'flat' | 'open';
  /** The icon on its lock, and the lock's colour. */
  sign: string;
  seal: Tone;
  /** Painted on the front, which is 300 by 150 below the origin. */
  pattern?: string;
  /** What lies in it or on it, in the same measure. */
  contents?: string;
}

/** A chest seen from above its right corner, filling a picture of 512. */
export function chest({ body, trim, lid, sign, seal, pattern = '', contents = '' }: Chest) {
  const isDome = lid === 'dome';
  // Cuts a band across the lid from the front edge to the back. The whole lid is the band from 0
  // with width 300, and the straps at 26 and 234 use the same curve, so they follow it and meet
  // the straps on the front.
  const strip = (x: number, width: number) =>
    isDome
      ? `M${x} 0c0-80 30-140 62-140h${width}c-32 0-62 60-62 140z`
      : `M${x} 0v-58l12-20 70-48h${width}l-70 48-12 20v58z`;
  const end = isDome
    ? 'M300 0c0-80 30-140 62-140 22 0 28 40 28 78z'
    : 'M300 0v-58l12-20 70-48 8 8v56z';
  const gleam = isDome
    ? patch('M0-122h400v34H0z', paper, 0.35) + patch('M0-76h400v8H0z', paper, 0.25)
    : patch('M0-130h400v52H0z', paper, 0.25) + patch('M0-78h400v18H0z', paper, 0.5);
  // The side runs back by 90 and up by 62. The lower trim and the lid's rim repeat this slant in
  // their own paths, so a change has to be made in each.
  const side = 'M300 0l90-62V88l-90 62z';
  const rivet = (x: number, y: number) => shape(oval(x, y, 7), trim.light, 4);
  // The contents come last here and so lie on top of the lid.
  const closed = [
    patch(strip(0, 300), body.base),
    ...[26, 234].map((x) => shape(strip(x, 40), trim.base, 6)),
    within(strip(0, 300), gleam),
    line(strip(0, 300)),
    patch(end, body.dark),
    within(end, line(end, 30, trim.dark)),
    line(end),
    rivet(48, -42),
    rivet(256, -42),
    contents,
  ];
  // The contents follow the dark inside and lie over it; the front rim is painted after this list
  // and covers what hangs down between y = -14 and 18.
  const open = [
    solid('M90-62L60-200q10-44 50-44h270q26 6 26 44L390-62z', trim, { depth: 8 }),
    shape('M108-70L84-196q6-26 30-26h256q14 4 14 26L372-70z', body.dark, 5),
    shape('M0 0l90-62h300L300 0z', body.dark),
    contents,
  ];
  // After the first move the path is relative, so replacing that move in the text shifts the whole
  // shape: the shadow starts at M156-42, 6 to the right and 10 lower. If the start changes here
  // but not in that replacement, the shadow coincides with the shield and disappears behind it.
  const shield = 'M150-52l66 22v56q0 54-66 84-66-30-66-84v-56z';
  // The ground shadow is in the picture's coordinates and stays outside the group. Inside, the
  // matrix moves the origin to (60, 278) and lowers y by 0.1 for each unit of x, so the front can
  // be drawn as a plain 300 by 150 box whose right end comes out 30 lower.
  return [
    patch('M28 442l310 44 156-84-130-30z', ink, 0.3),
    '<g transform="matrix(1 .1 0 1 60 278)">',
    patch(side, body.dark),
    within(side, line(side, 34, trim.dark), patch(side, ink, 0.15)),
    line(side),
    cord('M328 42q0 40 20 26t18-52', 8, trim.base, 4),
    solid(box(0, 0, 300, 150), body, { on: pattern + patch(box(0, 0, 300, 38), ink, 0.25) }),
    ...[26, 234].map(
      (x) =>
        solid(box(x, 0, 40, 150), trim, { depth: 7, outline: 6 }) +
        rivet(x + 20, 56) +
        rivet(x + 20, 96),
    ),
    shape('M304 128l90-62v26l-90 64z', trim.dark, 7),
    solid(box(-6, 128, 312, 28, 5), trim, { depth: 6, outline: 7 }),
    ...(lid === 'open' ? open : closed),
    shape('M306-14l90-62v30l-90 64z', trim.dark, 7),
    solid(box(-8, -14, 316, 32, 6), trim, { depth: 7, outline: 7 }),
    lid === 'open' ? '' : line('M4 2h298l86-60', 5, paper),
    patch(shield.replace('M150-52', 'M156-42'), ink, 0.3),
    solid(shield, trim, { depth: 6 }),
    solid('M150-34l49 16v44q0 41-49 65-49-24-49-65v-44z', seal, { depth: 8, outline: 5 }),
    emblem(sign, 152, 28, 72, ink),
    emblem(sign, 150, 23, 72, paper),
    '</g>',
  ].join('');
}

/** A mound of things for an open chest. */
export const hoard = (draw: (x: number, y: number, tilt: number) => string) =>
  [5, 4, 3]
    .map((count, row) =>
      times(count, (index) =>
        draw(62 + row * 52 + index * 62, -28 - row * 44, ((index * 37 + row * 23) % 70) - 35),
      ),
    )
    .reverse()
    .join('');
