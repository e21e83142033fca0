import { expect, test } from 'vitest';
import { PlaceholderSentence } from './placeholder-sentence.ts';

const ann = { text: 'Ann', placeholderIndex: 0 };
// A name may hold the very characters that stand in for the values.
const bob = { text: '\ue000 Bob', placeholderIndex: 1 };

test.each<[string, (texts: string[]) => string, object[]]>([
  [
    'in another order',
    ([a, b]) => `😀 ${b} by ${a}`,
    [{ text: '😀 ' }, bob, { text: ' by ' }, ann],
  ],
  ['one used twice', ([a, b]) => `${a}${a}${b}!`, [ann, ann, bob, { text: '!' }]],
  ['one left out', ([a]) => `${a} won`, [ann, { text: ' won' }, { text: ' ' }, bob]],
])('values %s', (_, build, parts) => {
  expect(PlaceholderSentence.split(build, [ann.text, bob.text])).toEqual(parts);
});
