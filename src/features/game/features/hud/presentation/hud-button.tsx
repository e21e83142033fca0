import { BaseButton, type BaseButtonProps } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import styles from './hud-button.module.css';

/** The tile of the classic HUD's side buttons, 144 by 88, with its content in the middle. */
export function HudButton({ className, ...props }: BaseButtonProps) {
  return <BaseButton className={classNames(styles.tile, className)} {...props} />;
}
