/*
 * Pins down how colour tags in a text become pieces with colours. The two parsers are given
 * similar input on purpose: after {FF0000}, a{b}c is split at its brace by transformColors but
 * stays whole in parseColorSegments. The rest covers mappers, the step from segments to runs, and
 * the removal of tags.
 */
import { expect, test } from 'vitest';
import { constant } from '#core/color/color-mapper.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { TextTransformUtil } from './text-transform-util.ts';

const {
  buildFromSegments,
  minimumPlanColorMapper,
  parseColorSegments,
  removeColors,
  transformColors,
} = TextTransformUtil;
const red = ColorUtil.fromRGBA(0xff0000ff);
const green = ColorUtil.fromRGBA(0x00ff00ff);
const accent = ColorUtil.fromRGBA(0xc97b21ff);

test.each([
  ['plain', [{ text: 'plain' }]],
  ['{00ff00}', [{ text: '', color: green }]],
  [
    'x{FF0000}a{b}c{00FF00}d',
    [{ text: 'x' }, { text: 'a', color: red }, { text: '{b}c' }, { text: 'd', color: green }],
  ],
])('transformColors of %s stops a colour at the next brace', (text, runs) => {
  expect(transformColors(text)).toEqual(runs);
});

test('a mapper chooses the colours of the tags', () => {
  const colors = (mapper: ReturnType<typeof constant>) =>
    transformColors('{FFFFFF}a{FFFFFE}b', { mapper }).map((run) => run.color);
  expect(colors(constant(red))).toEqual([red, red]);
  // FFFFFF is white and takes the given colour; FFFFFE is one step away and gets the accent.
  expect(colors(minimumPlanColorMapper(green))).toEqual([green, accent]);
});

// In the last case the green piece is empty and skipped, so a and b meet and join. The digits are
// compared as written, which keeps ff0000 and FF0000 apart.
test.each([
  ['', []],
  [
    '{FF0000}a{b}c{00FF00}d',
    [
      { text: 'a{b}c', color: 'FF0000' },
      { text: 'd', color: '00FF00' },
    ],
  ],
  [
    'plain{ff0000}red{FF0000}more',
    [{ text: 'plain' }, { text: 'red', color: 'ff0000' }, { text: 'more', color: 'FF0000' }],
  ],
  ['{FF0000}a{00FF00}{FF0000}b', [{ text: 'ab', color: 'FF0000' }]],
])('parseColorSegments of %s carries a colour to the next tag', (text, segments) => {
  expect(parseColorSegments(text)).toEqual(segments);
});

test('segments become runs in their colours', () => {
  expect(buildFromSegments([{ text: 'a' }, { text: 'b', color: 'fF0000' }])).toEqual([
    { text: 'a' },
    { text: 'b', color: red },
  ]);
});

test('removeColors removes tags only', () => {
  expect(removeColors('{ff00aa}a{FF00AA}b{FF00A}{GGGGGG}')).toBe('ab{FF00A}{GGGGGG}');
});
