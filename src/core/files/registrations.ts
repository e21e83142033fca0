/*
 * Registers the file services and the two native plug-ins beneath them. The lists give the
 * constructor arguments in order.
 */
import type { Registry } from '#core/di/locator.ts';
import { FileToolsNative } from '#plugins/file-tools-native/file-tools-native.ts';
import { StorageSpaceNativeApi } from '#plugins/storage-space-native/storage-space-native.ts';
import { AppFilesService } from './app-files-service.ts';
import { FileVerifyManager } from './file-verify-manager.ts';
import { StorageCheckDomainService } from './storage-check-domain-service.ts';
import { VerifiedFileDeleterDomainService } from './verified-file-deleter-domain-service.ts';
import { ZipUnpacker } from './zip-unpacker.ts';

export function registerFiles(it: Registry) {
  // One instance serves both FileVerifyManager and ZipUnpacker.
  it.lazySingleton(FileToolsNative);
  it.lazySingleton(StorageSpaceNativeApi);
  it.lazySingleton(AppFilesService);
  it.lazySingleton(FileVerifyManager, [FileToolsNative]);
  it.lazySingleton(ZipUnpacker, [FileToolsNative]);
  it.factory(StorageCheckDomainService, [StorageSpaceNativeApi]);
  // Holds no state of its own between calls; the outcomes live only within one deleteVerified.
  it.factory(VerifiedFileDeleterDomainService, [AppFilesService]);
}
