/*
 * Describes the game object fields the wheel reads; each may be missing or null, so readers need a
 * fallback.
 */
import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { gameObject } from '#shared/models/game-object.ts';

const image = v.nullish(v.object({ url: v.nullish(v.string()) }));

export const gameObjectDto = gameObject({
  clientObjectId: v.nullish(integer),
  rarity: v.nullish(v.string()),
  productImage: image,
  icon: image,
});

export type GameObjectDto = v.InferOutput<typeof gameObjectDto>;
