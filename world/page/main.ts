/*
 * Builds the simulated phone around the page and connects it to the game client. The device is
 * made first, then the client, then the features that need both, and the host that answers the
 * application from them. The doors go on the window before `worldready` is sent, so a listener can
 * use them at once.
 */
import type { ClientFeature } from './client/game.ts';
import { type CallArguments, GameClient } from './client/game-client.ts';
import { Device, type DeviceFeature, type DeviceSettings } from './device.ts';
import { routeFetch } from './fetch.ts';
import { PlatformHost } from './platform-host.ts';
import { showSceneTab } from './scene-tab.ts';

declare global {
  interface Window {
    world: ReturnType<typeof doors>;
  }
}

declare module './device.ts' {
  interface DeviceSettings {
    sceneTab: boolean;
  }
}

/** Runs before the application's first script. */
export function openWorld(deviceFeatures: DeviceFeature[], clientFeatures: ClientFeature[]): void {
  // currentScript is set just while a classic script runs, so this must happen during that run and
  // not after an await. routeFetch reads it too.
  const device = new Device(document.currentScript?.dataset.reset ?? '');
  const gameClient = new GameClient(clientFeatures);
  for (const feature of deviceFeatures) device.add(feature(device, gameClient));
  const platformHost = new PlatformHost(device, gameClient);
  const world = doors(platformHost);
  Object.assign(window, { world, platformHost });
  routeFetch(device);

  const offerScenes = () => {
    // Read when the game appears, so a setting made before then still counts; without one the tab
    // is shown.
    if (device.state.sceneTab ?? true) showSceneTab(world.scenes(), world.scene);
  };
  window.addEventListener('worldgame', offerScenes, { once: true });
  window.dispatchEvent(new Event('worldready'));
}

/** The doors through which anybody drives the world from outside. */
function doors(host: PlatformHost) {
  const { device, gameClient } = host;
  return {
    client: {
      call(method: string, args?: CallArguments, options?: { reply?: boolean }) {
        // Without `reply` the message is sent and the caller gets undefined.
        if (options?.reply) return gameClient.ask(method, args);
        gameClient.tell(method, args);
      },
      // A new array, so the caller cannot add to or shorten the log itself.
      received: () => [...gameClient.received],
      mute(flag = true) {
        gameClient.muted = flag;
      },
      isLoaded: () => gameClient.game.isLoaded,
    },
    scenes: () => [...gameClient.game.scenes.keys()].sort(),
    scene: (name: string) => gameClient.game.play(name),
    device: {
      calls: () => [...host.calls],
      answer: (channel: string, method: string, value: unknown) =>
        host.script(channel, method, value),
      set: (values: Partial<DeviceSettings>) => device.set(values),
    },
    telemetry: () => [...device.telemetry],
  };
}
