/*
 * Tests how parameter names and values are cut to 40 and 100 characters, with long values that do
 * and don't look like errors.
 */
import { expect, test } from 'vitest';
import { StringFirebaseExtension } from './string-firebase-extension.ts';

/**
 * The functions can be taken off the object because neither uses `this`.
 */
const { toFirebaseParamName, toFirebaseParamValue } = StringFirebaseExtension;
const long = 'x'.repeat(150);

test('a name is cut to 40 characters', () => {
  expect(toFirebaseParamName('n'.repeat(41))).toBe('n'.repeat(40));
});

// A text without an error keeps 48 characters at each end, 99 with the dots: 'start' and 43 x,
// then 45 x and 'end'. An error text keeps 97 and the dots: 'IOError: ' takes 9, which leaves 88
// x.
test.each([
  ['100 characters', 'v'.repeat(100), 'v'.repeat(100)],
  ['no error', `start${long}end`, `start${'x'.repeat(43)}...${'x'.repeat(45)}end`],
  ['a short first line', `IOException: gone\r\n${long}`, 'IOException: gone'],
  ['a kind and a long message', `at: IOError:  ${long}`, `IOError: ${'x'.repeat(88)}...`],
  ['a kind and a short message', `${long} IOError: gone`, 'IOError: gone'],
  ['no kind', `Error ${long}`, `Error ${'x'.repeat(91)}...`],
  ['a kind that leaves no room', `${long}Error: gone`, `${'x'.repeat(97)}...`],
])('a value with %s', (_, value, expected) => {
  expect(toFirebaseParamValue(value)).toBe(expected);
});
