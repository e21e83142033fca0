import styles from './card-image-loading-placeholder.module.css';
import { GradientCircularProgress } from './gradient-circular-progress.tsx';

/** Stands in the middle of a card until its picture is there. */
export function CardImageLoadingPlaceholder({ size }: { size?: number }) {
  return (
    <span className={styles.place}>
      <GradientCircularProgress size={size} />
    </span>
  );
}
