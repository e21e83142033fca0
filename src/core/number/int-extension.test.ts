/*
 * Checks the grouping; the escapes make the no-break spaces visible in the expected texts.
 */
import { expect, test } from 'vitest';
import { IntExtension } from './int-extension.ts';

test.each([
  [999, '999'],
  [1_234_567, '1\u00a0234\u00a0567'],
  [-1500, '-1\u00a0500'],
  [-0, '0'],
])('%d', (value, text) => {
  expect(IntExtension.separated(value)).toBe(text);
});
