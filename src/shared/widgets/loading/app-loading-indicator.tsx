/*
 * Draws a ring with an optional caption. Without progress the ring turns and no number is shown;
 * with it, the same value sets the length of the ring's arc and the rounded percentage.
 */
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import styles from './app-loading-indicator.module.css';
import { CircularProgress } from './circular-progress.tsx';

/** The large ring of waiting screens with its caption and, from 0 to 1, how much is done. */
export function AppLoadingIndicator(props: { children?: string; progress?: number }) {
  // A progress of 0 still shows 0%, as the check is for undefined; 0.456 shows 46%. An empty
  // caption is left out.
  const { children, progress } = props;
  return (
    <div className={styles.indicator}>
      <div className={styles.ring}>
        <CircularProgress size={144} strokeWidth={14} value={progress} />
        {progress !== undefined && (
          <AppTextWithBorder className={styles.percentage}>
            {`${Math.round(progress * 100)}%`}
          </AppTextWithBorder>
        )}
      </div>
      {children && (
        <AppTextWithBorder className={styles.caption} borderWidth={8} borderOpacity={0.5}>
          {children}
        </AppTextWithBorder>
      )}
    </div>
  );
}
