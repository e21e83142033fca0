/*
 * Runs downloads by group: a start installs a fresh progress object, takes the wake lock and hands
 * the files to the queue, whose events then pass through that object into a newly published state.
 * The map of progress objects decides which run is current, so an overtaken start gives up and
 * events for a stopped group are dropped. The same state stream drives the foreground
 * notification, and the wake lock is let go once a group leaves the downloading state.
 */
import { asapScheduler, BehaviorSubject, type Observable, observeOn, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { FileToolsNative } from '#plugins/file-tools-native/file-tools-native.ts';
import { DownloadProgressDomainService } from './download-progress-domain-service.ts';
import type { DownloadEvent, DownloadQueueRepository } from './download-queue-repository.ts';
import {
  type FileForDownload,
  type FileType,
  type GroupDownloadState,
  idleGroup,
  type MultiFileDownloadState,
} from './download-state.ts';
import type { DownloadWakelockDomainService } from './download-wakelock-domain-service.ts';
import type { ForegroundDownloadDomainService } from './foreground-download-domain-service.ts';

/** The one way to download files: in groups, each with its own state. */
export class FileDownloadInteractor extends Loggable {
  protected override readonly logSource = 'downloads';
  readonly #state = new BehaviorSubject<MultiFileDownloadState>(new Map());
  readonly #completedFiles = new Subject<FileForDownload>();
  readonly #progress = new Map<FileType, DownloadProgressDomainService>();
  readonly #events;

  /** The current one first. Who subscribes after a start hears nothing of an earlier one. */
  readonly state: Observable<MultiFileDownloadState> = this.#state.pipe(observeOn(asapScheduler));
  readonly completedFiles: Observable<FileForDownload> = this.#completedFiles.asObservable();

  constructor(
    private readonly queue: DownloadQueueRepository,
    private readonly wakeLock: DownloadWakelockDomainService,
    private readonly foreground: ForegroundDownloadDomainService,
    private readonly tools: FileToolsNative,
  ) {
    super();
    foreground.bind(this.state);
    this.#events = queue.events.subscribe((event) => this.#onEvent(event));
  }

  /** The files are of one type, whose group is downloading at once. Completes when they are queued. */
  async startDownloads(files: readonly FileForDownload[], totalSize: number): Promise<void> {
    const group = files[0]?.type;
    if (group === undefined) throw new RangeError('There is nothing to download');
    // Cancelled before the new progress object is installed, so an event sent during the cancel
    // cannot be counted in the new run.
    this.queue.cancel(group, 'superseded');
    const progress = new DownloadProgressDomainService(files.length, totalSize);
    this.#progress.set(group, progress);
    this.#publish(group, progress.currentState());
    await this.wakeLock.acquire(group);
    // During the wait a stop removes the entry and another start replaces it. If a second start
    // comes before the first has its lock, the first leaves here and the queue gets just the
    // second list.
    if (this.#progress.get(group) !== progress) return;
    this.queue.start(group, files);
    progress.onLaunched();
    this.#publish(group, progress.currentState());
  }

  async stopDownloadsForGroup(group: FileType): Promise<void> {
    this.queue.cancel(group);
    // Without an entry, late events of this group end at the lookup in #onEvent and cannot
    // overwrite the idle state.
    this.#progress.delete(group);
    this.#publish(group, idleGroup);
    await this.wakeLock.release(group);
  }

  async dispose(): Promise<void> {
    // Events are cut off first, so none can take part while the streams complete and the holders
    // are released.
    this.#events.unsubscribe();
    this.#completedFiles.complete();
    this.#state.complete();
    await Promise.all([this.foreground.dispose(), this.wakeLock.releaseAll()]);
  }

  #onEvent(event: DownloadEvent): void {
    const { path, type: group } = event.file;
    const progress = this.#progress.get(group);
    if (!progress) return;
    // The entry outlives the end of its group, so a file that the queue starts again is still
    // recorded and announced here, while the published state further down keeps its final value.
    progress.record(event);
    if (event.kind === 'completed') {
      void this.#restrictAccess(path);
      this.#completedFiles.next(event.file);
    } else if (event.kind === 'failed') {
      this.logWarning(
        `[FileDownloadInteractor] File ${path} failed in group ${group} (kind: DownloadFailureKind.${event.failureKind})`,
      );
    }
    // A group that has ended stays as it is, whatever the queue starts again.
    if (this.#state.value.get(group)?.kind !== 'downloading') return;
    const state = progress.currentState();
    this.#publish(group, state);
    if (state.kind !== 'downloading') void this.wakeLock.release(group);
  }

  #publish(group: FileType, state: GroupDownloadState): void {
    // A new map for each change leaves the snapshots that subscribers already hold, or that still
    // wait in the scheduler, untouched.
    this.#state.next(new Map(this.#state.value).set(group, state));
  }

  async #restrictAccess(path: string): Promise<void> {
    try {
      if (await this.tools.restrictFileAccess(path)) return;
      this.logWarning(`[FileDownloadInteractor] Unable to restrict access for file: ${path}`);
    } catch (error) {
      this.logWarning(`[FileDownloadInteractor] File access restriction failed for ${path}`, error);
    }
  }
}
