import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { AppDialogScaffold } from './app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from './app-dialog-scroll-area.tsx';
import type { AppDialogProps } from './app-dialog-shell.tsx';
import { AppDialogSizeX } from './app-dialog-size.ts';

interface AppDialogMessageProps extends AppDialogProps {
  title: string;
  message?: string;
  primaryText: string;
  onPrimary?: () => void;
  /** The second button is there when it has both a label and something to do. */
  secondaryText?: string;
  onSecondary?: () => void;
  /** The primary action runs; neither button can be pressed. */
  isLoading?: boolean;
}

/** A text and what the player answers. */
export function AppDialogMessage({
  message = '',
  primaryText,
  onPrimary,
  secondaryText,
  onSecondary,
  isLoading,
  ...dialog
}: AppDialogMessageProps) {
  return (
    <AppDialogScaffold
      {...dialog}
      size={AppDialogSizeX.forText(message)}
      actions={
        <>
          {secondaryText && onSecondary && (
            <DialogActionButton dialogStyle="blue" onPressed={isLoading ? undefined : onSecondary}>
              {secondaryText}
            </DialogActionButton>
          )}
          <DialogActionButton isLoading={isLoading} onPressed={onPrimary}>
            {primaryText}
          </DialogActionButton>
        </>
      }
    >
      <AppDialogScrollArea>
        <p>{message}</p>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}
