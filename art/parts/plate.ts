import { box, line, oval, patch, star, within } from './drawing.ts';
import { ink, type Tone } from './palette.ts';

/** The ground of a large card: rays and a glow around the point where its goods will lie. */
export function plate(tone: Tone, width: number, height: number, x = width / 2, y = height * 0.45) {
  const edge = box(3, 3, width - 6, height - 6, 22);
  const glow = Math.min(width, height);
  return [
    patch(edge, tone.dark),
    within(
      edge,
      patch(star(x, y, 2 * (width + height), 16, 0.03), tone.base, 0.45),
      ...[0.8, 0.6].map((reach) => patch(oval(x, y, glow * reach), tone.base, 0.45)),
      patch(oval(x, y, glow * 0.4), tone.light, 0.35),
      patch(`M0 ${height * 0.84}L${width} ${height * 0.76}V${height}H0z`, ink, 0.35),
    ),
    line(box(9, 9, width - 18, height - 18, 16), 4, `${tone.light}80`),
    line(edge, 6),
  ].join('');
}
