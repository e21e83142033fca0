/*
 * Builds the flat parameter objects that describe choosing, buying and opening a case, and an
 * opening that failed. Small helpers supply the shared identifying fields and the discount, and
 * the exported functions spread them in. An optional value that is missing spreads as nothing, so
 * its key is left out instead of being sent empty.
 */
import type { CaseEntity, CaseOpenResultEntity } from './case-entities.ts';

// The parameters of the cases' analytics events. Lists go as JSON texts.

const named = ({ caseId, title }: CaseEntity) => ({ case_id: caseId, case_name: title });
const typed = (it: CaseEntity) => ({
  ...named(it),
  ...(it.caseType && { case_type: it.caseType }),
});
/**
 * Gives false for a missing discount, which adds no key when spread.
 */
const sale = (discount: string | null | undefined) =>
  typeof discount === 'string' && { sale: discount };

export function caseChooseParams(chosen: CaseEntity, cases: readonly CaseEntity[]) {
  const { items, startAt, endAt } = chosen;
  // The default turns an undefined chance into null, because JSON.stringify would drop the key
  // otherwise.
  const rewards = items.map(({ code, title, quantity, chance = null }) => ({
    code,
    title,
    quantity,
    chance,
  }));
  // Spread before the case's own badges, so a case with null badges still reports three false
  // flags.
  const noBadges = { isNew: false, isSale: false, isLimited: false };
  return {
    case_name: chosen.title,
    case_id: chosen.caseId,
    case_price: chosen.price?.amountSingle ?? 0,
    ...sale(chosen.discountSingle),
    cases_available: JSON.stringify(
      cases.map(({ caseId, title, badges }) => ({
        id: caseId,
        name: title,
        ...noBadges,
        ...badges,
      })),
    ),
    cases_content: JSON.stringify(items.map(({ rarity }, at) => ({ ...rewards[at], rarity }))),
    ...(items[0] && {
      reward_main: `${items[0].title}:${items[0].quantity}`,
      rewards_all: JSON.stringify(rewards),
    }),
    ...(startAt &&
      endAt && { time_availability: `${startAt.toISOString()} – ${endAt.toISOString()}` }),
  };
}

/**
 * A count of 1 takes the single discount, and any other count takes the discount for ten.
 */
export const casePurchaseParams = (bought: CaseEntity, count: number, cost: number) => ({
  kind: 'purchase',
  ...typed(bought),
  amount: count,
  value: cost,
  distortion_spend: 0,
  ...sale(count === 1 ? bought.discountSingle : bought.discountTen),
});

export const caseOpenParams = (
  opened: CaseEntity,
  count: number,
  { rewards }: CaseOpenResultEntity,
) => ({
  ...typed(opened),
  case_drops: JSON.stringify(
    rewards.map(({ code, title, quantity, rarity }) => ({
      item_id: code,
      item_name: title,
      amount: quantity,
      rarity,
    })),
  ),
  is_guarantee: 0,
  amount: count,
});

export const caseOpenFailParams = (opened: CaseEntity, reason: string) => ({
  ...named(opened),
  is_guarantee: 0,
  reason,
});
