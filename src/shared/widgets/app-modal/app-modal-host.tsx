import { createContext, type ReactNode, useContext, useId, useRef } from 'react';
import { AppResponsiveWrapper } from '../app-responsive-wrapper.tsx';
import { TapArea } from '../buttons/tap-area.tsx';
import { classNames } from '../class-names.ts';
import styles from './app-modal-host.module.css';
import { useHeldFocus } from './use-held-focus.ts';

/** What lies below: the game or the launcher, or another screen of the interface. */
export type AppModalDim = 'none' | 'overUi' | 'overGame';

interface AppModalHostProps {
  children: ReactNode;
  dim?: AppModalDim;
  /** For a tap beside the content. The back gesture is the route's. */
  onDismiss?: () => void;
}

const ModalContext = createContext<{ titleId?: string; dismiss?: () => void }>({});

/** The id of the heading that names the modal around it. */
export const useModalTitleId = () => useContext(ModalContext).titleId;

/** Dismisses the modal around the component; nothing when the player must not. */
export const useModalDismiss = () => useContext(ModalContext).dismiss;

/** Shows its content in the middle of a canvas of its own, and keeps every touch and the focus. */
export function AppModalHost({ children, dim = 'overGame', onDismiss }: AppModalHostProps) {
  const titleId = useId();
  const modal = useRef<HTMLDivElement>(null);
  useHeldFocus(modal);
  // Whatever closes a page takes its result as an argument, which an event is not.
  const dismiss = onDismiss && (() => onDismiss());
  return (
    <AppResponsiveWrapper>
      <div
        ref={modal}
        className={classNames(styles.modal, styles[dim])}
        role="dialog"
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
      >
        {dismiss && <TapArea className={styles.barrier} onTap={dismiss} />}
        <ModalContext value={{ titleId, dismiss }}>{children}</ModalContext>
      </div>
    </AppResponsiveWrapper>
  );
}
