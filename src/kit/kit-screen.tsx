import type { ReactNode } from 'react';
import styles from './kit-screen.module.css';

/** A screen within the page of the kit, for what would otherwise cover all of it. */
export const KitScreen = (props: { children: ReactNode }) => (
  <div className={styles.screen}>{props.children}</div>
);
