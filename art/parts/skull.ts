import { line, oval, pair, patch, solid } from './drawing.ts';
import { ink, tones } from './palette.ts';

/** About 130 across, around the origin. */
export const skull =
  solid(
    'M0-66c38 0 64 24 64 58 0 20-10 32-24 40v22q0 12-12 12h-56q-12 0-12-12v-22c-14-8-24-20-24-40 0-34 26-58 64-58z',
    tones.white,
    { depth: 9 },
  ) +
  pair(
    0,
    patch(oval(-27, -2, 18, 19), ink),
    patch(oval(-24, 0, 6), tones.purple.light),
    line('M-14 48v16'),
  ) +
  patch('M0 16l10 20h-20z', ink);
