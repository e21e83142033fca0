/*
 * Wires the download engine: the data source feeds the queue, and the queue, the wake lock holder,
 * the notification and the native file tools feed the interactor. The dependency lists must follow
 * the order of the constructor parameters. Callers that cannot count on the registrations being
 * there go through the async opener.
 */
import { getIt } from '#core/di/get-it.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { LocalNotificationsService } from '#core/local-notifications/local-notifications-service.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { Connectivity } from '#platform/device/connectivity.ts';
import { WakeLock } from '#platform/device/wake-lock.ts';
import { FileToolsNative } from '#plugins/file-tools-native/file-tools-native.ts';
import { DioFileDownloadDataSource } from './dio-file-download-data-source.ts';
import { DownloadQueueRepository } from './download-queue-repository.ts';
import { DownloadWakelockDomainService } from './download-wakelock-domain-service.ts';
import { FileDownloadInteractor } from './file-download-interactor.ts';
import { ForegroundDownloadDomainService } from './foreground-download-domain-service.ts';

export function registerFileDownload(it: Registry) {
  it.lazySingleton(WakeLock);
  it.lazySingleton(DioFileDownloadDataSource, [named.downloadDio]);
  it.lazySingleton(DownloadQueueRepository, [DioFileDownloadDataSource, Connectivity]);
  it.lazySingleton(DownloadWakelockDomainService, [WakeLock]);
  it.factory(ForegroundDownloadDomainService, (get) => {
    // The service gets a function instead of a string, so the title is read from the current
    // localizations whenever a notification is built, not fixed at construction.
    const locale = get(LocaleController);
    return new ForegroundDownloadDomainService(
      get(LocalNotificationsService),
      () => locale.localizations.downloadNotificationTitle,
    );
  });
  it.lazySingleton(FileDownloadInteractor, [
    DownloadQueueRepository,
    DownloadWakelockDomainService,
    ForegroundDownloadDomainService,
    FileToolsNative,
  ]);
}

/** For the splash, which seldom downloads and comes before the main flow has brought the engine. */
export async function openFileDownloads(): Promise<FileDownloadInteractor> {
  // The registrations have to be in place before the interactor is resolved, hence the await.
  await getIt.build(registerFileDownload);
  return getIt.get(FileDownloadInteractor);
}
