import { Children } from 'react';
import { classNames } from '../class-names.ts';
import styles from './app-button.module.css';
import { BaseButton, type BaseButtonProps } from './base-button.tsx';

/** A rounded button that shrinks while it is held; its class gives the background and the font. */
export function AppButton({ className, children, ...props }: BaseButtonProps) {
  return (
    <BaseButton {...props} className={classNames(styles.button, className)}>
      {Children.map(children, (child) =>
        typeof child === 'string' ? <span className={styles.text}>{child}</span> : child,
      )}
    </BaseButton>
  );
}
