import { Battery, type BatteryState } from './battery.ts';
import type { GameClient } from './client/game-client.ts';
import { type Lifecycle, setLifecycle } from './lifecycle.ts';
import type { Methods } from './methods.ts';
import type { Telemetry } from './telemetry.ts';

/**
 * The keys of `device.set`; a feature declares its own beside its channels. A value stays until it
 * is set again, also while the page is loaded anew, unless its key is a feature's moment.
 */
export interface DeviceSettings {
  lifecycle: Lifecycle;
  locales: string[];
  online: boolean;
  battery: Partial<BatteryState>;
  permissions: Record<string, string>;
}

type DeviceState = Partial<DeviceSettings>;

interface DeviceSide {
  /** Method channels by their names. */
  channels?: Record<string, Methods>;
  /** The event channels on which the feature emits. */
  events?: string[];
  /** The application has begun to listen to one of them. */
  onListen?(channel: string, args: unknown): void;
  /** Keys of `device.set` that happen once and are not kept. */
  moments?: { [Key in keyof DeviceSettings]?: (value: DeviceSettings[Key]) => void };
}

/** What a feature's `device.ts` exports as `device`. */
export type DeviceFeature = (phone: Device, gameClient: GameClient) => DeviceSide;

const storageKey = 'world.device';

/** The phone around the page, played at the level of the browser's own interfaces. */
export class Device {
  #state: DeviceState;
  #connection = new AbortController();
  readonly #battery = new Battery(() => ({ level: 1, charging: true, ...this.#state.battery }));
  readonly #listeners = new Map<string, Set<(event: unknown) => void>>();
  readonly #sides: DeviceSide[] = [];
  readonly channels: Record<string, Methods> = {};
  readonly telemetry: Telemetry = [];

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

  /** Several features may answer on one channel, each its own methods. */
  add(side: DeviceSide): void {
    this.#sides.push(side);
    for (const [name, methods] of Object.entries(side.channels ?? {})) {
      this.channels[name] = { ...this.channels[name], ...methods };
    }
    for (const name of side.events ?? []) this.#listeners.set(name, new Set());
  }

  set({ lifecycle, ...values }: DeviceState): void {
    const moments = Object.assign({}, ...this.#sides.map((side) => side.moments));
    const entries = Object.entries(values).filter(([, value]) => value !== undefined);
    const state: DeviceState = Object.fromEntries(entries.filter(([key]) => !moments[key]));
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
    for (const [key, value] of entries) moments[key]?.(value);
  }

  /** Follows an event channel; nothing comes back when the device has no such channel. */
  listen(channel: string, args: unknown, onEvent: (event: unknown) => void) {
    const listeners = this.#listeners.get(channel);
    if (!listeners) return undefined;
    listeners.add(onEvent);
    const side = this.#sides.find(({ events }) => events?.includes(channel));
    queueMicrotask(() => side?.onListen?.(channel, args));
    return () => listeners.delete(onEvent);
  }

  emit(channel: string, event: unknown): void {
    for (const listener of this.#listeners.get(channel) ?? []) listener(event);
  }
}
