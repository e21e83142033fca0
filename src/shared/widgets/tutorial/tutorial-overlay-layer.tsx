import { type ReactNode, use, useId } from 'react';
import { AppResponsiveWrapper } from '../app-responsive-wrapper.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { classNames } from '../class-names.ts';
import styles from './tutorial-overlay-layer.module.css';
import { TutorialContext } from './tutorial-scope.tsx';

/** In canvas pixels; without width or height it counts as none. */
type Rect = Pick<DOMRect, 'left' | 'top' | 'right' | 'bottom'>;

interface TutorialOverlayLayerProps {
  dim?: boolean;
  /** The hole in the dim. Touches go through it to the real target, unless `onTapTarget` is there. */
  target?: Rect;
  /** A circle is the oval that fits the rectangle of the target. */
  shape?: 'rectangle' | 'circle';
  /** Where touches go through instead, also below the dim: a place for gestures. */
  touchZone?: Rect;
  /** Takes the touches on the target. */
  onTapTarget?: () => void;
  onTapOutside?: () => void;
  /** Marks, hints and cards. What should take touches itself says so: `pointer-events: auto`. */
  children?: ReactNode;
}

/**
 * What a tutorial lays over the screen. It takes all touches but those on its target; to let every
 * touch through, put it into an element that is `inert`.
 */
export function TutorialOverlayLayer({
  dim,
  target,
  shape = 'rectangle',
  touchZone,
  onTapTarget,
  onTapOutside,
  children,
}: TutorialOverlayLayerProps) {
  const { litTarget, setLitPlace } = use(TutorialContext);
  // What the cards say names the parts of the screen that can be pressed.
  const id = useId();
  const hole = cutOut(target, shape);
  const box = hole && target && boxOf(target);
  return (
    <AppResponsiveWrapper>
      <div id={id} className={styles.layer} style={{ '--hole': hole }}>
        {dim && <div className={styles.dim} />}
        <BaseButton
          aria-labelledby={id}
          className={styles.rest}
          style={{ clipPath: touchZone ? cutOut(touchZone) : onTapTarget ? undefined : hole }}
          onPressed={onTapOutside}
        />
        {box && onTapTarget && (
          <BaseButton
            aria-labelledby={id}
            className={styles.target}
            style={box}
            onPressed={onTapTarget}
          />
        )}
        {box && litTarget && (
          <div
            ref={setLitPlace}
            inert
            className={classNames(styles.target, styles.lit)}
            style={box}
          />
        )}
        {children}
      </div>
    </AppResponsiveWrapper>
  );
}

const boxOf = ({ left, top, right, bottom }: Rect) => ({
  left,
  top,
  width: right - left,
  height: bottom - top,
});

/** A clip path around a hole: there, what it clips is neither seen nor touched. */
function cutOut(rect: Rect | undefined, shape?: 'rectangle' | 'circle'): string | undefined {
  if (!rect) return undefined;
  const { left, top, width, height } = boxOf(rect);
  if (!(width > 0 && height > 0)) return undefined;
  const arc = `a${width / 2} ${height / 2} 0 0 1`;
  const hole =
    shape === 'circle'
      ? `M${left} ${top + height / 2}${arc} ${width} 0${arc} ${-width} 0`
      : `M${left} ${top}h${width}v${height}h${-width}`;
  return `path(evenodd, "M0 0H9999V9999H0z${hole}z")`;
}
