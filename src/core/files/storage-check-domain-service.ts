import type { StorageSpaceNativeApi } from '#plugins/storage-space-native/storage-space-native.ts';

export class StorageCheckDomainService {
  constructor(private readonly space: StorageSpaceNativeApi) {}

  /** Adds no margin. A failure of the plug-in reaches the caller. */
  async checkAvailableSpace(requiredBytes: number) {
    const freeBytes = await this.space.freeBytes();
    return { isEnough: freeBytes >= requiredBytes, freeBytes, requiredBytes };
  }
}
