import { expect, test } from 'vitest';
import { fitAxis } from './tutorial-placement.tsx';

test.each([
  ['it fits', { at: 500, offset: 20, fraction: 0, length: 300 }, 520],
  ['it changes sides where it does not', { at: 1000, offset: 20, fraction: 0, length: 300 }, 680],
  ['it exactly fits', { at: 0, offset: 0, fraction: 0, length: 1200 }, 0],
  ['neither side has room', { at: 100, offset: -50, fraction: 1, length: 1100 }, 100],
  ['it is longer than the screen', { at: 600, offset: 0, fraction: 0.5, length: 1500 }, 0],
])('%s', (_, { at, offset, fraction, length }, expected) => {
  expect(fitAxis(at, offset, fraction, length, 1200)).toBe(expected);
});
