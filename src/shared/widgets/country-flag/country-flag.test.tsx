import { expect, test } from 'vitest';
import { render } from '#kit/render.tsx';
import { CountryFlag } from './country-flag.tsx';
// Here, so that no test waits for the addresses of all flags.
import './flag-picture.tsx';

test.each([
  ['BR', 'br.svg'],
  ['XL', 'globe.svg'],
  ['zz', 'white-flag.svg'],
])('the code %s shows %s', async (code, file) => {
  await render(<CountryFlag code={code} />);
  await expect.poll(() => document.images[0]?.naturalWidth).toBeGreaterThan(0);
  expect(document.images[0]?.src).toContain(`/${file}`);
});
