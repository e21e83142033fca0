import {
  distinctUntilChanged,
  EMPTY,
  fromEvent,
  map,
  merge,
  type Observable,
  startWith,
} from 'rxjs';

export type ConnectivityKind =
  'bluetooth' | 'wifi' | 'ethernet' | 'mobile' | 'none' | 'vpn' | 'satellite' | 'other';

const kinds: Record<string, ConnectivityKind> = {
  bluetooth: 'bluetooth',
  cellular: 'mobile',
  ethernet: 'ethernet',
  none: 'none',
  wifi: 'wifi',
};

/** Not every browser tells more than whether there is a connection. */
const connection = 'connection' in navigator ? navigator.connection : undefined;

/** How the device is connected, as far as the browser tells. */
export class Connectivity {
  /** The current kind, then each change of it. */
  readonly kind: Observable<ConnectivityKind> = merge(
    fromEvent(window, 'online'),
    fromEvent(window, 'offline'),
    connection instanceof EventTarget ? fromEvent(connection, 'change') : EMPTY,
  ).pipe(startWith(undefined), map(currentKind), distinctUntilChanged());
}

function currentKind(): ConnectivityKind {
  if (!navigator.onLine) return 'none';
  const isTyped = connection instanceof EventTarget && 'type' in connection;
  return (isTyped && kinds[String(connection.type)]) || 'other';
}
