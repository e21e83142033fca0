import { classNames } from '../class-names.ts';
import styles from './gradient-circular-progress.module.css';

/**
 * A turning ring that fades out along its way. A class may draw a part of it only, also animated:
 * `--arc` goes from 0 to 1.
 */
export function GradientCircularProgress(props: { size?: number; className?: string }) {
  const { size = 120, className } = props;
  return (
    <span
      className={classNames(styles.ring, className)}
      style={{ width: size, height: size }}
      role="progressbar"
    />
  );
}
