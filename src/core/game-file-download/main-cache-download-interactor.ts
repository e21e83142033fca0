/*
 * Runs one pass over the game's files and publishes its stages as states. A check fetches the
 * manifest, verifies the local files, deletes cache files, looks for room and starts the download;
 * the download's own state stream then drives the pass to a second verification and cleanup, or to
 * a failure. The kind of the current state is also the lock against a second pass, and an abort
 * signal, renewed on each stop, ends a stopped pass at its checked waits.
 */
import {
  BehaviorSubject,
  distinctUntilChanged,
  map,
  type Observable,
  type Subscription,
} from 'rxjs';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { FileForDownload, GroupDownloadState } from '#core/file-download/download-state.ts';
import type { FileDataInteractor } from '#core/file-integrity-check/file-data-interactor.ts';
import type { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import type { StorageCheckDomainService } from '#core/files/storage-check-domain-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { DownloadSpeedAnalysisDomainService } from './download-speed-analysis-domain-service.ts';
import { DownloadTracking, source } from './download-tracking.ts';
import type { GameFileDownloadInteractor } from './game-file-download-interactor.ts';
import type {
  MainCacheDownloadErrorType,
  MainCacheDownloadState,
} from './main-cache-download-state.ts';

class DownloadFilesCheckNonFatalException extends NonFatalException {}
class GameFilesDownloadStartNonFatalException extends NonFatalException {}

/**
 * The kinds under which a pass is at work. A state missing here is at rest, so from
 * `needsStorageConfirm` or `failed` a recheck can begin.
 */
const inFlight: MainCacheDownloadState['kind'][] = [
  'fetchingHashes',
  'verifying',
  'downloading',
  'finalizing',
];

const sizeOf = (files: readonly FileForDownload[]) =>
  files.reduce((sum, { size }) => sum + size, 0);

/**
 * The one owner of the pass over the game's files: check, download, check again, clean up. No
 * operation fails: what goes wrong becomes a state. Each leaves a resting state before its first
 * wait, so that no second pass can begin.
 */
export class MainCacheDownloadInteractor extends Loggable {
  protected override readonly logSource = 'downloads';
  readonly #state = new BehaviorSubject<MainCacheDownloadState>({ kind: 'idle' });
  readonly #verification;
  #download: Subscription | undefined;
  /**
   * Filled when room is short and read on the player's confirmation, so it has meaning only in
   * `needsStorageConfirm`.
   */
  #awaitingRoom: readonly FileForDownload[] = [];
  /** What the state tells is true of this map only. */
  #gameMap: string | undefined;
  #pass = new AbortController();

  /** The current state first. */
  readonly stream: Observable<MainCacheDownloadState> = this.#state.asObservable();
  readonly readyStream: Observable<boolean> = this.#state.pipe(
    map(({ kind }) => kind === 'ready'),
    distinctUntilChanged(),
  );

  constructor(
    private readonly downloads: GameFileDownloadInteractor,
    private readonly integrity: FileIntegrityInteractor,
    private readonly data: Pick<FileDataInteractor, 'gameMap'>,
    private readonly analytics: AnalyticsInteractor,
    private readonly storage: StorageCheckDomainService,
  ) {
    super();
    // Verification can also be run by others on the same interactor. Without the check of the
    // kind, their counts would turn a `ready` state back into `verifying`.
    this.#verification = integrity.verifyProgressStream.subscribe((counts) => {
      if (this.current.kind === 'verifying') this.#state.next({ kind: 'verifying', ...counts });
    });
  }

  get current(): MainCacheDownloadState {
    return this.#state.value;
  }

  get isReady(): boolean {
    return this.current.kind === 'ready';
  }

  /** For the selected server's map; a pass for another one is stopped. */
  async ensureStarted(filesAlreadyReady: boolean): Promise<void> {
    const { gameMap } = this.data;
    if (gameMap === this.#gameMap) {
      // The main screen may have found files wanting since this pass ended.
      const isStillReady = this.isReady && this.integrity.getDownloadListFiles().files.length === 0;
      // For the same map a running pass is left alone, while a failed or unconfirmed one falls
      // through and starts afresh.
      if (isStillReady || this.#isInFlight) return;
    }
    if (this.#isInFlight) this.#stop();
    this.#gameMap = gameMap;
    // Both branches set a new state before any wait, so what the old map's pass had told is gone
    // at once.
    if (filesAlreadyReady) this.#state.next({ kind: 'ready' });
    else await this.#check({ anew: false });
  }

  async recheck(): Promise<void> {
    if (!this.#isInFlight) await this.#check({ anew: true });
  }

  /** Downloads with the room that there is. */
  async confirmStorageAndStart(): Promise<void> {
    if (this.current.kind !== 'needsStorageConfirm') return;
    // Leaving `needsStorageConfirm` at once makes a second confirmation return at the check above.
    // The room is not measured again.
    this.#state.next({ kind: 'fetchingHashes' });
    await this.#startDownload(this.#awaitingRoom);
  }

  async retryFailedDownload(): Promise<void> {
    if (this.#isInFlight) return;
    const files = this.downloads.failedDownloadFiles;
    if (files.length === 0) return this.recheck();
    const zeros = { progress: 0, bytesDownloaded: 0, totalBytes: 0, speed: 0, isSlow: false };
    // Zeros are put out before the first wait, which makes this operation count as in flight from
    // the start.
    this.#state.next({ kind: 'downloading', ...zeros });
    await this.#attempt('Error starting retry download', 'download', async () => {
      // An unpack of the last download may still be writing, so the room is measured only once it
      // has ended.
      await this.#step(this.downloads.whenPendingUnpacksDone());
      if (!(await this.#hasRoom(files, sizeOf(files)))) return;
      await this.#step(this.integrity.deleteCacheFiles(source));
      await this.#startDownload(files, 'Error starting retry download');
    });
  }

  /** The player gets in whatever comes of it. */
  async retryCacheCleanup(): Promise<void> {
    if (this.#isInFlight) return;
    this.#state.next({ kind: 'finalizing' });
    const { signal } = this.#pass;
    await this.integrity
      .deleteCacheFiles(source)
      .catch((error: unknown) => this.#report(error, 'Error retrying derived cache cleanup'));
    // This wait does not go through #step, so the signal taken beforehand is checked here: a pass
    // for another map may have begun, and `ready` would be false of it.
    if (!signal.aborted) this.#state.next({ kind: 'ready' });
  }

  dispose(): void {
    this.#verification.unsubscribe();
    this.#download?.unsubscribe();
    this.#state.complete();
  }

  get #isInFlight(): boolean {
    return inFlight.includes(this.current.kind);
  }

  #stop(): void {
    this.#pass.abort();
    // An aborted controller stays aborted, so the next pass needs its own. The old signal lives on
    // in the steps that hold it.
    this.#pass = new AbortController();
    this.#download?.unsubscribe();
    void this.downloads.stopDownloadGameFile();
  }

  /** Every wait of a pass: one that was stopped meanwhile goes no further. */
  async #step<T>(work: Promise<T>): Promise<T> {
    // Taken before the wait, since #stop replaces the controller: read afterwards, the field would
    // give the new pass's signal and the old pass would carry on. The work itself is not
    // cancelled, only what follows it.
    const { signal } = this.#pass;
    const result = await work;
    signal.throwIfAborted();
    return result;
  }

  async #check({ anew }: { anew: boolean }): Promise<void> {
    this.#state.next({ kind: 'fetchingHashes' });
    const hasManifest = await this.#attempt(
      'Error fetching file hashes',
      'fileListFetch',
      async () => {
        // A file still being unpacked could be verified half written.
        await this.#step(this.downloads.whenPendingUnpacksDone());
        if (anew) this.integrity.invalidateCache();
        await this.#step(this.integrity.fetchFileHashes(source));
      },
    );
    // The attempt has already set `failed`, or a newer pass owns the state.
    if (!hasManifest) return;
    await this.#attempt('Error verifying files', 'verification', async () => {
      await this.#verify();
      const { files, requiredBytes } = this.integrity.getDownloadListFiles();
      if (files.length === 0) return this.#state.next({ kind: 'ready' });
      await this.#step(this.integrity.deleteCacheFiles(source));
      if (await this.#hasRoom(files, requiredBytes)) await this.#startDownload(files);
    });
  }

  async #verify(): Promise<number> {
    this.#state.next({ kind: 'verifying', verified: 0, total: 0 });
    // Another server may have been selected since the pass began.
    const { gameMap } = this.data;
    const wrongFiles = await this.#step(this.integrity.verifyLocalFiles(source));
    // Set only after a verification that succeeded, with the map read before it, so a switch
    // during the wait is not mistaken for the map that was checked.
    this.#gameMap = gameMap;
    return wrongFiles;
  }

  /** Without room, the files wait for the player's word. */
  async #hasRoom(files: readonly FileForDownload[], requiredBytes: number): Promise<boolean> {
    const { isEnough, freeBytes } = await this.#step(
      this.storage.checkAvailableSpace(requiredBytes),
    );
    if (isEnough) return true;
    this.#awaitingRoom = files;
    this.#state.next({ kind: 'needsStorageConfirm', requiredBytes, freeBytes });
    return false;
  }

  async #startDownload(files: readonly FileForDownload[], failure = 'Error starting download') {
    // Made anew for each download, so that measurements of an earlier one do not count.
    const tracking = new DownloadTracking(this.analytics, sizeOf(files), files.length);
    const speeds = new DownloadSpeedAnalysisDomainService();
    try {
      const queued = this.downloads.startDownloadGameFile(files, sizeOf(files));
      // Only now: until the start, the state was the last download's.
      this.#download = this.downloads.state.subscribe((state) =>
        this.#follow(state, tracking, speeds),
      );
      // Awaited after subscribing, so progress is followed even while the start is pending.
      await queued;
    } catch (original) {
      this.#download?.unsubscribe();
      this.logHandle(
        new GameFilesDownloadStartNonFatalException({ original }),
        `[MainCacheDownloadInteractor] ${failure}`,
      );
      tracking.onStartFailed(original);
      this.#fail('download');
    }
  }

  #follow(
    state: GroupDownloadState,
    tracking: DownloadTracking,
    speeds: DownloadSpeedAnalysisDomainService,
  ) {
    if (state.kind === 'downloading') {
      tracking.onProgress(state);
      this.#state.next({
        kind: 'downloading',
        progress: state.progressPercent,
        bytesDownloaded: state.downloadedBytes,
        totalBytes: state.totalSizeBytes,
        speed: state.speedBytesPerSecond,
        isSlow: speeds.analyzeSpeed(state.speedBytesPerSecond),
      });
    } else if (state.kind === 'completed') {
      // Unsubscribed first, so no later state of the group can disturb the final checks.
      this.#download?.unsubscribe();
      void this.#finalize(tracking);
    } else if (state.kind === 'failed') {
      const { failedCount, totalFiles, failureKind } = state;
      this.#download?.unsubscribe();
      // Also raises the stop flag of the unpack queue; the files that never completed stay listed
      // for a retry.
      void this.downloads.stopDownloadGameFile();
      tracking.onFilesFailed(failedCount, totalFiles);
      this.#fail(
        failureKind === 'insufficientStorage' ? failureKind : 'download',
        failedCount,
        totalFiles,
      );
    }
  }

  #finalize(tracking: DownloadTracking): Promise<boolean> {
    return this.#attempt('Error during post-download verification', 'verification', async () => {
      await this.#step(this.downloads.whenPendingUnpacksDone());
      tracking.onCompleted();
      this.#state.next({ kind: 'finalizing' });
      this.integrity.invalidateCache();
      await this.#step(this.integrity.fetchFileHashes(source));
      const wrongFiles = await this.#verify();
      if (wrongFiles > 0) return this.#fail('verification', wrongFiles);
      const { isConfirmed } = await this.#step(this.integrity.deleteCacheFiles(source));
      // Without confirmation the files themselves have passed; `retryCacheCleanup` can then finish
      // without a new download.
      if (isConfirmed) this.#state.next({ kind: 'ready' });
      else this.#fail('cacheCleanup');
    });
  }

  /**
   * Tells whether the steps ran to their end, not whether the outcome was good: running short of
   * room also gives true. An error after a stop is dropped, so it cannot replace the newer pass's
   * state.
   */
  async #attempt(
    failure: string,
    errorType: MainCacheDownloadErrorType,
    steps: () => Promise<void>,
  ) {
    const { signal } = this.#pass;
    try {
      await steps();
      return true;
    } catch (error) {
      if (signal.aborted) return false;
      this.#report(error, failure);
      this.#fail(errorType);
      return false;
    }
  }

  #report(original: unknown, text: string): void {
    this.logHandle(
      new DownloadFilesCheckNonFatalException({ original }),
      `[MainCacheDownloadInteractor] ${text}`,
    );
  }

  #fail(errorType: MainCacheDownloadErrorType, failedFilesCount = 0, filesCount = 0): void {
    this.#state.next({ kind: 'failed', errorType, failedFilesCount, filesCount });
  }
}
