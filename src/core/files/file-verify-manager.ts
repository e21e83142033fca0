/*
 * Has the native plug-in hash files and turns what comes back, errors included, into plain values.
 * A single file is looked for first, and the answer is false whether it is missing, invalid or
 * could not be checked. A batch goes out in one call, and there a failed call is kept apart from
 * invalid files. Errors are logged as non-fatal.
 */
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import type {
  FileToolsNative,
  FileVerifyRequest,
} from '#plugins/file-tools-native/file-tools-native.ts';

class FileVerificationNonFatalException extends NonFatalException {}
class FileVerificationBatchNonFatalException extends NonFatalException {}

/**
 * The keys are what callers pass, the values what the plug-in is given.
 */
const wireNames = { crc32: 'CRC32', xxHash32: 'XXHASH32' } as const;

export type FileVerificationBatch = Omit<FileVerifyRequest, 'algorithm'>;

/** The one way to verify files by hash and size. It never throws. */
export class FileVerifyManager extends Loggable {
  protected override readonly logSource = 'fileIntegrity';
  readonly verifyProgressStream;

  constructor(private readonly tools: FileToolsNative) {
    super();
    this.verifyProgressStream = tools.verifyProgressStream;
  }

  async verifyFile(
    algorithm: keyof typeof wireNames,
    file: FileVerificationBatch,
  ): Promise<boolean> {
    const { path, expectedSize } = file;
    try {
      // Inside the try, so that a failure of this look also ends in false.
      if (!(await deviceFiles.exists(path))) {
        this.#log(`verifyFile skip: missing file path=${path}`);
        return false;
      }
      this.#log(
        `verifyFile start: path=${path} algorithm=HashAlgorithm.${algorithm} size=${expectedSize}`,
      );
      // An empty answer counts as not valid.
      const [isValid = false] = await this.tools.verifyFiles([
        { ...file, algorithm: wireNames[algorithm] },
      ]);
      this.#log(`verifyFile done: path=${path} valid=${isValid}`);
      return isValid;
    } catch (original) {
      this.logHandle(
        new FileVerificationNonFatalException({ filePath: path, original }),
        `[FileVerifyManager] verifyFile failed: path=${path}`,
      );
      return false;
    }
  }

  /** A flag for each file, by xxHash32; nothing when the hashing itself has failed. */
  async verifyFilesBatch(batch: FileVerificationBatch[]): Promise<boolean[] | undefined> {
    // Nothing to hash, so the plug-in is not called, and the empty list is not mistaken for a
    // failure.
    if (batch.length === 0) return [];
    this.#log(`verifyFilesBatch start: count=${batch.length}`);
    try {
      const answer = await this.tools.verifyFiles(
        batch.map((file) => ({ ...file, algorithm: wireNames.xxHash32 })),
      );
      if (answer.length !== batch.length) {
        this.#log(
          `verifyFilesBatch size mismatch: expected=${batch.length} actual=${answer.length}`,
        );
      }
      // Flags belong to files by position. Three files and the answer [true, false] give [true,
      // false, false]; flags beyond the batch are dropped.
      const flags = batch.map((_, index) => answer[index] ?? false);
      this.#log(
        `verifyFilesBatch done: valid=${flags.filter(Boolean).length} total=${batch.length}`,
      );
      return flags;
    } catch (original) {
      this.logHandle(
        new FileVerificationBatchNonFatalException({ original }),
        '[FileVerifyManager] verifyFilesBatch failed',
      );
      // Unlike a list of false, this says that nothing is known about the files, so a caller need
      // not take them for damaged.
      return undefined;
    }
  }

  #log(text: string): void {
    this.logDebug(`[FileVerifyManager] ${text}`);
  }
}
