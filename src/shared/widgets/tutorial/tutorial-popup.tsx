import type { ReactNode } from 'react';
import { AppDialogOverlay } from '../app-dialog/app-dialog-overlay.tsx';
import { AppDialogTitle } from '../app-dialog/app-dialog-title.tsx';
import styles from './tutorial-popup.module.css';

interface TutorialPopupProps {
  title: string;
  children: ReactNode;
  onClose: () => void;
}

/** A large window of the tutorial, above the dimmed game. */
export function TutorialPopup({ title, children, onClose }: TutorialPopupProps) {
  return (
    <AppDialogOverlay
      background="assets/images/ftub/choice_window.webp"
      width={1696}
      height={1005}
      onClose={onClose}
    >
      <AppDialogTitle className={styles.title}>{title}</AppDialogTitle>
      <div className={styles.body}>{children}</div>
    </AppDialogOverlay>
  );
}
