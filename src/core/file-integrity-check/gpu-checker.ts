import { fileKeyOf } from '#core/files/app-files-service.ts';
import { loadAndroidDeviceInfo } from '#platform/device/android-device-info.ts';

/** Knows which of the client's libraries are for another processor. */
export class GpuChecker {
  #abi: Promise<string> | undefined;

  /** Gives the test of a path. A failure is not remembered. */
  async abiMismatch(): Promise<(path: string) => boolean> {
    this.#abi ??= loadAndroidDeviceInfo().then(
      ({ supportedAbis }) => (supportedAbis.includes('arm64-v8a') ? 'arm64-v8a' : 'armeabi-v7a'),
      (error: unknown) => {
        this.#abi = undefined;
        throw error;
      },
    );
    const abi = await this.#abi;
    return (path) => {
      const key = fileKeyOf(path);
      return (
        /clientlibs(_64)?\//.test(key) && key.includes('/libmultiplayer.so') && !key.includes(abi)
      );
    };
  }
}
