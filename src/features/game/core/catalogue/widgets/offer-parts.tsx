/*
 * Supplies the building blocks of an offer: the body with its picture, the rewards, the purchase
 * button and the badges. `CustomOfferBody` sets the fixed size and the places for the timer, the
 * availability, the action and the corner badge, and the other pieces are passed in as children or
 * props. Product data enters through the reward slot; the rest takes ready texts and numbers, so
 * prices must be formatted beforehand. Nothing here holds state of its own, and the running timer
 * is left to `CountdownBuilder`.
 */
import type { ReactNode } from 'react';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { GameButtonLabel } from '#shared/widgets/buttons/game-button-label.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { TapArea } from '#shared/widgets/buttons/tap-area.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TooltipAnchor } from '#shared/widgets/tooltip/tooltip-anchor.tsx';
import { type ProductEntityNew, vipDurationHours } from '../product.ts';
import styles from './offer-parts.module.css';
import { Struck } from './struck.tsx';

// What the shop's offers, the banners and the promotions' cards are made of.

export const offerSize = { width: 1696, height: 896 };

interface CustomOfferBodyProps {
  /** Fills the body; only its controls take taps. */
  children: ReactNode;
  /**
   * Always has its place in the body, unlike the timer, the badge and the availability, which
   * disappear when they aren't given.
   */
  cta: ReactNode;
  imageUrl?: string;
  availabilityText?: string;
  /**
   * Milliseconds since the epoch, as `new Date` takes them; undefined leaves the timer out.
   */
  endsAt?: number;
  badge?: ReactNode;
  /** A tap beside the controls. */
  onTap?: () => void;
}

/**
 * The order of the layers matters: the picture comes first, then the tap area, then the content.
 * With the tap area after the content, it could cover the controls and take their taps. Without
 * `onTap` there is no such area at all.
 */
export function CustomOfferBody(props: CustomOfferBodyProps) {
  const { availabilityText, endsAt, badge, onTap } = props;
  return (
    <div className={styles.body} style={offerSize}>
      <AppImage
        src={props.imageUrl}
        fit="fill"
        className={styles.layer}
        targetSize={offerSize.width}
        placeholder={<CardImageLoadingPlaceholder />}
      />
      {onTap && <TapArea className={styles.layer} onTap={onTap} />}
      <div className={styles.content}>
        {props.children}
        {availabilityText && (
          <OfferAvailabilityBadge className={styles.availability} text={availabilityText} />
        )}
        {endsAt !== undefined && <BannerTimerBadge className={styles.timer} endsAt={endsAt} />}
        <div className={styles.action}>{props.cta}</div>
        {badge && <div className={styles.corner}>{badge}</div>}
      </div>
    </div>
  );
}

/**
 * Generic, so that a pack can list products or anything else; the caller's function does the
 * drawing.
 */
interface OfferRewardsInfoProps<T> {
  title: string;
  text?: string | null;
  items: readonly T[];
  /** Draws a tile, which fills its square. */
  children: (item: T, index: number) => ReactNode;
}

/** Stands at its place in a `CustomOfferBody`. */
export function OfferRewardsInfo<T>({ title, text, items, children }: OfferRewardsInfoProps<T>) {
  // The class follows the number of tiles: up to three get the default, four or five get `some`,
  // and six or more get `many`. The larger bound has to be tested first, since six is also more
  // than three.
  const size = items.length > 5 ? styles.many : items.length > 3 ? styles.some : undefined;
  return (
    <div className={classNames(styles.rewards, size)}>
      <AutoSizeText className={styles.title}>{title}</AutoSizeText>
      {text && <p className={styles.text}>{text}</p>}
      <div className={styles.tiles}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a pack may hold the same thing twice
          <div key={index}>{children(item, index)}</div>
        ))}
      </div>
    </div>
  );
}

interface OfferRewardSlotProps {
  reward: ProductEntityNew;
  onTap?: () => void;
  /** Shown at its left while it is given. */
  tooltip?: ReactNode;
}

/**
 * Prefers the icon and falls back to the background image; with neither, the slot gets no picture
 * address. A null quantity is turned into undefined, the form in which the slot's optional props
 * are left out.
 */
export function OfferRewardSlot({ reward, onTap, tooltip }: OfferRewardSlotProps) {
  const slot = (
    <ItemSlotWidget
      src={(reward.icon ?? reward.backgroundImage)?.url}
      alt={reward.title}
      rarity={reward.rarity}
      quantity={reward.quantity ?? undefined}
      duration={vipDurationHours(reward)}
      isCompact
      onPressed={onTap}
    />
  );
  // A slot that can't be tapped is returned bare, so a tooltip given without `onTap` isn't shown.
  if (!onTap) return slot;
  return (
    <TooltipAnchor tooltip={tooltip} isVisible={Boolean(tooltip)} side="left" gap={10}>
      {slot}
    </TooltipAnchor>
  );
}

interface OfferCtaButtonProps {
  price?: string;
  oldPrice?: string;
  /** In place of the prices. */
  label?: string;
  isFree?: boolean;
  isEnabled?: boolean;
  onPressed?: () => void;
}

/**
 * Being disabled outranks being free: a free offer that isn't enabled is gray, not green.
 * `isEnabled` chooses only the look here, and `onPressed` is handed on in either case. The label
 * is tested against undefined, so an empty one still replaces the prices.
 */
export function OfferCtaButton(props: OfferCtaButtonProps) {
  const { price = '', oldPrice, label, isFree, isEnabled = true, onPressed } = props;
  return (
    <PictureActionButton
      type={!isEnabled ? 'gray' : isFree ? 'newGreen' : 'newOrange'}
      className={styles.cta}
      onPressed={onPressed}
    >
      {label === undefined ? (
        <OfferPriceLabel price={price} oldPrice={oldPrice} />
      ) : (
        <GameButtonLabel className={styles.prices}>{label}</GameButtonLabel>
      )}
    </PictureActionButton>
  );
}

/**
 * A missing or empty old price leaves out the struck text, and the current price then stands
 * alone.
 */
export const OfferPriceLabel = ({ price, oldPrice }: { price: string; oldPrice?: string }) => (
  <span className={styles.prices}>
    {oldPrice && (
      <Struck kind="offerPrice">
        <AppTextWithBorder
          className={styles.oldPrice}
          borderWidth={2}
          borderColor="var(--color-white)"
        >
          {oldPrice}
        </AppTextWithBorder>
      </Struck>
    )}
    <AppTextWithBorder borderWidth={2} position="outside">
      {price}
    </AppTextWithBorder>
  </span>
);

/**
 * The caller's class is added to the gold one and doesn't replace it.
 */
export const OfferGoldText = (props: { children: string; className?: string }) => (
  <AppTextWithBorder
    className={classNames(styles.gold, props.className)}
    gradient="var(--gradient-offer-gold)"
    borderWidth={2}
    borderColor="var(--color-text-on-gold)"
  >
    {props.children}
  </AppTextWithBorder>
);

/** The slanted caption of a promotion; its class gives colour, least width and alignment. */
export const OfferTopLabel = (props: { text: string; background?: string; className?: string }) => (
  <span
    className={classNames(styles.topLabel, props.className)}
    style={{ borderImageSource: props.background && `url("${props.background}")` }}
  >
    <AutoSizeText className={styles.slanted}>{props.text}</AutoSizeText>
  </span>
);

interface OfferAvailabilityBadgeProps {
  text: string;
  /**
   * The template type lets the compiler reject an icon from outside the SVG folder.
   */
  icon?: `assets/svg/${string}`;
  className?: string;
}

export const OfferAvailabilityBadge = ({ text, icon, className }: OfferAvailabilityBadgeProps) => (
  <span className={classNames(styles.plate, className)}>
    {icon && <AppIcon src={icon} size={30} />}
    <AutoSizeText>{text}</AutoSizeText>
  </span>
);

/**
 * The tick of 60000 ms asks for a new text once a minute, so the time shown can lag by up to that
 * long. The plate is the same as for availability, with a clock in front.
 */
export const BannerTimerBadge = (props: { endsAt: number; className?: string }) => (
  <CountdownBuilder endsAt={new Date(props.endsAt)} tickInterval={60_000}>
    {(remaining) => (
      <OfferAvailabilityBadge
        className={props.className}
        icon="assets/svg/timer.svg"
        text={TimeFormatter.formatProductBadge(remaining)}
      />
    )}
  </CountdownBuilder>
);

/**
 * The text and the percentage are independent, and both may appear. A percentage of 30 reads
 * '-30%', while 0, the default, or a negative one shows nothing. Without a text the background
 * gets a class of its own.
 */
export const OfferSaleBadge = ({ text, percent = 0 }: { text?: string; percent?: number }) => (
  <span className={styles.sale}>
    <AppImage
      src="assets/images/velno_dawn/velno_dawn_sale_badge_background.webp"
      className={classNames(styles.layer, !text && styles.percentOnly)}
    />
    {text && (
      <AutoSizeText className={styles.saleText}>
        <AppTextWithBorder borderWidth={2}>{text}</AppTextWithBorder>
      </AutoSizeText>
    )}
    {percent > 0 && (
      <AutoSizeText className={styles.salePercent}>
        <AppTextWithBorder borderWidth={3}>{`-${percent}%`}</AppTextWithBorder>
      </AutoSizeText>
    )}
  </span>
);
