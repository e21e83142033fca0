/*
 * Narrows the shared downloader to the group of game files and, behind a feature toggle, unpacks
 * finished zip archives one at a time while other files still arrive. Completions fill a queue,
 * and the end of each unpack takes the next path from it. One stop flag, raised by stopping,
 * waiting or disposing, keeps queued archives from starting; only a new download lowers it.
 */
import { map, type Observable } from 'rxjs';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import {
  type FileForDownload,
  FileType,
  type GroupDownloadState,
  idleGroup,
} from '#core/file-download/download-state.ts';
import type { FileDownloadInteractor } from '#core/file-download/file-download-interactor.ts';
import type { AppFilesService } from '#core/files/app-files-service.ts';
import type { ZipUnpacker } from '#core/files/zip-unpacker.ts';
import { Loggable } from '#core/log/loggable.ts';

/** Downloads a list of game files, and unpacks each archive while the rest is still coming. */
export class GameFileDownloadInteractor extends Loggable {
  protected override readonly logSource = 'zipUnpacking';
  readonly #completions;
  #unfinished = new Map<string, FileForDownload>();
  /** What is left here when the download ends is unpacked by the next verification. */
  #archives: string[] = [];
  /**
   * Set exactly while an unpack runs, so it is both the lock of the queue and what a caller can
   * wait for.
   */
  #unpacking: Promise<void> | undefined;
  #isStopped = false;

  readonly state: Observable<GroupDownloadState>;

  constructor(
    private readonly downloads: FileDownloadInteractor,
    private readonly unpacker: ZipUnpacker,
    private readonly files: AppFilesService,
  ) {
    super();
    this.state = downloads.state.pipe(map((groups) => groups.get(FileType.gameFiles) ?? idleGroup));
    this.#completions = downloads.completedFiles.subscribe(({ type, path }) => {
      if (type === FileType.gameFiles) this.#onCompleted(path);
    });
  }

  /** Those of the last download that never completed. */
  get failedDownloadFiles(): FileForDownload[] {
    return [...this.#unfinished.values()];
  }

  startDownloadGameFile(files: readonly FileForDownload[], totalBytes: number): Promise<void> {
    this.#unfinished = new Map(files.map((file) => [file.path, file]));
    this.#archives = [];
    this.#isStopped = false;
    return this.downloads.startDownloads(files, totalBytes);
  }

  stopDownloadGameFile(): Promise<void> {
    this.#isStopped = true;
    return this.downloads.stopDownloadsForGroup(FileType.gameFiles);
  }

  /** Starts no further unpack, and waits for the running one, however it ends. */
  async whenPendingUnpacksDone(): Promise<void> {
    // Raised before the wait: the running unpack ends by asking for the next one, which then takes
    // nothing, so a single wait is enough.
    this.#isStopped = true;
    await this.#unpacking;
  }

  dispose(): void {
    this.#completions.unsubscribe();
    this.#isStopped = true;
  }

  #onCompleted(path: string): void {
    this.#unfinished.delete(path);
    if (!featureToggles.unpackWhileDownload.isEnabled || !path.toLowerCase().endsWith('.zip'))
      return;
    const length = this.#archives.push(path);
    this.logDebug(`[UnpackWhileDownload] queued for unpack: ${path} (queue length=${length})`);
    this.#unpackNext();
  }

  #unpackNext(): void {
    const path = this.#isStopped || this.#unpacking ? undefined : this.#archives.shift();
    if (!path) return;
    // The field is cleared before the next call, which would otherwise find the queue busy and end
    // it there. #unpack catches its errors, so one broken archive does not hold up those behind
    // it.
    this.#unpacking = this.#unpack(path).then(() => {
      this.#unpacking = undefined;
      this.#unpackNext();
    });
  }

  async #unpack(path: string): Promise<void> {
    try {
      // The archive goes only after a truthy result; otherwise it stays on disk.
      if (await this.unpacker.safeUnpackZipFile(path)) await this.files.safeDelete(path);
    } catch (error) {
      this.logHandle(error, `[UnpackWhileDownload] unpack failed: ${path}`);
    }
  }
}
