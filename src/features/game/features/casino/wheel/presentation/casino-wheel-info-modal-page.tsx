/*
 * Shows the wheel's rewards and their chances as a table in a wide dialog. The rows arrive ready
 * parsed with the route, so nothing is loaded here.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogTable } from '#shared/widgets/app-dialog/app-dialog-table.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import type { WheelInfoEntity } from '../domain/wheel-entities.ts';

export default function CasinoWheelInfoModalPage({
  info,
  pop,
}: {
  info: WheelInfoEntity;
  pop: Pop;
}) {
  const texts = useLocalizations();
  // Closing and confirming both just pop the page. The name column gets a flex of 4 to leave room
  // for long names, and tapping a row does nothing.
  return (
    <AppDialogScaffold
      size="wide"
      dim="overUi"
      title={texts.casinoWheelInfoTitle}
      subtitle={texts.casinoWheelInfoGuaranteedRewardLabel}
      onClose={pop}
      actions={<DialogActionButton onPressed={pop}>{texts.confirmCta}</DialogActionButton>}
    >
      <AppDialogTable
        rows={info.rewards}
        columns={[{ text: ({ name }) => name, flex: 4 }, { text: ({ chance }) => chance }]}
        onRowTap={() => {}}
      />
    </AppDialogScaffold>
  );
}
