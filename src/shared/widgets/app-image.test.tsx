import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { render } from '#kit/render.tsx';
import { drawPicture, servePictures } from '#test/pictures.ts';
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

test('of a long list only what comes near is fetched, at the size of its box', async () => {
  const picture = await drawPicture(1000, 1000);
  const rows = Array.from({ length: 40 }, (_, row) => `/row-${row}`);
  const asked = servePictures(Object.fromEntries(rows.map((path) => [path, picture])));
  await render(
    <div style={{ height: 300, overflow: 'auto', maskImage: 'linear-gradient(#000, #000)' }}>
      {rows.map((path) => (
        <div key={path} style={{ width: 200, height: 200 }}>
          <AppImage
            src={`https://cdn.example${path}`}
            alt={path}
            placeholder="loading"
            style={{ width: '100%', height: '100%' }}
          />
        </div>
      ))}
    </div>,
  );
  const last = document.querySelector('img[alt="/row-39"]') as HTMLImageElement;
  await expect.element(page.getByAltText('/row-0')).toBeVisible();
  await expect.poll(() => asked.map(({ url }) => url)).toContain('https://cdn.example/row-2');
  last.parentElement?.scrollIntoView();
  await expect
    .poll(() => last.naturalWidth)
    .toBe(getIt.get(ImageLoadInteractor).bucketForCanvasBox(200));
  expect(asked.map(({ url }) => url)).not.toContain('https://cdn.example/row-20');
});

test('a picture that has changed on its host is held anew by whoever shows it', async () => {
  servePictures({ '/star': await drawPicture() });
  const hold = vi.spyOn(AppImageProviderFactory.prototype, 'hold');
  await render(<AppImage src="https://cdn.example/star" alt="a star" width={200} height={200} />);
  await expect.poll(() => hold.mock.calls.length).toBe(1);
  const { invalidations } = getIt.get(ImageLoadInteractor);
  for (const path of ['another', 'star']) invalidations.next(`https://cdn.example/${path}`);
  await expect.poll(() => hold.mock.calls.length).toBe(2);
});
