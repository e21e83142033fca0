/*
 * Failures of the tutorial pack that put their details into the message: the asset and the cause
 * for two of them, the bytes needed and the bytes free for the one about storage.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';

export class TutorialCacheAssetMissingNonFatalException extends NonFatalException {
  constructor(
    asset: string,
    override readonly cause: unknown,
  ) {
    super(`${asset}, cause: ${cause}`);
  }
}

export class TutorialCacheUnpackNonFatalException extends NonFatalException {
  constructor(
    asset: string,
    override readonly cause: unknown,
  ) {
    super(`${asset}, cause: ${cause}`);
  }
}

export class TutorialCacheStorageNonFatalException extends NonFatalException {
  constructor(
    readonly requiredBytes: number,
    readonly availableBytes: number,
  ) {
    super(`required=${requiredBytes}, available=${availableBytes}`);
  }
}
