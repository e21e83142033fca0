/*
 * Shows the chips dialog and pops with true from its button or false on closing; usePhoneLife
 * awaits that value and, if it is true, has the wallet go to the casino.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';

/** Answers whether the player wants to go to the casino. */
export default function WalletChipsInfoModalPage({ pop }: { pop: Pop<boolean> }) {
  const texts = useLocalizations();
  return (
    <AppDialogScaffold
      dim="overGame"
      title={texts.menuWalletChipsInfoTitle}
      onClose={() => pop(false)}
      actions={
        <DialogActionButton onPressed={() => pop(true)}>{texts.goToCasino}</DialogActionButton>
      }
    >
      <p style={{ font: 'var(--text-40-500)' }}>{texts.menuWalletChipsInfoDescription}</p>
    </AppDialogScaffold>
  );
}
