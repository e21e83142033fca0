import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import {
  productAttributesSchema,
  productImageSchema,
  raritySchema,
} from '#shared/models/product-values.ts';

const text = v.nullish(v.string());
const optionalInteger = v.nullish(integer);
const image = v.nullish(productImageSchema);
const badge = v.nullish(v.boolean(), false);
const moment = v.nullish(
  v.pipe(
    v.string(),
    v.transform((iso) => new Date(iso)),
    v.date(),
  ),
);

const reward = {
  code: v.string(),
  title: v.string(),
  quantity: integer,
  canDust: v.boolean(),
  image,
  icon: image,
  rarity: raritySchema,
  options: productAttributesSchema,
};

const caseItemSchema = v.object({
  ...reward,
  type: v.string(),
  weight: v.nullish(v.number()),
  chance: v.nullish(v.number()),
  dustPrice: optionalInteger,
  background: image,
});

const caseSchema = v.object({
  caseId: v.string(),
  /** Names the case in the shop's address. */
  code: v.string(),
  title: v.string(),
  /** The drop rates. */
  subtitle: text,
  descriptionHtml: text,
  icon: image,
  image,
  preview: image,
  backgroundImage: image,
  isActive: v.boolean(),
  displayOrder: integer,
  price: v.nullish(
    v.object({ currencyCode: v.string(), amountSingle: integer, amountTen: integer }),
  ),
  badges: v.nullish(v.object({ isNew: badge, isSale: badge, isLimited: badge })),
  items: v.array(caseItemSchema),
  /** How many the player holds. */
  quantity: v.nullish(integer, 0),
  caseType: v.nullish(v.picklist(['special', 'daily', 'event'])),
  discountSingle: text,
  discountTen: text,
  startAt: moment,
  endAt: moment,
});

export const casesCatalogSchema = v.object({
  specialCaseProgress: v.object({
    currentDust: integer,
    requiredDust: integer,
    /** Paid for with dust, and not yet granted. */
    readyCount: integer,
  }),
  cases: v.array(caseSchema),
});

export const caseOpenResultSchema = v.object({
  operationId: v.string(),
  rewards: v.array(v.object({ ...reward, dustPrice: integer, storageItemId: text })),
});

/** What a case can drop. */
export type CaseItemEntity = v.InferOutput<typeof caseItemSchema>;
export type CaseEntity = v.InferOutput<typeof caseSchema>;
export type CasesCatalogEntity = v.InferOutput<typeof casesCatalogSchema>;
export type SpecialCaseProgressEntity = CasesCatalogEntity['specialCaseProgress'];
export type CaseOpenResultEntity = v.InferOutput<typeof caseOpenResultSchema>;
/** It lies in the storage already; `dustPrice` is for one unit. */
export type CaseOpenRewardEntity = CaseOpenResultEntity['rewards'][number];

/** Such a case is earned, never sold. */
export const isOpenOnly = ({ caseType }: CaseEntity) =>
  caseType === 'special' || caseType === 'daily';

/** "15.5" is "-15%". */
export function discountLabelOf(discount: string | null | undefined): string | undefined {
  const whole = discount?.trim().split('.')[0];
  return whole ? `-${whole}%` : undefined;
}

export const thumbnailOf = ({ preview, image, icon }: CaseEntity) =>
  (preview ?? image ?? icon)?.url;

export const centralIndexOf = (items: readonly unknown[] = []) =>
  Math.max(Math.floor((items.length - 1) / 2), 0);

/** In gems. Held cases are opened first, and the price of ten is only for who holds none. */
export function openingCostOf({ quantity, price }: CaseEntity, count: 1 | 10): number {
  if (count === 10 && quantity < 1) return price?.amountTen ?? 0;
  return (price?.amountSingle ?? 0) * Math.max(count - Math.max(quantity, 0), 0);
}
