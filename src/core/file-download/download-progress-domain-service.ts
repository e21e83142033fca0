/*
 * Turns the events of a group's files into one state for the whole group. record keeps the latest
 * figures for each path and a running sum of bytes; currentState derives progress, speed and the
 * final result from them. onLaunched is to be called once the transfers are launched, since the
 * speed stays 0 until it sets the baseline.
 */
import type { DownloadEvent } from './download-queue-repository.ts';
import { DownloadSpeedDomainService } from './download-speed-domain-service.ts';
import type { DownloadFailureKind, GroupDownloadState } from './download-state.ts';

/** The bookkeeping of one start of one group. */
export class DownloadProgressDomainService {
  readonly #reported = new Map<string, { bytes: number; total: number; percent: number }>();
  readonly #completed = new Set<string>();
  readonly #failed = new Set<string>();
  readonly #speed = new DownloadSpeedDomainService();
  #failureKind: DownloadFailureKind = 'unknown';
  #bytes = 0;
  #isStarting = true;

  constructor(
    private readonly totalFiles: number,
    private readonly totalSizeBytes: number,
  ) {}

  onLaunched(): void {
    this.#isStarting = false;
    this.#speed.setBaseline(this.#bytes);
  }

  record(event: DownloadEvent): void {
    const { path } = event.file;
    // Whatever comes next, the file is no longer failed; a requeued one keeps its bytes, so
    // progress doesn't drop.
    this.#failed.delete(path);
    if (event.kind === 'requeued') return;
    if (event.kind === 'failed') {
      this.#failed.add(path);
      // A full disk is what the player has to hear of.
      if (this.#failureKind !== 'insufficientStorage') this.#failureKind = event.failureKind;
      return;
    }
    const before = this.#reported.get(path) ?? { bytes: 0, total: 0, percent: 0 };
    // A completed file counts with its full total, or with its last reported bytes if no total was
    // known.
    let now = { ...before, bytes: before.total || before.bytes, percent: 100 };
    if (event.kind === 'progress') {
      const { receivedBytes: bytes, totalBytes: total } = event;
      const percent = total > 0 ? Math.min(100, Math.trunc((bytes * 100) / total)) : 0;
      now = { bytes, total: before.total || Math.max(0, total), percent };
    } else {
      this.#completed.add(path);
    }
    // Adds only the difference: reports of 300 and then 500 bytes add 300 and 200. It is negative
    // when a file starts over.
    this.#bytes += now.bytes - before.bytes;
    this.#reported.set(path, now);
  }

  /** The group ends only when each of its files has: 100 % alone completes nothing. */
  currentState(): GroupDownloadState {
    const { totalFiles, totalSizeBytes } = this;
    const common = {
      totalFiles,
      totalSizeBytes,
      downloadedBytes: this.#bytes,
      isStarting: this.#isStarting,
      speedBytesPerSecond: 0,
    };
    const failedCount = this.#failed.size;
    // Failed files count as ended, so one failure shows only after the others are through. A group
    // of no files is completed at once.
    if (this.#completed.size + failedCount < totalFiles) {
      // Takes a sample as it answers, so reading the state also moves the speed measurement on.
      const speedBytesPerSecond = this.#speed.speedAt(this.#bytes);
      return {
        ...common,
        kind: 'downloading',
        progressPercent: this.#percent(),
        speedBytesPerSecond,
      };
    }
    return failedCount === 0
      ? { ...common, kind: 'completed', progressPercent: 100 }
      : {
          ...common,
          kind: 'failed',
          progressPercent: 0,
          failedCount,
          failureKind: this.#failureKind,
        };
  }

  #percent(): number {
    if (this.totalSizeBytes > 0) return Math.trunc((this.#bytes * 100) / this.totalSizeBytes);
    const files = [...this.#reported.values()];
    // With no total size, the mean of the files that have reported: 100 and 50 give 75. Before the
    // first report 0 / 0 is NaN, which becomes 0.
    return Math.round(files.reduce((sum, { percent }) => sum + percent, 0) / files.length) || 0;
  }
}
