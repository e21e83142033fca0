/*
 * Checks the bar, the download text and the carousel in a real browser, by measured widths,
 * visible text and computed styles. The carousel tests fake `setInterval` alone, so slides turn
 * when the test moves the clock while pictures still load in real time. The clock has to be faked
 * before the render, because a timer set on mount would otherwise be a real one.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { render } from '#kit/render.tsx';
import { drawPicture, servePictures } from '#test/pictures.ts';
import { canvasRect } from '../canvas-rect.ts';
import { LinearProgress } from './linear-progress.tsx';
import { LoadingBackgroundCarousel } from './loading-background-carousel.tsx';
import { LoadingStateWidget } from './loading-state-widget.tsx';

// Values outside 0 to 1 are held to the nearest end: -0.2 gives an empty bar and 1.5 a full one.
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
  // The fill is found as the first child of the progress bar, so another element put before it
  // would be measured instead.
  const fill = page.getByRole('progressbar').element().firstElementChild as Element;
  expect(canvasRect(fill).width).toBeCloseTo(width, 0);
});

test('a download is told in percents and sizes', async () => {
  await render(
    <LoadingStateWidget progress={42} bytesDownloaded={13107200} totalSizeBytes={31457280} />,
  );
  await expect.element(page.getByText('Downloaded 42% (12.50 MB - 30.00 MB)')).toBeVisible();
  // The widget takes percents but the bar tells a fraction: 42 becomes 0.42.
  await expect.element(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '0.42');
});

/** Long: each look of `expect.poll` moves faked time on as well. */
const interval = 60_000;

test('a picture from outside is shown only if it has come before its turn', async () => {
  // `/dead` has no picture here; the request for it is still recorded in `asked`.
  const asked = servePictures({ '/1': await drawPicture(), '/2': await drawPicture() });
  const slides = [
    { url: 'https://cdn.example/1', asset: 'assets/svg/ic_copy.svg' },
    { url: 'https://cdn.example/2', asset: 'assets/svg/ic_bottom.svg' },
    { url: 'https://cdn.example/dead', asset: 'assets/svg/search.svg' },
  ];
  vi.useFakeTimers({ toFake: ['setInterval'] });
  await render(<LoadingBackgroundCarousel slides={slides} interval={interval} />);
  const images = getIt.get(AppImageProviderFactory);
  // Each row holds what is on the screen, the index of the slide after it, and how that one's
  // picture must stand before the turn. The first slide shows its asset, as nothing was fetched
  // before it; `/2` is warm by its turn and is shown itself; `/dead` never comes, so its asset
  // stands in; on the second round `/1` is warm too.
  for (const [shown, next, status] of [
    ['assets/svg/ic_copy.svg', 1, 'warm'],
    ['https://cdn.example/2', 2, 'absent'],
    ['assets/svg/search.svg', 0, 'warm'],
    ['https://cdn.example/1', 1, 'warm'],
  ] as const) {
    await expect.poll(() => document.querySelector(`[data-src="${shown}"]`)).not.toBeNull();
    // The request is awaited before the status, because a picture not yet asked for could be
    // absent as well, and the row for `/dead` would then pass too early.
    await expect.poll(() => asked.map(({ url }) => url)).toContain(slides[next]?.url);
    await expect.poll(() => images.memoryStatus(slides[next]?.url)).toBe(status);
    vi.advanceTimersByTime(interval);
  }
  // Only the next picture is fetched ahead.
  expect(asked.map(({ url }) => new URL(url).pathname)).toEqual(['/2', '/dead', '/1']);
});

test('the old picture stays opaque while the next one fades in', async () => {
  const slides = [{ asset: 'assets/svg/ic_copy.svg' }, { asset: 'assets/svg/search.svg' }];
  vi.useFakeTimers({ toFake: ['setInterval'] });
  await render(<LoadingBackgroundCarousel slides={slides} interval={interval} />);
  // The layer that fades is two levels above the image, so the test depends on this nesting.
  const layer = document.images[0]?.parentElement?.parentElement as Element;
  await expect.poll(() => getComputedStyle(layer).opacity).toBe('1');
  vi.advanceTimersByTime(interval);
  // The new slide comes after the old one in the document; only once it is there has the change
  // begun.
  await expect.poll(() => layer.nextElementSibling).not.toBeNull();
  // Jumps to the end of whatever animation the old layer has. If it faded out, its opacity would
  // now be below 1, and what lies behind would shine through during the change.
  for (const fade of layer.getAnimations()) fade.finish();
  expect(getComputedStyle(layer).opacity).toBe('1');
});
