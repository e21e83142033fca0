/*
 * Pins which values are masked in JSON, header lines, queries and plain text, and that the text
 * around them stays as it was.
 */
import { expect, test } from 'vitest';
import { redact } from './redact.ts';

// An escaped quote does not end a value, and JSON nested in a text keeps its escaping. "token
// expired" has no separator after the key, and "my_token" only ends in one, so both stay.
test.each([
  ['{"access_token":"a.b","level":3}', '{"access_token":"*****","level":3}'],
  ['{\n  "refresh_token": "x \\" y",\n  "a": 1\n}', '{\n  "refresh_token": "*****",\n  "a": 1\n}'],
  [
    String.raw`{"body":"{\"token\":\"abc\",\"authType\":\"GOOGLE\"}"}`,
    String.raw`{"body":"{\"token\":\"*****\",\"authType\":\"GOOGLE\"}"}`,
  ],
  ['Authorization: Bearer abc.def, X-Client: android', 'Authorization: *****, X-Client: android'],
  ['https://host/pay?nonce=12ab&sku=7', 'https://host/pay?nonce=*****&sku=7'],
  ['failed with Bearer abc.def', 'failed with Bearer *****'],
  ['{order_id: 123, source: google_play}', '{order_id: *****, source: google_play}'],
  ['token expired, status: 401', 'token expired, status: 401'],
  ['my_token: kept', 'my_token: kept'],
])('%s', (text, expected) => {
  expect(redact(text)).toBe(expected);
});
