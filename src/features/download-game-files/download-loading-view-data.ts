import { AppUtils } from '#core/number/app-utils.ts';
import type { AppLocalizations } from '#i18n/app-localizations.ts';
import type { DownloadGameState } from './download-game-bloc.ts';

interface DownloadLoadingViewData {
  statusText: string;
  /** From 0 to 1; without it the bar is endless. */
  progress?: number;
  showExtendedPlate?: boolean;
}

export function viewDataOf(
  state: DownloadGameState,
  texts: AppLocalizations,
  extendedThresholdBytes: number,
): DownloadLoadingViewData {
  switch (state.kind) {
    case 'finalizing':
    case 'ready':
    case 'startingClient':
    case 'clientReady':
      return { statusText: texts.almostReady };
    case 'downloading': {
      const figures = texts.downloadProgress(
        AppUtils.formatFileSize(state.bytesDownloaded),
        AppUtils.formatFileSize(state.totalBytes),
        AppUtils.formatSpeedBytes(state.speed),
      );
      return {
        statusText: texts.downloadingFilesStatus(figures),
        progress: state.isSlow ? undefined : state.progress / 100,
        showExtendedPlate: state.totalBytes > extendedThresholdBytes,
      };
    }
    case 'verifying': {
      const progress = state.total > 0 ? state.verified / state.total : undefined;
      return {
        statusText: texts.verifyingFilesProgress(Math.round((progress ?? 0) * 100)),
        progress,
      };
    }
    case 'failed':
      // The files are there by then.
      if (state.errorType === 'launch') return { statusText: texts.almostReady };
  }
  return { statusText: texts.fetchingFileHashes };
}
