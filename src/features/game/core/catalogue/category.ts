import * as v from 'valibot';
import { productImageSchema } from '#shared/models/product-values.ts';
import { type ProductEntityNew, productSchema } from './product.ts';

/** The categories that have a page of their own kind, and that a link can name. */
export const knownCategories = [
  'offers',
  'currencies',
  'cases',
  'vip',
  'skins_accessories',
  'transport',
  'weapons',
  'services',
] as const;

export type CategoryType = (typeof knownCategories)[number] | 'other';

export const categoryTypeOf = (code: string): CategoryType =>
  knownCategories.find((type) => type === code.toLowerCase()) ?? 'other';

/** The codes of the subcategories that the application leads to by itself; their case counts. */
export type SubcategoryType = 'vc' | 'rs' | 'Car_Economy' | 'Car_Mid' | 'Car_High' | 'Car_Premium';

/** Among skins and accessories, only the code tells which of the two a subcategory holds. */
export const holdsSkins = (subcategory = ''): boolean => /skins/i.test(subcategory);

const fields = v.object({
  code: v.string(),
  title: v.nullish(v.string()),
  iconImage: v.nullish(productImageSchema),
  selectedIconImage: v.nullish(productImageSchema),
  backgroundImage: v.nullish(productImageSchema),
  items: v.nullish(v.array(productSchema), () => []),
  hasNewBadge: v.nullish(v.boolean()),
});

/** A category or a subcategory. */
export interface ShopCategoryEntity extends v.InferOutput<typeof fields> {
  subcategories?: ShopCategoryEntity[] | null;
}

export const shopCategorySchema: v.GenericSchema<unknown, ShopCategoryEntity> = v.object({
  ...fields.entries,
  subcategories: v.nullish(v.array(v.lazy(() => shopCategorySchema))),
});

/** The category itself, then its subcategories. */
export const withSubcategories = (category: ShopCategoryEntity): ShopCategoryEntity[] => [
  category,
  ...(category.subcategories ?? []),
];

export const allProductsOf = (category: ShopCategoryEntity): ProductEntityNew[] =>
  withSubcategories(category).flatMap(({ items }) => items);

export const hasNewContent = ({ items, subcategories }: ShopCategoryEntity): boolean =>
  items.some((item) => item.hasNewBadge) || (subcategories?.some(computedHasNewBadge) ?? false);

export const computedHasNewBadge = (category: ShopCategoryEntity): boolean =>
  category.hasNewBadge === true || hasNewContent(category);
