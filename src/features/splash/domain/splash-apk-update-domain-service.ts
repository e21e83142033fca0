/*
 * Checks, downloads and installs the app's own package, and turns the outcome into a result the
 * splash can show. Updating, installing a chosen build and a retry that can't reuse its file run
 * through one check with a time limit, whose result leads either straight back to the caller or on
 * to the installer. The build last meant for installing is remembered, so that a retry can verify
 * the file against it. Download progress is a separate stream that can be watched meanwhile.
 */
import { EMPTY, firstValueFrom, from, map, type Observable, throwError, timeout } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type {
  ApkIntegrityCheckInteractor,
  ApkIntegrityCheckResult,
} from '#core/apk-integrity-check/apk-integrity-check-interactor.ts';
import type { LastApkFileInfo } from '#core/apk-integrity-check/last-apk-file-info.ts';
import type { AppError } from '#core/error/app-error.ts';
import { safeCall } from '#core/error/safe-call.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { Loggable } from '#core/log/loggable.ts';
import { packages } from '#platform/device/packages.ts';
import { deviceFiles } from '#platform/files/device-files.ts';

/**
 * Puts the cause into its text, which the toString of a plain Error leaves out.
 */
class ApkValidationInstallException extends Error {
  override readonly name = 'ApkValidationInstallException';
  override toString = () => `${this.name}(original: ${this.cause})`;
}

export interface SplashApkProgress {
  /** In whole percents. */
  progress: number;
  bytesDownloaded: number;
  totalSizeBytes: number;
}

export type SplashApkUpdateResult =
  | { kind: 'openMain' }
  | { kind: 'apkInstallStarted'; apkPath: string }
  | { kind: 'errorInstallApk'; errorMessage: string; apkPath: string | undefined }
  | { kind: 'insufficientStorage'; requiredBytes: number; availableBytes: number }
  | { kind: 'errorValidateApk' }
  /** Nobody could be asked whether there is a newer package. */
  | { kind: 'error'; error: AppError };

/**
 * In milliseconds, so 20 minutes. The limit is on the first value, and a promise turned into an
 * observable has just one, so it covers the whole run.
 */
const timeLimit = {
  first: 1_200_000,
  // This error is no DioException, so a timeout ends as errorValidateApk and not as error.
  with: () => throwError(() => new DOMException('APK update flow timed out', 'TimeoutError')),
};
const stallSeconds = 30;

/** The splash's last step: a build that updates itself does so here. Failures are results. */
export class SplashApkUpdateDomainService extends Loggable {
  protected override readonly logSource = 'splash';
  /** What was last handed to the installer. */
  #build: LastApkFileInfo | undefined;

  constructor(
    private readonly apk: ApkIntegrityCheckInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly flavor: string,
    private readonly checkApk: boolean,
  ) {
    super();
  }

  get isApkPhaseEnabledOnSplash(): boolean {
    return this.flavor === 'direct' && this.checkApk;
  }

  /** Follows the download from its beginning; silent in a build that doesn't update itself. */
  watchProgress(): Observable<SplashApkProgress> {
    if (!this.isApkPhaseEnabledOnSplash) return EMPTY;
    // Highest percent seen so far, kept per call of watchProgress.
    let percent = 0;
    /** Forgotten when its stall has been reported. */
    let risenAt: number | undefined;
    return this.apk.downloadState.pipe(
      map(({ progressPercent: progress, downloadedBytes, totalSizeBytes }) => {
        // Whole seconds since the last rise, or 0 when no rise is on record. After 30.9 seconds
        // this is 30 and nothing is logged; after 31 seconds the stall is reported. It is measured
        // when the download state emits, not by a timer of its own.
        const idle = Math.trunc((Date.now() - (risenAt ?? Date.now())) / 1000);
        if (idle > stallSeconds) {
          // Without a time the idle count stays 0, so one stall is reported once, until the
          // percent rises again.
          risenAt = undefined;
          this.#log('apkDownloadStalled', {
            source: 'ScreenSplash',
            progress,
            bytes_downloaded: downloadedBytes,
            time_since_last_progress: idle,
          });
        }
        // Comes after the stall check, so that the event which ends a long pause still reports it.
        // Repeated or lower percents don't restart the clock.
        if (progress > percent) [percent, risenAt] = [progress, Date.now()];
        return { progress, bytesDownloaded: downloadedBytes, totalSizeBytes };
      }),
    );
  }

  async updateGame({ forceCheck }: { forceCheck: boolean }): Promise<SplashApkUpdateResult> {
    this.#log('updateGameStart');
    // forceCheck overrides the flavor but not checkApk: with checkApk off the answer is openMain
    // in either case.
    if (this.isApkPhaseEnabledOnSplash || (forceCheck && this.checkApk)) return this.#check();
    this.#log('updateGameFinish');
    return { kind: 'openMain' };
  }

  /** Any build, an older one too. */
  installBuild(build: LastApkFileInfo): Promise<SplashApkUpdateResult> {
    return this.#check(() => this.apk.handleApkFile(build));
  }

  /** The file may have changed since it was last verified. */
  async retryInstall(apkPath: string | undefined): Promise<SplashApkUpdateResult> {
    const build = this.#build;
    // Needs a path, a remembered build and a passed verification. Failing one of them, the full
    // check runs again instead of installing the file.
    const isValid = apkPath && build && (await safeCall(() => this.apk.isValid(apkPath, build)));
    return isValid ? this.#install(apkPath) : this.#check();
  }

  async dispose(): Promise<void> {
    this.apk.dispose();
  }

  async #check(run = () => this.apk.proceedApkFile()): Promise<SplashApkUpdateResult> {
    this.#log('apkIntegrityCheckStart');
    try {
      // The await before #actOn's result keeps its failures inside this try; a bare return would
      // let them reject to the caller.
      return await this.#actOn(await firstValueFrom(from(run()).pipe(timeout(timeLimit))));
    } catch (cause) {
      const message = '[SplashApkUpdateService] Error validating/installing APK';
      this.logHandle(new ApkValidationInstallException(message, { cause }), message);
      this.#log('apkIntegrityResultFailed', { error: String(cause) });
      // A failed request, such as a 404 for the package info, becomes error; anything else, such
      // as a wrong checksum, becomes errorValidateApk.
      return cause instanceof DioException
        ? { kind: 'error', error: toAppError(cause) }
        : { kind: 'errorValidateApk' };
    }
  }

  async #actOn(result: ApkIntegrityCheckResult): Promise<SplashApkUpdateResult> {
    if (result.kind !== 'installApk') {
      this.#log(
        result.kind === 'openMain'
          ? 'apkIntegrityResultOpenMain'
          : 'apkIntegrityResultInsufficientStorage',
      );
      return result;
    }
    this.#log('apkIntegrityResultInstall');
    // Stored before the file is looked for and installed, so that it is there for a retry after a
    // failure.
    this.#build = result.build;
    if (await deviceFiles.exists(result.path)) return this.#install(result.path);
    // Carries no path, which sends a later retry through the full check.
    return this.#installError('APK file not found');
  }

  async #install(apkPath: string): Promise<SplashApkUpdateResult> {
    this.#log('apkInstallStart');
    // Caught here so that an installer's failure is told apart from a failed validation and keeps
    // the path for a retry.
    try {
      await packages.installApk(apkPath);
    } catch (error) {
      return this.#installError(String(error), apkPath);
    }
    this.#log('apkInstallSuccess');
    return { kind: 'apkInstallStarted', apkPath };
  }

  #installError(error: string, apkPath?: string): SplashApkUpdateResult {
    this.#log('apkInstallFailed', { error });
    return { kind: 'errorInstallApk', errorMessage: error, apkPath };
  }

  #log(event: keyof typeof AnalyticsEventType, parameters?: Record<string, string | number>): void {
    this.analytics.logEvent(AnalyticsEventType[event], parameters);
  }
}
