/*
 * Fixes how wire texts map to rarities: case and outer spaces don't matter, and epic travels as
 * `very_rare`, so `epic` itself reads as unknown.
 */
import { expect, test } from 'vitest';
import { rarityTypeOf, rarityWireText } from './rarity-type.ts';

test.each([
  ['common', 'common'],
  [' Very_Rare ', 'epic'],
  ['epic', 'unknown'],
  ['constructor', 'unknown'],
  ['', 'unknown'],
  [null, 'unknown'],
])('the rarity of %j is %s', (text, rarity) => {
  expect(rarityTypeOf(text)).toBe(rarity);
});

test('a rarity is written as it is read', () => {
  expect(rarityTypeOf(rarityWireText('epic'))).toBe('epic');
});
