import type { DeviceFeature } from '../../page/device.ts';

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** An address opens the application. Set before the start, it is the one that launched it. */
    link: string;
  }
}

export const device: DeviceFeature = (phone) => {
  let isHeard = false;
  let launchLink: string | undefined;
  return {
    events: ['app_links'],
    onListen() {
      isHeard = true;
      // Everybody who begins to listen in this turn hears it.
      queueMicrotask(() => {
        if (launchLink) phone.emit('app_links', launchLink);
        launchLink = undefined;
      });
    },
    moments: {
      link(url) {
        if (isHeard) phone.emit('app_links', url);
        else launchLink = url;
      },
    },
  };
};
