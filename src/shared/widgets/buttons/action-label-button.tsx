import { classNames } from '../class-names.ts';
import styles from './action-label-button.module.css';
import { BaseButton } from './base-button.tsx';

/** The small button of the notices that appear over the game; the outlined one is the second. */
export function ActionLabelButton(props: {
  children: string;
  onPressed: () => void;
  isOutlined?: boolean;
}) {
  return (
    <BaseButton
      className={classNames(styles.button, props.isOutlined && styles.outlined)}
      onPressed={props.onPressed}
    >
      {props.children}
    </BaseButton>
  );
}
