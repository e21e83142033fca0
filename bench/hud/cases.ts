import type { Player, PlayerOptions } from '../../e2e/player.ts';

export interface Case {
  options?: PlayerOptions;
  /** Brings up what is measured; the HUD has all of its elements on already. */
  show?(player: Player): Promise<unknown>;
  /** Takes it away for the baseline. Without it, the client hides the HUD. */
  hide?(player: Player): Promise<unknown>;
  /** The client's calls, made in turn; `n` counts them. It runs in the page, and sees nothing here. */
  calls(n: number): [method: string, args: unknown[]][];
  callsPerSecond: number;
  fingers?: number;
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
  show: (player) => player.client.call('player:weaponId', [30]),
};

/** A new case is one entry. */
export const cases: Record<string, Case> = {
  modern: fight,
  classic: { ...fight, options: { remoteConfig: { modern_hud_enabled: false } } },
  chat: {
    calls: (n) => [
      ['chat:addMessage', [`{FFD24D}[Ad] {FFFFFF}Line ${n}: a red coupe, call {7FDCFF}555-${n}`]],
    ],
    callsPerSecond: 50,
    hide: (player) => player.client.call('chat:hide'),
  },
};
