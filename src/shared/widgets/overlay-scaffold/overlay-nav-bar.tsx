import type { ReactNode } from 'react';
import styles from './overlay-nav-bar.module.css';

/** The bar of `OverlayNavTab`s at the foot of a full-screen screen. */
export function OverlayNavBar({ children }: { children: ReactNode }) {
  return (
    <nav className={styles.bar}>
      <div className={styles.tabs}>{children}</div>
    </nav>
  );
}
