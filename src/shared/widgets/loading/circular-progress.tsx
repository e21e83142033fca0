import styles from './circular-progress.module.css';

/** A ring in the colour of the text around it: it turns, or shows how much is done, from 0 to 1. */
export function CircularProgress(props: { size?: number; strokeWidth?: number; value?: number }) {
  const { size = 48, strokeWidth = 8, value } = props;
  return (
    // On a scaled canvas the compositor turns HTML alone; an SVG would be painted for every frame.
    <span
      className={styles.ring}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={1}
      aria-valuenow={value}
    >
      <svg
        className={styles.drawing}
        width={size}
        height={size}
        viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}
        aria-hidden
      >
        <circle
          className={styles.arc}
          r={(size - strokeWidth) / 2}
          strokeWidth={strokeWidth}
          pathLength={1}
          strokeDasharray={`${value ?? 0.7} 1`}
        />
      </svg>
    </span>
  );
}
