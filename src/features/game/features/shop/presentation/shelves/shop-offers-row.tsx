/*
 * Lays out a scrolled row of promotions and products at computed offsets and mounts just the cards
 * in or near the visible part. Each render gives every item a left edge and a width from the view
 * state, and scrolling or resizing updates that state, which leads to the next render. Promotions
 * bring their own Card, products of the offer layout become an OfferProductCard, and the rest
 * become a ShopProductCard. Taps on the product cards go to the shelf.
 */
import { dequal } from 'dequal';
import { memo, startTransition, useLayoutEffect, useRef, useState } from 'react';
import { canvasWidth } from '#core/image/image-size-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { afterLayout } from '#core/routing/after-layout.ts';
import {
  type ProductEntityNew,
  priceOldString,
  priceString,
  saleEndOf,
} from '#game/core/catalogue/product.ts';
import {
  CustomOfferBody,
  OfferCtaButton,
  OfferRewardSlot,
  OfferRewardsInfo,
  OfferSaleBadge,
  offerSize,
} from '#game/core/catalogue/widgets/offer-parts.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { shopPromotions } from '../shop-guests.ts';
import { useReadings } from '../use-readings.ts';
import { useIsPending } from './product-price-button.tsx';
import styles from './shop-offers-row.module.css';
import { ShopProductCard } from './shop-product-card.tsx';
import { type Shelf, useAppearance } from './use-shelf.ts';

const gap = 24;
/**
 * Set against offerSize.height, this gives a compact card its proportions, so it is a design size
 * and not the drawn width.
 */
const compactWidth = 656;
/** How far beside the visible part cards are drawn already. */
const ahead = 250;

/** The room beside the categories. Cards for it are laid out once, if measuring finds it right. */
const likelyView = () => ({
  width: 2216,
  height: Math.round((canvasWidth * innerHeight) / innerWidth) - 288,
  left: 0,
});

interface ShopOffersRowProps {
  products: readonly ProductEntityNew[];
  shelf: Shelf;
  /** The code of the product that the row jumps to. */
  target?: string;
}

/** One row of large cards: the promotions' own, then the products. */
export function ShopOffersRow({ products, shelf, target }: ShopOffersRowProps) {
  const row = useRef<HTMLDivElement>(null);
  const [view, setView] = useState(likelyView);
  const promotions = useReadings(shopPromotions);

  // Measures once through afterLayout and then on every resize and scroll. The cleanup must undo
  // all three, or they would go on setting the state of a removed row.
  useLayoutEffect(() => {
    const element = row.current;
    if (!element) return;
    const measure = () => {
      // Returning the known object when nothing has changed lets React skip the render.
      const { clientWidth: width, clientHeight: height, scrollLeft: left } = element;
      const view = { width, height, left };
      // A covered page has no measures.
      if (width) setView((known) => (dequal(known, view) ? known : view));
    };
    // As a transition, the redrawing of cards gives way to more urgent updates during scrolling.
    const follow = () => startTransition(measure);
    const cancel = afterLayout(measure);
    const resize = new ResizeObserver(follow);
    resize.observe(element);
    element.addEventListener('scroll', follow);
    return () => {
      cancel();
      resize.disconnect();
      element.removeEventListener('scroll', follow);
    };
  }, []);

  // Running left edge of the next card. With two cards 600 wide they start at 0 and 624, and end
  // finishes at 1248. Positions are counted before any card is left out, so they don't depend on
  // the scroll.
  let end = 0;
  const items = [
    ...shopPromotions.filter((_, index) => promotions[index]?.isOfferVisible),
    ...products.filter(({ layoutType }) => layoutType !== 'velno_dawn' && layoutType !== 'ftub'),
  ].map((item, key) => {
    // Promotions have no code, so they are never compact.
    const isCompact = 'code' in item && item.layoutType !== 'offer';
    const ratio = (isCompact ? compactWidth : offerSize.width) / offerSize.height;
    // The height of the view sets the width, and no card may be wider than the view. The left edge
    // is taken before end moves on.
    const [left, width] = [end, Math.min(view.height * ratio, view.width)];
    end += width + gap;
    return { key, item, isCompact, left, width };
  });

  // Undefined until the target is among the items.
  const offset = items.find(({ item }) => 'code' in item && item.code === target)?.left;
  // The jump repeats when the target or its offset changes, for example after measuring has
  // resized the cards before it. Scrolling by hand changes neither, so the row isn't pulled back.
  useLayoutEffect(() => {
    if (target && offset !== undefined) row.current?.scrollTo({ left: offset });
  }, [target, offset]);

  // With the view at 1000 and 2216 wide, a card stays if it ends after 750 and starts before 3466.
  // Cards of no width, as in a view without height, are dropped.
  const near = items.filter(
    ({ left, width }) =>
      width > 0 && left + width > view.left - ahead && left < view.left + view.width + ahead,
  );
  // The strip is as wide as all cards together, less the last gap, so cards that aren't mounted
  // still count for scrolling. An empty row would come to -24, hence the lower bound of 0. Offer
  // cards keep their design size and are zoomed: at half of offerSize.width the zoom is 0.5.
  return (
    <div ref={row} className={styles.row}>
      <div className={styles.cards} style={{ width: Math.max(end - gap, 0) }}>
        {near.map(({ key, item, isCompact, left, width }) => (
          <div
            key={key}
            className={isCompact ? styles.compact : styles.item}
            style={{ left, width }}
          >
            {isCompact && 'code' in item ? (
              <ShopProductCard product={item} shelf={shelf} side={view.height} showBottomGradient />
            ) : (
              <div style={{ zoom: width / offerSize.width }}>
                {'code' in item ? <OfferProductCard product={item} shelf={shelf} /> : <item.Card />}
              </div>
            )}
          </div>
        ))}
      </div>
    </div>
  );
}

const OfferProductCard = memo(function OfferProductCard(props: {
  product: ProductEntityNew;
  shelf: Shelf;
}) {
  const { product, shelf } = props;
  const { freePrice } = useLocalizations();
  // While this is true the button is disabled and also loses its handler.
  const isPending = useIsPending(product);
  // The last argument marks a large offer, whose report leaves out amount and bonus.
  useAppearance(shelf, product, true);
  const discount = product.discount ?? 0;
  return (
    <CustomOfferBody
      imageUrl={product.backgroundImage?.url}
      availabilityText={product.counterLimited?.text}
      endsAt={saleEndOf(product)}
      badge={discount > 0 && <OfferSaleBadge percent={discount} />}
      onTap={() => {
        shelf.pressed(product);
        shelf.open(product);
      }}
      cta={
        <NotificationBadge isVisible={product.hasNewBadge === true}>
          <OfferCtaButton
            price={product.isFree ? freePrice : priceString(product)}
            oldPrice={priceOldString(product)}
            isFree={product.isFree}
            isEnabled={!isPending}
            onPressed={isPending ? undefined : () => shelf.open(product)}
          />
        </NotificationBadge>
      }
    >
      <OfferRewardsInfo
        title={product.title}
        text={product.description}
        items={product.items ?? []}
      >
        {(reward) => <OfferRewardSlot reward={reward} />}
      </OfferRewardsInfo>
    </CustomOfferBody>
  );
});
