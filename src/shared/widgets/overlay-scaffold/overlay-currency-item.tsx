/*
 * Lays out a pill with a background, an icon and an amount, and adds a plus button only when
 * `onPlus` is given. It keeps no state: the amount is turned into text at each render, with
 * `undefined` handed on as unknown and 0 as a real amount.
 */
import { IntExtension } from '#core/number/int-extension.ts';
import { AppImage } from '../app-image.tsx';
import { PlusButton } from '../buttons/plus-button.tsx';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import styles from './overlay-currency-item.module.css';

/**
 * `icon` and `amount` may be empty but not left out, so a caller has to decide on them.
 */
interface OverlayCurrencyItemProps {
  icon: string | null | undefined;
  /** Nothing while nobody has told it. */
  amount: number | undefined;
  /** Without it there is no plus. */
  onPlus?: () => void;
  /**
   * The default stands in only for `undefined`.
   */
  background?: string;
}

/** How much the player has of a currency. */
export function OverlayCurrencyItem({
  icon,
  amount,
  onPlus,
  background = 'assets/svg/shop_currency_bg.svg',
}: OverlayCurrencyItemProps) {
  return (
    <div className={styles.pill}>
      <AppImage src={background} fit="fill" className={styles.background} />
      <AppImage src={icon} fit="scale-down" targetSize={80} className={styles.icon} />
      <AutoSizeText className={styles.amount}>
        {IntExtension.separatedOrUnknown(amount)}
      </AutoSizeText>
      {onPlus && (
        <div className={styles.plus}>
          <PlusButton aria-label="+" onPressed={onPlus} />
        </div>
      )}
    </div>
  );
}
