/*
 * Shows the jump and run lesson as a dialog with three columns, each a picture above its text; it
 * keeps no state and reports the end through `onAction`.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppDialogNotice } from '#shared/widgets/app-dialog/app-dialog-notice.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import styles from './ftue-windows.module.css';

/**
 * `as const` keeps the second entries as literal keys, so `texts[text]` is checked against the
 * localizations; a plain string array would lose that. The key also serves as the React key and
 * must stay unique.
 */
const columns = [
  ['assets/images/tutorial/ftue_jump_run_double_tap.webp', 'ftueJumpRunDoubleTap'],
  ['assets/images/tutorial/ftue_jump_run_hold.webp', 'ftueJumpRunHold'],
  ['assets/images/tutorial/ftue_jump_run_energy.webp', 'ftueJumpRunEnergy'],
] as const;

/**
 * Closing the dialog and pressing its button both run `onAction`, so the caller can't tell them
 * apart.
 */
export function FtueJumpRunNotice({ onAction }: { onAction: () => void }) {
  const texts = useLocalizations();
  return (
    <AppDialogNotice
      title={texts.ftueJumpRunTitle}
      height={896}
      className={styles.jumpRun}
      onClose={onAction}
      actions={
        <DialogActionButton onPressed={onAction}>{texts.ftueJumpRunAction}</DialogActionButton>
      }
    >
      {columns.map(([picture, text]) => (
        <div key={text} className={styles.column}>
          <AppImage src={picture} fit="fill" width={489} height={519} />
          <StyledText patterns={[StyledPattern.accent(styles.accent)]}>{texts[text]}</StyledText>
        </div>
      ))}
    </AppDialogNotice>
  );
}
