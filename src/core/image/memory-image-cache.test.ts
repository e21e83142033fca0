/*
 * Fills the memory cache with small drawn pictures and asks, by fetching their addresses, which of
 * them are still alive. The budget test trims by count and by bytes; the other evicts a picture
 * that is still held.
 */
import { expect, test } from 'vitest';
import { drawPicture } from '#test/pictures.ts';
import { DecodedImage } from './decoded-image.ts';
import { MemoryImageCache } from './memory-image-cache.ts';

const load = async () => DecodedImage.of(await drawPicture(10, 10));
const isAlive = (url: string) => fetch(url).then(Boolean, () => false);

test.each([
  { entries: 3, bytes: 9999 },
  { entries: 99, bytes: 1200 },
])('within %j the longest unused picture is released, never a shown one', async (budget) => {
  const cache = new MemoryImageCache(budget);
  const urls = new Map<string, string>();
  // The second hold of `again` moves it behind `once`, so when `last` exceeds the budget, `once`
  // is the first entry without a viewer and goes.
  for (const path of ['shown', 'again', 'once', 'again', 'last']) {
    const hold = cache.hold(path, 96, load);
    urls.set(path, await hold.loaded);
    if (path !== 'shown') hold.release();
  }
  expect(await Promise.all([...urls.values()].map(isAlive))).toEqual([true, true, false, true]);
  expect([cache.status('again', 96), cache.status('again', 128)]).toEqual(['warm', 'absent']);
});

test('a changed picture leaves at once, and is released with its last viewer', async () => {
  const cache = new MemoryImageCache({ entries: 9, bytes: 9999 });
  const hold = cache.hold('a', 96, load);
  const url = await hold.loaded;
  cache.evict('a');
  expect([cache.status('a', 96), cache.byteSize, await isAlive(url)]).toEqual(['absent', 0, true]);
  hold.release();
  expect(await isAlive(url)).toBe(false);
});
