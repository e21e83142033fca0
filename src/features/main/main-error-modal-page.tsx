import { useBloc } from '../../core/bloc/bloc-provider.tsx';
import type { AppError } from '../../core/error/app-error.ts';
import { uiMessage } from '../../core/error/ui-message.ts';
import { useLocalizations } from '../../core/locale/use-localizations.ts';
import type { Pop } from '../../core/routing/app-route.ts';
import { AppDialogMessage } from '../../shared/widgets/app-dialog/app-dialog-message.tsx';
import { NavigationCubit } from '../main-flow/navigation-cubit.ts';

/** Says why the game did not start, and starts it again. */
export default function MainErrorModalPage({ error, pop }: { error: AppError; pop: Pop }) {
  const navigation = useBloc(NavigationCubit);
  const texts = useLocalizations();
  return (
    <AppDialogMessage
      title={texts.errorOccurred}
      message={uiMessage(error, texts)}
      primaryText={texts.retry}
      onPrimary={() => void navigation.play()}
      onClose={() => pop()}
    />
  );
}
