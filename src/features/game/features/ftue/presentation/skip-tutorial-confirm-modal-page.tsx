/*
 * Asks the player to confirm skipping the tutorial and gives the answer to `pop`: true from the
 * action button, false from closing. It changes nothing itself; the one who opened the route acts
 * on the answer.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppDialogSizeX } from '#shared/widgets/app-dialog/app-dialog-size.ts';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import styles from './ftue-windows.module.css';

/**
 * Has to stay the default export, as the route loads this module lazily and names no export.
 */
export default function SkipTutorialConfirmModalPage({ pop }: { pop: Pop<boolean> }) {
  const texts = useLocalizations();
  // The accented phrase is a separate text, so in each language it should match the wording used
  // in the description.
  const highlight = StyledPattern.phrase(texts.ftueSkipConfirmDescriptionHighlight, styles.accent);
  return (
    <AppDialogScaffold
      title={texts.ftueSkipConfirmTitle}
      size={AppDialogSizeX.forText(texts.ftueSkipConfirmDescription)}
      onClose={() => pop(false)}
      actions={
        <DialogActionButton onPressed={() => pop(true)}>
          {texts.ftueSkipConfirmAction}
        </DialogActionButton>
      }
    >
      <AppDialogScrollArea>
        <StyledText patterns={[highlight]}>{texts.ftueSkipConfirmDescription}</StyledText>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}
