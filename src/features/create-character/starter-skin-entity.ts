/*
 * Turns one piece of raw content into a starter skin, or into undefined when it does not fit the
 * schema or has no picture.
 */
import * as v from 'valibot';
import { type Gender, genders } from '#core/character/character-entity.ts';
import { integer, maybe } from '#core/json/schemas.ts';
import { gameObject } from '#shared/models/game-object.ts';

export interface StarterSkinEntity {
  readonly id: string;
  /** The skin's number in the game. */
  readonly clientObjectId: number;
  readonly gender: Gender;
  readonly imageUrl: string;
  readonly iconUrl?: string;
}

const picture = maybe(v.object({ url: maybe(v.string()) }));
const dto = gameObject({
  id: v.pipe(v.string(), v.nonEmpty()),
  clientObjectId: integer,
  gender: v.picklist(genders),
  productImage: picture,
  icon: picture,
});

/** Nothing for a skin that can't be offered. */
export function readStarterSkin(json: unknown): StarterSkinEntity | undefined {
  // safeParse reports a mismatch instead of throwing, so one bad entry does not spoil the list.
  const { success, output } = v.safeParse(dto, json);
  if (!success) return undefined;
  const { productImage, icon, ...skin } = output;
  // With `||` an empty address counts as missing too, and the icon then serves as both pictures.
  const imageUrl = productImage?.url || icon?.url;
  return imageUrl ? { ...skin, imageUrl, iconUrl: icon?.url || undefined } : undefined;
}
