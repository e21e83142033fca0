import type { Registry } from '#core/di/locator.ts';
import { Battery } from '#platform/device/battery.ts';
import { BatteryInteractor } from './battery-interactor.ts';
import { GooglePlayServicesRepository } from './google-play-services-repository.ts';

export function registerDeviceServices(it: Registry) {
  it.factory(BatteryInteractor, () => new BatteryInteractor(new Battery()));
  it.lazySingleton(GooglePlayServicesRepository);
}
