import type { ReactNode } from 'react';
import styles from './notification-badge.module.css';

interface NotificationBadgeProps {
  isVisible?: boolean;
  /** What has news; without it, the dot stands alone. */
  children?: ReactNode;
  /** How far in the dot is from the corner. */
  top?: number;
  right?: number;
}

/** The red dot at the upper right corner of what has news. */
export function NotificationBadge(props: NotificationBadgeProps) {
  const { isVisible = true, children, top = 0, right = 0 } = props;
  const dot = isVisible && <span className={styles.dot} style={{ top, right }} />;
  if (!children) return dot;
  return (
    <div className={styles.place}>
      {children}
      {dot}
    </div>
  );
}
