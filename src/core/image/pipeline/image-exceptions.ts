import { NonFatalException } from '#core/log/non-fatal.ts';

export class ImageCacheStorageNonFatalException extends NonFatalException {
  constructor(operation: string, original: unknown) {
    super({ operation, original });
  }
}

export class ImageDownloadNonFatalException extends NonFatalException {
  /** A failed connection has no status. */
  constructor(
    url: string,
    readonly statusCode: number | null,
    original: unknown,
  ) {
    super({ url, statusCode, original });
  }
}

export class ImageTranscodeNonFatalException extends NonFatalException {
  constructor(url: string, bucket: number, original: unknown) {
    super({ url, bucket, original });
  }
}

export class ImageDecodeNonFatalException extends NonFatalException {
  constructor(path: string, original: unknown) {
    super({ path, original });
  }
}

/** For a `catch`: the disk's refusal, which has been reported, counts as "not there". */
export function nothingIfStorageFails(error: unknown): undefined {
  if (error instanceof ImageCacheStorageNonFatalException) return undefined;
  throw error;
}
