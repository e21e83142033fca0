import type { ReactNode } from 'react';
import { type AppDialogProps, AppDialogShell } from './app-dialog-shell.tsx';

interface AppDialogOverlayProps extends AppDialogProps {
  children: ReactNode;
  width?: number;
  height?: number;
  /** A picture with a frame of its own. */
  background?: `assets/${string}`;
}

/** A dialog whose whole card is free. */
export function AppDialogOverlay(props: AppDialogOverlayProps) {
  const { width = 1648, height = 880, background, ...dialog } = props;
  const picture = background && { borderImage: `url("${background}") 0 fill`, '--frame': 'none' };
  return <AppDialogShell {...dialog} style={{ width, height, ...picture }} />;
}
