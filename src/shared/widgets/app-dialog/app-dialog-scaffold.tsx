import type { ReactNode } from 'react';
import { StringTransformUtil } from '#core/text/string-transform-util.ts';
import { classNames } from '../class-names.ts';
import styles from './app-dialog-scaffold.module.css';
import { type AppDialogProps, AppDialogShell } from './app-dialog-shell.tsx';
import type { AppDialogSize } from './app-dialog-size.ts';
import { AppDialogTitle } from './app-dialog-title.tsx';

interface AppDialogScaffoldProps extends AppDialogProps {
  title: string;
  subtitle?: string;
  /** Stands below each other; a scroll area or a table takes the height that is left. */
  children?: ReactNode;
  /** Buttons from left to right, the main one last. */
  actions?: ReactNode;
  size?: AppDialogSize;
  /** Replaces the height of the size; '100%' is as high as a dialog gets. */
  height?: number | '100%';
}

/** The standard dialog. */
export function AppDialogScaffold({
  title,
  subtitle,
  children,
  actions,
  size = 'small',
  height,
  ...dialog
}: AppDialogScaffoldProps) {
  return (
    <AppDialogShell
      {...dialog}
      className={classNames(styles.dialog, styles[size])}
      style={{ height }}
    >
      <div className={classNames(dialog.onClose && styles.besideClose)}>
        <AppDialogTitle>{title}</AppDialogTitle>
        {subtitle && (
          <p className={styles.subtitle}>{StringTransformUtil.removeColors(subtitle)}</p>
        )}
      </div>
      <div className={styles.body}>{children}</div>
      {actions && <div className={styles.actions}>{actions}</div>}
    </AppDialogShell>
  );
}
