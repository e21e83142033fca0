/*
 * Checks that one element of the wrong type empties the whole result, and that being array-like is
 * not enough.
 */
import { expect, test } from 'vitest';
import { safeCast } from './safe-cast.ts';

const isString = (value: unknown) => typeof value === 'string';

test.each([
  [
    ['a', 'b'],
    ['a', 'b'],
  ],
  [['a', 1], []],
  [null, []],
  [{ length: 0 }, []],
])('%j as a list of texts', (value, expected) => {
  expect(safeCast(value, isString)).toEqual(expected);
});
