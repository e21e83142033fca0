import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { DownloadGameBloc, type DownloadGameError } from './download-game-bloc.ts';

export default function DownloadErrorModalPage(props: DownloadGameError & { pop: Pop }) {
  const { errorType, failedFilesCount: failed, filesCount } = props;
  const bloc = useBloc(DownloadGameBloc);
  const texts = useLocalizations();
  const retry = () => bloc.retry();
  if (errorType === 'launch') {
    // Why the game did not start is in the crash report: it would tell a player nothing.
    return (
      <AppDialogScaffold
        size="compact"
        title={texts.errorOccurred}
        actions={<DialogActionButton onPressed={retry}>{texts.retry}</DialogActionButton>}
        onClose={props.pop}
      />
    );
  }
  const lines = {
    fileListFetch: [texts.fileListFetchError],
    download: [
      texts.downloadError,
      failed > 0 && filesCount > 0 && texts.downloadFailedFiles(failed, filesCount),
    ],
    verification: [texts.verificationError, failed > 0 && texts.verificationFailedFiles(failed)],
    insufficientStorage: [texts.downloadInsufficientStorageError],
    cacheCleanup: [texts.cacheCleanupError],
    tutorialPack: [texts.cacheCleanupError],
    tutorialPackStorage: [texts.downloadInsufficientStorageError],
    cacheValidation: [texts.cacheValidationError, texts.cacheValidationRestartHint],
  }[errorType];
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.errorOccurred}
      message={lines.filter(Boolean).join('\n')}
      primaryText={texts.retryAction}
      onPrimary={retry}
    />
  );
}
