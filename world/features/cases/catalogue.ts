/*
 * Builds the list of cases on sale, each with its prizes, their chances and a readable table of
 * odds. Each entry of `cases` gives a code, a title, its contents and its terms to `caseOf`, which
 * turns product codes into prizes and works out the chances from their weights. The list is made
 * afresh at each call, so the dates of the event case count from that moment.
 */
import { imageOf } from '../pictures/back-end.ts';
import { type Prize, prize, reals } from './prizes.ts';

/**
 * The order here is the order of the groups in the odds text. A prize of a rarity that is not
 * listed would still have its chance, but no line in that text.
 */
const rarityNames = {
  legendary: 'Legendary',
  event: 'Event',
  very_rare: 'Epic',
  rare: 'Rare',
  uncommon: 'Uncommon',
  common: 'Common',
};

interface Terms {
  caseType?: 'special' | 'daily' | 'event';
  price?: { currencyCode: string; amountSingle: number; amountTen: number };
  badges?: { isNew?: boolean; isSale?: boolean; isLimited?: boolean };
  /**
   * The discounts are text that travels with the case; the cost of opening is reckoned from
   * `price` alone.
   */
  discountSingle?: string;
  discountTen?: string;
  startAt?: string;
  endAt?: string;
}

/**
 * A plain string means one unit of that product; a ready `Prize` is for other quantities and for
 * money.
 */
function caseOf(code: string, title: string, contents: (string | Prize)[], terms: Terms) {
  const prizes = contents.map((it) => (typeof it === 'string' ? prize(it) : it));
  const total = prizes.reduce((sum, { weight }) => sum + weight, 0);
  // The chance is the share of the total weight in percent: weight 14 of a total of 112 gives
  // 12.5. Adding a prize thus lowers the chances of all the others in the case.
  const items = prizes.map((it) => ({ ...it, chance: (100 * it.weight) / total }));
  const rates = Object.entries(rarityNames).flatMap(([rarity, name]) => {
    const group = items.filter((it) => it.rarity === rarity);
    const lines = group.map((it) => `${it.title} ×${it.quantity}: ${it.chance.toFixed(2)}%`);
    // An empty array makes `flatMap` drop the rarity, so no heading stands without prizes under
    // it.
    return group.length > 0 ? [[name.toUpperCase(), ...lines].join('\n')] : [];
  });
  const image = imageOf(`cases/${code}`);
  const subtitle = rates.join('\n\n');
  // The terms are spread last, so a field in them would win over one set here.
  return { caseId: `case-${code}`, code, title, subtitle, image, preview: image, items, ...terms };
}

/**
 * The second amount is for ten cases together, not for each: 100 and 900 make ten cost as much as
 * nine.
 */
const gems = (amountSingle: number, amountTen: number) => ({
  price: { currencyCode: 'vg', amountSingle, amountTen },
});
/**
 * Negative days lie in the past, so an event that starts at `inDays(-3)` is already running.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

/** The best prize stands in the middle, where the roulette opens. */
// biome-ignore format: a table
export const cases = () => [
  caseOf('standard', 'Street case', [
    prize('burger', 5), 'backpack', reals(2500, 1, 'common'), prize('medkit', 3), 'fedora', 'guitar', 'supercar',
    'rapper', 'motorbike', 'vip_7', 'headphones', prize('fuel_can', 2), 'sunglasses',
  ], { ...gems(100, 900), discountTen: '10' }),
  caseOf('daily', 'Daily case', [
    prize('energy_drink', 2), 'cap', prize('repair_kit', 2), 'vip_1', 'gold_chain', 'star_glasses', reals(1000, 1, 'common'), 'bat', prize('burger', 3),
  ], { caseType: 'daily' }),
  caseOf('vehicle', 'Garage case', [
    'scooter', 'taxi', 'van', 'pickup', 'coupe', 'supercar', 'muscle', 'suv', 'motorbike', 'sedan', 'hatchback',
  ], { ...gems(240, 2100), discountSingle: '20.00', discountTen: '30.00', badges: { isSale: true } }),
  caseOf('skin', 'Carnival case', [
    'tourist', 'diva', 'captain', 'carnival_mask', 'angel', 'queen', 'rocker', 'racer', 'cowboy', 'star_glasses', 'sunglasses',
  ], { ...gems(150, 1350), caseType: 'event', badges: { isNew: true, isLimited: true }, startAt: inDays(-3), endAt: inDays(11) }),
  caseOf('legendary', 'Kingpin case', [
    reals(50000, 3, 'rare'), 'vip_30', 'rifle', 'crown', 'boss', 'gold_rifle', 'wings', 'coupe', 'gold_chain',
  ], { ...gems(600, 5400), discountSingle: '25', badges: { isSale: true, isLimited: true } }),
  caseOf('special', 'Special case', [
    'hockey_mask', 'vip_30', 'gold_pistol', 'wings', 'cabriolet', 'rocker', 'shotgun',
  ], { caseType: 'special' }),
];
