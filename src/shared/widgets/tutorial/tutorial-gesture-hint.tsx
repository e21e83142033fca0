import { classNames } from '../class-names.ts';
import styles from './tutorial-gesture-hint.module.css';
import type { Point } from './tutorial-placement.tsx';

interface TutorialGestureHintProps {
  /** The left thumb circles, as on a joystick; the right one goes from side to side. */
  motion: 'circular' | 'horizontal';
  center: Point;
}

/** Shows how to move a thumb. */
export function TutorialGestureHint({ motion, center }: TutorialGestureHintProps) {
  return (
    <span
      className={classNames(styles.track, styles[motion])}
      style={{ left: center.x, top: center.y }}
    >
      <span className={styles.thumb} />
    </span>
  );
}
