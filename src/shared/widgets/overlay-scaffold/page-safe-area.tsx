import type { ReactNode } from 'react';
import styles from './page-safe-area.module.css';

/** Fills a page but for a wide margin, whatever the shape of the device. */
export function PageSafeArea({ children }: { children: ReactNode }) {
  return <div className={styles.area}>{children}</div>;
}
