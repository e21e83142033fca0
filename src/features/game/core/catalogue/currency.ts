import * as v from 'valibot';
import { productImageSchema } from '#shared/models/product-values.ts';

export type PriceType = 'fiat' | 'other';

/** The game's own currencies: premium coins and reals. */
export type CurrencyCode = 'velno' | 'rsoft';

export function currencyCodeOf(code: string | null | undefined): CurrencyCode | undefined {
  const name = code?.toLowerCase();
  if (name === 'velno') return name;
  return name === 'rsoft' || name === 'reals' ? 'rsoft' : undefined;
}

/** The subcategory of the currencies in which each one is sold. */
export const subcategoryByCurrency = { velno: 'vc', rsoft: 'rs' } as const;

/** The heap of each one that is shown to a player who has too little of it. */
export const treasureByCurrency = {
  velno: 'assets/images/shop/velno_coins.webp',
  rsoft: 'assets/images/shop/reals.webp',
};

export const shopCurrencySchema = v.object({
  code: v.string(),
  title: v.nullish(v.string()),
  type: v.pipe(
    v.string(),
    v.transform((type): PriceType => (type === 'fiat' ? type : 'other')),
  ),
  iconImage: v.nullish(productImageSchema),
});
export type ShopCurrencyEntity = v.InferOutput<typeof shopCurrencySchema>;

type Currencies = readonly ShopCurrencyEntity[];

export const titleByCode = (currencies: Currencies, code: string | null | undefined) =>
  currencies.find((it) => it.code.toLowerCase() === code?.toLowerCase())?.title ?? undefined;

export const iconUrlByCode = (currencies: Currencies, code: string | null | undefined) =>
  currencies.find((it) => it.code === code)?.iconImage?.url;

export const byCurrencyCode = (currencies: Currencies, code: CurrencyCode) =>
  currencies.find((it) => currencyCodeOf(it.code) === code);
