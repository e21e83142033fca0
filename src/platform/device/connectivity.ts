import { distinctUntilChanged, fromEvent, map, merge, type Observable } from 'rxjs';

export type ConnectivityKind =
  'bluetooth' | 'wifi' | 'ethernet' | 'mobile' | 'none' | 'vpn' | 'satellite' | 'other';

const kinds: Record<string, ConnectivityKind> = {
  bluetooth: 'bluetooth',
  cellular: 'mobile',
  ethernet: 'ethernet',
  none: 'none',
  wifi: 'wifi',
};

/** How the device is connected, as far as the browser tells. */
export class Connectivity {
  readonly changes: Observable<ConnectivityKind> = merge(
    fromEvent(window, 'online'),
    fromEvent(window, 'offline'),
  ).pipe(
    map(() => this.check()),
    distinctUntilChanged(),
  );

  check(): ConnectivityKind {
    if (!navigator.onLine) return 'none';
    const connection = 'connection' in navigator ? navigator.connection : undefined;
    const type =
      typeof connection === 'object' && connection !== null && 'type' in connection
        ? String(connection.type)
        : '';
    return kinds[type] ?? 'other';
  }
}
