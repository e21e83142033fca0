import { classNames } from '../class-names.ts';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { GradientCircularProgress } from './gradient-circular-progress.tsx';
import styles from './gradient-loading-overlay.module.css';
import { LoadingCover } from './loading-cover.tsx';

/** Covers a screen of the game while it waits, such as for a purchase, and may say what for. */
export function GradientLoadingOverlay({ children }: { children?: string }) {
  return (
    <LoadingCover className={classNames(!children && styles.light)}>
      <GradientCircularProgress />
      {children && <AppTextWithBorder className={styles.text}>{children}</AppTextWithBorder>}
    </LoadingCover>
  );
}
