import { Connectivity } from '../../platform/device/connectivity.ts';
import type { Registry } from '../di/locator.ts';
import { NetworkService } from './network-service.ts';

export function registerNetwork(it: Registry) {
  it.singleton(Connectivity, () => new Connectivity());
  it.factory(NetworkService, (get) => new NetworkService(get(Connectivity)));
}
