/*
 * Registers the two download interactors as lazy singletons, each with the classes its constructor
 * takes. The second is given the first, so the queue of archives and the state of the pass each
 * exist once.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { Registry } from '#core/di/locator.ts';
import { FileDownloadInteractor } from '#core/file-download/file-download-interactor.ts';
import { FileDataInteractor } from '#core/file-integrity-check/file-data-interactor.ts';
import { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import { AppFilesService } from '#core/files/app-files-service.ts';
import { StorageCheckDomainService } from '#core/files/storage-check-domain-service.ts';
import { ZipUnpacker } from '#core/files/zip-unpacker.ts';
import { GameFileDownloadInteractor } from './game-file-download-interactor.ts';
import { MainCacheDownloadInteractor } from './main-cache-download-interactor.ts';

export function registerGameFileDownload(it: Registry) {
  // Listed in the order of the constructor's parameters, here and below; a new parameter needs its
  // class at the same place.
  it.lazySingleton(GameFileDownloadInteractor, [
    FileDownloadInteractor,
    ZipUnpacker,
    AppFilesService,
  ]);
  it.lazySingleton(MainCacheDownloadInteractor, [
    GameFileDownloadInteractor,
    FileIntegrityInteractor,
    FileDataInteractor,
    AnalyticsInteractor,
    StorageCheckDomainService,
  ]);
}
