import type { ReactNode } from 'react';
import { useModalDismiss } from '../app-modal/app-modal-host.tsx';
import styles from './reward-reveal-grid.module.css';

/** The cards of several rewards in the middle of the place; more than fit there scroll. */
export function RewardRevealGrid({ children }: { children: ReactNode }) {
  const dismiss = useModalDismiss();
  return (
    // To scroll, it takes the touches that would dismiss the modal.
    // biome-ignore lint/a11y/noStaticElementInteractions: keys have the button behind it
    <div className={styles.grid} role="presentation" onClick={dismiss}>
      {children}
    </div>
  );
}
