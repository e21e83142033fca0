import type { RarityType } from '#shared/models/rarity-type.ts';

/** What is handed over on a screen of its own: a prize of the wheel, or the slots' jackpot. */
export type CasinoRewardEntity =
  | { jackpotChips: number }
  | { title: string; rarity: RarityType; imageUrl?: string; amount: number; isBigWin: boolean };
