import styles from './circular-progress.module.css';

/** A ring in the colour of the text around it: it turns, or shows how much is done, from 0 to 1. */
export function CircularProgress(props: { size?: number; strokeWidth?: number; value?: number }) {
  const { size = 48, strokeWidth = 8, value } = props;
  return (
    <svg
      className={styles.ring}
      width={size}
      height={size}
      viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={1}
      aria-valuenow={value}
    >
      <circle
        className={styles.arc}
        r={(size - strokeWidth) / 2}
        strokeWidth={strokeWidth}
        pathLength={1}
        strokeDasharray={`${value ?? 0.7} 1`}
      />
    </svg>
  );
}
