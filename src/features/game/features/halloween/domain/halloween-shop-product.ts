import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { GameReward, type GameRewardDetails } from '#game/core/rewards/game-reward.ts';

export interface HalloweenShopLimit {
  readonly kind: 'event' | 'daily';
  readonly remaining: number;
  readonly total: number;
}

export interface HalloweenShopProduct {
  readonly id: number;
  readonly details: GameRewardDetails;
  /** Of one step. */
  readonly price: number;
  /** Units are sold in whole steps. */
  readonly step: number;
  readonly limit?: HalloweenShopLimit;
}

/** By their codes on the wire. */
const limitKinds = [undefined, 'event', 'daily'] as const;
const int32Max = 2_147_483_647;

/** Id, reward, price, the limit's kind, remainder and total, and perhaps the step. */
const rawProduct = v.pipe(
  v.tuple([
    integer,
    v.unknown(),
    v.pipe(integer, v.minValue(1)),
    integer,
    integer,
    integer,
    v.optional(v.pipe(v.number(), v.minValue(0)), 1),
  ]),
  v.check(
    ([, , , kind, remaining, total]) =>
      kind === 0 || (limitKinds[kind] !== undefined && remaining >= 0 && remaining <= total),
  ),
);

const wholeSteps = (units: number, step: number) => Math.trunc(units / step) * step;

export const HalloweenShopProduct = {
  /** Whatever its reward. */
  isWellFormed: (raw: unknown) => v.safeParse(rawProduct, raw).success,

  tryFromRaw(raw: unknown): HalloweenShopProduct | undefined {
    const parsed = v.safeParse(rawProduct, raw);
    if (!parsed.success) return undefined;
    const [id, rawReward, price, code, remaining, total, step] = parsed.output;
    const reward = GameReward.tryFromRaw(rawReward);
    const kind = limitKinds[code];
    const limit = kind && { kind, remaining, total };
    return reward && { id, details: { reward }, price, limit, step: Math.max(Math.trunc(step), 1) };
  },

  costOf: ({ price, step }: HalloweenShopProduct, quantity: number) =>
    Math.trunc((quantity / step) * price),

  isExhausted: ({ limit, step }: HalloweenShopProduct) =>
    limit !== undefined && limit.remaining < step,

  /** Without a limit, as many as keep cost and granted amount within the client's 32 bits. */
  inputLimit({ limit, price, step, details }: HalloweenShopProduct): number {
    if (limit) return limit.remaining;
    const byAmount = int32Max / Math.max(details.reward.amount, 1);
    return wholeSteps(Math.min(Math.trunc(int32Max / price) * step, byAmount), step);
  },

  maxPurchasable(product: HalloweenShopProduct, balance: number): number {
    const byBalance = Math.trunc(balance / product.price) * product.step;
    return wholeSteps(Math.min(byBalance, HalloweenShopProduct.inputLimit(product)), product.step);
  },

  /** What a typed text stands for: whole steps, and at least one. */
  quantityOf: (text: string, { step }: HalloweenShopProduct) =>
    Math.max(wholeSteps(Number(text) || 0, step), step),
};
