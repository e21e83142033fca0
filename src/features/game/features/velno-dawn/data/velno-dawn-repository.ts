/*
 * Fetches the offer's snapshot and claims its pending daily reward over HTTP. Answers are checked
 * against valibot schemas, and the snapshot is then turned into the flat entity the domain uses,
 * with remaining seconds and days made into points in time. Failed requests are logged and thrown
 * again as non-fatal exceptions that carry the original.
 */
import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { freshAnswer } from '#core/http/request-extras.ts';
import { integer, maybe } from '#core/json/schemas.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import {
  hiddenSnapshot,
  VelnoDawnLoadNonFatalException,
  type VelnoDawnPendingRewardEntity,
  type VelnoDawnSnapshotEntity,
} from '../domain/velno-dawn-snapshot.ts';

class VelnoDawnAcknowledgeNonFatalException extends NonFatalException {}

const count = maybe(integer);
/**
 * An amount of "9.99" with the code "EUR" becomes "9.99 EUR"; the amount stays text and is never
 * rounded.
 */
const price = maybe(
  v.pipe(
    v.object({ code: v.string(), amount: v.string() }),
    v.transform(({ code, amount }) => `${amount} ${code}`),
  ),
);

const snapshotResponse = v.object({
  product: v.object({
    name: v.string(),
    storeItemId: v.string(),
    totalVg: integer,
    purchaseBonusAmount: integer,
    rewardTexts: v.array(v.string()),
    termsText: v.string(),
    price,
    priceOld: price,
    discount: count,
    badgeText: maybe(v.pipe(v.string(), v.trim())),
  }),
  subscription: v.object({
    isActive: v.boolean(),
    daysRemaining: integer,
    secondsUntilDailyReset: integer,
    purchasesLeft: integer,
    purchasesMax: integer,
  }),
  purchaseButton: v.object({ canBuy: v.boolean(), unlockInSec: count }),
  lastActivation: maybe(v.object({ vgAmount: count, totalVgAmount: count })),
});

const claimResponse = v.object({ vgAmount: count, daysRemaining: count, totalDays: count });

/**
 * Throws when a required field is missing or has the wrong type.
 */
function snapshotOf(json: unknown): VelnoDawnSnapshotEntity {
  const response = v.parse(snapshotResponse, json);
  const { totalVg, price, priceOld, ...product } = response.product;
  const { isActive, daysRemaining, secondsUntilDailyReset, ...purchases } = response.subscription;
  const { canBuy, unlockInSec } = response.purchaseButton;
  const last = response.lastActivation;
  // Read once, so that all deadlines count from the same moment on the device's clock.
  const now = Date.now();
  const after = (seconds: number) => now + seconds * 1000;
  // An inactive subscription wins over `canBuy`, which only tells active from full. The activation
  // amount falls back from the total to the plain amount and then to the purchase bonus, and a 0
  // counts as an amount. The current day is added to the days remaining: with 0 left the end is
  // 86,400 seconds away, with 2 left 259,200. An `unlockInSec` of 0 gives the present moment, not
  // undefined.
  return {
    ...product,
    ...purchases,
    canBuy,
    status: !isActive ? 'inactive' : canBuy ? 'active' : 'full',
    totalRewardAmount: totalVg,
    activationAmount: last?.totalVgAmount ?? last?.vgAmount ?? product.purchaseBonusAmount,
    priceText: price,
    oldPriceText: priceOld,
    endsAt: isActive ? after((daysRemaining + 1) * 86_400) : undefined,
    nextRewardAt: isActive ? after(secondsUntilDailyReset) : undefined,
    unlockAt: unlockInSec === undefined ? undefined : after(unlockInSec),
  };
}

export class VelnoDawnRepository extends Loggable {
  protected override readonly logSource = 'velnoDawn';

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly platform: string,
  ) {
    super();
  }

  async getSnapshot(country: string, lang: string): Promise<VelnoDawnSnapshotEntity> {
    const { baseUrl, platform } = this;
    const query = { lang, platform, country };
    try {
      const path = 'api/v1/velno-dawn/';
      const { data } = await this.dio.request({ baseUrl, path, query, extra: freshAnswer });
      return snapshotOf(data);
    } catch (original) {
      // An answer that doesn't fit the schema is no DioException and leaves here unwrapped and
      // unlogged, unlike in `claimNotification`.
      if (!(original instanceof DioException)) throw original;
      // That is how the back end says that this player has no offer.
      if (original.response?.status === 404) return hiddenSnapshot;
      const failure = new VelnoDawnLoadNonFatalException({ original });
      this.logHandle(failure, '[VelnoDawnRepositoryImpl] Snapshot request failed');
      throw failure;
    }
  }

  /** Nothing when no reward is pending today. */
  async claimNotification(): Promise<VelnoDawnPendingRewardEntity | undefined> {
    try {
      const path = 'api/v1/velno-dawn/claim-notification';
      const { data } = await this.dio.request({ method: 'POST', baseUrl: this.baseUrl, path });
      const { vgAmount: rewardAmount, daysRemaining, totalDays } = v.parse(claimResponse, data);
      // All three numbers are needed, and only undefined counts as missing: a reward of 0 is still
      // returned.
      return rewardAmount === undefined || daysRemaining === undefined || totalDays === undefined
        ? undefined
        : { rewardAmount, daysRemaining, totalDays };
    } catch (original) {
      // Covers failed requests and misfitting answers alike, so callers meet one kind of
      // exception.
      const failure = new VelnoDawnAcknowledgeNonFatalException({ original });
      this.logHandle(failure, '[VelnoDawnRepositoryImpl] Claim notification request failed');
      throw failure;
    }
  }
}
