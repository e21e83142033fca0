/*
 * Turns the course of one download into analytics events. Creating the object logs the start and
 * sets the clock, so it belongs right before the download. Progress updates then yield milestones
 * and stall reports, judged by the largest byte count so far and the time it last grew. The
 * remaining methods log how the download ended.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { GroupDownloadState } from '#core/file-download/download-state.ts';

export const source = 'ScreenDownload';

const milestones = [25, 50, 75, 95];
const stallSeconds = 45;
const stallSpeed = 10_240;

/**
 * Whole seconds, cut off: 45,999 ms count as 45.
 */
const secondsSince = (time: number) => Math.trunc((Date.now() - time) / 1000);

/** The analytics of one download of game files, from its start. */
export class DownloadTracking {
  readonly #startedAt = Date.now();
  /**
   * Must stay below the field it reads, as fields are set in order.
   */
  #grownAt = this.#startedAt;
  /**
   * Makes the first stall reportable at once, since the time since then is infinite.
   */
  #stallReportedAt = Number.NEGATIVE_INFINITY;
  #largestBytes = 0;
  #reportedPercent = 0;

  constructor(
    private readonly analytics: Pick<AnalyticsInteractor, 'logEvent'>,
    private readonly totalBytes: number,
    filesCount: number,
  ) {
    this.#log('cacheDownloadStart', { total_bytes: totalBytes, files_count: filesCount });
  }

  onProgress(state: GroupDownloadState): void {
    const { progressPercent: progress, downloadedBytes: bytes, speedBytesPerSecond: speed } = state;
    const figures = { progress, bytes_downloaded: bytes, download_speed: speed };
    // One event at most for each update: a jump from 20 to 80 passes 25, 50 and 75 but is logged
    // once, and then only 95 is left.
    if (milestones.some((mark) => progress >= mark && this.#reportedPercent < mark)) {
      this.#log('cacheDownloadProgress', { ...figures, total_bytes: this.totalBytes });
      this.#reportedPercent = progress;
    }
    // Taken before the growth is noted below, so an update that ends a silence of 50 seconds still
    // reports 50.
    const idle = secondsSince(this.#grownAt);
    // Nothing counts as a stall in the first 45 seconds. After that, 46 seconds without growth do,
    // or a speed such as 5,000; a speed of 0 is left to the idle time.
    const isStalled =
      this.#duration >= stallSeconds && (idle > stallSeconds || (speed > 0 && speed < stallSpeed));
    // A lasting stall is reported again no sooner than 60 seconds after the last report.
    if (!state.isStarting && isStalled && secondsSince(this.#stallReportedAt) >= 60) {
      this.#log('cacheDownloadStalled', { ...figures, time_since_last_progress: idle });
      this.#stallReportedAt = Date.now();
    }
    // If the count falls back, it is growth again only beyond the old maximum.
    if (bytes > this.#largestBytes) {
      this.#largestBytes = bytes;
      this.#grownAt = Date.now();
    }
  }

  onStartFailed(error: unknown): void {
    this.#log('cacheDownloadFailed', { error: String(error), download_duration: this.#duration });
  }

  onFilesFailed(failedCount: number, filesCount: number): void {
    this.#log('cacheDownloadFilesFailed', {
      failed_files_count: failedCount,
      files_count: filesCount,
      download_duration: this.#duration,
    });
  }

  onCompleted(): void {
    const duration = this.#duration;
    // Below one whole second the speed is given as 0, which avoids dividing by zero; 3,000,000
    // bytes in 4 seconds give 750,000.
    this.#log('cacheDownloadCompleted', {
      total_bytes: this.totalBytes,
      download_duration: duration,
      download_speed: duration < 1 ? 0 : Math.round(this.totalBytes / duration),
    });
  }

  get #duration(): number {
    return secondsSince(this.#startedAt);
  }

  #log(event: keyof typeof AnalyticsEventType, parameters: Record<string, string | number>): void {
    this.analytics.logEvent(AnalyticsEventType[event], { source, ...parameters });
  }
}
