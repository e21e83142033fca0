import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '../app-image.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { classNames } from '../class-names.ts';
import { CardImageLoadingPlaceholder } from '../loading/card-image-loading-placeholder.tsx';
import styles from './item-details-card.module.css';

interface ItemDetailsCardProps {
  /** A picture's reference, or what is shown in its place. */
  picture: ReactNode;
  children: ReactNode;
  /** Buttons that share the width at the bottom. */
  footer?: ReactNode;
  /** Beside a list of products, or the larger one in the frame of dialogs. */
  frame?: 'product' | 'dialog';
  onClose?: () => void;
}

/** Everything about one thing: its picture, then texts and buttons. */
export function ItemDetailsCard(props: ItemDetailsCardProps) {
  const { picture, children, footer, frame = 'product', onClose } = props;
  const { shopPurchaseCloseButton } = useLocalizations();
  return (
    <article className={classNames(styles.card, styles[frame])}>
      <div className={styles.picture}>
        {typeof picture === 'string' ? (
          <AppImage
            src={picture}
            fit="contain"
            placeholder={<CardImageLoadingPlaceholder size={96} />}
          />
        ) : (
          picture
        )}
      </div>
      <div className={styles.content}>
        {children}
        <div className={styles.footer}>{footer}</div>
      </div>
      {onClose && (
        <BaseButton
          className={styles.close}
          aria-label={shopPurchaseCloseButton}
          onPressed={onClose}
        >
          <AppImage src="assets/svg/popup_close.svg" width={48} height={48} />
        </BaseButton>
      )}
    </article>
  );
}
