import type { Player } from '../../e2e/player.ts';

export interface Scene {
  /** Brings the screen up; not measured. Without it, the scene goes on from the one before. */
  open?(player: Player): Promise<unknown>;
  /** Sets it moving. */
  play(player: Player): Promise<unknown>;
  /** How long it is measured from then on. */
  ms: number;
}

/** A new scene is one entry. They are played in this order, in one game. */
export const scenes: Record<string, Scene> = {
  cards: {
    async open({ client, see }) {
      // The second seat is acting, so its light runs too.
      await client.call('casino:sendBlackjackTableState', [2, 100, 5000, 100, 0, 1, 0, true, true]);
      await client.call('navigation:push', ['/casino/blackjack']);
      await see('Dealer');
    },
    play: ({ client }) =>
      Promise.all(
        Array.from({ length: 20 }, (_, n) =>
          client.call('casino:sendBlackjackCard', [1, n % 4, n >> 2, n % 4, 2 + (n % 13), false]),
        ),
      ),
    ms: 1400,
  },
  reels: {
    async open({ scene, see }) {
      await scene('slots');
      await see('Total bet');
    },
    play: ({ client }) =>
      client.call('casino:sendSlotsResult', [[0, 1, 2, 1, 2, 3, 2, 3, 4], false, 0]),
    ms: 3000,
  },
  wheel: {
    async open({ scene, see }) {
      await scene('wheel');
      await see('Spin');
    },
    play: ({ client }) => client.call('casino:sendFortuneWheelResult', [0]),
    ms: 4200,
  },
};
