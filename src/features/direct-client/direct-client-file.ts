import * as v from 'valibot';
import { isDownloadUrl } from '#core/files/download-url.ts';
import { integer } from '#core/json/schemas.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';

export class DirectClientNonFatalException extends NonFatalException {
  constructor(original: unknown) {
    super(String(original));
    this.cause = original;
  }
}

export class DirectClientIntegrityNonFatalException extends DirectClientNonFatalException {
  constructor() {
    super('Invalid direct client metadata or SHA-256/size mismatch');
  }
}

export const directClientFile = v.object({
  fileName: v.string(),
  fileUrl: v.string(),
  fileSize: integer,
  sha256Hash: v.string(),
});

/** The client library that the back end wants this device to run. */
export type DirectClientFile = v.InferOutput<typeof directClientFile>;

export const isValid = (file: DirectClientFile) =>
  file.fileName === 'libvelno.so' &&
  file.fileSize > 0 &&
  /^[a-fA-F0-9]{64}$/.test(file.sha256Hash) &&
  isDownloadUrl(file.fileUrl);
