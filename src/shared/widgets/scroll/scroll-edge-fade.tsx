import type { ComponentProps } from 'react';
import { classNames } from '../class-names.ts';
import styles from './scroll-edge-fade.module.css';

interface ScrollEdgeFadeProps extends Omit<ComponentProps<'div'>, 'style'> {
  axis?: 'vertical' | 'horizontal';
  startFade?: number;
  endFade?: number;
}

/** Scrolls its content, which fades out towards the edges beyond which there is more of it. */
export function ScrollEdgeFade({
  children,
  className,
  axis = 'vertical',
  startFade = 23,
  endFade = 47,
  ...props
}: ScrollEdgeFadeProps) {
  return (
    <div
      {...props}
      className={classNames(styles[axis], className)}
      style={{ '--start-fade': `${startFade}px`, '--end-fade': `${endFade}px` }}
    >
      {children}
    </div>
  );
}
