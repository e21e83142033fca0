/*
 * Holds the state of the rewards flow and works out from it what can be sprayed, what is selected
 * for it and how much dust that gives. Nothing is stored twice: the sums are derived at each call,
 * so the cubit and the buttons come to the same figure. Rewards are addressed by their position in
 * the result.
 */
import type { CaseOpenResultEntity, CaseOpenRewardEntity } from '../../domain/case-entities.ts';

export type CaseRewardFlowPhase = 'transitionIn' | 'opening' | 'revealing' | 'summary' | 'closing';

export interface CaseRewardsState {
  /** Without the rewards that have been sprayed. */
  readonly result: CaseOpenResultEntity;
  readonly phase: CaseRewardFlowPhase;
  readonly revealIndex: number;
  readonly selectedForSpray: ReadonlySet<number>;
  /** Sprayed, and not yet taken out of the result. */
  readonly salvagingIndices: ReadonlySet<number>;
  readonly isProcessing: boolean;
  readonly caseImageUrl?: string | null;
}

/**
 * The price is for one piece: 15 dust for each of 4 pieces makes 60.
 */
export const dustOf = ({ dustPrice, quantity }: CaseOpenRewardEntity) => dustPrice * quantity;

export const artOf = ({ image, icon }: CaseOpenRewardEntity) => (image ?? icon)?.url;

export const sprayableIndices = ({ result }: CaseRewardsState) =>
  result.rewards.flatMap(({ canDust }, index) => (canDust ? [index] : []));

export const hasSprayableRewards = (state: CaseRewardsState) => sprayableIndices(state).length > 0;

/**
 * Needs the first check, since `every` is true of an empty list.
 */
export const allSprayableSelected = (state: CaseRewardsState) =>
  hasSprayableRewards(state) &&
  sprayableIndices(state).every((index) => state.selectedForSpray.has(index));

export interface SprayedReward {
  readonly index: number;
  readonly reward: CaseOpenRewardEntity;
  /** The back end knows a reward only by its entry in the storage. */
  readonly id: string;
}

/**
 * Follows the order of selection and leaves out a reward without a storage entry, so it can be
 * shorter than the selection.
 */
export const rewardsToSpray = ({ result, selectedForSpray }: CaseRewardsState): SprayedReward[] =>
  [...selectedForSpray].flatMap((index) => {
    const reward = result.rewards[index];
    return reward?.storageItemId ? [{ index, reward, id: reward.storageItemId }] : [];
  });

export const totalDustOf = (rewards: readonly SprayedReward[]) =>
  rewards.reduce((sum, { reward }) => sum + dustOf(reward), 0);

export const totalSprayDust = (state: CaseRewardsState) => totalDustOf(rewardsToSpray(state));
