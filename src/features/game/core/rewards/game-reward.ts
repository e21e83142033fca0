import * as v from 'valibot';
import { productImageSchema, raritySchema } from '#shared/models/product-values.ts';

/** By the codes of the client and the back end. */
export const gameRewardCodes = {
  item: 0,
  vip: 1,
  reals: 2,
  skin: 3,
  vehicle: 4,
  velnoCoins: 5,
  casinoChips: 8,
  balance: 9,
  storageCase: 10,
  dust: 11,
  velnoGem: 12,
} as const;

export type GameRewardType = keyof typeof gameRewardCodes;

export interface GameReward {
  readonly type: GameRewardType;
  /** Of the game object, or of an event's balance. */
  readonly id: number;
  /** Seconds for VIP. */
  readonly amount: number;
}

const types = Object.keys(gameRewardCodes) as GameRewardType[];
const rawReward = v.tuple([v.number(), v.number(), v.number()]);

export const GameReward = {
  /** From `[type code, id, amount]`. */
  tryFromRaw(raw: unknown): GameReward | undefined {
    if (!v.is(rawReward, raw)) return undefined;
    const type = types.find((type) => gameRewardCodes[type] === Math.trunc(raw[0]));
    return type && { type, id: Math.trunc(raw[1]), amount: Math.trunc(raw[2]) };
  },

  listFromRaw: (raw: readonly unknown[]): GameReward[] =>
    raw.flatMap((reward) => GameReward.tryFromRaw(reward) ?? []),
};

export const gameRewardContentSchema = v.object({
  id: v.pipe(v.nonNullish(v.unknown()), v.transform(String)),
  code: v.nullish(v.string()),
  title: v.string(),
  description: v.nullish(v.string()),
  rarity: raritySchema,
  productImage: v.nullish(productImageSchema),
  icon: v.nullish(productImageSchema),
});

export type GameRewardContent = v.InferOutput<typeof gameRewardContentSchema>;

export interface GameRewardDetails {
  readonly reward: GameReward;
  /** What the back end knows of it. */
  readonly content?: GameRewardContent;
}
