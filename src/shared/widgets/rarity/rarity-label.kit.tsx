/*
 * Shows the labels of five rarities, one after the other.
 */
import { RarityLabel } from './rarity-label.tsx';

export const Rarities = () =>
  (['common', 'uncommon', 'rare', 'epic', 'legendary'] as const).map((rarity) => (
    <RarityLabel key={rarity} rarity={rarity} />
  ));
