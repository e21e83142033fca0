import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import { getOption, productFields } from '#game/core/catalogue/product.ts';
import { gameObject } from '#shared/models/game-object.ts';

/** The storage's tabs, in their order. */
export const storageCategories = [
  'all',
  'vip',
  'skins',
  'transport',
  'accessories',
  'other',
] as const;

export type StorageCategory = (typeof storageCategories)[number];

const text = v.nullish(v.string());

const storageItemSchema = gameObject({
  ...v.pick(productFields, [
    'title',
    'description',
    'price',
    'priceOld',
    'isFree',
    'discount',
    'productImage',
    'icon',
    'backgroundImage',
    'badgeImage',
    'timeLimited',
    'counterLimited',
    'rarity',
    'hasNewBadge',
    'multiplier',
    'quantity',
    'clientObjectId',
    'bonus',
    'attributes',
    'options',
    'ignoreSlotLimit',
  ]).entries,
  descriptionHtml: text,
  /** The back end knows a stack by these three; `dustValue` is for one unit. */
  gameObjectId: text,
  serviceId: text,
  dustValue: v.nullish(integer),
  operationId: text,
  category: v.pipe(
    v.nullish(v.string(), ''),
    v.transform((name) => storageCategories.find((it) => it === name.toLowerCase()) ?? 'other'),
  ),
  /** In milliseconds. What is no date never expires. */
  expiresAt: v.pipe(
    v.nullish(v.string(), ''),
    v.transform((iso) => (Number.isNaN(Date.parse(iso)) ? undefined : Date.parse(iso))),
  ),
});

export const storageResponseSchema = v.object({
  items: v.array(storageItemSchema),
  dustBalance: integer,
});

/** A stack of equal goods. */
export type StorageItemEntity = v.InferOutput<typeof storageItemSchema>;
export type StorageResponseEntity = v.InferOutput<typeof storageResponseSchema>;

export const sizeOf = (item: StorageItemEntity) => item.quantity ?? 1;

export const isExpired = ({ expiresAt }: StorageItemEntity) =>
  expiresAt !== undefined && expiresAt < Date.now();

export const vipDurationDays = (item: StorageItemEntity) =>
  parseInteger(getOption(item, 'duration_days') ?? '');

export const isIn = (category: StorageCategory, item: StorageItemEntity) =>
  category === 'all' || category === item.category;

/** How the back end is told which stack is meant: what it lacks is left out. */
export const stackIdOf = ({ gameObjectId, serviceId, dustValue }: StorageItemEntity) => ({
  gameObjectId: gameObjectId ?? undefined,
  serviceId: serviceId ?? undefined,
  dustValue: dustValue ?? undefined,
});
