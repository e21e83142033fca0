import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';
import { DownloadGameBloc, type DownloadGameError } from './download-game-bloc.ts';

export default function DownloadErrorModalPage(props: DownloadGameError & { pop: Pop }) {
  const { errorType, failedFilesCount: failed, filesCount } = props;
  const bloc = useBloc(DownloadGameBloc);
  const texts = useLocalizations();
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
    // Why the game did not start is in the crash report: it would tell a player nothing.
    launch: [texts.cacheValidationRestartHint],
  }[errorType];
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.errorOccurred}
      message={lines.filter(Boolean).join('\n')}
      primaryText={texts.retryAction}
      onPrimary={() => bloc.retry()}
      onClose={errorType === 'launch' ? props.pop : undefined}
    />
  );
}
