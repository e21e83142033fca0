/*
 * Picks the shelf for one category of the loaded catalogue. The products come from the shop in
 * ShopCubit's state, the category's code gives a type, and a chain of early returns turns that
 * type into a component, so the order of the checks matters. A single `shelf` value, made once per
 * render, goes to whichever grid or row is chosen.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { categoryTypeOf, holdsSkins } from '#game/core/catalogue/category.ts';
import { groupByCode } from '#game/core/catalogue/product.ts';
import { getCategoryById, getProducts } from '#game/core/catalogue/shop.ts';
import { isPreviewed } from '../../domain/previewed-category.ts';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import { loadedOf } from '../blocs/shop-state.ts';
import { ShopOffersRow } from '../shelves/shop-offers-row.tsx';
import { ShopPreviewGrid } from '../shelves/shop-preview-grid.tsx';
import { ShopProductGrid } from '../shelves/shop-product-grid.tsx';
import { ShopVipCategoryGrid } from '../shelves/shop-vip-category-grid.tsx';
import { useShelf } from '../shelves/use-shelf.ts';
import styles from './shop-pages.module.css';

/** Each selection has a page of its own, which lays the products out as their category asks. */
export function ShopCategoryPage(props: { categoryId: string; subCategoryId?: string }) {
  const { categoryId, subCategoryId = '' } = props;
  const { productsEmpty } = useLocalizations();
  const state = useBlocState(ShopCubit, loadedOf);
  const category = state && getCategoryById(state.shop, categoryId);
  const type = category && categoryTypeOf(category.code);
  // Runs before the early return because hooks must be called in the same order on every render,
  // so `type` can still be undefined here.
  const shelf = useShelf(type, subCategoryId);
  if (!state) return null;

  const products = getProducts(state.shop, categoryId, subCategoryId);
  // Checked ahead of the empty list, so offers without products still reach their row and not the
  // empty text.
  if (type === 'offers') {
    return <ShopOffersRow products={products} shelf={shelf} target={state.selectedProductCode} />;
  }
  if (products.length === 0) return <p className={styles.centre}>{productsEmpty}</p>;
  if (type === 'vip')
    return <ShopVipCategoryGrid products={products} shelf={shelf} state={state} />;
  if (!type || !isPreviewed(type)) {
    return <ShopProductGrid products={products} shelf={shelf} isCurrency={type === 'currencies'} />;
  }
  if (type === 'services') {
    // One tile stands for each code: groups [a1, a2] and [b1] give the tiles a1 and b1, at the
    // same indexes as their groups in `variants`.
    const groups = groupByCode(products);
    return (
      <ShopPreviewGrid
        type={type}
        products={groups.flatMap((group) => group.slice(0, 1))}
        variants={groups}
        shelf={shelf}
        hint={state.selectedProductCode}
      />
    );
  }
  return (
    <ShopPreviewGrid
      type={type}
      products={products}
      shelf={shelf}
      hint={type === 'transport' ? state.selectedTransportGameObjectId : undefined}
      isAccessory={
        type === 'skins_accessories' && subCategoryId !== '' && !holdsSkins(subCategoryId)
      }
    />
  );
}
