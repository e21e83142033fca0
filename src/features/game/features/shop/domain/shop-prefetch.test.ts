/*
 * Checks the order, size and sides of the batches that prefetching asks for, with a fake loader
 * that writes each batch down instead of loading it.
 */
import * as v from 'valibot';
import { expect, test } from 'vitest';
import { shopSchema } from '#game/core/catalogue/shop.ts';
import { prefetchShopPictures } from './shop-prefetch.ts';

const category = (code: string, count: number) => ({
  code,
  iconImage: { url: 'icon' },
  items: Array.from({ length: count }, (_, index) => ({
    code,
    type: code,
    title: code,
    productImage: { url: `${code}${index}` },
  })),
});

test('icons come first, then the open category, eight at a time, for as long as they are wanted', async () => {
  const shop = v.parse(shopSchema, {
    currencies: [{ code: 'velno', type: 'other', iconImage: { url: 'coin' } }],
    categories: [category('offers', 3), category('weapons', 1), category('transport', 10)],
  });
  const batches: string[] = [];
  const loader = {
    deviceCap: 1280,
    // One bucket for all sides, so the currency sides 80 and 64 merge into one wave at the first
    // of them, which the cap turns into 40.
    bucketForLongestSide: () => 64,
    async prefetch(urls: Iterable<unknown>, side: number) {
      batches.push(`${[...urls].length} from ${[...urls][0]} at ${side}`);
    },
  };
  // The seventh batch is the last one wanted, so the preview of the weapons, due next, is cut off.
  await prefetchShopPictures(loader, shop, 'transport', () => batches.length < 7);
  expect(batches).toEqual([
    '1 from icon at 28',
    '1 from coin at 40',
    '8 from transport0 at 148',
    '2 from transport8 at 148',
    '8 from transport0 at 772',
    '2 from transport8 at 772',
    '1 from weapons0 at 148',
  ]);
});
