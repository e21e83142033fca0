/**
 * Describes what a pass over the game's files can report, as a union told apart by `kind`: the
 * numbers for progress, room or failure can be read only once the kind is known, and a failure
 * names its cause.
 */
export type MainCacheDownloadErrorType =
  'fileListFetch' | 'download' | 'verification' | 'insufficientStorage' | 'cacheCleanup';

export type MainCacheDownloadState =
  | { kind: 'idle' | 'fetchingHashes' | 'finalizing' | 'ready' }
  | { kind: 'verifying'; verified: number; total: number }
  | { kind: 'needsStorageConfirm'; requiredBytes: number; freeBytes: number }
  | {
      kind: 'downloading';
      /** In whole percents. */
      progress: number;
      bytesDownloaded: number;
      totalBytes: number;
      /** In bytes a second. */
      speed: number;
      isSlow: boolean;
    }
  | {
      kind: 'failed';
      errorType: MainCacheDownloadErrorType;
      /** Both are 0 when they are not known. */
      failedFilesCount: number;
      filesCount: number;
    };
