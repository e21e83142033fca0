/*
 * Checks loosely shaped banner JSON and gives it one of four kinds, with helpers that read a
 * banner while it waits in the queue. A list item comes first, with little more than a code and a
 * priority; the full banner joins it once fetched. The helpers therefore accept both stages. The
 * kind is worked out from layoutType before the variant is chosen, so the rest of the code can
 * branch on it.
 */
import * as v from 'valibot';
import { isJsonObject, type JsonObject } from '#core/json/json-object.ts';
import { integer, maybe } from '#core/json/schemas.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { raritySchema } from '#shared/models/product-values.ts';

export class BannerLoadNonFatalException extends NonFatalException {}

const text = maybe(v.string());
const count = v.nullish(integer, 0);
/**
 * Refuses the empty string, which text lets through. Inside tolerant, an image with an empty url
 * thus becomes no image, while an empty code in a list item fails that item.
 */
const filled = v.pipe(v.string(), v.nonEmpty());
/** What is malformed here is absent; anywhere else it fails the banner. */
const tolerant = <T>(schema: v.GenericSchema<unknown, T>) =>
  v.fallback(v.optional(schema), undefined);

/**
 * A name outside this list turns into undefined in the transform of badge, so an unknown badge is
 * left out and the banner still parses.
 */
const badges = ['last_chance', 'super_sale'] as const;

/**
 * The fields that all four kinds share. endsAt becomes epoch milliseconds: 2030-13-45 passes the
 * regex, but Date.parse makes NaN of it and v.finite refuses that. An availability of left 3 and
 * total 10 becomes the text 3/10.
 */
const common = {
  code: v.string(),
  /** Smaller is shown first. */
  priority: count,
  title: v.nullish(v.string(), ''),
  text,
  image: tolerant(v.object({ url: filled })),
  ctaLabel: text,
  endsAt: maybe(
    v.pipe(v.string(), v.regex(/^\d{4}-\d\d-\d\d/), v.transform(Date.parse), v.finite()),
  ),
  availability: tolerant(
    v.pipe(
      v.object({ left: integer, total: integer }),
      v.transform(({ left, total }) => `${left}/${total}`),
    ),
  ),
  badge: v.pipe(
    text,
    v.transform((name) => badges.find((it) => it === name)),
  ),
  discountPercent: maybe(integer),
  closableAfterSec: maybe(integer),
  /** Goes back to the client with a press of the button. */
  payload: maybe(v.custom<JsonObject>(isJsonObject)),
};

const item = v.object({ imageUrl: text, rarity: raritySchema, quantity: text });

/**
 * A layoutType without an entry here becomes promo. In a Map even a name such as toString finds
 * nothing, where a plain object would give an inherited function.
 */
const kinds = new Map([
  ['offer', 'offer'],
  ['velno_dawn', 'velnoDawn'],
  ['ftub', 'ftub'],
]);

/**
 * The loose object keeps the keys it does not name, since the variant still has to read them. The
 * derived kind is written after the spread, so a kind in the incoming JSON cannot override it.
 */
export const bannerSchema = v.pipe(
  v.looseObject({ layoutType: v.nullish(v.string(), '') }),
  v.transform((json): unknown => ({ ...json, kind: kinds.get(json.layoutType) ?? 'promo' })),
  v.variant('kind', [
    v.object({ ...common, kind: v.literal('promo') }),
    v.object({ ...common, kind: v.literal('offer'), items: v.nullish(v.array(item), []) }),
    v.object({
      ...common,
      kind: v.literal('velnoDawn'),
      totalRewardAmount: count,
      rewardTexts: v.nullish(v.array(v.string()), []),
      purchaseBonusAmount: count,
      isActivated: v.nullish(v.boolean(), false),
    }),
    v.object({ ...common, kind: v.literal('ftub') }),
  ]),
);

export type BannerEntity = v.InferOutput<typeof bannerSchema>;
export type BannerOf<K extends BannerEntity['kind']> = Extract<BannerEntity, { kind: K }>;

export const bannerListItemSchema = v.object({ code: filled, priority: count, imageUrl: text });
export type BannerListItemEntity = v.InferOutput<typeof bannerListItemSchema>;

export interface QueuedBanner extends BannerListItemEntity {
  /** Absent until it is fetched. */
  readonly banner?: BannerEntity;
  /** The client asked for it; otherwise it is of a server entry's list. */
  readonly fromOmp: boolean;
}

/**
 * The pictures to have ready for this entry. Before the fetch that is the list's imageUrl;
 * afterwards the banner's own image counts, with no way back to the list's one, plus the item
 * pictures of an offer.
 */
export function imageUrlsOf({ banner, imageUrl }: QueuedBanner): string[] {
  const items = banner?.kind === 'offer' ? banner.items : [];
  const urls = [banner ? banner.image?.url : imageUrl, ...items.map((it) => it.imageUrl)];
  // An empty or absent url becomes an empty array, which flatMap drops: 'a', undefined, '' gives
  // just 'a'.
  return urls.flatMap((url) => url || []);
}

/**
 * The type stays an empty string until the banner is fetched, because the list item does not tell
 * its kind.
 */
export const analyticsOf = ({ code, banner }: QueuedBanner) => ({
  banner_id: code,
  banner_type: banner?.kind ?? '',
});
