import type { Device, DeviceFeature } from '../../page/device.ts';
import { failure, type Methods } from '../../page/methods.ts';

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** The service announces that these keys have changed. */
    remoteConfigUpdated: string[];
    /** Values that an earlier run has fetched and activated. */
    activeRemoteConfig: object;
  }
}

const updates = 'firebase/remote_config/updates';

export const device: DeviceFeature = (phone) => ({
  channels: {
    // The page gets the values of earlier runs at once, so that it can read them without waiting.
    'firebase/core': { initializeApp: () => ({ remoteConfig: activeValues() }) },
    'firebase/remote_config': firebaseRemoteConfig(phone),
  },
  events: [updates],
  moments: {
    remoteConfigUpdated: (updatedKeys) => phone.emit(updates, { updatedKeys }),
    activeRemoteConfig(values) {
      localStorage.setItem(fetchedKey, asTexts(values));
      activate();
    },
  },
});

/** Kept like a phone's: they belong to the installed application, not to one run of it. */
const fetchedKey = 'world.remote-config.fetched';
const activeKey = 'world.remote-config.active';

const activeValues = (): Record<string, string> =>
  JSON.parse(localStorage.getItem(activeKey) ?? '{}');

const firebaseRemoteConfig = (device: Device): Methods => ({
  // The minimum fetch interval holds for nobody here: each fetch gives what was put last.
  setConfigSettings: () => null,
  activate,
  async fetchAndActivate() {
    if (!device.online) throw failure('unavailable', 'There is no connection');
    const response = await fetch('/world/remote-config');
    localStorage.setItem(fetchedKey, asTexts(await response.json()));
    return activate();
  },
});

function activate() {
  const fetched = localStorage.getItem(fetchedKey);
  const activated = fetched !== null && fetched !== localStorage.getItem(activeKey);
  if (activated) localStorage.setItem(activeKey, fetched);
  return { activated, values: activeValues() };
}

function asTexts(document: object): string {
  const values = Object.entries(document).map(([key, value]) => [
    key,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  return JSON.stringify(Object.fromEntries(values));
}
