/*
 * Shares one Connectivity, while each request for a NetworkService builds a new one on it.
 */
import type { Registry } from '#core/di/locator.ts';
import { Connectivity } from '#platform/device/connectivity.ts';
import { NetworkService } from './network-service.ts';

export function registerNetwork(it: Registry) {
  it.singleton(Connectivity);
  it.factory(NetworkService, [Connectivity]);
}
