/*
 * Reads the products of the shop catalogue from JSON and answers the questions that screens ask
 * about one: its special type, options, bonus, sale end and price texts. A product passes the
 * schema first, and the helpers below it take the parsed result. Unknown layout names and absent
 * optional fields are tolerated, while a wrong type in a required field fails the parse of
 * whatever holds the product. Grouping builds on the type lookup, so that variants sold under
 * different codes can share one group.
 */
import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import { StringCaseExtension } from '#core/text/string-case-extension.ts';
import { gameObject } from '#shared/models/game-object.ts';
import {
  amountAsNumber,
  type ProductPriceEntity,
  productAttributesSchema,
  productImageSchema,
  productPriceSchema,
  raritySchema,
} from '#shared/models/product-values.ts';
import { currencyCodeOf } from './currency.ts';

const text = v.nullish(v.string());
const flag = v.nullish(v.boolean());
const optionalInteger = v.nullish(integer);
const image = v.nullish(productImageSchema);

/**
 * The match is exact, and a name outside this list becomes undefined instead of failing the
 * product: 'offer' is kept, 'Offer' is dropped.
 */
const layoutTypes = ['promo', 'offer', 'velno_dawn', 'ftub'] as const;

export const productFields = v.object({
  storeItemId: text,
  code: v.string(),
  type: v.string(),
  title: v.string(),
  description: text,
  descriptionHTML: text,
  price: v.nullish(productPriceSchema),
  priceOld: v.nullish(productPriceSchema),
  isFree: v.nullish(v.boolean(), false),
  discount: optionalInteger,
  productImage: image,
  backgroundImage: image,
  bannerImage: image,
  icon: image,
  badgeImage: image,
  /** The end is in Unix seconds. */
  timeLimited: v.nullish(v.object({ endTime: integer })),
  counterLimited: v.nullish(
    v.object({ text: v.string(), total: optionalInteger, left: optionalInteger }),
  ),
  rarity: raritySchema,
  hasNewBadge: flag,
  multiplier: optionalInteger,
  quantity: optionalInteger,
  quantityOld: optionalInteger,
  /** The game object that the product grants. */
  clientObjectId: optionalInteger,
  bonus: v.nullish(
    v.object({
      /** "none", "multiplier", "percent", "add_number" or "add_days". */
      type: v.string(),
      value: integer,
      itemCode: text,
      itemTitle: text,
      itemImage: image,
    }),
  ),
  billingProducts: v.nullish(
    v.array(
      v.object({
        providerCode: v.string(),
        providerType: text,
        sku: v.string(),
        platform: text,
        region: text,
      }),
    ),
  ),
  attributes: productAttributesSchema,
  options: productAttributesSchema,
  ignoreSlotLimit: flag,
  layoutType: v.nullish(
    v.pipe(
      v.string(),
      v.transform((name) => layoutTypes.find((type) => type === name)),
    ),
  ),
  isAnimated: v.nullish(v.boolean(), false),
});

/**
 * Written by hand because a product can hold products: the type of a schema that refers to itself
 * can't be inferred.
 */
export interface ProductEntityNew extends v.InferOutput<typeof productFields> {
  /** What a bundle holds. */
  items?: ProductEntityNew[] | null;
}

export type ProductBonusEntity = NonNullable<ProductEntityNew['bonus']>;
export type BillingProduct = NonNullable<ProductEntityNew['billingProducts']>[number];

/**
 * `v.lazy` puts off reading `productSchema` until a parse runs, when the constant has its value; a
 * direct reference here would fail while the module loads. A faulty part inside `items` fails the
 * product around it too.
 */
export const productSchema: v.GenericSchema<unknown, ProductEntityNew> = gameObject({
  ...productFields.entries,
  items: v.nullish(v.array(v.lazy(() => productSchema))),
});

const productTypeCodes = {
  additionalBusinessSlot: 'additional_business_slot',
  additionalCarSlot: 'additional_car_slot',
  changeGameGender: 'change_game_gender',
  changeFamilyName: 'change_family_name',
  changeGameNickname: 'change_game_nickname',
  uniqueSimCardNumber: 'unique_sim_card_number',
} as const;

/** The services that need more than a payment. */
export type ProductType = keyof typeof productTypeCodes | 'unknown';

/**
 * SIM numbers are matched by prefix, since their codes carry a suffix, and the other services by
 * their exact code. So 'unique_sim_card_number_3' gives 'uniqueSimCardNumber', but
 * 'change_game_gender_2' gives 'unknown'.
 */
export function productTypeOf({ code }: Pick<ProductEntityNew, 'code'>): ProductType {
  if (code.startsWith(productTypeCodes.uniqueSimCardNumber)) return 'uniqueSimCardNumber';
  const types = Object.keys(productTypeCodes) as (keyof typeof productTypeCodes)[];
  return types.find((type) => productTypeCodes[type] === code) ?? 'unknown';
}

/** How analytics and lists tell products apart. */
export const productIdOf = (product: ProductEntityNew) => product.storeItemId ?? product.code;

/**
 * The first option of that name counts, and the name must match in case.
 */
export const getOption = (product: Pick<ProductEntityNew, 'options'>, name: string) =>
  product.options.find((option) => option.name === name)?.value;

export const vipDurationHours = (product: Pick<ProductEntityNew, 'options'>) =>
  parseInteger(getOption(product, 'duration_hours') ?? '');

/** The end of a sale in milliseconds, as long as it lies ahead. */
export function saleEndOf({ timeLimited }: ProductEntityNew): number | undefined {
  // Seconds become milliseconds to compare with `Date.now()`: 1700000000 turns into 1700000000000.
  // A product without a limit counts as ending at 0, which is long past, so it gives undefined
  // like a sale that is over.
  const end = (timeLimited?.endTime ?? 0) * 1000;
  return end > Date.now() ? end : undefined;
}

/**
 * Null, undefined and the type "none" all become undefined, so callers need one check.
 */
export const bonusOf = ({ bonus }: ProductEntityNew): ProductBonusEntity | undefined =>
  bonus && bonus.type !== 'none' ? bonus : undefined;

/**
 * The game's own currencies lose their decimals and show no code, whatever the case of the code:
 * '1500.00' in 'VELNO' reads '1500', while in 'EUR' it reads '1500.00 EUR'.
 */
export const priceTextOf = ({ code, amount }: ProductPriceEntity): string =>
  currencyCodeOf(code) ? StringCaseExtension.removeDecimalPart(amount) : `${amount} ${code}`;

export const priceString = ({ price }: ProductEntityNew): string =>
  price ? priceTextOf(price) : '';

export const priceOldString = ({ priceOld }: ProductEntityNew): string | undefined =>
  priceOld ? priceTextOf(priceOld) : undefined;

/** The variants of each product, cheapest first; the first one stands for its group. */
export function groupByCode(products: readonly ProductEntityNew[]): ProductEntityNew[][] {
  // A Map keeps the order of insertion, so the groups stand in the order in which their first
  // product came.
  const groups = new Map<string, ProductEntityNew[]>();
  for (const product of products) {
    const type = productTypeOf(product);
    // For a SIM number this is the bare prefix, which brings all its variants together; for the
    // other types it equals the product's own code.
    const key = type === 'unknown' ? product.code : productTypeCodes[type];
    groups.set(key, [...(groups.get(key) ?? []), product]);
  }
  // Sorting in place touches only the arrays built above, never the caller's list. Amounts are
  // compared as numbers, because as text '1000' would come before '200'. Equal prices keep their
  // order.
  return [...groups.values()].map((group) =>
    group.sort((a, b) => amountAsNumber(a.price) - amountAsNumber(b.price)),
  );
}
