/*
 * Describes the whole catalogue as the back end sends it and looks things up in it: categories,
 * products, currencies and the way a product is paid. The lookups are pure functions over a parsed
 * shop, and an unknown code gives undefined or an empty list, not an error. Codes of currencies
 * are compared exactly here, except in the top bar, which goes through `currencyCodeOf` and so
 * ignores case.
 */
import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { ProductPurchaseRoute } from '#game/core/purchase/domain/product-purchase-route.ts';
import { productImageSchema } from '#shared/models/product-values.ts';
import { shopCategorySchema, withSubcategories } from './category.ts';
import { currencyCodeOf, shopCurrencySchema } from './currency.ts';
import type { ProductEntityNew } from './product.ts';

export const shopSchema = v.object({
  backgroundImage: v.nullish(productImageSchema),
  currencies: v.array(shopCurrencySchema),
  categories: v.array(shopCategorySchema),
});

/** The whole catalogue. */
export type ShopEntity = v.InferOutput<typeof shopSchema>;

export const shopAccountInfoSchema = v.object({
  uid: v.string(),
  velnoCoins: integer,
  spendingTier: v.nullish(
    v.picklist(['minnow', 'grand_minnow', 'dolphin', 'grand_dolphin', 'whale', 'grand_whale']),
  ),
});
export type ShopAccountInfoEntity = v.InferOutput<typeof shopAccountInfoSchema>;
export type SpendingTier = NonNullable<ShopAccountInfoEntity['spendingTier']>;

/** What the shop, the cases and the storage answer when they are asked for news. */
export const newBadgeSchema = v.object({ hasNewBadge: v.boolean() });

export type ShopSection = 'main' | 'storage' | 'cases';

/**
 * Searches the categories together with their subcategories, so a subcategory's code works as
 * well; the first match counts.
 */
export const getCategoryById = (shop: ShopEntity, code: string | undefined) =>
  shop.categories.flatMap(withSubcategories).find((category) => category.code === code);

/**
 * One shared list, so that repeated misses return the same reference and don't look like a change
 * to code that compares by identity.
 */
const none: readonly ProductEntityNew[] = [];

export function getProducts(
  shop: ShopEntity,
  categoryCode: string,
  subCategoryCode?: string,
): readonly ProductEntityNew[] {
  const category = shop.categories.find(({ code }) => code === categoryCode);
  // Without a subcategory in the question, or in the category, the category's own products are the
  // answer. A category that has subcategories, but not the one asked for, gives the empty list.
  if (!subCategoryCode || !category?.subcategories) return category?.items ?? none;
  return category.subcategories.find(({ code }) => code === subCategoryCode)?.items ?? none;
}

/** Of currencies with the same code the last one counts. */
export const priceTypeOf = (shop: ShopEntity, code: string | undefined) =>
  shop.currencies.findLast((currency) => currency.code === code)?.type;

/**
 * Entries with a missing or blank icon are passed over, so a later duplicate without a picture
 * doesn't hide an earlier one that has it.
 */
export const currencyIconUrlOf = (shop: ShopEntity, code: string | undefined) =>
  shop.currencies.findLast((it) => it.code === code && it.iconImage?.url.trim())?.iconImage?.url;

/** One for each of the game's own currencies. */
export function topBarCurrencies(shop: ShopEntity) {
  // An empty array makes `flatMap` drop the entry: foreign currencies go, and so does one of the
  // game's codes that is marked as fiat.
  const own = shop.currencies.flatMap((currency) => {
    const currencyCode = currencyCodeOf(currency.code);
    return currencyCode && currency.type !== 'fiat' ? { ...currency, currencyCode } : [];
  });
  // Keeps the first entry of each currency. From 'reals', 'rsoft' and 'velno' the second falls
  // out, because 'reals' already stands for 'rsoft'. Comparing by identity works, as both sides
  // come from `own`.
  return own.filter((it) => it === own.find((first) => first.currencyCode === it.currencyCode));
}

/**
 * The first argument says whether there is anything to pay: it is false for a free product and for
 * one without a price.
 */
export const purchaseRouteFor = (shop: ShopEntity, { isFree, price }: ProductEntityNew) =>
  ProductPurchaseRoute.resolve(!isFree && Boolean(price), priceTypeOf(shop, price?.code));
