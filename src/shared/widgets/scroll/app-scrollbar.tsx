import type { ReactNode } from 'react';
import { classNames } from '../class-names.ts';
import styles from './app-scrollbar.module.css';

interface AppScrollbarProps {
  children: ReactNode;
  className?: string;
  thumbColor?: string;
  trackColor?: string;
}

/** Scrolls its content up and down, beside a bar that shows for as long as there is more. */
export function AppScrollbar({ children, className, thumbColor, trackColor }: AppScrollbarProps) {
  return (
    <div
      className={classNames(styles.area, className)}
      style={{ '--thumb': thumbColor, '--track': trackColor }}
    >
      {children}
    </div>
  );
}
