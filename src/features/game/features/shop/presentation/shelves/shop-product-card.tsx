/*
 * Draws a product card with a background, a picture, a title or an amount, badges, and a price
 * button beneath. The card keeps no state: it reports its appearance to the shelf, and both the
 * face and the price button lead to shelf.open. For packs of a currency the title gives way to
 * Amount, which shares the showing of the bonus with the badge in the corner.
 */
import { memo } from 'react';
import { IntExtension } from '#core/number/int-extension.ts';
import { bonusOf, type ProductEntityNew } from '#game/core/catalogue/product.ts';
import { BonusBadge, ExtraBadges } from '#game/core/catalogue/widgets/badges.tsx';
import { Struck } from '#game/core/catalogue/widgets/struck.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './cards.module.css';
import { badgesOf } from './product-badges.tsx';
import { ProductPriceButton } from './product-price-button.tsx';
import { type Shelf, useAppearance } from './use-shelf.ts';

interface ShopProductCardProps {
  product: ProductEntityNew;
  shelf: Shelf;
  /** The longest side of the card, for which its pictures are fetched. */
  side: number;
  /** A pack of a currency is named by its amount and its bonus. */
  showCurrencyBonus?: boolean;
  /**
   * Adds the shaded style behind the title.
   */
  showBottomGradient?: boolean;
}

/** A picture over its price. */
export const ShopProductCard = memo(function ShopProductCard(props: ShopProductCardProps) {
  const { product, shelf, side, showCurrencyBonus, showBottomGradient } = props;
  useAppearance(shelf, product);
  const { limits, picture, discount } = badgesOf(product, 'card');
  // Without showCurrencyBonus the bonus isn't looked up, so ordinary goods get no bonus badge.
  const bonus = showCurrencyBonus ? bonusOf(product) : undefined;
  // A multiplier gets no badge here, because Amount already shows it as a chip beside the number.
  const bonusBadge = (bonus?.type === 'percent' || bonus?.type === 'add_number') && (
    <BonusBadge bonus={bonus} quantityOld={product.quantityOld} />
  );
  // One element serves both as the placeholder, shown without delay, and as the fallback, so the
  // card has a ground while the background loads and also if it fails.
  const fill = <span className={styles.fill} />;
  // The price button stands beside the face and not inside it, so a tap on it doesn't run the
  // face's handler as well. It calls open alone, without reporting a press of the card.
  return (
    <NotificationBadge isVisible={product.hasNewBadge === true} top={24} right={24}>
      <div className={styles.card}>
        <button
          type="button"
          className={styles.face}
          aria-label={product.title}
          onClick={() => {
            // The press is reported first, so it is logged even if opening then leads nowhere.
            shelf.pressed(product);
            shelf.open(product);
          }}
        >
          <AppImage
            src={product.backgroundImage?.url}
            className={styles.layer}
            targetSize={side}
            placeholder={fill}
            placeholderDelay={0}
            fallback={fill}
          />
          <AppImage
            src={product.productImage?.url}
            fit="contain"
            className={styles.goods}
            targetSize={side}
            placeholder={<CardImageLoadingPlaceholder />}
          />
          <span className={classNames(styles.title, showBottomGradient && styles.shaded)}>
            {showCurrencyBonus ? <Amount product={product} /> : <Title>{product.title}</Title>}
          </span>
        </button>
        <ProductPriceButton
          product={product}
          viewType="compact"
          onPressed={() => shelf.open(product)}
        />
        <ExtraBadges
          top={16}
          left={-8}
          right={-8}
          bottom={152}
          topLeft={
            (limits || picture) && (
              <>
                {limits}
                {picture}
              </>
            )
          }
          bottomRight={
            (discount || bonusBadge) && (
              <>
                {discount}
                {bonusBadge}
              </>
            )
          }
        />
      </div>
    </NotificationBadge>
  );
});

/**
 * Fixes one border for all texts on the card, while callers may still pass a class.
 */
const Title = (props: { children: string; className?: string }) => (
  <AppTextWithBorder {...props} borderWidth={6} borderOpacity={0.7} />
);

/**
 * Chooses between three looks: a plain amount, an amount in the bonus style, and a multiplied
 * amount with the former one struck out.
 */
function Amount({ product }: { product: ProductEntityNew }) {
  const { quantity, quantityOld, title } = product;
  const bonus = bonusOf(product);
  // The check of the type, and not of truth, lets an amount of 0 through.
  const amount = typeof quantity === 'number' ? IntExtension.separated(quantity) : undefined;
  // With neither a bonus nor a quantity nothing is drawn, not even the title.
  if (!bonus) return amount && <Title>{amount}</Title>;
  // Any bonus but a multiplier changes just the style here, and the title stands in for a missing
  // amount.
  if (bonus.type !== 'multiplier') return <Title className={styles.bonus}>{amount ?? title}</Title>;
  // For a quantityOld of 1000, a quantity of 2000 and a bonus value of 2 this shows 1000 struck
  // out, then 2000 and the chip x2. Without a former amount the struck part is left out.
  return (
    <span className={styles.multiplied}>
      {typeof quantityOld === 'number' && (
        <Struck kind="amount" className={styles.former}>
          <Title>{IntExtension.separated(quantityOld)}</Title>
        </Struck>
      )}
      <Title>{amount ?? title}</Title>
      <span className={styles.chip}>{`x${bonus.value}`}</span>
    </span>
  );
}
