import type { ReactNode } from 'react';
import { AppModalHost } from '../app-modal/app-modal-host.tsx';
import { classNames } from '../class-names.ts';
import styles from './app-dialog-notice.module.css';
import { AppDialogTitle } from './app-dialog-title.tsx';

interface AppDialogNoticeProps {
  title: string;
  children: ReactNode;
  /** They stand on the lower edge of the card. */
  actions: ReactNode;
  /** Of the card, which is otherwise as high as its content. */
  height?: number;
  /** Of the card, for another padding. */
  className?: string;
  /** For a tap beside the notice, which has no close button. */
  onClose?: () => void;
}

/** News over the game: a wide card under a ribbon. */
export function AppDialogNotice(props: AppDialogNoticeProps) {
  return (
    <AppModalHost onDismiss={props.onClose}>
      <div className={styles.notice}>
        <AppDialogTitle className={styles.ribbon}>{props.title}</AppDialogTitle>
        <div className={classNames(styles.card, props.className)} style={{ height: props.height }}>
          {props.children}
        </div>
        <div className={styles.actions}>{props.actions}</div>
      </div>
    </AppModalHost>
  );
}
