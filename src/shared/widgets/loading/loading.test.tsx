import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { canvasRect } from '../canvas-rect.ts';
import { LinearProgress } from './linear-progress.tsx';
import { LoadingBackgroundCarousel } from './loading-background-carousel.tsx';
import { LoadingStateWidget } from './loading-state-widget.tsx';

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [-0.2, 0],
  [0.5, 500],
  [1.5, 1000],
])('a bar at %f is filled for %i pixels of 1000', async (value, width) => {
  await render(
    <div style={{ width: 1000 }}>
      <LinearProgress value={value} />
    </div>,
  );
  const fill = page.getByRole('progressbar').element().firstElementChild as Element;
  expect(canvasRect(fill).width).toBeCloseTo(width, 0);
});

test('a download is told in percents and sizes', async () => {
  await render(
    <LoadingStateWidget progress={42} bytesDownloaded={13107200} totalSizeBytes={31457280} />,
  );
  await expect.element(page.getByText('Downloaded 42% (12.50 MB - 30.00 MB)')).toBeVisible();
  await expect.element(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '0.42');
});

test('a picture from outside is shown only if it has come before its turn', async () => {
  const slides = [
    { url: 'assets/svg/ic_star.svg', asset: 'assets/svg/ic_copy.svg' },
    { url: 'assets/svg/play_icon.svg', asset: 'assets/svg/ic_bottom.svg' },
    { url: 'assets/svg/nobody-drew-this.svg', asset: 'assets/svg/search.svg' },
  ];
  vi.useFakeTimers({ toFake: ['setInterval'] });
  performance.clearResourceTimings();
  await render(<LoadingBackgroundCarousel slides={slides} interval={400} />);
  const { images } = document;
  await expect.poll(() => [...images].every((it) => it.complete)).toBe(true);
  // Only the next picture is fetched ahead.
  const fetched = performance.getEntriesByType('resource').map(({ name }) => name);
  expect(fetched.filter((name) => name.endsWith('ic_star.svg'))).toEqual([]);
  const isShown = (src: string) => () =>
    [...images].some((it) => it.checkVisibility() && it.getAttribute('src') === src);
  for (const src of [
    'assets/svg/ic_copy.svg',
    'assets/svg/play_icon.svg',
    'assets/svg/search.svg',
    'assets/svg/ic_star.svg',
  ]) {
    await expect.poll(isShown(src)).toBe(true);
    await expect.poll(() => [...images].every((it) => it.complete)).toBe(true);
    vi.advanceTimersByTime(400);
  }
});

test('the old picture stays opaque while the next one fades in', async () => {
  const slides = [{ asset: 'assets/svg/ic_copy.svg' }, { asset: 'assets/svg/search.svg' }];
  vi.useFakeTimers({ toFake: ['setInterval'] });
  await render(<LoadingBackgroundCarousel slides={slides} interval={400} />);
  const layer = document.images[0]?.parentElement?.parentElement as Element;
  await expect.poll(() => getComputedStyle(layer).opacity).toBe('1');
  vi.advanceTimersByTime(400);
  await expect.poll(() => layer.nextElementSibling).not.toBeNull();
  for (const fade of layer.getAnimations()) fade.finish();
  expect(getComputedStyle(layer).opacity).toBe('1');
});
