/** Files of one type are downloaded together; the code is their group's number. */
export const FileType = { gameFiles: 0, apkFile: 1 } as const;
export type FileType = (typeof FileType)[keyof typeof FileType];

export interface FileForDownload {
  url: string;
  /** Where it is stored; also its id. */
  path: string;
  type: FileType;
  /** 0 when it is not known. */
  size: number;
}

export type DownloadFailureKind =
  'timedOut' | 'notFound' | 'server' | 'network' | 'insufficientStorage' | 'unknown';

export type GroupDownloadState = {
  progressPercent: number;
  downloadedBytes: number;
  totalSizeBytes: number;
  totalFiles: number;
  speedBytesPerSecond: number;
  /** The group's transfers are still being launched. */
  isStarting: boolean;
} & (
  | { kind: 'idle' | 'downloading' | 'completed' }
  | { kind: 'failed'; failedCount: number; failureKind: DownloadFailureKind }
);

export type MultiFileDownloadState = ReadonlyMap<FileType, GroupDownloadState>;

export const idleGroup: GroupDownloadState = {
  kind: 'idle',
  progressPercent: 0,
  downloadedBytes: 0,
  totalSizeBytes: 0,
  totalFiles: 0,
  speedBytesPerSecond: 0,
  isStarting: false,
};
