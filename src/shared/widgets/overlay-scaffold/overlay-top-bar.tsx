import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '../app-image.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { classNames } from '../class-names.ts';
import styles from './overlay-top-bar.module.css';

interface OverlayTopBarProps {
  title?: ReactNode;
  /** What stands at the right, such as the player's money. */
  children?: ReactNode;
  /** Without it there is no close button. */
  onClose?: () => void;
  /** Closer together, and the place of the close button stays free when there is none. */
  isCompact?: boolean;
}

/** The top bar of full-screen screens. */
export function OverlayTopBar({ title, children, onClose, isCompact }: OverlayTopBarProps) {
  const { shopPurchaseCloseButton } = useLocalizations();
  return (
    <div className={classNames(styles.bar, isCompact && styles.compact)}>
      {title}
      <div className={styles.items}>{children}</div>
      {(onClose || isCompact) && (
        <BaseButton
          className={styles.close}
          aria-label={shopPurchaseCloseButton}
          onPressed={onClose}
        >
          <AppImage src="assets/svg/ic_offer_close.svg" width={48} height={48} />
        </BaseButton>
      )}
    </div>
  );
}
