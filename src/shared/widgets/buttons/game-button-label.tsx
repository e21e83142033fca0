import { classNames } from '../class-names.ts';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import styles from './game-button-label.module.css';

/** The lettering on the picture of a button. */
export function GameButtonLabel(props: { children: string; className?: string }) {
  return (
    <AppTextWithBorder className={classNames(styles.label, props.className)} borderOpacity={0.4}>
      {props.children}
    </AppTextWithBorder>
  );
}
