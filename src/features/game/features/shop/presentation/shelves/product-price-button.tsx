/*
 * Draws the price of a product as a button, joining the product's own prices with the currency
 * icon from the loaded shop and the purchase under way. The pending check rules out an undefined
 * `pendingSku` first, or a product without a store id would seem to be bought while nothing is.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import {
  type ProductEntityNew,
  priceOldString,
  priceString,
} from '#game/core/catalogue/product.ts';
import { currencyIconUrlOf } from '#game/core/catalogue/shop.ts';
import { ShopProductPrice } from '#game/core/catalogue/widgets/shop-product-price.tsx';
import { ProductPurchaseCubit } from '#game/features/purchase/presentation/product-purchase-cubit.ts';
import { ShopCubit } from '../blocs/shop-cubit.ts';

/** Whether this very product is being bought. */
export const useIsPending = ({ storeItemId }: ProductEntityNew) =>
  useBlocState(
    ProductPurchaseCubit,
    ({ pendingSku }) => pendingSku !== undefined && pendingSku === storeItemId,
  );

export function ProductPriceButton(props: {
  product: ProductEntityNew;
  viewType?: 'compact';
  className?: string;
  onPressed: () => void;
}) {
  const { product, ...button } = props;
  const { freePrice } = useLocalizations();
  // Until the shop is loaded there is no icon, and the price is drawn without one.
  const icon = useBlocState(ShopCubit, (state) =>
    state.status === 'loaded' ? currencyIconUrlOf(state.shop, product.price?.code) : undefined,
  );
  // Only the button of the product being bought goes inactive; the others stay active.
  return (
    <ShopProductPrice
      {...button}
      price={product.isFree ? freePrice : priceString(product)}
      oldPrice={priceOldString(product)}
      priceImageUrl={icon}
      type={product.isFree ? 'green' : 'gold'}
      active={!useIsPending(product)}
    />
  );
}
