import { type Observable, ReplaySubject } from 'rxjs';
import type { Connectivity, ConnectivityKind } from '../../platform/device/connectivity.ts';

export interface NetworkState {
  isConnected: boolean;
  kind: ConnectivityKind;
  name?: string;
}

const names: Record<ConnectivityKind, string | undefined> = {
  bluetooth: 'Bluetooth',
  ethernet: 'Ethernet',
  mobile: 'Mobile',
  none: undefined,
  other: 'Other',
  satellite: 'Satellite',
  vpn: 'VPN',
  wifi: 'WiFi',
};

/** Turns the device's reports of its connection into states. */
export class NetworkService {
  readonly #states = new ReplaySubject<NetworkState>(1);

  readonly states: Observable<NetworkState> = this.#states.asObservable();

  constructor(connectivity: Connectivity) {
    connectivity.changes.subscribe((kind) => this.#publish(kind));
    this.#publish(connectivity.check());
  }

  #publish(kind: ConnectivityKind): void {
    this.#states.next({ isConnected: kind !== 'none', kind, name: names[kind] });
  }
}
