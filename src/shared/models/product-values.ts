import * as v from 'valibot';
import { parseInteger } from '#core/number/parse-integer.ts';
import { rarityTypeOf } from './rarity-type.ts';

// What the shop, the cases, the storage and the rewards all say of their goods in the same way.

export const productImageSchema = v.object({ url: v.string() });
export type ProductImageEntity = v.InferOutput<typeof productImageSchema>;

/** The amount is a decimal text; a number in its place is refused. */
export const productPriceSchema = v.object({ code: v.string(), amount: v.string() });
export type ProductPriceEntity = v.InferOutput<typeof productPriceSchema>;

export const amountAsInt = ({ amount }: ProductPriceEntity): number => parseInteger(amount) ?? 0;

/** 0 without a price, and for an amount that is no number. */
export const amountAsNumber = (price: ProductPriceEntity | null | undefined): number =>
  Number(price?.amount) || 0;

export const productAttributeSchema = v.object({
  name: v.string(),
  value: v.string(),
  iconImage: v.nullish(productImageSchema),
});
export type ProductAttributeEntity = v.InferOutput<typeof productAttributeSchema>;

/** Whatever is no list counts as an empty one. */
export const productAttributesSchema = v.pipe(
  v.optional(v.unknown(), null),
  v.transform((value): unknown[] => (Array.isArray(value) ? value : [])),
  v.array(productAttributeSchema),
);

export const raritySchema = v.pipe(
  v.nullish(v.string(), ''),
  v.transform((text) => rarityTypeOf(text)),
);
