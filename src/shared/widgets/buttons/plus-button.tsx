import { BaseButton, type BaseButtonProps } from './base-button.tsx';
import styles from './plus-button.module.css';

/** The round plus beside an amount of money. */
export function PlusButton(props: Omit<BaseButtonProps, 'className' | 'children'>) {
  return (
    <BaseButton {...props} className={styles.button}>
      <svg className={styles.plus} viewBox="-28 -28 56 56" aria-hidden="true">
        <circle r="28" />
        <path d="M-15 0h30M0-15v30" />
      </svg>
    </BaseButton>
  );
}
