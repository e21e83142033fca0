import { classNames } from '../class-names.ts';
import styles from './linear-progress.module.css';

/** A bar as wide as its place: it runs, or shows how much is done, from 0 to 1. */
export function LinearProgress({ value }: { value?: number }) {
  const isEndless = value === undefined;
  return (
    <div
      className={classNames(styles.bar, isEndless && styles.endless)}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={1}
      aria-valuenow={value}
    >
      <div className={styles.fill} style={{ '--value': value }} />
    </div>
  );
}
