import type { Player, PlayerOptions } from '../../e2e/player.ts';

export interface Case {
  options?: PlayerOptions;
  /** Brings up what is measured; the HUD has all of its elements on already. */
  show(player: Player): Promise<unknown>;
  /** Takes it away for the baseline. */
  hide(player: Player): Promise<unknown>;
  /** The client's calls, made in turn; `n` counts them. It runs in the page, and sees nothing here. */
  calls(n: number): [method: string, args: unknown[]][];
  callsPerSecond: number;
  fingers?: number;
  /** Its calls would bring it back, so the baseline gets none. */
  isQuietWhenHidden?: boolean;
}

const fight: Case = {
  calls: (n) => [
    ['player:hp', [1.5 + (n % 97)]],
    ['player:realsAmount', [1_000_000 + n]],
    ['player:sendInfo', [0, 1_000_000 + n]],
    ['player:weaponAmmo', [500, n % 31]],
    ['speedometer:updateSpeed', [n % 239]],
  ],
  callsPerSecond: 2000,
  fingers: 3,
  async show({ client }) {
    await client.call('hud:restore');
    await client.call('player:weaponId', [30]);
  },
  hide: (player) => player.client.call('hud:hide'),
};

/** A new case is one entry. */
export const cases: Record<string, Case> = {
  modern: fight,
  classic: { ...fight, options: { remoteConfig: { modern_hud_enabled: false } } },
  race: {
    async show({ client }) {
      await client.call('hud:restore');
      await client.call('hellRace:update', [3, 8, 2, 14, 95, 600]);
      await client.call('hellRace:countdown', [0]);
    },
    // The clock runs by itself; the sparkles are those of another racer's result.
    calls: (n) => [
      ['hellRace:update', [1 + (n % 8), 8, n % 15, 14, 95, 600]],
      ['halloweenDuel:showEndBanner', [true]],
    ],
    callsPerSecond: 2,
    async hide({ client }) {
      await client.call('hellRace:reset', [false]);
      await client.call('hud:hide');
    },
    isQuietWhenHidden: true,
  },
  chat: {
    calls: (n) => [
      ['chat:addMessage', [`{FFD24D}[Ad] {FFFFFF}Line ${n}: a red coupe, call {7FDCFF}555-${n}`]],
    ],
    callsPerSecond: 50,
    show: (player) => player.client.call('chat:show'),
    hide: (player) => player.client.call('chat:hide'),
  },
};
