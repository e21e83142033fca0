import { box, line, oval, patch, shape, star, within } from './drawing.ts';
import { ink, type Rarity, rarities, type Tone } from './palette.ts';

/** The plate of a card or a slot: rays behind where the thing will lie, in a bevelled rim. */
export function frame(rarity: Rarity | Tone, width: number, height: number) {
  const { light, base, dark } = typeof rarity === 'string' ? rarities[rarity] : rarity;
  const [x, y] = [width / 2, height * 0.45];
  const field = box(14, 14, width - 28, height - 32, 10);
  return [
    shape(box(3, 3, width - 6, height - 6, 18), dark, 6),
    patch(box(6, 6, width - 12, height - 18, 15), light),
    patch(field, base),
    within(
      field,
      patch(star(x, y, width + height, 12, 0.08), light, 0.3),
      patch(oval(x, y, Math.min(width, height) * 0.34), light, 0.4),
      patch(`M0 ${height * 0.82}L${width} ${height * 0.72}V${height}H0z`, dark, 0.55),
      patch(box(0, 0, width, 22), ink, 0.18),
    ),
    line(field, 3, dark),
  ].join('');
}
