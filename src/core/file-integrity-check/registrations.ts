/*
 * Tells the registry how to build the classes that check, repair and clean up the game files. Each
 * list names what the constructor receives, in the order of its parameters, so a change to a
 * constructor has to be repeated here. Classes that remember something between calls need the
 * shared registration.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { DebugRepository } from '#core/debug/debug-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { AppFilesService } from '#core/files/app-files-service.ts';
import { FileVerifyManager } from '#core/files/file-verify-manager.ts';
import { VerifiedFileDeleterDomainService } from '#core/files/verified-file-deleter-domain-service.ts';
import { ZipUnpacker } from '#core/files/zip-unpacker.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { FileDataInteractor } from './file-data-interactor.ts';
import { FileDataRepository } from './file-data-repository.ts';
import { FileIntegrityCheck } from './file-integrity-check.ts';
import { FileIntegrityInteractor } from './file-integrity-interactor.ts';
import { FileZipValidateAndUnpack } from './file-zip-validate-and-unpack.ts';
import { FilesIntegrityService } from './files-integrity-service.ts';
import { GameCacheCleanupInteractor } from './game-cache-cleanup-interactor.ts';
import { GpuChecker } from './gpu-checker.ts';

export function registerFileIntegrityCheck(it: Registry) {
  // Shared because it remembers the processor lookup in a field; its constructor takes nothing, so
  // there is no list.
  it.lazySingleton(GpuChecker);
  it.lazySingleton(FileDataRepository, [
    named.masterAnonymousDio,
    named.fileUrl,
    named.branchCacheUrl,
    named.cacheEnvType,
  ]);
  it.factory(FileDataInteractor, [
    FileDataRepository,
    ServerSelectRepository,
    SharedPrefsService,
    named.isDev,
  ]);
  it.lazySingleton(FileIntegrityCheck, [
    FileDataInteractor,
    AppFilesService,
    FileVerifyManager,
    GpuChecker,
    GameInitDataInteractor,
  ]);
  it.factory(FileZipValidateAndUnpack, [
    FileDataInteractor,
    AppFilesService,
    FileVerifyManager,
    ZipUnpacker,
    GpuChecker,
  ]);
  // Has to be one instance for all its users: the last result lives in a private field, so with a
  // second instance invalidateCache would clear one and leave the other's list in use.
  it.lazySingleton(FilesIntegrityService, [
    FileIntegrityCheck,
    FileZipValidateAndUnpack,
    FileDataInteractor,
    AppFilesService,
    AnalyticsInteractor,
  ]);
  // Keeps nothing between calls, so it need not be shared.
  it.factory(GameCacheCleanupInteractor, [
    VerifiedFileDeleterDomainService,
    FileDataInteractor,
    AnalyticsInteractor,
  ]);
  it.lazySingleton(FileIntegrityInteractor, [
    FilesIntegrityService,
    FileIntegrityCheck,
    GameCacheCleanupInteractor,
    DebugRepository,
  ]);
}
