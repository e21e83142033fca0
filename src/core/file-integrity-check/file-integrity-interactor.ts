/*
 * Puts the developer's switch in front of the file checks and reports single-file checks as
 * events. Fetching, verifying and checking a file ask the switch on each call, so a changed
 * setting counts from the next call; cleaning up and dropping the cache work regardless. The full
 * verification leaves its result in the service, from which the download list is read afterwards.
 */
import { type Observable, Subject } from 'rxjs';
import type { DebugRepository } from '#core/debug/debug-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FileIntegrityCheck } from './file-integrity-check.ts';
import type { FilesForDownload, FilesIntegrityService } from './files-integrity-service.ts';
import type { GameCacheCleanupInteractor } from './game-cache-cleanup-interactor.ts';

export interface FileCheckEvent {
  outcome: 'passed' | 'failed' | 'skipped';
  /** As the client gave it. */
  path: string;
}

/** The check of the game's files, unless a developer has switched it off. A `source` only labels events. */
export class FileIntegrityInteractor extends Loggable {
  protected override readonly logSource = 'fileIntegrity';
  readonly #fileChecks = new Subject<FileCheckEvent>();

  readonly fileCheckStream: Observable<FileCheckEvent> = this.#fileChecks.asObservable();
  readonly verifyProgressStream;

  constructor(
    private readonly service: FilesIntegrityService,
    private readonly check: FileIntegrityCheck,
    private readonly cleanup: GameCacheCleanupInteractor,
    private readonly debug: DebugRepository,
  ) {
    super();
    this.verifyProgressStream = check.verifyProgressStream;
  }

  async fetchFileHashes(source: string): Promise<void> {
    if (this.#isOn) await this.service.fetchFileHashes(source);
  }

  /** Gives how many files are still to be downloaded. */
  async verifyLocalFiles(source: string): Promise<number> {
    // Zero also stands for a check that is switched off, so callers go on as if nothing were to be
    // downloaded.
    return this.#isOn ? (await this.service.verifyLocalFiles(source)).files.length : 0;
  }

  /** What the last verification has found. */
  getDownloadListFiles(): FilesForDownload {
    // Before the first verification there is no result, and an empty list with zero sizes takes
    // its place.
    return this.service.lastResult ?? { files: [], totalBytes: 0, requiredBytes: 0 };
  }

  deleteCacheFiles(source: string): Promise<{ isConfirmed: boolean }> {
    return this.cleanup.cleanup(source);
  }

  invalidateCache(): void {
    this.service.invalidateCache();
  }

  /** For the client, while the game runs. */
  async verifyGameFile(path: string): Promise<void> {
    this.logDebug(`[FileIntegrityInteractor] Verifying game file: ${path}`);
    const isValid = this.#isOn ? await this.check.verifyImportantFile(path) : undefined;
    // Undefined is tested first, because it is falsy like false and would otherwise be told as
    // 'failed'. It covers a switched-off check, a file that is not important and an error during
    // the check, so the client's request is still answered by an event.
    const outcome = isValid === undefined ? 'skipped' : isValid ? 'passed' : 'failed';
    this.#fileChecks.next({ outcome, path });
  }

  dispose(): void {
    this.#fileChecks.complete();
  }

  get #isOn(): boolean {
    const { isCheckGameUpdate, isModellerMode } = this.debug.getSettings();
    return isCheckGameUpdate && !isModellerMode;
  }
}
