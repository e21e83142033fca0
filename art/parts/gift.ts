/*
 * Builds the markup of a wrapped present by joining shapes in paint order: bow, box, lid and last
 * the gold band, which therefore runs over both box and lid.
 */
import { box, pair, patch, solid } from './drawing.ts';
import { ink, type Tone, tones } from './palette.ts';

const { gold } = tones;

/** A present with a bow, on 512 by 512. */
export const giftBox = (wrapping: Tone) =>
  pair(256, solid('M256 160C220 40 100 30 104 104c4 60 100 60 152 56z', gold, { outline: 14 })) +
  solid(box(86, 220, 340, 252, 22), wrapping, {
    outline: 14,
    depth: 22,
    on: patch(box(86, 240, 340, 44), ink, 0.25),
  }) +
  solid(box(58, 156, 396, 100, 22), wrapping, { outline: 14 }) +
  solid(box(212, 146, 88, 326, 12), gold, { outline: 14 });
