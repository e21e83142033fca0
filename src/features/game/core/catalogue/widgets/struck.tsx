import type { ReactNode } from 'react';
import { classNames } from '#shared/widgets/class-names.ts';
import styles from './struck.module.css';

interface StruckProps {
  /** What is crossed out: each has a line of its own. */
  kind: 'price' | 'vipPrice' | 'amount' | 'offerPrice';
  className?: string;
  children: ReactNode;
}

/** What no longer holds, under a rising line. */
export const Struck = ({ kind, className, children }: StruckProps) => (
  <s className={classNames(styles.struck, className)}>
    {children}
    <span className={styles[kind]}>
      <svg aria-hidden="true">
        <line x1="0" y1="100%" x2="100%" y2="0" />
      </svg>
    </span>
  </s>
);
