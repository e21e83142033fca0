/*
 * Verifies the game files on the device and answers with the downloads still needed. A pass takes
 * the manifest, has the archives on disk unpacked, checks the files against the manifest and turns
 * what is wanted into a list with byte totals. That list is kept as the last result, which a later
 * call may reuse and invalidateCache drops. Errors of the verification proper are logged, sent to
 * analytics and then rethrown unchanged.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { type FileForDownload, FileType } from '#core/file-download/download-state.ts';
import type { AppFilesService } from '#core/files/app-files-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FileDataInteractor } from './file-data-interactor.ts';
import type { FileIntegrityCheck } from './file-integrity-check.ts';
import type { FileZipValidateAndUnpack } from './file-zip-validate-and-unpack.ts';
import type { Manifest } from './manifest.ts';

class FileIntegrityCheckException extends Error {
  override readonly name = 'FileIntegrityCheckException';
  /**
   * Shows the cause as well, which the toString of a plain Error leaves out.
   */
  override toString = () => `${this.name}(original: ${this.cause})`;
}

export interface FilesForDownload {
  files: FileForDownload[];
  /** To transfer. */
  totalBytes: number;
  /** Room for every file unpacked, and for every archive while it is on disk. */
  requiredBytes: number;
}

const cacheLifetimeMs = 300_000;

/** One pass of verification, whose result holds for its map and for five minutes. */
export class FilesIntegrityService extends Loggable {
  protected override readonly logSource = 'fileIntegrity';
  #cache: { gameMap: string; list: FilesForDownload; at: number } | undefined;

  constructor(
    private readonly check: FileIntegrityCheck,
    private readonly archives: FileZipValidateAndUnpack,
    private readonly data: FileDataInteractor,
    private readonly files: AppFilesService,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
  }

  get lastResult(): FilesForDownload | undefined {
    // Looks at neither age nor map, so this may be a list that verifyLocalFiles would no longer
    // accept.
    return this.#cache?.list;
  }

  async fetchFileHashes(source: string): Promise<void> {
    this.analytics.logEvent(AnalyticsEventType.fetchingFileHashesStart, { source });
    try {
      await this.check.fetchFileHashes();
    } catch (error) {
      this.#report(
        error,
        'Error fetching file hashes',
        AnalyticsEventType.fetchingFileHashesFailed,
        source,
      );
      throw error;
    }
    this.analytics.logEvent(AnalyticsEventType.fetchingFileHashesFinished, { source });
  }

  async verifyLocalFiles(source: string): Promise<FilesForDownload> {
    // The map whose manifest this is, whichever server is selected meanwhile.
    const { gameMap } = this.data;
    const cache = this.#cache;
    // Both must hold: a list 299,999 ms old is reused, one of 300,000 ms is not, and a change of
    // map makes even a new one useless.
    if (cache?.gameMap === gameMap && Date.now() - cache.at < cacheLifetimeMs) {
      this.logDebug('[FilesIntegrityService] Returning cached result');
      return cache.list;
    }
    // Dropped before the work, so that a pass that fails leaves no older list in lastResult.
    this.#cache = undefined;
    // Stands outside the try: a failure here reaches the caller without integrityCheckFailed, as
    // integrityCheckStart has not been logged yet.
    const manifest = await this.check.fetchFileHashes();
    this.logDebug('[FilesIntegrityService] Performing local files verification');
    this.analytics.logEvent(AnalyticsEventType.integrityCheckStart, { source });
    try {
      // Unpacking comes before the check, so that the check sees the unpacked files. If the
      // listing fails, safeGetAllFiles gives an empty map and the pass goes on.
      await this.archives.validateAndUnpack(await this.files.safeGetAllFiles());
      const wanted = await this.check.checkGameFiles(manifest, gameMap);
      const list = this.#listOf(wanted, await this.data.getZipCheckHashes());
      // The five minutes run from the end of the pass, not from its start.
      this.#cache = { gameMap, list, at: Date.now() };
      this.data.clearCache();
      this.analytics.logEvent(AnalyticsEventType.integrityCheckFinished, {
        source,
        failed_files_count: list.files.length,
      });
      return list;
    } catch (error) {
      this.#report(
        error,
        'Error during local files verification',
        AnalyticsEventType.integrityCheckFailed,
        source,
      );
      throw error;
    }
  }

  invalidateCache(): void {
    this.logDebug('[FilesIntegrityService] Invalidating cache');
    this.#cache = undefined;
    this.data.clearCache();
  }

  /** A file that has an archive travels in it. */
  #listOf(wanted: Manifest, archives: Manifest | undefined): FilesForDownload {
    const list: FilesForDownload = { files: [], totalBytes: 0, requiredBytes: 0 };
    for (const [name, plain] of wanted) {
      const archive = archives?.get(`${name}.zip`);
      const { url, size } = archive ?? plain;
      const path = this.files.getDestination(archive ? `${name}.zip` : name);
      list.files.push({ url, size, path, type: FileType.gameFiles });
      list.totalBytes += size;
      // A file of 100 bytes with an archive of 40 adds 40 to totalBytes and 140 here; without an
      // archive it adds 100 to both.
      list.requiredBytes += plain.size + (archive?.size ?? 0);
    }
    return list;
  }

  #report(cause: unknown, text: string, event: AnalyticsEventType, source: string): void {
    this.logHandle(
      new FileIntegrityCheckException(text, { cause }),
      `[FilesIntegrityService] ${text}`,
    );
    this.analytics.logEvent(event, { source, error: String(cause) });
  }
}
