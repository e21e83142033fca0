/**
 * Describes the casino wheel as data: twelve sectors whose chances add up to 100, so raising one
 * means lowering another. Sectors for an item, a skin or a vehicle carry an object, which
 * prizeObjects finds by type and id together. The numbers here are not the positions in its
 * contentTypes: a skin is 3 here and 2 there.
 */
export const prizeTypes = { item: 1, reals: 2, skin: 3, vehicle: 4, coins: 5, chips: 8 };

export interface Prize {
  type: keyof typeof prizeTypes;
  amount: number;
  title: string;
  /** In per cent. */
  chance: number;
  /**
   * Absent for chips, reals and coins. Where icon is left out, prizeObjects uses the picture for
   * both images.
   */
  object?: { id: number; rarity: string; picture: string; icon?: string };
}

/** The wheel, clockwise from the top. */
export const prizes: Prize[] = [
  { type: 'chips', amount: 250, title: '250 chips', chance: 22 },
  {
    type: 'item',
    amount: 3,
    title: 'First-aid kit',
    chance: 10,
    object: { id: 7001, rarity: 'uncommon', picture: 'items/medkit' },
  },
  {
    type: 'vehicle',
    amount: 1,
    title: 'Supercar',
    chance: 1,
    object: { id: 411, rarity: 'legendary', picture: 'vehicles/supercar' },
  },
  { type: 'reals', amount: 2500, title: '2 500 R$', chance: 18 },
  {
    type: 'skin',
    amount: 1,
    title: 'Cowboy',
    chance: 3,
    object: { id: 161, rarity: 'very_rare', picture: 'skins/cowboy', icon: 'skins/cowboy_bust' },
  },
  { type: 'chips', amount: 500, title: '500 chips', chance: 13 },
  { type: 'coins', amount: 10, title: '10 Velno Coins', chance: 6 },
  {
    type: 'item',
    amount: 1,
    title: 'Repair kit',
    chance: 11,
    object: { id: 7002, rarity: 'common', picture: 'items/repair_kit' },
  },
  { type: 'reals', amount: 10_000, title: '10 000 R$', chance: 6 },
  {
    type: 'vehicle',
    amount: 1,
    title: 'Scooter',
    chance: 3,
    object: { id: 462, rarity: 'rare', picture: 'vehicles/scooter' },
  },
  { type: 'chips', amount: 1500, title: '1 500 chips', chance: 5 },
  { type: 'coins', amount: 50, title: '50 Velno Coins', chance: 2 },
];
