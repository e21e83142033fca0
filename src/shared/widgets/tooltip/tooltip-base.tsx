import type { ReactNode } from 'react';
import styles from './tooltip-base.module.css';

interface TooltipBaseProps {
  children: ReactNode;
  /** As wide as its content, and at most 624, unless it is given. */
  width?: number;
  /** The side that points at the target. */
  tail?: 'left' | 'right' | 'top' | 'bottom';
}

/** The light plate for details of a thing. */
export function TooltipBase({ children, width, tail }: TooltipBaseProps) {
  return (
    <div className={styles.plate} data-tail={tail} style={{ width }}>
      {children}
    </div>
  );
}
