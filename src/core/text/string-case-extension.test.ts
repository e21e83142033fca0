/*
 * Checks the capital at the start of a sentence and the cut of a price's decimal part, where
 * 1,234.50 keeps its comma because a point comes first.
 */
import { expect, test } from 'vitest';
import { StringCaseExtension } from './string-case-extension.ts';

test.each([
  ['', ''],
  ['a', 'A'],
  ['hELLO wORLD', 'Hello world'],
])('"%s" in sentence case', (text, expected) => {
  expect(StringCaseExtension.toSentenceCase(text)).toBe(expected);
});

test.each([
  ['1 234.50', '1 234'],
  ['1,234.50', '1,234'],
  ['99,9', '99'],
  ['.5', ''],
  ['100', '100'],
])('"%s" without its decimal part', (text, expected) => {
  expect(StringCaseExtension.removeDecimalPart(text)).toBe(expected);
});
