/*
 * Checks that nested colour tags disappear too and that references outside the list stay as they
 * were written.
 */
import { expect, test } from 'vitest';
import { outgoingText } from './outgoing-text.ts';

test.each([
  ['{FF0000}red {00ff00}green {FFF}', 'red green {FFF}'],
  ['{FF{00FF00}0000}hidden', 'hidden'],
  ['a&ntilde;o &Uuml; &bdquo;x&ldquo; &amp; &lt;b&gt; &euro;', 'año Ü „x“ &amp; &lt;b&gt; &euro;'],
])('%s', (text, expected) => {
  expect(outgoingText(text)).toBe(expected);
});
