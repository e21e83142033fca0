import type { RarityType } from '#shared/models/rarity-type.ts';

export type WheelCurrency = 'chips' | 'reals' | 'velnocoins';
export type WheelRewardType = WheelCurrency | 'item' | 'vehicle' | 'skin';

export const isCurrency = (type: WheelRewardType): type is WheelCurrency =>
  type === 'chips' || type === 'reals' || type === 'velnocoins';

export interface WheelItemEntity {
  /** Sector n stands n × 30° clockwise from the top. */
  readonly sectorId: number;
  readonly rewardType: WheelRewardType;
  /** The game object, where the prize is one. */
  readonly rewardId: number;
  readonly rewardAmount: number;
  readonly title: string;
  readonly rarity: RarityType;
  /** For the wheel. */
  readonly iconUrl?: string;
  /** For the reveal. */
  readonly imageUrl?: string;
}

export interface WheelStateEntity {
  /** The seconds count from here. */
  readonly toldAt: Date;
  readonly freeSpins: number;
  readonly paidSpinPrice: number;
  readonly nextFreeSpinSeconds: number;
  readonly vipFreeSpinAvailable: boolean;
  readonly vipNextFreeSpinSeconds: number;
  readonly isAvailable: boolean;
}

export interface WheelInfoEntity {
  readonly rewards: readonly { name: string; chance: string }[];
}
