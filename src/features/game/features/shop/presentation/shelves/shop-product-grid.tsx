import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import { AppScrollbar } from '#shared/widgets/scroll/app-scrollbar.tsx';
import { LazyGrid } from './lazy-grid.tsx';
import { ShopProductCard } from './shop-product-card.tsx';
import styles from './shop-product-grid.module.css';
import type { Shelf } from './use-shelf.ts';

/** About the room beside the categories on a phone. */
const shelfWidth = 2200;
const shelfHeight = 880;

/** Cards with their prices, at most three across and two down in view. */
export function ShopProductGrid(props: {
  products: readonly ProductEntityNew[];
  shelf: Shelf;
  isCurrency: boolean;
}) {
  const { products, shelf, isCurrency } = props;
  const columns = Math.min(products.length, 3);
  // Two rows of cards lie, one row may stand.
  const side = Math.max(shelfWidth / columns, products.length > 3 ? 0 : shelfHeight);
  return (
    <div className={styles.place}>
      <AppScrollbar
        className={products.length > 3 ? styles.twoRows : styles.oneRow}
        thumbColor="var(--color-white60)"
        trackColor="var(--color-white10)"
      >
        <LazyGrid items={products} columns={columns} rowsInView={2}>
          {(product, index) => (
            <ShopProductCard
              key={index}
              product={product}
              shelf={shelf}
              side={side}
              showCurrencyBonus={isCurrency}
            />
          )}
        </LazyGrid>
      </AppScrollbar>
    </div>
  );
}
