/*
 * Draws the figures that stand in the street, each with its foot at the given point and its parts
 * painted from back to front. The palm and the lamp work out every coordinate from their size. The
 * car and the walker shift and scale the brush, draw in fixed units of their own and restore the
 * brush afterwards.
 */
import { type Brush, block, disc, line } from './brush.ts';

const outline = '#0a0e2a';
const gold = '#ffc94d';

export function drawPalm(brush: Brush, [x, y]: [number, number], size: number): void {
  // Canvas y grows downwards, so up is minus: at size 100 the crown sits 62 above the foot.
  const top = y - size * 0.62;
  line(brush, outline, size * 0.022, [x, y], [x + size * 0.03, top]);
  // Where each leaf ends, as shares of the size: sideways from the foot, and below the crown, or
  // above it when negative.
  for (const [side, drop] of [
    [-0.24, 0.1],
    [-0.2, -0.06],
    [-0.06, -0.13],
    [0.12, -0.12],
    [0.24, -0.03],
    [0.24, 0.12],
  ] as const) {
    brush.beginPath();
    brush.moveTo(x + size * 0.03, top);
    // Out to the tip over a high arc, then back to the crown under a flatter one; the space
    // between the two is the leaf.
    brush.quadraticCurveTo(
      x + size * side * 0.6,
      top - size * 0.14,
      x + size * side,
      top + size * drop,
    );
    brush.quadraticCurveTo(x + size * side * 0.5, top - size * 0.02, x + size * 0.03, top);
    brush.fillStyle = side > 0 ? '#17787a' : '#115560';
    brush.fill();
  }
}

export function drawLamp(brush: Brush, [x, y]: [number, number], size: number): void {
  const top = y - size * 0.6;
  line(brush, outline, size * 0.014, [x, y], [x, top], [x - size * 0.1, top]);
  // The wide faint glow goes first so that the bright bulb stays clear on top of it.
  disc(brush, 'rgb(255 201 77 / 25%)', x - size * 0.1, top, size * 0.05);
  disc(brush, '#fff1c4', x - size * 0.1, top, size * 0.018);
}

/** From behind, 200 wide, on the ground at 0: colour and path data, from the back to the front. */
const carBody: [colour: string, path: string][] = [
  [
    '#1b2147',
    'M-90-40h34v40a6 6 0 0 1-6 6h-22a6 6 0 0 1-6-6zM90-40h-34v40a6 6 0 0 0 6 6h22a6 6 0 0 0 6-6z',
  ],
  ['#f09a1a', 'M-72-78l18-42q4-10 16-10h76q12 0 16 10l18 42z'],
  ['#7fa6e8', 'M-56-82l13-31q2-5 8-5h70q6 0 8 5l13 31z'],
  [gold, 'M-98-58q2-24 26-26h144q24 2 26 26v30q0 12-12 12h-172q-12 0-12-12z'],
  ['#1b2147', 'M-84-30h168l-8 18h-152z'],
  ['#e8453f', 'M-90-66h42l-6 20h-34zM90-66h-42l6 20h34z'],
  ['#f6f3ff', 'M-26-52h52v18h-52z'],
  [gold, 'M-88-96h176l-6 14h-164z'],
];
/** Light from the upper left, and shade. */
const carLight: typeof carBody = [
  ['#c4d8ff', 'M-40-110h22l-14 24h-20z'],
  ['#ffe7a3', 'M-84-78h96v6h-102z'],
  ['#ff9a8c', 'M-84-62h14l-3 8h-11zM54-62h14l-3 8h-9z'],
];

export function drawCar(brush: Brush, [x, y]: [number, number], scale: number): void {
  brush.save();
  brush.translate(x, y);
  brush.scale(scale, scale);
  // The shadow comes before the body, which then covers most of it.
  block(brush, 'rgb(0 0 0 / 35%)', -108, -8, 216, 20, 10);
  brush.strokeStyle = outline;
  brush.lineWidth = 8;
  for (const [colour, data] of carBody) {
    const path = new Path2D(data);
    // Stroked before it is filled: the fill hides the inner half of the line and leaves 4 units of
    // outline. Later parts also cover the outlines beneath them.
    brush.stroke(path);
    brush.fillStyle = colour;
    brush.fill(path);
  }
  for (const [colour, data] of carLight) {
    brush.fillStyle = colour;
    brush.fill(new Path2D(data));
  }
  brush.restore();
}

/** The player from behind, 180 high at the scale 1. */
export function drawWalker(
  brush: Brush,
  [x, y]: [number, number],
  scale: number,
  walked: number,
): void {
  // Swings between -1 and 1, one full pair of steps for about 2.86 of walked.
  const stride = Math.sin(walked * 2.2);
  // The dark line is 6 thicker, which leaves a rim of 3 on either side.
  const limb = (colour: string, thick: number, ...points: [number, number][]) => {
    line(brush, outline, thick + 6, ...points);
    line(brush, colour, thick, ...points);
  };
  brush.save();
  brush.translate(x, y);
  brush.scale(scale, scale);
  block(brush, 'rgb(0 0 0 / 30%)', -36, -8, 72, 18, 9);
  for (const side of [-1, 1]) {
    // One foot rises at a time: with a stride of 0.5 the right one lifts by 10 and the left stays
    // down. The hand on the lifted side sinks by 4 while the other rises by 4.
    const lift = Math.max(0, side * stride) * 20;
    limb('#f6f3ee', 15, [side * 14, -6 - lift], [side * 14, -4 - lift]);
    limb('#2f5cc0', 18, [side * 10, -84], [side * 13, -20 - lift]);
    limb('#d4864a', 11, [side * 30, -112], [side * 33, -82 + side * stride * 8]);
    limb('#f09a1a', 14, [side * 22, -134], [side * 30, -110]);
  }
  // The trunk follows the limbs to hide their upper ends.
  block(brush, outline, -27, -147, 54, 70, 14);
  block(brush, gold, -24, -144, 48, 64, 11);
  block(brush, '#f09a1a', -24, -91, 48, 11, 5);
  disc(brush, '#e8453f', 0, -116, 12);
  disc(brush, outline, 0, -162, 20);
  disc(brush, '#d4864a', 0, -162, 17);
  block(brush, '#3a2430', -17, -180, 34, 27, 13);
  brush.restore();
}
