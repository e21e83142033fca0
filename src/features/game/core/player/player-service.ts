import { BehaviorSubject, filter, type Observable, ReplaySubject, Subject } from 'rxjs';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

// In these three lists the place of a member is its code on the wire.
export const playerInfoTypes = ['softBalance', 'velnoCoins', 'vipSeconds', 'sex'] as const;
const playerLocations = ['world', 'casino'] as const;
const slotTypes = ['business', 'auto'] as const;

export type PlayerInfoType = (typeof playerInfoTypes)[number];
export type PlayerLocation = (typeof playerLocations)[number];
export type SlotType = (typeof slotTypes)[number];

export interface SlotCounts {
  readonly count: number;
  readonly freeCount: number;
}

/** What the client pushes by itself. No range is checked; the first three are out of 100. */
export interface PlayerValues {
  readonly hp: number;
  readonly armour: number;
  readonly satiety: number;
  readonly realsAmount: number;
  readonly velnoCoinsAmount: number;
  readonly level: number;
  readonly exp: { readonly currentExp: number; readonly maxExp: number };
  /** 0 is the bare hand. */
  readonly weaponId: number;
  readonly weaponAmmo: { readonly ammo: number; readonly ammoInClip: number };
  readonly wantedLevel: number;
  readonly isWeaponEquipped: boolean;
}

/** Keeps the player's values as the client last sent them, and asks for those it doesn't push. */
export class PlayerService {
  readonly #channels = new Map<keyof PlayerValues, ReplaySubject<unknown>>();
  readonly #info = new Subject<{ type: PlayerInfoType; count: number }>();
  readonly #slots = new Subject<{ type: SlotType } & SlotCounts>();
  readonly #location = new BehaviorSubject<PlayerLocation | undefined>(undefined);

  /** The answers to `requestPlayerInfo`; a late listener has missed them. */
  readonly playerInfoStream = this.#info.asObservable();
  /** The answers to `requestSlotInfo`; a late listener has missed them. */
  readonly slotInfoStream = this.#slots.asObservable();
  readonly locationStream = this.#location.pipe(filter((location) => location !== undefined));
  readonly levelStream = this.stream('level');

  constructor(private readonly client: PlayerClient) {}

  get currentLevel(): number | undefined {
    let current: number | undefined;
    this.levelStream.subscribe((level) => (current = level)).unsubscribe();
    return current;
  }

  get currentLocation(): PlayerLocation | undefined {
    return this.#location.value;
  }

  /** Gives the last value at once, and nothing before the first. */
  stream<K extends keyof PlayerValues>(name: K): Observable<PlayerValues[K]> {
    // A channel is fed by `set` alone.
    return this.#channel(name).asObservable() as Observable<PlayerValues[K]>;
  }

  set<K extends keyof PlayerValues>(name: K, value: PlayerValues[K]): void {
    this.#channel(name).next(value);
  }

  sendInfo(code: number, count: number): void {
    const type = playerInfoTypes[code];
    if (type) this.#info.next({ type, count });
  }

  sendLocation(code: number): void {
    this.#location.next(playerLocations[code]);
  }

  sendSlotInfo(code: number, count: number, freeCount: number): void {
    const type = slotTypes[code];
    if (type) this.#slots.next({ type, count, freeCount });
  }

  requestPlayerInfo(type: PlayerInfoType): Promise<void> {
    return this.client.callMethod('player:getInfo', [playerInfoTypes.indexOf(type)]);
  }

  requestPlayerLocation(): Promise<void> {
    return this.client.callMethod('player:getLocation');
  }

  requestSlotInfo(type: SlotType): Promise<void> {
    return this.client.callMethod('player:getSlotInfo', [slotTypes.indexOf(type)]);
  }

  dispose(): void {
    for (const channel of [...this.#channels.values(), this.#info, this.#slots, this.#location]) {
      channel.complete();
    }
    console.debug('[player] service disposed');
  }

  #channel(name: keyof PlayerValues): ReplaySubject<unknown> {
    const channel = this.#channels.get(name) ?? new ReplaySubject(1);
    this.#channels.set(name, channel);
    return channel;
  }
}
