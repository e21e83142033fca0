import {
  categoryTypeOf,
  hasNewContent,
  type ShopCategoryEntity,
} from '#game/core/catalogue/category.ts';
import type { ShopEntity } from '#game/core/catalogue/shop.ts';

/** The same list when no element has changed: grids take a new list for a new catalogue. */
function mapKept<T>(list: T[], change: (element: T) => T): T[] {
  const changed = list.map(change);
  return changed.some((element, index) => element !== list[index]) ? changed : list;
}

/**
 * Takes the badge off a product that was seen, and off every category that has nothing new left.
 * The offers keep theirs while `hasNewOffer`.
 */
export function withBadgesSettled(shop: ShopEntity, hasNewOffer: boolean, seenId?: string) {
  const settle = (category: ShopCategoryEntity): ShopCategoryEntity => {
    const items = mapKept(category.items, (item) =>
      seenId && item.storeItemId === seenId ? { ...item, hasNewBadge: false } : item,
    );
    const subcategories = category.subcategories && mapKept(category.subcategories, settle);
    const isSame = items === category.items && subcategories === category.subcategories;
    const next = isSame ? category : { ...category, items, subcategories };
    const isKept = hasNewOffer && categoryTypeOf(category.code) === 'offers';
    return next.hasNewBadge && !isKept && !hasNewContent(next)
      ? { ...next, hasNewBadge: false }
      : next;
  };
  const categories = mapKept(shop.categories, settle);
  return categories === shop.categories ? shop : { ...shop, categories };
}

/** Offers for newcomers are sold through the store only. */
export const withoutNewbieOffers = (shop: ShopEntity): ShopEntity => ({
  ...shop,
  categories: shop.categories.map((category) =>
    categoryTypeOf(category.code) === 'offers'
      ? { ...category, items: category.items.filter(({ type }) => type !== 'newbie') }
      : category,
  ),
});
