/*
 * Turns lists of rewards, days and rating rows into compact strings for analytics. Three of the
 * four writers go through one shortening step, which drops items from the end until every text is
 * short enough; the list of reward types needs no such step.
 */
import type {
  AnalyticsHalloweenAdventDayType,
  AnalyticsHalloweenRewardType,
} from '#core/analytics/analytics-parameters.ts';
import { Loggable } from '#core/log/loggable.ts';
import {
  type GameReward,
  type GameRewardType,
  gameRewardCodes,
} from '#game/core/rewards/game-reward.ts';

const maxLength = 100;

const rewardTypes: Record<GameRewardType, AnalyticsHalloweenRewardType> = {
  item: 'item',
  storageCase: 'item',
  skin: 'skin',
  vehicle: 'vehicle',
  vip: 'vip',
  balance: 'currency',
  casinoChips: 'currency',
  dust: 'currency',
  reals: 'currency',
  velnoCoins: 'currency',
  velnoGem: 'currency',
};

class Formatter extends Loggable {
  rewards(rewards: readonly GameReward[]): string {
    return this.#json(rewards.map(({ type, id, amount }) => [gameRewardCodes[type], id, amount]));
  }

  /**
   * Several types share a label, so the Set removes repeats, keeping the order of first
   * appearance: balance, skin, dust gives currency,skin. All five labels together take 30
   * characters.
   */
  rewardTypes(rewards: readonly GameReward[]): string {
    return [...new Set(rewards.map(({ type }) => rewardTypes[type]))].join();
  }

  /**
   * Both texts are cut together, so the nth kind still belongs to the nth number.
   */
  adventDays(days: readonly { kind: AnalyticsHalloweenAdventDayType; number: number }[]) {
    return this.#fit(days, (kept) => ({
      kinds: kept.map(({ kind }) => kind).join(),
      numbers: kept.map(({ number }) => number).join(),
    }));
  }

  top(rows: readonly { place: number; score: number }[]): string {
    return this.#json(rows.map(({ place, score }) => [place, score]));
  }

  #json(items: readonly unknown[]): string {
    return this.#fit(items, (kept) => ({ text: JSON.stringify(kept) })).text;
  }

  /** The texts of as many leading items as keep each of them within the limit. */
  #fit<T, R extends Record<string, string>>(items: readonly T[], write: (kept: T[]) => R): R {
    const kept = [...items];
    // Ends at the latest with an empty list, whose texts are at most two characters long.
    while (Object.values(write(kept)).some(({ length }) => length > maxLength)) kept.pop();
    if (kept.length < items.length) {
      this.logWarning(`Analytics param truncated: kept ${kept.length} of ${items.length} items`);
    }
    return write(kept);
  }
}

/** Lists as the short texts that an analytics parameter can hold. */
export const HalloweenAnalytics = new Formatter();
