import { BaseButton, type BaseButtonProps } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import styles from './hud-button.module.css';

export interface HudButtonProps extends BaseButtonProps {
  /** Another kind of button to build on. */
  as?: typeof BaseButton;
}

/** The tile of the classic HUD's side buttons, 144 by 88, with its content in the middle. */
export function HudButton({ as: Button = BaseButton, className, ...props }: HudButtonProps) {
  return <Button className={classNames(styles.tile, className)} {...props} />;
}
