import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppImage } from './app-image.tsx';

function Slot({ first }: { first?: string }) {
  const [src, setSrc] = useState(first);
  return (
    <>
      <AppImage src={src} alt="a star" placeholder="loading" fallback="no picture" />
      <button type="button" onClick={() => setSrc('assets/svg/ic_star.svg')}>
        next
      </button>
    </>
  );
}

test.each([
  ['fails', 'assets/images/nobody-drew-this.webp'],
  ['is missing', undefined],
])('a picture that %s is replaced, and the next one gets its own chance', async (_, first) => {
  await render(<Slot first={first} />);
  await expect.element(page.getByText('no picture')).toBeVisible();
  await page.getByRole('button').click();
  await expect.element(page.getByAltText('a star')).toBeVisible();
  await expect.element(page.getByText('loading')).not.toBeInTheDocument();
});

test('a picture that the page has already is there at once', async () => {
  const src = 'assets/svg/ic_star.svg';
  const picture = new Image();
  picture.src = src;
  await picture.decode();
  await render(<AppImage src={src} alt="a star" placeholder="loading" />);
  expect(page.getByAltText('a star').element().checkVisibility()).toBe(true);
});
