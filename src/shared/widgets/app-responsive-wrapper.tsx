import type { ReactNode } from 'react';
import styles from './app-responsive-wrapper.module.css';

/**
 * The canvas that a screen or a dialog is laid out on: 2,560 wide, as high as the device's shape
 * makes it, and scaled to the device by the CSS property `zoom`. So every `px` inside is a canvas
 * pixel, texts and lines stay sharp, and fixed layers work. Inside, `%` and `inset` stand for the
 * screen; `vw` and `vh` do not. A canvas in a canvas starts anew from the device's scale.
 */
export function AppResponsiveWrapper(props: { scaleFactor?: number; children: ReactNode }) {
  return (
    <div className={styles.reset}>
      <div className={styles.canvas} style={{ '--scale-factor': props.scaleFactor ?? 1 }}>
        {props.children}
      </div>
    </div>
  );
}
