/*
 * Tells the locator how to build the two parts of the tutorial cache. Each list names the classes
 * handed to the constructor; the interactor's list is in the order of its parameters.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { DebugRepository } from '#core/debug/debug-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { AppFilesService } from '#core/files/app-files-service.ts';
import { StorageCheckDomainService } from '#core/files/storage-check-domain-service.ts';
import { FileToolsNative } from '#plugins/file-tools-native/file-tools-native.ts';
import { TutorialCacheInteractor } from './tutorial-cache-interactor.ts';
import { TutorialCacheRepository } from './tutorial-cache-repository.ts';

export function registerTutorialCache(it: Registry) {
  it.lazySingleton(TutorialCacheRepository, [AppFilesService, FileToolsNative]);
  // One shared instance matters: the installation in progress is a field of the interactor, so two
  // instances could remove and unpack the same pack at once.
  it.lazySingleton(TutorialCacheInteractor, [
    TutorialCacheRepository,
    StorageCheckDomainService,
    AnalyticsInteractor,
    DebugRepository,
  ]);
}
