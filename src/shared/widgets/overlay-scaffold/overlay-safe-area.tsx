import type { ReactNode, WheelEventHandler } from 'react';
import { classNames } from '../class-names.ts';
import styles from './overlay-safe-area.module.css';

/** Keeps its content off the left and right edges, and out of a notch that reaches in further. */
export function OverlaySafeArea(props: {
  children: ReactNode;
  minInset?: number;
  className?: string;
  onWheel?: WheelEventHandler;
}) {
  const { children, minInset = 40, className, onWheel } = props;
  return (
    <div
      className={classNames(styles.area, className)}
      style={{ '--min-inset': `${minInset}px` }}
      onWheel={onWheel}
    >
      {children}
    </div>
  );
}
