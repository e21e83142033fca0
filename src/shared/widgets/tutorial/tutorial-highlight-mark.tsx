import { classNames } from '../class-names.ts';
import styles from './tutorial-highlight-mark.module.css';
import type { Point } from './tutorial-placement.tsx';

interface TutorialHighlightMarkProps {
  /** The square one is a frame for large things; the others are drawn as if by hand. */
  shape: 'oval' | 'circle' | 'circleArrowUp' | 'square';
  center: Point;
  width: number;
  height: number;
  isMirrored?: boolean;
}

/** A mark around something, which breathes to catch the eye. */
export function TutorialHighlightMark({
  shape,
  center,
  width,
  height,
  isMirrored,
}: TutorialHighlightMarkProps) {
  return (
    <span
      className={classNames(styles.mark, styles[shape], isMirrored && styles.mirrored)}
      style={{ left: center.x - width / 2, top: center.y - height / 2, width, height }}
    />
  );
}
