/** How a product is paid for: in game currency or not at all, with real money, or in no known way. */
export type ProductPurchaseRoute = 'internal' | 'fiat' | 'unavailable';

export const ProductPurchaseRoute = {
  /** A currency that the shop doesn't know has no price type. */
  resolve(isPurchasable: boolean, priceType?: 'fiat' | 'other' | null): ProductPurchaseRoute {
    if (!isPurchasable) return 'internal';
    if (!priceType) return 'unavailable';
    return priceType === 'fiat' ? 'fiat' : 'internal';
  },
};
