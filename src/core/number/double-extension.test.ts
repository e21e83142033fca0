/*
 * Checks comma grouping and rounding to at most two decimals, without padding zeros.
 */
import { expect, test } from 'vitest';
import { DoubleExtension } from './double-extension.ts';

test.each([
  [1234.5, '1,234.5'],
  [1234.567, '1,234.57'],
  [2, '2'],
])('%d', (value, text) => {
  expect(DoubleExtension.separated(value)).toBe(text);
});
