/*
 * Queues the transfers of every group and reports what becomes of them as events. start replaces a
 * group's run and launches its files; a limited number of transfers run at a time, and each emits
 * progress and its result unless its run was aborted. Failed files stay listed in their run until
 * a connection is reported, which launches them again. Transfers to the same path run one after
 * another, even across runs.
 */
import { mergeMap, type Observable, Subject } from 'rxjs';
import type { Connectivity } from '#platform/device/connectivity.ts';
import {
  type DioFileDownloadDataSource,
  type DownloadOutcome,
  failureKindOf,
} from './dio-file-download-data-source.ts';
import type { DownloadFailureKind, FileForDownload, FileType } from './download-state.ts';

/**
 * Shared by all groups, not granted to each.
 */
const transfersAtOnce = 4;

export type DownloadEvent = { file: FileForDownload } & (
  | { kind: 'progress'; receivedBytes: number; totalBytes: number }
  | { kind: 'completed' | 'requeued' }
  | { kind: 'failed'; failureKind: DownloadFailureKind }
);

/** One start of one group. */
interface GroupRun {
  readonly cancellation: AbortController;
  failed: FileForDownload[];
}

/** Transfers the files of all groups, in their order, and starts the failed ones again when a connection returns. */
export class DownloadQueueRepository {
  readonly #events = new Subject<DownloadEvent>();
  readonly #transfers = new Subject<() => Promise<void>>();
  readonly #runs = new Map<FileType, GroupRun>();
  /** The last transfer to each path, until it has closed its file. */
  readonly #writing = new Map<string, Promise<unknown>>();
  readonly #connection;

  /** A run that was superseded or stopped falls silent at once. */
  readonly events: Observable<DownloadEvent> = this.#events.asObservable();

  constructor(
    private readonly source: Pick<DioFileDownloadDataSource, 'download'>,
    connectivity: Connectivity,
  ) {
    // Further transfers wait in order for a free place. A rejected one would end this stream and
    // with it all later downloads, so #transfer turns errors into outcomes.
    this.#transfers.pipe(mergeMap((transfer) => transfer(), transfersAtOnce)).subscribe();
    this.#connection = connectivity.kind.subscribe((kind) => {
      if (kind !== 'none') this.#relaunchFailed();
    });
  }

  start(group: FileType, files: readonly FileForDownload[]): void {
    this.cancel(group, 'superseded');
    const run = { cancellation: new AbortController(), failed: [] };
    this.#runs.set(group, run);
    for (const file of files) this.#launch(run, file);
  }

  cancel(group: FileType, reason: 'stopped' | 'superseded' = 'stopped'): void {
    // The signal silences the run and stops its transfers; those still queued end without
    // downloading when their turn comes.
    this.#runs.get(group)?.cancellation.abort(reason);
    this.#runs.delete(group);
  }

  dispose(): void {
    this.#connection.unsubscribe();
    for (const group of this.#runs.keys()) this.cancel(group);
  }

  #relaunchFailed(): void {
    for (const run of this.#runs.values()) {
      // Empties the list first, so a file that fails again is listed once, for the next
      // connection.
      for (const file of run.failed.splice(0)) {
        // Or its group would fail while it waits for its turn.
        this.#events.next({ kind: 'requeued', file });
        this.#launch(run, file);
      }
    }
  }

  #launch(run: GroupRun, file: FileForDownload): void {
    this.#transfers.next(async () => {
      // Looked up when the transfer starts, not when it is queued, and replaced in the same step,
      // so each transfer waits for the one directly before it on that path.
      const transfer = this.#transfer(run, file, this.#writing.get(file.path));
      this.#writing.set(file.path, transfer);
      await transfer;
      // A later transfer may have taken the entry over; removing that one would let a third start
      // too early.
      if (this.#writing.get(file.path) === transfer) this.#writing.delete(file.path);
    });
  }

  async #transfer(run: GroupRun, file: FileForDownload, earlier?: Promise<unknown>): Promise<void> {
    const { signal } = run.cancellation;
    const emit = (event: DownloadEvent) => {
      if (!signal.aborted) this.#events.next(event);
    };
    // An aborted transfer may still hold the part file; two writers at once would mix their bytes.
    await earlier;
    if (signal.aborted) return;
    // A cancelled outcome emits nothing and is not listed for another launch. A thrown disk error
    // becomes a failure here, so its kind still reaches the listeners.
    const outcome = await this.source
      .download(file, signal, (receivedBytes, totalBytes) =>
        emit({ kind: 'progress', file, receivedBytes, totalBytes }),
      )
      .catch((error: unknown): DownloadOutcome => ({ kind: 'failure', retryable: false, error }));
    if (outcome.kind === 'success') emit({ kind: 'completed', file });
    if (outcome.kind === 'failure') {
      run.failed.push(file);
      emit({ kind: 'failed', file, failureKind: failureKindOf(outcome.error) });
    }
  }
}
