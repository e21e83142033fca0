import { Observable } from 'rxjs';
import { MissingPluginException } from './platform-exception.ts';

/** A named channel on which the device's host sends events while somebody listens. */
export class EventChannel {
  constructor(readonly name: string) {}

  events(args?: unknown): Observable<unknown> {
    return new Observable((subscriber) => {
      const host = window.platformHost;
      if (!host) {
        subscriber.error(new MissingPluginException(this.name, 'listen'));
        return;
      }
      return host.listen(
        this.name,
        args ?? null,
        (event) => subscriber.next(event),
        (error) => subscriber.error(error),
      );
    });
  }
}
