import type { CSSProperties } from 'react';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import type { RarityType } from '../../models/rarity-type.ts';
import { AppImage } from '../app-image.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { classNames } from '../class-names.ts';
import { CardImageLoadingPlaceholder } from '../loading/card-image-loading-placeholder.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import styles from './item-slot-widget.module.css';

export interface ItemSlotWidgetProps {
  src: string | null | undefined;
  /** Names the thing to those who can't see it, where no text beside the tile does. */
  alt?: string;
  rarity?: RarityType;
  /** Shown from two on. */
  quantity?: number;
  /** Hours that the thing lasts, shown instead of the quantity. */
  duration?: number;
  /** Shown instead of both. */
  label?: string;
  /** Smaller letters, for small tiles. */
  isCompact?: boolean;
  isSelected?: boolean;
  onPressed?: () => void;
  /** Gives the size, if it isn't that of the place. */
  className?: string;
}

/** The tile of a thing that can be had. */
export function ItemSlotWidget({
  src,
  alt,
  rarity = 'common',
  quantity = 1,
  duration,
  label = duration !== undefined
    ? TimeFormatter.formatVipSlotDuration(duration)
    : quantity > 1
      ? `x${quantity}`
      : undefined,
  isCompact,
  isSelected,
  onPressed,
  className,
}: ItemSlotWidgetProps) {
  const tile = {
    className: classNames(styles.slot, isCompact && styles.compact, className),
    style: {
      '--rarity': `var(--color-${rarity}-item)`,
      '--letters': label?.length,
    } as CSSProperties,
    children: (
      <>
        <AppImage
          src={src}
          alt={alt}
          fit="contain"
          className={styles.picture}
          placeholder={<CardImageLoadingPlaceholder size={56} />}
        />
        {label && <AppTextWithBorder className={styles.label}>{label}</AppTextWithBorder>}
        {isSelected && (
          <AppImage
            src="assets/images/shop/cardback_vertical_stroke.webp"
            fit="fill"
            className={styles.frame}
          />
        )}
      </>
    ),
  };
  return onPressed ? (
    <BaseButton {...tile} aria-pressed={isSelected} onPressed={onPressed} />
  ) : (
    <div {...tile} />
  );
}
