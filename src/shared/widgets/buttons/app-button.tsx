import { classNames } from '../class-names.ts';
import styles from './app-button.module.css';
import { BaseButton, type BaseButtonProps } from './base-button.tsx';

/** A rounded button that shrinks while it is held; its class gives the background and the font. */
export function AppButton({ className, ...props }: BaseButtonProps) {
  return <BaseButton {...props} className={classNames(styles.button, className)} />;
}
