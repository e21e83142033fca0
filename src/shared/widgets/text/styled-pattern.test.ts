/*
 * Runs texts through `styledRuns` and compares the pieces, written as one string: a bar between
 * pieces, and the class with a colon before those that have one.
 */
import { expect, test } from 'vitest';
import { LiteralValue } from './literal-value.ts';
import { StyledPattern, styledRuns } from './styled-pattern.ts';

const { accent, phrase, quotes, stars, value } = StyledPattern;

// In the second row the stars match from 0 to 13 and the accent starts at 3, inside them. It is
// dropped, and its closing tag stays as plain text.
test.each([
  ['marks vanish', "a 'b' c *d*", [stars('s'), quotes('q')], 'a |q:b| c |s:d'],
  [
    'the first to start wins',
    '*a <accent>b* c</accent>',
    [accent('a'), stars('s')],
    's:a <accent>b| c</accent>',
  ],
  [
    'of equal starts the first pattern wins',
    'one',
    [phrase('on', 'a'), phrase('one', 'b')],
    'a:on|e',
  ],
  ['a phrase is no expression', 'is it (5 + 5)?', [phrase('(5 + 5)?', 'p')], 'is it |p:(5 + 5)?'],
  ['the application marks a value', 'for \uE0007 days\uE001!', [value('v')], 'for |v:7 days|!'],
  ['no phrase, no match', 'text', [phrase('', 'p')], 'text'],
  [
    'a name keeps its marks',
    `'${LiteralValue.protect("D'Or *7*")}'!`,
    [stars('s'), quotes('q')],
    "q:D'Or *7*|!",
  ],
])('%s', (_, text, patterns, expected) => {
  const runs = styledRuns(text, patterns);
  expect(runs.map((run) => (run.className ? `${run.className}:` : '') + run.text).join('|')).toBe(
    expected,
  );
});
