import { currencyCodeOf } from '#game/core/catalogue/currency.ts';
import { priceTextOf } from '#game/core/catalogue/product.ts';
import type { ProductPriceEntity } from '#shared/models/product-values.ts';

/** In decimal digits, since three times 1.1 is not 3.3 in binary. */
export function totalAmount(amount: string, quantity: number): string | undefined {
  const [, whole = '', fraction = ''] = /^\s*(\d*)(?:\.(\d*))?\s*$/.exec(amount) ?? [];
  if (!whole && !fraction) return undefined;
  const digits = String(BigInt(whole + fraction) * BigInt(quantity)).padStart(
    fraction.length + 1,
    '0',
  );
  const point = digits.length - fraction.length;
  return `${digits.slice(0, point)}.${digits.slice(point).replace(/0+$/, '') || '0'}`;
}

export function totalPriceText(price: ProductPriceEntity | null | undefined, quantity: number) {
  if (!price) return '';
  const total = quantity > 1 ? totalAmount(price.amount, quantity) : undefined;
  return priceTextOf({ ...price, amount: total ?? price.amount });
}

/** A price in a currency that the game doesn't keep, or doesn't know of, is for the back end to judge. */
export function canAfford(
  price: ProductPriceEntity | null | undefined,
  quantity: number,
  wallet: { velnoCoins: number | undefined; softBalance: number },
): boolean {
  const currency = currencyCodeOf(price?.code);
  if (!price || !currency) return true;
  const balance = currency === 'velno' ? wallet.velnoCoins : wallet.softBalance;
  return balance === undefined || balance >= Number(totalAmount(price.amount, quantity) ?? 0);
}
