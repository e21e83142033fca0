import { loadAndroidDeviceInfo } from '#platform/device/android-device-info.ts';

export type DeviceFingerprint = Readonly<Record<string, unknown>>;

/** Describes the device to analytics. */
export class DeviceFingerprintService {
  /** Running or done; a failed one is forgotten, so that the next call tries again. */
  #collection: Promise<DeviceFingerprint> | undefined;

  getDeviceFingerprint(): Promise<DeviceFingerprint> {
    this.#collection ??= this.#collect();
    return this.#collection;
  }

  async #collect(): Promise<DeviceFingerprint> {
    try {
      const info = await loadAndroidDeviceInfo();
      return {
        platform: 'android',
        brand: info.brand,
        manufacturer: info.manufacturer,
        model: info.model,
        device: info.device,
        product: info.product,
        hardware: info.hardware,
        board: info.board,
        // The build's id, under the name that analytics knows it by.
        androidId: info.id,
        systemVersion: info.release,
        sdkInt: info.sdkInt,
        supportedAbis: info.supportedAbis,
        isPhysicalDevice: info.isPhysicalDevice,
        fingerprint: info.fingerprint,
        host: info.host,
        tags: info.tags,
        type: info.type,
      };
    } catch (error) {
      this.#collection = undefined;
      return { platform: 'android', error: String(error) };
    }
  }
}
