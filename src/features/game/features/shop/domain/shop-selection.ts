/*
 * Turns a wish for a place in the catalogue, such as a category code, a price tier or a vehicle's
 * id, into a selection that exists there, with the background that belongs to it. The functions
 * keep no state and return codes as the catalogue spells them. resolveSelection falls back step by
 * step until it has a place, while transportSelection gives undefined when no shelf holds the
 * vehicle, so its caller can stay where it is.
 */
import {
  allProductsOf,
  categoryTypeOf,
  type ShopCategoryEntity,
  type SubcategoryType,
  withSubcategories,
} from '#game/core/catalogue/category.ts';
import type { ShopEntity, SpendingTier } from '#game/core/catalogue/shop.ts';

export interface ShopNavigationSelectionEntity {
  /** Empty in a catalogue without categories. */
  readonly categoryCode: string;
  /** Empty when no subcategory is selected. */
  readonly subCategoryCode: string;
  readonly backgroundImageUrl: string | undefined;
}

const defaultBackground = 'assets/images/shop/shop_background_default.webp';

/**
 * Two tiers share each price band; a player without a tier gets Car_Economy in resolveSelection.
 */
const transportByTier: Record<SpendingTier, SubcategoryType> = {
  minnow: 'Car_Mid',
  grand_minnow: 'Car_Mid',
  dolphin: 'Car_High',
  grand_dolphin: 'Car_High',
  whale: 'Car_Premium',
  grand_whale: 'Car_Premium',
};

/** A category, a subcategory and a product in one text. */
export const ShopSelectionCode = {
  // An empty subcategory keeps its position in front of a product: services with product p1 gives
  // services//p1, which decodes to no subcategory and p1.
  encode: (category: string, sub = '', product = ''): string =>
    product ? `${category}/${sub}/${product}` : sub ? `${category}/${sub}` : category,

  decode(code: string) {
    // The codes themselves must not contain a slash, since only the first three parts are read.
    const [category = '', sub, product] = code.split('/');
    return { category, sub: sub || undefined, product: product || undefined };
  },
};

export const categoryOfType = (shop: ShopEntity, type: string) =>
  shop.categories.find(({ code }) => categoryTypeOf(code) === type);

const subcategoryOf = (category: ShopCategoryEntity, code: string | undefined) =>
  category.subcategories?.find((sub) => sub.code === code);

/** Behind whatever has no picture of its own; an empty one means none. */
export const backgroundOf = ({ backgroundImage }: ShopEntity): string | undefined =>
  (backgroundImage?.url ?? defaultBackground) || undefined;

/** What is asked for as far as the catalogue has it, else the first or the player's price band. */
export function resolveSelection(
  shop: ShopEntity,
  tier: SpendingTier | null | undefined,
  categoryCode?: string,
  subCategoryCode?: string,
): ShopNavigationSelectionEntity {
  // The comparison is exact, and an unknown or missing code leads to the first category. Loosely
  // spelled input has to be matched by type beforehand, as categoryOfType does.
  const category = shop.categories.find(({ code }) => code === categoryCode) ?? shop.categories[0];
  if (!category) {
    // Only a missing address brings the default picture here; a blank one means no picture.
    const url = shop.backgroundImage?.url ?? 'assets/images/store_background.webp';
    return {
      categoryCode: '',
      subCategoryCode: '',
      backgroundImageUrl: url.trim() ? url : undefined,
    };
  }
  // Comes after the subcategory that was asked for and before the first one, and only in a
  // transport category: a dolphin lands on Car_High if it is there.
  const band = tier ? transportByTier[tier] : 'Car_Economy';
  const sub =
    subcategoryOf(category, subCategoryCode) ??
    (categoryTypeOf(category.code) === 'transport' ? subcategoryOf(category, band) : undefined) ??
    category.subcategories?.[0];
  // An empty background address counts as missing, so the choice passes from the subcategory to
  // the category and on to the catalogue.
  return {
    categoryCode: category.code,
    subCategoryCode: sub?.code ?? '',
    backgroundImageUrl:
      sub?.backgroundImage?.url || category.backgroundImage?.url || backgroundOf(shop),
  };
}

/** The first category, or the currencies when that is an empty shelf of offers. */
export function defaultSelection(shop: ShopEntity, tier: SpendingTier | null | undefined) {
  const [first] = shop.categories;
  // An empty first category of another type stays selected. If there are no currencies either, the
  // code is undefined and resolveSelection returns to the first category.
  const isEmpty =
    first && categoryTypeOf(first.code) === 'offers' && allProductsOf(first).length === 0;
  return resolveSelection(
    shop,
    tier,
    isEmpty ? categoryOfType(shop, 'currencies')?.code : undefined,
  );
}

export function currencySelection(
  shop: ShopEntity,
  type: SubcategoryType,
): ShopNavigationSelectionEntity | undefined {
  const category = categoryOfType(shop, 'currencies') ?? shop.categories[0];
  if (!category) return undefined;
  // A type that is not found leaves the subcategory empty instead of moving to the first one.
  const sub = subcategoryOf(category, type);
  return {
    categoryCode: category.code,
    subCategoryCode: sub?.code ?? '',
    backgroundImageUrl: (sub?.backgroundImage ?? category.backgroundImage)?.url,
  };
}

/** Where the vehicle is sold. */
export function transportSelection(
  shop: ShopEntity,
  clientObjectId: number,
): ShopNavigationSelectionEntity | undefined {
  for (const category of shop.categories) {
    if (categoryTypeOf(category.code) !== 'transport') continue;
    const shelf = withSubcategories(category).find(({ items }) =>
      items.some((item) => item.clientObjectId === clientObjectId),
    );
    if (!shelf) continue;
    const background = shelf.backgroundImage ?? category.backgroundImage ?? shop.backgroundImage;
    // The shelf can be the category itself, when the vehicle lies in it directly; then no
    // subcategory is selected.
    return {
      categoryCode: category.code,
      subCategoryCode: shelf === category ? '' : shelf.code,
      backgroundImageUrl: background?.url ?? defaultBackground,
    };
  }
  return undefined;
}
