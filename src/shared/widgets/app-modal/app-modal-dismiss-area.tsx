import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import styles from './app-modal-dismiss-area.module.css';
import { useModalDismiss } from './app-modal-host.tsx';

/** Fills the modal around it: a tap anywhere but on a control dismisses it. */
export function AppModalDismissArea({ children }: { children: ReactNode }) {
  const dismiss = useModalDismiss();
  const { shopPurchaseCloseButton } = useLocalizations();
  return (
    <div className={styles.area}>
      <button
        type="button"
        className={styles.cover}
        aria-label={shopPurchaseCloseButton}
        disabled={!dismiss}
        onClick={dismiss}
      />
      {children}
    </div>
  );
}
