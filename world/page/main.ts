import { channels } from './channels/channels.ts';
import { type CallArguments, GameClient } from './client/game-client.ts';
import { Scene } from './client/scene.ts';
import { Device } from './device.ts';
import { routeFetch } from './fetch.ts';
import { PlatformHost } from './platform-host.ts';
import type { Telemetry } from './telemetry.ts';

const device = new Device(document.currentScript?.dataset.reset ?? '');
const gameClient = new GameClient();
const telemetry: Telemetry = [];
const libraries = new Set(['libvelno.so']);
const platformHost = new PlatformHost(
  device,
  gameClient,
  channels({ device, gameClient, libraries, scene: new Scene(), telemetry }),
  libraries,
);

/** The doors through which anybody drives the world from outside. */
const world = {
  client: {
    call(method: string, args?: CallArguments, options?: { reply?: boolean }) {
      if (options?.reply) return gameClient.ask(method, args);
      gameClient.tell(method, args);
    },
    received: () => [...gameClient.received],
  },
  device: {
    calls: () => [...platformHost.calls],
    answer: (channel: string, method: string, value: unknown) =>
      platformHost.script(channel, method, value),
    set: (values: Parameters<Device['set']>[0]) => device.set(values),
  },
  telemetry: () => [...telemetry],
};

declare global {
  interface Window {
    world: typeof world;
  }
}

window.world = world;
Object.assign(window, { platformHost });
routeFetch(device);
