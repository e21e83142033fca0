/*
 * Lays out a notice from a background picture, the won item in a slot, a title and the amount. It
 * has no state and no timer: the flags merely choose the picture and the classes.
 */
import { AppImage } from '../app-image.tsx';
import { classNames } from '../class-names.ts';
import { ItemSlotWidget } from '../item-details-card/item-slot-widget.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import styles from './win-notification-widget.module.css';

interface WinNotificationWidgetProps {
  /** The picture of what was won. */
  icon: string | null | undefined;
  /**
   * Is wrapped in `AutoSizeText`, unlike the subtitle, which gets smaller type through a flag of
   * its own.
   */
  title: string;
  /** How much was won. */
  subtitle: string;
  /**
   * Changes the background picture and the class of the whole notice together.
   */
  isBig?: boolean;
  /**
   * Affects the subtitle alone and can be combined with `isBig`.
   */
  hasSmallSubtitle?: boolean;
}

/** Pops up over a casino game after a win. Whoever shows it takes it away. */
export function WinNotificationWidget(props: WinNotificationWidgetProps) {
  const { icon, title, subtitle, isBig, hasSmallSubtitle } = props;
  // The `status` role lets screen readers announce the win without moving the focus.
  return (
    <div className={classNames(styles.notice, isBig && styles.big)} role="status">
      <AppImage
        src={
          isBig
            ? 'assets/images/casino/casino_notify_blackjack_bg.webp'
            : 'assets/images/casino/casino_notify_win_bg.webp'
        }
        className={styles.background}
      />
      <div className={styles.icon}>
        <ItemSlotWidget src={icon} />
      </div>
      <AutoSizeText className={styles.title}>
        <AppTextWithBorder>{title}</AppTextWithBorder>
      </AutoSizeText>
      <AppTextWithBorder className={classNames(styles.subtitle, hasSmallSubtitle && styles.small)}>
        {subtitle}
      </AppTextWithBorder>
    </div>
  );
}
