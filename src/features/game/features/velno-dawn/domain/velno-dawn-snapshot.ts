import { NonFatalException } from '#core/log/non-fatal.ts';

export class VelnoDawnLoadNonFatalException extends NonFatalException {}

/** The offer and the player's subscription. Times are in milliseconds since 1970. */
export interface VelnoDawnSnapshotEntity {
  /** `hidden`: no offer for this player. `full`: it runs, and no further one can be bought now. */
  readonly status: 'hidden' | 'inactive' | 'active' | 'full';
  readonly purchasesLeft: number;
  readonly purchasesMax: number;
  readonly totalRewardAmount: number;
  readonly purchaseBonusAmount: number;
  readonly activationAmount: number;
  readonly canBuy: boolean;
  readonly name: string;
  readonly rewardTexts: readonly string[];
  readonly termsText: string;
  readonly storeItemId: string;
  readonly priceText?: string;
  readonly oldPriceText?: string;
  readonly discount?: number;
  readonly badgeText?: string;
  readonly endsAt?: number;
  readonly nextRewardAt?: number;
  readonly unlockAt?: number;
}

export const hiddenSnapshot: VelnoDawnSnapshotEntity = {
  status: 'hidden',
  purchasesLeft: 0,
  purchasesMax: 0,
  totalRewardAmount: 0,
  purchaseBonusAmount: 0,
  activationAmount: 0,
  canBuy: false,
  name: '',
  rewardTexts: [],
  termsText: '',
  storeItemId: '',
};

/** Neither `hidden` nor `full` ever has `canBuy`. */
export const canPurchase = ({ canBuy, purchasesLeft, storeItemId }: VelnoDawnSnapshotEntity) =>
  canBuy && purchasesLeft >= 1 && storeItemId !== '';

export const isActive = ({ status }: VelnoDawnSnapshotEntity) =>
  status === 'active' || status === 'full';

/** A day that has begun by a whole hour counts. */
export function daysRemaining(endsAt: number): number {
  const hours = Math.trunc((endsAt - Date.now()) / 3_600_000);
  return Math.min(Math.max(Math.trunc((hours + 23) / 24), 0), 999);
}

/** The gems that were credited today. */
export interface VelnoDawnPendingRewardEntity {
  readonly rewardAmount: number;
  readonly daysRemaining: number;
  readonly totalDays: number;
  readonly resultingBalance?: number;
}
