/*
 * Describes the bonus as the back end sends it and derives the entity types from the same schemas,
 * so a changed field changes both the check and the type.
 */
import * as v from 'valibot';
import { integer, maybe } from '#core/json/schemas.ts';
import { gameObject } from '#shared/models/game-object.ts';
import { productImageSchema, raritySchema } from '#shared/models/product-values.ts';

const accessory = gameObject({
  gameObjectId: v.string(),
  clientObjectId: integer,
  title: v.string(),
  /** Where it is worn. */
  attachmentPoint: v.nullish(v.string(), ''),
  image: maybe(productImageSchema),
  rarity: raritySchema,
});

/**
 * An unknown text such as 'soon' becomes 'locked', but a missing status fails the whole parse.
 * Null rewards become an empty list.
 */
export const ftubBonusSchema = v.object({
  /** `locked` until the first purchase of coins. */
  status: v.pipe(v.string(), v.fallback(v.picklist(['locked', 'available', 'claimed']), 'locked')),
  rewards: v.nullish(v.array(accessory), []),
  badges: v.object({ availability: maybe(v.string()), novelty: v.nullish(v.boolean(), false) }),
});

export type FtubAccessoryEntity = v.InferOutput<typeof accessory>;
export type FtubBonusEntity = v.InferOutput<typeof ftubBonusSchema>;
