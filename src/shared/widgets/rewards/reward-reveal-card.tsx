/*
 * Sets a caption of at most two lines below an item tile. All other props go on to the tile, whose
 * class is fixed here; that is why the type leaves `className` out.
 */
import {
  ItemSlotWidget,
  type ItemSlotWidgetProps,
} from '../item-details-card/item-slot-widget.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import styles from './reward-reveal-card.module.css';

interface RewardRevealCardProps extends Omit<ItemSlotWidgetProps, 'className'> {
  /** Names the reward below its tile. */
  caption: string;
}

/** One of several rewards. */
export function RewardRevealCard({ caption, ...slot }: RewardRevealCardProps) {
  return (
    <div className={styles.card}>
      <ItemSlotWidget {...slot} className={styles.slot} />
      <AppTextWithBorder className={styles.caption} maxLines={2}>
        {caption}
      </AppTextWithBorder>
    </div>
  );
}
