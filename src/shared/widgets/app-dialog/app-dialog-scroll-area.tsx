import type { ReactNode } from 'react';
import styles from './app-dialog-scroll-area.module.css';

/** The part of a dialog that scrolls when there is no room for all of it. */
export function AppDialogScrollArea({ children }: { children: ReactNode }) {
  return <div className={styles.area}>{children}</div>;
}
