/*
 * Asks whether to leave and hands the answer back through pop: true from the leave button, false
 * from the stay button or from closing the dialog. The page itself ends nothing in the game, so
 * acting on the answer is left to whoever opened it.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';

/** Answers whether the player leaves. */
export default function CasinoExitConfirmModalPage({ pop }: { pop: Pop<boolean> }) {
  const texts = useLocalizations();
  return (
    <AppDialogScaffold
      size="confirm"
      dim="overGame"
      title={texts.casinoExitConfirmTitle}
      onClose={() => pop(false)}
      actions={
        <>
          <DialogActionButton dialogStyle="blue" onPressed={() => pop(false)}>
            {texts.casinoExitConfirmStay}
          </DialogActionButton>
          <DialogActionButton onPressed={() => pop(true)}>
            {texts.casinoExitConfirmLeave}
          </DialogActionButton>
        </>
      }
    >
      <p>{texts.casinoExitConfirmBody}</p>
    </AppDialogScaffold>
  );
}
