import { NEVER, type Observable } from 'rxjs';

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
  | { kind: 'errorValidateApk' };

/** The splash's last step: a build that updates itself does so here. Failures are results. */
// Not built yet: the package update, and with it the version picker's route and `installSelectedBuild`
export class SplashApkUpdateDomainService {
  /** Follows the download from its beginning; silent in a build that doesn't update itself. */
  watchProgress(): Observable<SplashApkProgress> {
    return NEVER;
  }

  async updateGame(_options: { forceCheck: boolean }): Promise<SplashApkUpdateResult> {
    return { kind: 'openMain' };
  }

  async retryInstall(_apkPath: string | undefined): Promise<SplashApkUpdateResult> {
    return { kind: 'openMain' };
  }

  async dispose(): Promise<void> {}
}
