import type { ComponentProps } from 'react';
import { ShopProductPrice } from '#game/core/catalogue/widgets/shop-product-price.tsx';
import styles from './price-button.module.css';

interface Props extends Omit<ComponentProps<typeof ShopProductPrice>, 'viewType' | 'className'> {
  isCompact?: boolean;
  /** Of the price. */
  color?: string;
}

/** The shop's price as the main button of a dialog. */
export function PriceButton({ isCompact, color, ...price }: Props) {
  return (
    <span className={styles.place} style={{ '--price-color': color }}>
      <ShopProductPrice
        {...price}
        viewType={isCompact ? 'compact' : 'full'}
        className={color && styles.coloured}
      />
    </span>
  );
}
