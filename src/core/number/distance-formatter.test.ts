/*
 * Checks the cut to one decimal: 1999 m stay 1.9km, 1050 m become 1km.
 */
import { expect, test } from 'vitest';
import { DistanceFormatter } from './distance-formatter.ts';

test.each([
  [-5, '-5m'],
  [999, '999m'],
  [1050, '1km'],
  [1999, '1.9km'],
  [12_345, '12.3km'],
])('%d m', (meters, text) => {
  expect(DistanceFormatter.formatMeters(meters)).toBe(text);
});
