import { Battery, type BatteryState } from './battery.ts';
import { type Lifecycle, setLifecycle } from './lifecycle.ts';

/** Stays as it is until it is set again, also while the page is loaded anew. */
interface DeviceState {
  locales?: string[];
  online?: boolean;
  battery?: Partial<BatteryState>;
  permissions?: Record<string, string>;
  /** Whatever else a channel asks for. */
  [name: string]: unknown;
}

/** Happens once. */
interface DeviceMoment {
  lifecycle?: Lifecycle;
  back?: true;
  remoteConfigUpdated?: string[];
}

const storageKey = 'world.device';

/** The phone around the page, played at the level of the browser's own interfaces. */
export class Device {
  #state: DeviceState;
  #connection = new AbortController();
  readonly #battery = new Battery(() => ({ level: 1, charging: true, ...this.#state.battery }));
  readonly #listeners: Record<string, Set<(event: unknown) => void>> = {
    'navigation/back': new Set(),
    'firebase/remote_config/updates': new Set(),
  };

  /** @param reset names the world's last reset: what was stored before it is forgotten. */
  constructor(readonly reset: string) {
    const stored = JSON.parse(sessionStorage.getItem(storageKey) ?? '{}');
    this.#state = stored.reset === reset ? stored.state : {};

    const ownLocales = navigator.languages;
    const locales = () => Object.freeze(this.#state.locales ?? ownLocales);
    Object.defineProperties(navigator, {
      languages: { get: locales },
      language: { get: () => locales()[0] },
      onLine: { get: () => this.online },
      getBattery: { value: async () => this.#battery },
    });
  }

  get state(): Readonly<DeviceState> {
    return this.#state;
  }

  get online(): boolean {
    return this.#state.online ?? true;
  }

  /** Aborts when the device loses its connection. */
  get connection(): AbortSignal {
    return this.#connection.signal;
  }

  set({ lifecycle, back, remoteConfigUpdated, ...state }: DeviceMoment & DeviceState): void {
    const wasOnline = this.online;
    this.#state = {
      ...this.#state,
      ...state,
      battery: { ...this.#state.battery, ...state.battery },
      permissions: { ...this.#state.permissions, ...state.permissions },
    };
    sessionStorage.setItem(storageKey, JSON.stringify({ reset: this.reset, state: this.#state }));

    if (state.locales) window.dispatchEvent(new Event('languagechange'));
    if (state.battery?.level !== undefined) this.#battery.dispatchEvent(new Event('levelchange'));
    if (state.battery?.charging !== undefined) {
      this.#battery.dispatchEvent(new Event('chargingchange'));
    }
    if (this.online !== wasOnline) {
      if (this.online) this.#connection = new AbortController();
      else this.#connection.abort(new TypeError('Failed to fetch'));
      window.dispatchEvent(new Event(this.online ? 'online' : 'offline'));
    }
    if (lifecycle) setLifecycle(lifecycle);
    if (back) this.#emit('navigation/back', null);
    if (remoteConfigUpdated) {
      this.#emit('firebase/remote_config/updates', { updatedKeys: remoteConfigUpdated });
    }
  }

  /** Follows an event channel; nothing comes back when the device has no such channel. */
  listen(channel: string, onEvent: (event: unknown) => void): (() => void) | undefined {
    const listeners = this.#listeners[channel];
    listeners?.add(onEvent);
    return listeners && (() => listeners.delete(onEvent));
  }

  #emit(channel: string, event: unknown): void {
    for (const listener of this.#listeners[channel] ?? []) listener(event);
  }
}
