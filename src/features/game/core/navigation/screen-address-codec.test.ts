/*
 * Checks how links and payloads from the client become screen addresses, and that malformed ones
 * give `undefined` instead of throwing.
 */
import { expect, test } from 'vitest';
import { ScreenAddressCodec } from './screen-address-codec.ts';

// A repeated key keeps its first place but takes the last value, and a nameless one is dropped.
// `%FF` isn't valid UTF-8, `%zz` isn't an escape, and a bare space isn't allowed in a URI.
test.each([
  ['/shop?section=cases&category=skins', '/shop?{section: cases, category: skins}'],
  ['game://any:80/casino/chips/buy?missing=5#top', '/casino/chips/buy?{missing: 5}'],
  ['/map/../%73hop?', '/shop'],
  ['/shop?=x&&flag&%3D=1', '/shop?{flag: , =: 1}'],
  ['/shop?a=1&b=x=y&a=2', '/shop?{a: 2, b: x=y}'],
  ['/shop??a=1+%2B%D1%8F', '/shop?{?a: 1 +я}'],
  ['/shop?a=%FF', undefined],
  ['/shop?a=%zz', undefined],
  ['/shop?a=b c', undefined],
  ['shop', undefined],
  ['/shop/', undefined],
  ['/Shop', undefined],
  ['//shop', undefined],
  ['', undefined],
])('%s is %s', (link, printed) => {
  expect(ScreenAddressCodec.decode(link)?.toString()).toBe(printed);
});

// Only a JSON object counts as a payload; arrays and `null` void the whole address.
test.each([
  ['{"target":"7"}', { payload: { target: '7' } }],
  ['', { payload: undefined }],
  ['[]', undefined],
  ['null', undefined],
  ['{bad', undefined],
])('the payload %s gives %o', (text, address) => {
  const decoded = ScreenAddressCodec.decode('/dealer', text);
  if (address) expect(decoded).toMatchObject(address);
  else expect(decoded).toBeUndefined();
});

test('parameters are read strictly', () => {
  const address = ScreenAddressCodec.decode('/shop?a=007&b=-3&c=12a&d=&e=true&f=true+&g=TRUE');
  expect([...'abcdx'].map((key) => address?.integer(key))).toEqual([
    7,
    -3,
    undefined,
    undefined,
    undefined,
  ]);
  // `true+` decodes to "true" with a space after it, so it doesn't count as set.
  expect([...'efgx'].map((key) => address?.flag(key))).toEqual([true, false, false, false]);
});
