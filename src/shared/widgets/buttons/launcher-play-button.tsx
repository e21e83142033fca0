import { classNames } from '../class-names.ts';
import { AppButton } from './app-button.tsx';
import type { BaseButtonProps } from './base-button.tsx';
import styles from './launcher-play-button.module.css';

/** The golden button that leads on in the launcher. */
export const LauncherPlayButton = ({ className, ...props }: BaseButtonProps) => (
  <AppButton {...props} className={classNames(styles.button, className)} />
);
