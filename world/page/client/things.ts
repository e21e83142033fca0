import { type Brush, block, disc, fill, line } from './brush.ts';

const outline = '#0a0e2a';
const gold = '#ffc94d';

export function drawPalm(brush: Brush, [x, y]: [number, number], size: number): void {
  const top = y - size * 0.62;
  line(brush, outline, size * 0.022, [x, y], [x + size * 0.03, top]);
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
  disc(brush, 'rgb(255 201 77 / 25%)', x - size * 0.1, top, size * 0.05);
  disc(brush, '#fff1c4', x - size * 0.1, top, size * 0.018);
}

export function drawCar(brush: Brush, [x, y]: [number, number], scale: number): void {
  brush.save();
  brush.translate(x, y);
  brush.scale(scale, scale);
  block(brush, 'rgb(0 0 0 / 35%)', -100, -12, 200, 20, 10);
  block(brush, outline, -92, -26, 34, 34, 8);
  block(brush, outline, 58, -26, 34, 34, 8);
  fill(brush, outline, [
    [-76, -60],
    [-52, -104],
    [52, -104],
    [76, -60],
  ]);
  fill(brush, '#7fa6e8', [
    [-64, -62],
    [-46, -97],
    [46, -97],
    [64, -62],
  ]);
  block(brush, outline, -100, -68, 200, 56, 18);
  block(brush, '#e8443f', -95, -63, 190, 46, 14);
  block(brush, gold, -86, -54, 40, 14, 6);
  block(brush, gold, 46, -54, 40, 14, 6);
  block(brush, '#f6f3ff', -24, -40, 48, 16, 3);
  brush.restore();
}

/** The player from behind, 180 high at the scale 1. */
export function drawWalker(
  brush: Brush,
  [x, y]: [number, number],
  scale: number,
  walked: number,
): void {
  const stride = Math.sin(walked * 2.2);
  const limb = (colour: string, thick: number, ...points: [number, number][]) => {
    line(brush, outline, thick + 6, ...points);
    line(brush, colour, thick, ...points);
  };
  brush.save();
  brush.translate(x, y);
  brush.scale(scale, scale);
  block(brush, 'rgb(0 0 0 / 30%)', -36, -8, 72, 18, 9);
  for (const side of [-1, 1]) {
    const lift = Math.max(0, side * stride) * 20;
    limb('#f6f3ee', 15, [side * 14, -6 - lift], [side * 14, -4 - lift]);
    limb('#2f5cc0', 18, [side * 10, -84], [side * 13, -20 - lift]);
    limb('#d4864a', 11, [side * 30, -112], [side * 33, -82 + side * stride * 8]);
    limb('#f09a1a', 14, [side * 22, -134], [side * 30, -110]);
  }
  block(brush, outline, -27, -147, 54, 70, 14);
  block(brush, gold, -24, -144, 48, 64, 11);
  block(brush, '#f09a1a', -24, -91, 48, 11, 5);
  disc(brush, '#e8453f', 0, -116, 12);
  disc(brush, outline, 0, -162, 20);
  disc(brush, '#d4864a', 0, -162, 17);
  block(brush, '#3a2430', -17, -180, 34, 27, 13);
  brush.restore();
}
