/*
 * Checks both formatters at the edges of their units, where rounding shows: 999,999 bytes per
 * second read 1000.00 KB/s, as the unit is chosen before the number is rounded.
 */
import { expect, test } from 'vitest';
import { AppUtils } from './app-utils.ts';

test.each([
  [-1, '-1 B'],
  [1023, '1023 B'],
  [1536, '1.50 KB'],
  [1_048_575, '1024.00 KB'],
  [1_048_576, '1.00 MB'],
  [1_073_741_823, '1024.00 MB'],
  [3_221_225_472, '3.00 GB'],
])('a size of %d', (bytes, text) => {
  expect(AppUtils.formatFileSize(bytes)).toBe(text);
});

test.each([
  [-5, '0.00 KB/s'],
  [0.9, '0.00 KB/s'],
  [1500, '1.50 KB/s'],
  [999_999, '1000.00 KB/s'],
  [2_500_000, '2.50 MB/s'],
])('a speed of %d', (bytesPerSecond, text) => {
  expect(AppUtils.formatSpeedBytes(bytesPerSecond)).toBe(text);
});
