import { map, type Observable } from 'rxjs';
import type { Connectivity, ConnectivityKind } from '#platform/device/connectivity.ts';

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

/** Turns the device's reports of its connection into states: the current one, then each change. */
export class NetworkService {
  readonly states: Observable<NetworkState>;

  constructor(connectivity: Connectivity) {
    this.states = connectivity.kind.pipe(
      map((kind) => ({ isConnected: kind !== 'none', kind, name: names[kind] })),
    );
  }
}
