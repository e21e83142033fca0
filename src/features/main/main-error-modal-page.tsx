import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';

/** The game did not start. Why is in the crash report: it would tell a player nothing. */
export default function MainErrorModalPage({ pop }: { pop: Pop }) {
  const navigation = useBloc(NavigationCubit);
  const { errorOccurred, retry } = useLocalizations();
  return (
    <AppDialogScaffold
      size="compact"
      title={errorOccurred}
      actions={
        <DialogActionButton onPressed={() => void navigation.play()}>{retry}</DialogActionButton>
      }
      onClose={pop}
    />
  );
}
