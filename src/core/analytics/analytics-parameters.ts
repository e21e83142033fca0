// The fixed texts that events carry as parameter values.

export const AnalyticsCasesTabExit = { back: 'back', shop: 'shop', storage: 'storage' } as const;
/**
 * This is the union of the values, not of the keys: `as const` keeps each text literal, and
 * indexing the object's type by its own keys gives 'back' | 'shop' | 'storage'. A text added to
 * the object joins the type by itself, and the pairs below work the same way.
 */
export type AnalyticsCasesTabExit =
  (typeof AnalyticsCasesTabExit)[keyof typeof AnalyticsCasesTabExit];

/**
 * Keys and texts differ in form: `rewards` gives 'Rewards' but `dailyTasks` gives 'daily tasks',
 * so a text can't be worked out from its key.
 */
export const AnalyticsVelnoPassTab = {
  rewards: 'Rewards',
  dailyTasks: 'daily tasks',
  weeklyTasks: 'weekly tasks',
} as const;
export type AnalyticsVelnoPassTab =
  (typeof AnalyticsVelnoPassTab)[keyof typeof AnalyticsVelnoPassTab];

/**
 * The type admits 'VIP' and rejects 'vip', unlike the reward type further down, which has it in
 * small letters.
 */
export const AnalyticsWheelSpinType = { yes: 'yes', no: 'no', vip: 'VIP' } as const;
export type AnalyticsWheelSpinType =
  (typeof AnalyticsWheelSpinType)[keyof typeof AnalyticsWheelSpinType];

export const AnalyticsFtubScreen = {
  choiceLocked: 'FirstBonusChoiceLocked',
  availableChoice: 'FirstBonusAvailableChoice',
} as const;
export type AnalyticsFtubScreen = (typeof AnalyticsFtubScreen)[keyof typeof AnalyticsFtubScreen];

/**
 * The type takes 'new' and 'existing'; the key `newPlayer` is not itself a valid value.
 */
export const AnalyticsFtueUserType = { newPlayer: 'new', existing: 'existing' } as const;
export type AnalyticsFtueUserType =
  (typeof AnalyticsFtueUserType)[keyof typeof AnalyticsFtueUserType];

export const AnalyticsHalloweenTab = {
  event: 'Halloween',
  rating: 'Hall-o-Rating',
  anomalies: 'Freaking Anomalies',
  witchingHours: 'Velno Witching Hours',
  familyWars: 'Family Wars',
  darkDuel: 'Dark Duel',
  hellRace: 'Hell Race',
  night: 'Halloween Night',
  advent: 'Spooky Advent',
} as const;
export type AnalyticsHalloweenTab =
  (typeof AnalyticsHalloweenTab)[keyof typeof AnalyticsHalloweenTab];

export const AnalyticsHalloweenAdventDayType = { regular: 'regular', holiday: 'holiday' } as const;
export type AnalyticsHalloweenAdventDayType =
  (typeof AnalyticsHalloweenAdventDayType)[keyof typeof AnalyticsHalloweenAdventDayType];

export const AnalyticsHalloweenRewardType = {
  currency: 'currency',
  item: 'item',
  skin: 'skin',
  vehicle: 'vehicle',
  vip: 'vip',
} as const;
export type AnalyticsHalloweenRewardType =
  (typeof AnalyticsHalloweenRewardType)[keyof typeof AnalyticsHalloweenRewardType];
