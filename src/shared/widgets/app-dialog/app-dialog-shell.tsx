import type { CSSProperties, ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { type AppModalDim, AppModalHost, useModalDismiss } from '../app-modal/app-modal-host.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { classNames } from '../class-names.ts';
import { OverlayHeaderSlot } from '../overlay-scaffold/overlay-header-slot.tsx';
import { AppCloseCross } from './app-close-cross.tsx';
import styles from './app-dialog-shell.module.css';
import { AppDialogKeyboardOverlayScope } from './keyboard-overlay-scope.ts';

/** What every dialog can be told. */
export interface AppDialogProps {
  dim?: AppModalDim;
  /** For the close button and a tap beside the dialog; without it there is neither. */
  onClose?: () => void;
}

interface AppDialogShellProps extends AppDialogProps {
  children: ReactNode;
  /** Gives the size. */
  className?: string;
  style?: CSSProperties;
  /** A top bar that stays in use above the dim. */
  header?: ReactNode;
}

/** The light card of a dialog in the middle of the screen. Texts in it are dark. */
export function AppDialogShell(props: AppDialogShellProps) {
  return (
    <AppModalHost dim={props.dim} onDismiss={props.onClose}>
      <div className={classNames(styles.card, props.className)} style={props.style}>
        <AppDialogKeyboardOverlayScope value={true}>{props.children}</AppDialogKeyboardOverlayScope>
        <AppDialogCloseButton />
      </div>
      {props.header && <OverlayHeaderSlot>{props.header}</OverlayHeaderSlot>}
    </AppModalHost>
  );
}

function AppDialogCloseButton() {
  const dismiss = useModalDismiss();
  const { shopPurchaseCloseButton } = useLocalizations();
  if (!dismiss) return null;
  return (
    <BaseButton className={styles.close} aria-label={shopPurchaseCloseButton} onPressed={dismiss}>
      <AppCloseCross />
    </BaseButton>
  );
}
