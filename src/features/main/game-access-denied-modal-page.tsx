/*
 * Shows the player why the game can't be entered, as a dialog that the confirm button and the
 * close action both end through the same pop. A message from the backend is split into coloured
 * runs whose colours are adjusted to the dialog's paper; without one, a localized default text is
 * shown.
 */
import { ColorUtil } from '#core/color/color-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { TextTransformUtil } from '#core/text/text-transform-util.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppDialogSizeX } from '#shared/widgets/app-dialog/app-dialog-size.ts';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { TextRuns } from '#shared/widgets/text/text-runs.tsx';

export default function GameAccessDeniedModalPage({
  message,
  pop,
}: {
  /**
   * An empty string counts as no message: the default text is shown, though the dialog is sized
   * for empty text.
   */
  message?: string;
  pop: Pop;
}) {
  const texts = useLocalizations();
  return (
    <AppDialogScaffold
      dim="overGame"
      title={texts.gameAccessDeniedTitle}
      size={AppDialogSizeX.forText(message ?? '')}
      actions={<DialogActionButton onPressed={pop}>{texts.confirmAction}</DialogActionButton>}
      onClose={pop}
    >
      <AppDialogScrollArea>
        <p>{message ? <TextRuns runs={readableRuns(message)} /> : texts.gameAccessDeniedDefault}</p>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}

/** The server's colours are meant for a dark ground. */
function readableRuns(message: string) {
  // Each coloured segment is checked against the paper colour for a contrast of 4.5 to 1, the WCAG
  // AA minimum for normal text. A segment without a colour stays without one.
  const paper = tokenColor('--color-paper');
  return TextTransformUtil.buildFromSegments(TextTransformUtil.parseColorSegments(message)).map(
    ({ text, color }) => ({
      text,
      color: color && ColorUtil.ensureContrast(paper, color, { targetRatio: 4.5 }),
    }),
  );
}
