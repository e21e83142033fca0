/** By their ids on the wire, which begin at 1. */
export const halloweenCategories = [
  'event',
  'rating',
  'anomalies',
  'witchingHours',
  'night',
  'advent',
  'familyWars',
  'darkDuel',
  'hellRace',
] as const;

export type HalloweenCategory = (typeof halloweenCategories)[number];

export const HalloweenCategory = {
  fromId: (id: number | undefined): HalloweenCategory | undefined =>
    halloweenCategories[(id ?? 0) - 1],
  /** 0 stands for the event as a whole. */
  idOf: (category: HalloweenCategory | undefined) =>
    category ? halloweenCategories.indexOf(category) + 1 : 0,
};

/** By their codes on the wire. */
export const categoryStatuses = ['hidden', 'upcoming', 'active', 'finished'] as const;

export type HalloweenCategoryStatus = (typeof categoryStatuses)[number];

export interface HalloweenCategorySnapshot {
  readonly status: HalloweenCategoryStatus;
  /** When the countdown of the status ends. */
  readonly deadline?: Date;
  /** The level that the player has yet to reach. */
  readonly lockLevel?: number;
  readonly hasBadge: boolean;
}

export type HalloweenSnapshots = Readonly<Record<HalloweenCategory, HalloweenCategorySnapshot>>;
