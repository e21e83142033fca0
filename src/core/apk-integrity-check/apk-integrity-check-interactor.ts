/*
 * Decides whether the application should go on to its main screen or install a newer package, and
 * fetches that package when needed. The check passes through the settings, the version code and
 * the rollout; a build that gets through is then looked for on the device, downloaded if there is
 * room, and validated. While a download runs, its states are passed on to `downloadState`.
 * Outcomes that the caller can act on come back as a result, whereas a download that breaks off or
 * gives a wrong file throws.
 */
import { filter, lastValueFrom, map, type Observable, Subject, takeWhile, tap } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { DebugRepository } from '#core/debug/debug-repository.ts';
import { FileType, type GroupDownloadState } from '#core/file-download/download-state.ts';
import type { FileDownloadInteractor } from '#core/file-download/file-download-interactor.ts';
import type { AppFilesService } from '#core/files/app-files-service.ts';
import type { FileVerifyManager } from '#core/files/file-verify-manager.ts';
import type { StorageCheckDomainService } from '#core/files/storage-check-domain-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { packages } from '#platform/device/packages.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import type { ApkIntegrityCheckRepository } from './apk-integrity-check-repository.ts';
import type { ApkRolloutDomainService } from './apk-rollout-domain-service.ts';
import { type LastApkFileInfo, launcherVersionCodeOf } from './last-apk-file-info.ts';

/**
 * `openMain` covers each case with nothing to install: the check is switched off, the version is
 * current or the rollout leaves this device out.
 */
export type ApkIntegrityCheckResult =
  | { kind: 'openMain' }
  | { kind: 'installApk'; path: string; build: LastApkFileInfo }
  | { kind: 'insufficientStorage'; requiredBytes: number; availableBytes: number };

/** Finds a newer package of the application and gets a verified copy of it. */
export class ApkIntegrityCheckInteractor extends Loggable {
  protected override readonly logSource = 'appIntegrity';
  /**
   * A plain `Subject` keeps no last value, so a late subscriber sees nothing until the next state
   * comes.
   */
  readonly #download = new Subject<GroupDownloadState>();

  /** Speaks only while a download of this interactor runs. */
  readonly downloadState: Observable<GroupDownloadState> = this.#download.asObservable();

  /**
   * `openDownloads` is a function so that the download interactor is opened only when a file has
   * to be fetched.
   */
  constructor(
    private readonly repository: ApkIntegrityCheckRepository,
    private readonly rollout: ApkRolloutDomainService,
    private readonly openDownloads: () => Promise<FileDownloadInteractor>,
    private readonly files: AppFilesService,
    private readonly verifier: FileVerifyManager,
    private readonly storage: StorageCheckDomainService,
    private readonly debug: DebugRepository,
    private readonly analytics: AnalyticsInteractor,
    private readonly isPlay: boolean,
    private readonly checkApk: boolean,
    private readonly versionCode: number,
  ) {
    super();
  }

  async proceedApkFile(): Promise<ApkIntegrityCheckResult> {
    // Any one of these four conditions ends the check before the metadata is asked for.
    const { isCheckAppUpdate, isModellerMode } = this.debug.getSettings();
    if (this.isPlay || !this.checkApk || !isCheckAppUpdate || isModellerMode)
      return { kind: 'openMain' };
    const build = await this.repository.getApkMetadata();
    // An equal version code counts as up to date; only a higher one in the metadata goes further.
    if (this.versionCode >= launcherVersionCodeOf(build)) return { kind: 'openMain' };
    const { isEligible, reason, bucket, percentage, salt } = this.rollout.checkEligibility(
      build.rollout,
    );
    // Logged for both outcomes, but only when a newer build exists. The bucket, percentage and
    // salt are added only if a bucket was worked out: spreading `false` adds no keys.
    this.analytics.logEvent(
      isEligible ? AnalyticsEventType.apkRolloutEligible : AnalyticsEventType.apkRolloutSkipped,
      {
        rollout_eligible: isEligible,
        rollout_reason: reason,
        ...(bucket !== undefined && {
          rollout_bucket: bucket,
          rollout_percentage: percentage,
          rollout_salt: salt,
        }),
      },
    );
    return isEligible ? this.handleApkFile(build) : { kind: 'openMain' };
  }

  /**
   * A valid file from an earlier run is used again without a download. This method checks neither
   * the version nor the rollout, so a direct call fetches whatever build it is given.
   */
  async handleApkFile(build: LastApkFileInfo): Promise<ApkIntegrityCheckResult> {
    const path = this.files.getDestination(`downloads/${build.fileName}`);
    // Comes before the space check because it deletes a wrong file at the same path, which would
    // otherwise still take up room.
    if (!(await this.isValid(path, build))) {
      const { isEnough, requiredBytes, freeBytes } = await this.storage.checkAvailableSpace(
        build.fileSize,
      );
      if (!isEnough)
        return { kind: 'insufficientStorage', requiredBytes, availableBytes: freeBytes };
      await this.#fetch(path, build);
      // The new file is validated like an old one. If it fails, `isValid` has already deleted it
      // when the error is thrown, so the next attempt starts afresh.
      if (!(await this.isValid(path, build)))
        throw new Error(`Downloaded file is not valid: ${build.fileUrl}`);
    }
    return { kind: 'installApk', path, build };
  }

  /** A file that is not this build is deleted. */
  async isValid(
    path: string,
    { fileSize, crc32Hash, versionCode }: LastApkFileInfo,
  ): Promise<boolean> {
    const file = await deviceFiles.open(path);
    // This is also the ordinary case before the first download; nothing is there to delete.
    if (!file) {
      this.logError(`APK validation: File not found at ${path}`);
      return false;
    }
    this.logInfo(`APK validation: size expected=${fileSize}, actual=${file.size}`);
    const isWhole = await this.verifier.verifyFile('crc32', {
      path,
      expectedHash: crc32Hash,
      expectedSize: fileSize,
    });
    this.logInfo(`APK validation: hash expected=${crc32Hash}, valid=${isWhole}`);
    const actual = await packages.versionCodeOf(path);
    this.logInfo(`APK validation: versionCode expected=${versionCode}, actual=${actual}`);
    // Both must hold: the size and hash show that the file arrived whole, and the version code
    // read from the package shows that it is the build that the metadata names.
    if (isWhole && actual === versionCode) return true;
    await this.files.safeDelete(path);
    return false;
  }

  dispose(): void {
    // After this, a download still running can't emit any more, as a completed `Subject` ignores
    // `next`.
    this.#download.complete();
  }

  async #fetch(path: string, { fileUrl: url, fileSize: size }: LastApkFileInfo): Promise<void> {
    const type = FileType.apkFile;
    const downloads = await this.openDownloads();
    await downloads.startDownloads([{ url, path, size, type }], size);
    // Follows the group of this file type to its first state that is no longer 'downloading'. The
    // `true` lets that state through as well, so that it reaches `downloadState` and becomes
    // `end`; without it `end` would be the last 'downloading' state and the check below would
    // throw. `filter` skips the time when the map has no such group yet.
    const end = await lastValueFrom(
      downloads.state.pipe(
        map((groups) => groups.get(type)),
        filter(Boolean),
        tap((state) => this.#download.next(state)),
        takeWhile(({ kind }) => kind === 'downloading', true),
      ),
    );
    // The error is thrown to the caller and not sent through the `Subject`, which therefore stays
    // open for another attempt.
    if (end.kind !== 'completed') {
      throw new Error(`Download did not complete successfully. State: ${JSON.stringify(end)}`);
    }
  }
}
