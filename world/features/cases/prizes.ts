/*
 * Turns the shop's products and sums of money into prizes, and puts won prizes into a book's
 * storage. Rarity decides both how often a prize drops and how much dust it gives, through one
 * table of odds. The case catalogue builds its contents with `prize` and `reals`; the opening of a
 * case then calls `putInStorage` for whatever is not money.
 */
import { type Book, type Good, grant } from '../ledger/ledger.ts';
import { imageOf } from '../pictures/back-end.ts';
import { catalogue, productsOf } from '../shop/catalogue.ts';
import { storageTabs } from '../shop/wares.ts';

/** By rarity: how often it drops, and the dust that one unit gives. */
const odds: Record<string, [weight: number, dust: number]> = {
  common: [40, 10],
  uncommon: [24, 25],
  rare: [14, 60],
  very_rare: [7, 150],
  event: [4, 250],
  legendary: [3, 400],
};

/**
 * Read once, when the module loads, and searched by each call of `prize`.
 */
const products = catalogue().categories.flatMap(productsOf);

export interface Prize {
  type: string;
  code: string;
  title: string;
  quantity: number;
  rarity: string;
  /**
   * Relative to the other prizes of the same case, not a percentage.
   */
  weight: number;
  canDust: boolean;
  dustPrice: number;
  image: { url: string };
  icon: { url: string };
  zezEdeduvAd?: number;
  options?: { name: string; value: string }[];
  attributes?: unknown;
  description?: unknown;
}

/** A product of the shop, by its code. */
export function prize(code: string, quantity = 1): Prize {
  // When several products share a code, the last one in the catalogue is taken. An unknown code
  // throws, so a mistyped case fails when the list is built.
  const product = products.findLast((it) => it.code === code);
  if (!product) throw new Error(`The shop has no ${code}`);
  const { type, title, productImage: image, zezEdeduvAd, attributes, description } = product;
  const hours = product.options?.find(({ name }) => name === 'duration_hours');
  // A product's own rarity wins; otherwise length decides: 720 hours are 30 days, so 'very_rare',
  // while 168 hours are 7 days and stay 'rare'. Without hours this is NaN, which is not above 7,
  // so 'rare' again.
  const days = Number(hours?.value) / 24;
  const rarity = String(product.rarity ?? (days > 7 ? 'very_rare' : 'rare'));
  // A rarity outside the table weighs 1 and gives no dust.
  const [weight = 1, dustPrice = 0] = odds[rarity] ?? [];
  return {
    ...{ type, code, quantity, rarity, weight, dustPrice, image, zezEdeduvAd, attributes },
    title: hours ? `VIP, ${title}` : title,
    description,
    canDust: true,
    icon: type === 'skin' ? imageOf(`skins/${code}_bust`) : image,
    options: hours && [hours, { name: 'duration_days', value: String(days) }],
  };
}

/** Money goes straight to the balance, and gives no dust. */
export const reals = (quantity: number, pile: number, rarity: string): Prize => ({
  ...{ type: 'reals', code: `reals_${quantity}`, title: 'Reals', quantity, rarity },
  weight: odds[rarity]?.[0] ?? 1,
  canDust: false,
  dustPrice: 0,
  image: imageOf(`currency/cash_${pile}`),
  icon: imageOf(`currency/cash_${pile}`),
});

/**
 * An unknown type lands in the 'other' category. Values in `more` are spread last and replace
 * details of the same name.
 */
export function putInStorage(book: Book, won: Prize, more: Good['details'] = {}): Good {
  const { type, code, title, quantity, image, icon, rarity, dustPrice, options } = won;
  const { zezEdeduvAd, attributes, description } = won;
  return grant(book, {
    place: 'storage',
    code,
    title,
    quantity,
    category: storageTabs[type] ?? 'other',
    details: {
      ...{ productImage: image, icon, rarity, dustValue: dustPrice, options, attributes },
      ...{ zezEdeduvAd, description, hours: options?.[0]?.value, ...more },
    },
  });
}
