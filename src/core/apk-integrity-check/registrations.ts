import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { DebugRepository } from '#core/debug/debug-repository.ts';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { AppFilesService } from '#core/files/app-files-service.ts';
import { FileVerifyManager } from '#core/files/file-verify-manager.ts';
import { StorageCheckDomainService } from '#core/files/storage-check-domain-service.ts';
import { ApkIntegrityCheckInteractor } from './apk-integrity-check-interactor.ts';
import { ApkIntegrityCheckRepository } from './apk-integrity-check-repository.ts';
import { ApkRolloutDomainService } from './apk-rollout-domain-service.ts';
import { ApkVersionSelectCubit } from './apk-version-select-cubit.ts';

export function registerApkIntegrityCheck(it: Registry) {
  it.factory(ApkIntegrityCheckRepository, [
    named.masterAnonymousDio,
    named.fileUrl,
    named.isDefaultUtm,
    named.utm,
  ]);
  it.factory(ApkRolloutDomainService, [DeviceIdInteractor]);
  it.factory(
    ApkIntegrityCheckInteractor,
    (get) =>
      new ApkIntegrityCheckInteractor(
        get(ApkIntegrityCheckRepository),
        get(ApkRolloutDomainService),
        async () => (await import('#core/file-download/registrations.ts')).openFileDownloads(),
        get(AppFilesService),
        get(FileVerifyManager),
        get(StorageCheckDomainService),
        get(DebugRepository),
        get(AnalyticsInteractor),
        get(named.isPlay),
        get(named.checkApk),
        get(named.versionCode),
      ),
  );
  it.factory(ApkVersionSelectCubit, [ApkIntegrityCheckRepository, named.versionCode]);
}
