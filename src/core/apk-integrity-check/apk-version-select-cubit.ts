import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ApkIntegrityCheckRepository } from './apk-integrity-check-repository.ts';
import type { LastApkFileInfo } from './last-apk-file-info.ts';

class ApkBuildsFetchNonFatalException extends NonFatalException {}

type ApkVersionSelectState =
  | { kind: 'loading' }
  | { kind: 'success'; builds: LastApkFileInfo[]; versionCode: number }
  | { kind: 'failure'; message: string };

/** The published builds, for a developer to choose from. */
export class ApkVersionSelectCubit extends BaseBloc<ApkVersionSelectState> {
  protected override readonly logSource = 'appIntegrity';

  constructor(
    private readonly repository: ApkIntegrityCheckRepository,
    private readonly versionCode: number,
  ) {
    super({ kind: 'loading' });
    void this.load();
  }

  async load(): Promise<void> {
    this.safeEmit({ kind: 'loading' });
    try {
      const builds = await this.repository.getApkBuilds();
      this.safeEmit({ kind: 'success', builds, versionCode: this.versionCode });
    } catch (original) {
      this.logHandle(
        new ApkBuildsFetchNonFatalException({ original }),
        '[ApkVersionSelectCubit] Failed to load apk_builds',
      );
      this.safeEmit({ kind: 'failure', message: String(original) });
    }
  }
}
