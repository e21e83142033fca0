/*
 * Draws one selectable tile of a shop grid: a background, the product's picture, a stroke while
 * selected, and badges in the corners. The tile holds no selection of its own: a tap tells the
 * shelf and then passes the index to onSelect, and the answer comes back as isSelected. The
 * category decides the shape, the fit of the picture and, through cornersOf, where the badges from
 * badgesOf go.
 */
import { memo } from 'react';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import { AnimatedAccessoryIcon, ExtraBadges } from '#game/core/catalogue/widgets/badges.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import {
  hasWideTiles,
  type PreviewedCategory,
  productPictureSides,
} from '../../domain/previewed-category.ts';
import styles from './cards.module.css';
import { badgesOf } from './product-badges.tsx';
import { type Shelf, useAppearance } from './use-shelf.ts';

interface ShopItemCardProps {
  type: PreviewedCategory;
  isAccessory?: boolean;
  product: ProductEntityNew;
  shelf: Shelf;
  index: number;
  isSelected: boolean;
  onSelect: (index: number) => void;
}

/** A framed picture without a price. */
export const ShopItemCard = memo(function ShopItemCard(props: ShopItemCardProps) {
  const { type, product, shelf, isSelected } = props;
  useAppearance(shelf, product);
  // Shape and rarity become parts of an asset name, so a wide tile of unknown rarity without its
  // own background loads cardback_horisont_common.webp. There the unknown rarity borrows the
  // common picture.
  const shape = hasWideTiles(type) ? 'horisont' : 'vertical';
  const rarity = product.rarity === 'unknown' ? 'common' : product.rarity;
  // Services ignore a background of their own, so they get the cardback of their rarity.
  const ownBack = type === 'services' ? undefined : product.backgroundImage?.url;
  // Skins fill the tile and are cropped from the top down, while accessories and all other goods
  // are shown whole.
  const look =
    type === 'skins_accessories' && !props.isAccessory
      ? ({ className: styles.figure, fit: 'cover', alignment: 'top' } as const)
      : ({ className: styles.item, fit: 'contain' } as const);
  const missing =
    type === 'transport'
      ? 'assets/images/dealer/car_placeholder.webp'
      : 'assets/svg/gift_placeholder.svg';
  return (
    <NotificationBadge isVisible={product.hasNewBadge === true} top={12} right={12}>
      <button
        type="button"
        className={styles.face}
        aria-label={product.title}
        aria-pressed={isSelected}
        onClick={() => {
          // A tap here selects and doesn't call shelf.open, so buying has to start elsewhere.
          shelf.pressed(product);
          props.onSelect(props.index);
        }}
      >
        <AppImage
          src={ownBack ?? `assets/images/shop/cardback_${shape}_${rarity}.webp`}
          fit="fill"
          className={styles.layer}
          targetSize={hasWideTiles(type) ? 312 : 264}
        />
        <AppImage
          {...look}
          src={product.productImage?.url}
          targetSize={productPictureSides[type].card}
          placeholder={<CardImageLoadingPlaceholder />}
          fallback={<AppImage {...look} src={missing} />}
        />
        {isSelected && (
          <AppImage
            src={`assets/images/shop/cardback_${shape}_stroke.webp`}
            fit="fill"
            className={styles.layer}
          />
        )}
        <ExtraBadges top={16} bottom={12} left={-4} right={-4} {...cornersOf(type, product)} />
      </button>
    </NotificationBadge>
  );
});

/**
 * Transport keeps its limits at the bottom left; the categories other than skins stack them with
 * the picture badge at the top left.
 */
function cornersOf(type: PreviewedCategory, product: ProductEntityNew) {
  const { limits, picture, discount } = badgesOf(product, 'tile');
  if (type === 'transport') return { topLeft: picture, bottomLeft: limits, bottomRight: discount };
  if (type !== 'skins_accessories') {
    return {
      topLeft: (limits || picture) && (
        <>
          {limits}
          {picture}
        </>
      ),
      bottomRight: discount,
    };
  }
  const star = product.isAnimated && <AnimatedAccessoryIcon />;
  // Limits and discount would crowd the bottom edge, so with limits present the discount goes to
  // centerRight, and without them to bottomRight.
  return {
    topLeft: (picture || star) && (
      <>
        {picture}
        {star}
      </>
    ),
    bottomLeft: limits,
    [limits ? 'centerRight' : 'bottomRight']: discount,
  };
}
