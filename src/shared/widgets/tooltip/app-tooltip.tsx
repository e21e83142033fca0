import type { ReactNode } from 'react';
import styles from './app-tooltip.module.css';

/** The bubble of a hint; its arrow points down at the target. */
export function AppTooltip({ children }: { children: ReactNode }) {
  return <div className={styles.bubble}>{children}</div>;
}
