import { expect, test } from 'vitest';
import { joinBy } from './join-by.ts';

test('separators stand only between items', () => {
  expect(joinBy(['a', 'b', 'c'], '-')).toEqual(['a', '-', 'b', '-', 'c']);
  expect(joinBy(['a'], '-')).toEqual(['a']);
});
