import { classNames } from '../class-names.ts';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import { OverlayHelpButton } from './overlay-help-button.tsx';
import styles from './overlay-title.module.css';

/** The name of a full-screen screen, with a help button if it has something to explain. */
export function OverlayTitle(props: { children: string; onHelp?: () => void; className?: string }) {
  return (
    <div className={classNames(styles.title, props.className)}>
      <h1 className={styles.plate}>
        <AutoSizeText className={styles.text} minScale={36 / 56}>
          {props.children}
        </AutoSizeText>
      </h1>
      {props.onHelp && <OverlayHelpButton onPressed={props.onHelp} />}
    </div>
  );
}
