import { type DeviceIds, deriveDeviceIds } from './derive-device-ids.ts';

/** Tells the back end, the game client and analytics which device this is. */
export class DeviceIdInteractor {
  #ids: DeviceIds | undefined;

  async init(): Promise<void> {
    this.#ids ??= await deriveDeviceIds();
  }

  getDeviceId(): string {
    if (!this.#ids) throw new Error('DeviceId not initialized. Call initialize() first.');
    return this.#ids.deviceId;
  }

  getPureDeviceId(): string {
    if (!this.#ids) throw new Error('PureDeviceId not initialized. Call initialize() first.');
    return this.#ids.pureDeviceId;
  }
}
