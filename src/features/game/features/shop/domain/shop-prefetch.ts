/*
 * Builds an ordered list of waves, each a set of pictures at one side length, and then loads them
 * in small batches, one after another. Icons and badges lead, followed by the tiles and previews
 * of the previewed categories, with the selected category in front. Sides stay in canvas pixels
 * until the loader is asked, and are then scaled to the device. The caller can stop the run before
 * each batch.
 */
import type { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { canvasWidth } from '#core/image/image-size-util.ts';
import { allProductsOf, categoryTypeOf } from '#game/core/catalogue/category.ts';
import type { ShopEntity } from '#game/core/catalogue/shop.ts';
import type { ProductImageEntity } from '#shared/models/product-values.ts';
import { isPreviewed, previewImageOf, productPictureSides } from './previewed-category.ts';

type Image = ProductImageEntity | null | undefined;
type Wave = readonly [side: number, images: readonly Image[]];

const batchSize = 8;
const longestPause = 500;

/** Brings the catalogue's pictures to the disk: icons first, then the open category, then the rest. */
export async function prefetchShopPictures(
  loader: Pick<ImageLoadInteractor, 'deviceCap' | 'bucketForLongestSide' | 'prefetch'>,
  { categories, currencies }: ShopEntity,
  selectedCode: string,
  isWanted: () => boolean,
): Promise<void> {
  // Rounds up, so that a picture does not come out smaller than its place. The test's cap of 1280
  // turns a side of 296 into 148.
  const pixels = (side: number) => Math.ceil((side * loader.deviceCap) / canvasWidth);

  /** Sides that come out as the same file make one wave. */
  function byBucket(entries: readonly Wave[]): Wave[] {
    const waves = new Map<number, [number, Image[]]>();
    for (const [side, images] of entries) {
      // An entry without an address must not decide the side of a wave that others join later.
      if (!images.some((image) => image?.url)) continue;
      const bucket = loader.bucketForLongestSide(pixels(side));
      // The first side to reach a bucket stands for the whole wave; later ones only add their
      // pictures.
      const wave = waves.get(bucket) ?? [side, []];
      wave[1].push(...images);
      waves.set(bucket, wave);
    }
    return [...waves.values()];
  }

  const atSides = (sides: number[], images: Image[]) =>
    byBucket(images.flatMap((image) => (image ? sides.map((side): Wave => [side, [image]]) : [])));
  const iconsOf = (it: (typeof categories)[number]) => [it.iconImage, it.selectedIconImage];
  const subcategories = categories.flatMap((category) => category.subcategories ?? []);
  const waves: Wave[] = [
    [56, categories.flatMap(iconsOf)],
    ...byBucket([
      ...subcategories.map((sub): Wave => [typeof sub.title === 'string' ? 40 : 80, iconsOf(sub)]),
      ...subcategories.map((sub): Wave => [96, iconsOf(sub)]),
    ]),
    ...atSides(
      [80, 64],
      currencies.map((currency) => currency.iconImage),
    ),
    ...atSides(
      [72, 40],
      categories.flatMap(allProductsOf).map((product) => product.badgeImage),
    ),
  ];
  const isSelected = (category: { code: string }) => Number(category.code === selectedCode);
  // The sort is stable and works on a copy: the selected category moves to the front, the others
  // keep the catalogue's order.
  for (const category of categories.toSorted((a, b) => isSelected(b) - isSelected(a))) {
    const type = categoryTypeOf(category.code);
    if (!isPreviewed(type)) continue;
    const products = allProductsOf(category);
    const { card, preview } = productPictureSides[type];
    waves.push([card, products.map((product) => product.productImage)]);
    waves.push([preview, products.map((product) => previewImageOf(product, type))]);
  }

  for (const [side, images] of waves) {
    // Drops missing addresses and duplicates, so a wave asks for a picture once.
    const urls = [...new Set(images.flatMap((image) => image?.url || []))];
    for (let start = 0; start < urls.length; start += batchSize) {
      if (!isWanted()) return;
      const begun = performance.now();
      await loader.prefetch(urls.slice(start, start + batchSize), pixels(side), 'low');
      // The game has begun: half of the time the processor is its own.
      const pause = Math.min(performance.now() - begun, longestPause);
      // A batch that took 120 ms is followed by 120 ms of rest, one that took 2 seconds by only
      // 500 ms.
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}
