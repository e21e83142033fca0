import type { ReactNode } from 'react';
import styles from './app-dialog-image.module.css';
import { type AppDialogProps, AppDialogShell } from './app-dialog-shell.tsx';

interface AppDialogImageProps extends AppDialogProps {
  image: ReactNode;
  children: ReactNode;
  /** The button in the corner at the bottom right. */
  priceSlot?: ReactNode;
  /** Lie over the whole card. */
  badges?: ReactNode;
  /** A top bar that stays in use above the dim. */
  header?: ReactNode;
}

/** A large picture and what there is to say about it. */
export function AppDialogImage({
  image,
  children,
  priceSlot,
  badges,
  ...dialog
}: AppDialogImageProps) {
  return (
    <AppDialogShell {...dialog} className={styles.dialog}>
      <div className={styles.image}>{image}</div>
      <div className={styles.content}>{children}</div>
      {badges && <div className={styles.badges}>{badges}</div>}
      {priceSlot && <div className={styles.priceSlot}>{priceSlot}</div>}
    </AppDialogShell>
  );
}
