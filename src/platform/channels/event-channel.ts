import { EMPTY, Observable, retry, timer } from 'rxjs';
import { MissingPluginException, toPlatformException } from './platform-exception.ts';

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
        (error) => subscriber.error(toPlatformException(error, this.name, 'listen')),
      );
    });
  }
}

/**
 * A failure ends a listening, and so does an event that can't be read. This tells of it and listens
 * anew: at once, then ever more seldom, and never where the host has no such channel.
 */
export const outlastFailures = <T>(onFailure: (error: unknown) => void) =>
  retry<T>({
    resetOnSuccess: true,
    delay(error: { code?: unknown } | undefined, count) {
      onFailure(error);
      return error?.code === 'missing_plugin' ? EMPTY : timer((2 ** (count - 1) - 1) * 1000);
    },
  });
