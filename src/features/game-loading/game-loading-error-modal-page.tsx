import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { GameLoadingCubit } from './game-loading-cubit.ts';

/** The game did not start. Why is in the crash report: it would tell a player nothing. */
export default function GameLoadingErrorModalPage({ pop }: { pop: Pop }) {
  const loading = useBloc(GameLoadingCubit);
  const { errorOccurred, retry } = useLocalizations();
  return (
    <AppDialogScaffold
      size="compact"
      title={errorOccurred}
      actions={
        <DialogActionButton onPressed={() => void loading.start()}>{retry}</DialogActionButton>
      }
      onClose={pop}
    />
  );
}
