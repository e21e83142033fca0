/*
 * Shows an error of the main screen through the shared error page, and swaps in retry and
 * close-app actions when nothing else can help.
 */
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import type { AppError } from '#core/error/app-error.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { systemUi } from '#platform/device/system-ui.ts';
import ErrorModalPage from '#shared/pages/error-modal-page.tsx';
import { MainCubit } from './main-cubit.ts';

export default function MainErrorModalPage(props: {
  error: AppError;
  showRetry: boolean;
  pop: Pop;
}) {
  const main = useBloc(MainCubit);
  const { retry, closeApp } = useLocalizations();
  const retryOrLeave = {
    primaryText: retry,
    // No pop is needed: retrying moves the status away from 'error', and the wrapper then drops
    // this page from its list.
    onPrimary: () => main.retry(),
    secondaryText: closeApp,
    onSecondary: () => void systemUi.exit(),
  };
  return <ErrorModalPage {...props} actions={props.showRetry ? retryOrLeave : undefined} />;
}
