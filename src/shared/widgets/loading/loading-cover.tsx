import { type ReactNode, useRef } from 'react';
import { useHeldFocus } from '../app-modal/use-held-focus.ts';
import { classNames } from '../class-names.ts';
import styles from './loading-cover.module.css';

/** Lies over what has to wait: nothing below it can be pressed, by a finger or by a key. */
export function LoadingCover(props: { children: ReactNode; className?: string }) {
  const cover = useRef<HTMLDivElement>(null);
  useHeldFocus(cover);
  return (
    <div ref={cover} className={classNames(styles.cover, props.className)} tabIndex={-1}>
      {props.children}
    </div>
  );
}
