import type { Device } from '../device.ts';
import { failure, type Methods } from './methods.ts';

/** Kept like a phone's: they belong to the installed application, not to one run of it. */
const fetchedKey = 'world.remote-config.fetched';
const activeKey = 'world.remote-config.active';

export const activeValues = (): Record<string, string> =>
  JSON.parse(localStorage.getItem(activeKey) ?? '{}');

export const firebaseRemoteConfig = (device: Device): Methods => ({
  // The minimum fetch interval holds for nobody here: each fetch gives what was put last.
  setConfigSettings: () => null,
  activate,
  async fetchAndActivate() {
    if (!device.online) throw failure('unavailable', 'There is no connection');
    const response = await fetch('/world/remote-config');
    const document: Record<string, unknown> = await response.json();
    const values = Object.entries(document).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]);
    localStorage.setItem(fetchedKey, JSON.stringify(Object.fromEntries(values)));
    return activate();
  },
});

function activate() {
  const fetched = localStorage.getItem(fetchedKey);
  const activated = fetched !== null && fetched !== localStorage.getItem(activeKey);
  if (activated) localStorage.setItem(activeKey, fetched);
  return { activated, values: activeValues() };
}
