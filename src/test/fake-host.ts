import type { PlatformHost } from '#platform/channels/platform-host.ts';

/** A device that answers its channels with a function; it is gone after the test. */
export function fakeHost(invoke: PlatformHost['invoke']): void {
  window.platformHost = {
    invoke,
    listen: () => () => {},
    openLibrary: () => {
      throw new Error('This device has no native libraries');
    },
  };
}
