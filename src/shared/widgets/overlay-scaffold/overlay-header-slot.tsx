import type { ReactNode } from 'react';
import styles from './overlay-header-slot.module.css';
import { OverlaySafeArea } from './overlay-safe-area.tsx';

/** The place of the top bar, also for one that stays in use above the dim of a dialog. */
export function OverlayHeaderSlot({ children }: { children: ReactNode }) {
  return <OverlaySafeArea className={styles.slot}>{children}</OverlaySafeArea>;
}
