/*
 * Checks that numbers keep their spelling as whole or real through parsing, a structured clone and
 * writing: 1e2 returns as 100.0, while 40 stays 40.
 */
import { expect, test } from 'vitest';
import { ClientJson, real } from './client-json.ts';

test.each([
  [
    '[40,40.0,40.5,-0.0,1e2,"40.0",null,{"a":[2.0]}]',
    '[40,40.0,40.5,0.0,100.0,"40.0",null,{"a":[2.0]}]',
  ],
  ['{"text":"\\"\\\\ \\n é 🚗","flag":true}', '{"text":"\\"\\\\ \\n é 🚗","flag":true}'],
])('%s keeps its kinds of numbers', (text, written) => {
  // Between threads a value is copied.
  const value = structuredClone(ClientJson.parse(text));
  expect(ClientJson.stringify(value as never)).toBe(written);
});

// From 1e21 on `toFixed` gives the exponent form, hence 1e+21 without ".0".
test('a whole real number is written as one, and nothing that is no number', () => {
  expect(ClientJson.stringify([real(1), 1, real(0.5), real(1e21)])).toBe('[1.0,1,0.5,1e+21]');
  expect(() => ClientJson.stringify([Number.NaN])).toThrow("NaN can't be written as JSON");
});
