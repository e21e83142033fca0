import type { Registry } from '#core/di/locator.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { DeviceFingerprintService } from './device-fingerprint-service.ts';
import { DeviceIdInteractor } from './device-id-interactor.ts';
import { InstallIdService } from './install-id-service.ts';

export function registerDeviceId(it: Registry) {
  it.preResolved(DeviceIdInteractor, async () => {
    const interactor = new DeviceIdInteractor();
    await interactor.init();
    return interactor;
  });
  it.singleton(InstallIdService, [SharedPrefsService]);
  it.lazySingleton(DeviceFingerprintService);
}
