/*
 * Lays out a button's content in one row: the struck old price if there is one, whatever the
 * caller puts between, then the icon and the current price. Both prices get their icon from one
 * local helper, at 48 and 64 pixels. Inactivity changes only the type handed to the button, so
 * `onPressed` is still passed on.
 */
import type { ReactNode } from 'react';
import { AppImage } from '#shared/widgets/app-image.tsx';
import {
  type ActionButtonType,
  PictureActionButton,
} from '#shared/widgets/buttons/picture-action-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import styles from './shop-product-price.module.css';
import { Struck } from './struck.tsx';

interface ShopProductPriceProps {
  price: string;
  /**
   * Only the part before the first space is shown: "199 coins" is struck out as "199".
   */
  oldPrice?: string;
  /** The currency's icon. */
  priceImageUrl?: string;
  /** Stands between the two prices. */
  leading?: ReactNode;
  type?: ActionButtonType;
  /** Otherwise it is gray; a press counts all the same. */
  active?: boolean;
  viewType?: 'compact' | 'full';
  className?: string;
  onPressed: () => void;
}

/** The button that names a price. */
export function ShopProductPrice(props: ShopProductPriceProps) {
  const {
    price,
    oldPrice,
    priceImageUrl,
    leading,
    type = 'gold',
    active = true,
    ...button
  } = props;
  // A missing or blank address yields undefined or an empty text, for which React draws nothing.
  const icon = (size: number, className?: string) =>
    priceImageUrl?.trim() && (
      <AppImage
        src={priceImageUrl}
        fit="contain"
        width={size}
        height={size}
        className={className}
      />
    );
  return (
    <PictureActionButton
      {...button}
      type={active ? type : 'gray'}
      className={classNames(styles.button, button.className)}
    >
      <span className={styles.row}>
        {oldPrice && (
          <Struck kind="price" className={styles.old}>
            {icon(48, styles.faded)}
            {oldPrice.split(' ')[0]}
          </Struck>
        )}
        {leading}
        {icon(64)}
        <span>{price}</span>
      </span>
    </PictureActionButton>
  );
}
