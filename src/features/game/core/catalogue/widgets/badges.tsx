/*
 * Draws the small marks on product cards: corner columns, timers, counters, discounts and bonuses.
 * Each component works from its props alone and keeps no state, so what it shows changes only when
 * it is drawn again. `ExtraBadges` places whatever badges it is given, and the others are the
 * pieces that can go into it.
 */
import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import type { ProductBonusEntity } from '../product.ts';
import styles from './badges.module.css';

const corners = [
  'topLeft',
  'centerLeft',
  'bottomLeft',
  'topRight',
  'centerRight',
  'bottomRight',
] as const;

/**
 * The six corners take content, while the four sides take offsets in pixels.
 */
type ExtraBadgesProps = Partial<Record<(typeof corners)[number], ReactNode>> &
  Partial<Record<'top' | 'right' | 'bottom' | 'left', number>>;

/** Columns of badges over the positioned box around it; negative offsets let them overhang. */
export function ExtraBadges(props: ExtraBadgesProps) {
  const { top = 0, right = 0, bottom = 0, left = 0 } = props;
  // Every corner gets all four offsets as CSS variables, and the class of the corner decides how
  // they are used.
  const style = {
    '--top': `${top}px`,
    '--right': `${right}px`,
    '--bottom': `${bottom}px`,
    '--left': `${left}px`,
  };
  return corners.map(
    (corner) =>
      props[corner] && (
        <span key={corner} className={styles[corner]} style={style}>
          {props[corner]}
        </span>
      ),
  );
}

/** The time left when it was drawn: it doesn't tick. Without an end, "for ever". */
export function ProductTimer({ endsAt, compact }: { endsAt?: number; compact?: boolean }) {
  // `endsAt` is in milliseconds, like `Date.now()`. The result is negative once the end has
  // passed.
  const remaining = endsAt === undefined ? undefined : endsAt - Date.now();
  // The compact form needs an end: without one even a compact timer falls through to the large
  // badge with the infinity sign.
  if (compact && remaining !== undefined) {
    // Urgent means under six minutes: 359999 ms left is urgent, 360000 ms isn't, and neither is an
    // end that has already passed.
    const isUrgent = remaining >= 0 && remaining < 6 * 60_000;
    return (
      <span className={classNames(styles.chip, isUrgent && styles.urgent)}>
        <AppIcon src="assets/svg/timer.svg" size={24} />
        {TimeFormatter.formatProductCompact(remaining)}
      </span>
    );
  }
  return (
    <span className={classNames(styles.timer, remaining === undefined && styles.endless)}>
      <AppImage src="assets/svg/badge_timer.svg" fit="fill" className={styles.ground} />
      <AppIcon src="assets/svg/timer.svg" size={32} />
      {remaining === undefined ? (
        <AppIcon src="assets/svg/infinity.svg" size={56} />
      ) : (
        TimeFormatter.formatProductBadge(remaining)
      )}
    </span>
  );
}

export const ProductCounter = ({ text, width = 216 }: { text: string; width?: number }) => (
  <span className={styles.counter} style={{ width }}>
    <AppImage src="assets/svg/badge_counter.svg" fit="fill" className={styles.ground} />
    <AutoSizeText>{text}</AutoSizeText>
  </span>
);

export const ProductBadge = ({ url, height = 72 }: { url: string; height?: number }) => (
  <AppImage src={url} fit="contain" height={height} />
);

export function ProductDiscountBadge({ percent, size = 144 }: { percent: number; size?: number }) {
  // The length of this text sets the font. At the default size of 144 the room is 144 × 1.08 =
  // 155.52: '-50%' has four signs and gets 38.88 px, '-100%' has five and gets about 31.1 px, and
  // '-5%' would get 51.84 px but stops at the cap of 42.
  const text = `-${percent}%`;
  // A sign is a little over half as wide as it is high; the text takes 60 % of the badge.
  const fontSize = Math.min(42, (size * 1.08) / text.length);
  return (
    <span className={styles.discount} style={{ width: size, height: size, fontSize }}>
      <AppImage src="assets/svg/badge_discount.svg" className={styles.ground} />
      <span>{text}</span>
    </span>
  );
}

/**
 * The former quantity shows whenever it is a number, so a 0 is drawn too, while null and undefined
 * leave it out. A percentage reads '+20%'; each other type is written as the localized word and
 * the separated value. The type "none" gets no treatment of its own here, so it has to be filtered
 * out before, as `bonusOf` does.
 */
export function BonusBadge(props: { bonus: ProductBonusEntity; quantityOld?: number | null }) {
  const { bonus, quantityOld } = props;
  const { shopBonusMore } = useLocalizations();
  return (
    <span className={styles.bonus}>
      {typeof quantityOld === 'number' && (
        <AppTextWithBorder className={styles.former}>
          {IntExtension.separated(quantityOld)}
        </AppTextWithBorder>
      )}
      <AppTextWithBorder className={styles.gain}>
        {bonus.type === 'percent'
          ? `+${bonus.value}%`
          : `+${shopBonusMore} ${IntExtension.separated(bonus.value)}`}
      </AppTextWithBorder>
    </span>
  );
}

export const AnimatedAccessoryIcon = () => (
  <AppImage src="assets/svg/shop/animated_accessory_star.svg" width={64} height={64} />
);

/**
 * The hook is called inside the markup, which React allows because it runs unconditionally on each
 * render.
 */
export const AnimatedAccessoryTag = () => (
  <span className={styles.animated}>
    <span>{useLocalizations().shopAnimatedAccessoryLabel}</span>
    <AnimatedAccessoryIcon />
  </span>
);
