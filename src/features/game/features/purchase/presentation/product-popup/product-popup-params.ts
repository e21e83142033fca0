import type { CategoryType } from '#game/core/catalogue/category.ts';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import type { ProductPurchaseRoute } from '#game/core/purchase/domain/product-purchase-route.ts';

export interface ShopProductPopupParams {
  readonly product: ProductEntityNew;
  readonly purchaseRoute: ProductPurchaseRoute;
  readonly category?: CategoryType;
  readonly subcategory?: string;
  /** The button follows the stock in the live catalogue. */
  readonly checkSoldOut?: boolean;
  /** The products of the same service, one for each length of a SIM number. */
  readonly variants?: readonly ProductEntityNew[];
}

/** Asks how many of a stack in the storage to take. */
export interface StorageQuantityPopupParams {
  readonly item: Pick<
    ProductEntityNew,
    'title' | 'description' | 'rarity' | 'productImage' | 'backgroundImage'
  >;
  readonly maxQuantity: number;
}
