/** What the three bars are called for those who can't see them. */
export const statNames = { hp: 'HP', armour: 'Armour', satiety: 'Satiety' };

export type Stat = keyof typeof statNames;

/** How much of a bar is filled, from 0 to 1. */
export const shareOf = (value: number) => Math.min(Math.max(value / 100, 0), 1);
