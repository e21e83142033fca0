import type { CategoryType } from '#game/core/catalogue/category.ts';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';

// The categories that show tiles beside a large preview of the selected one.

/** The longest sides, in canvas pixels, at which tiles and previews ask for their pictures. */
export const productPictureSides = {
  transport: { card: 296, preview: 1544 },
  weapons: { card: 296, preview: 1544 },
  skins_accessories: { card: 240, preview: 1340 },
  services: { card: 248, preview: 1688 },
} satisfies Partial<Record<CategoryType, object>>;

export type PreviewedCategory = keyof typeof productPictureSides;

export const isPreviewed = (type: CategoryType): type is PreviewedCategory =>
  type in productPictureSides;

export const hasWideTiles = (type: PreviewedCategory) => type === 'transport' || type === 'weapons';

export const previewImageOf = (product: ProductEntityNew, type: CategoryType) =>
  type === 'services' ? product.backgroundImage : product.productImage;
