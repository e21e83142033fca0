const rarities = ['unknown', 'common', 'uncommon', 'rare', 'epic', 'legendary', 'event'] as const;

/** How special a thing is. Its colour is `var(--color-epic-item)`. */
export type RarityType = (typeof rarities)[number];

/** The name that the back end and the game client use. */
export const rarityWireText = (rarity: RarityType): string =>
  rarity === 'epic' ? 'very_rare' : rarity;

export function rarityTypeOf(wireText: string | null | undefined): RarityType {
  const text = wireText?.trim().toLowerCase();
  return rarities.find((rarity) => rarityWireText(rarity) === text) ?? 'unknown';
}
