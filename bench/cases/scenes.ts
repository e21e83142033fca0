import type { Player } from '../../e2e/player.ts';

export interface Scene {
  /** Brings the screen up; not measured. Without it, the scene goes on from the one before. */
  open?(player: Player): Promise<unknown>;
  /** Sets it moving. */
  play(player: Player): Promise<unknown>;
  /** How long it is measured from then on. */
  ms: number;
  /** The share of the display that it may paint in a frame. */
  aim?: number;
}

/** Presses the last button that fits, once there is one; a tap would cost more than a frame. */
const press = ({ page }: Player, route: string, text = '') =>
  page.waitForFunction(
    ([route, text]) => {
      const buttons = document.querySelectorAll<HTMLElement>(`[data-route="${route}"] button`);
      const button = [...buttons].findLast((it) => it.textContent.includes(text));
      button?.click();
      return button !== undefined;
    },
    [route, text] as const,
  );

const reached = ({ page }: Player, selector: string) =>
  page.waitForFunction((selector) => document.querySelector(selector) !== null, selector);

/** A new scene is one entry. They are played in this order, in one game. */
export const scenes: Record<string, Scene> = {
  intro: {
    async open(player) {
      await player.scene('cases');
      await reached(player, '[data-route="CasesHelpModalRoute"]');
      await player.back();
      await player.tap(/OPEN ×10/);
    },
    async play(player) {
      await press(player, 'PurchaseConfirmationRoute', '900');
      await reached(player, '[data-route="CaseOpeningRoute"]');
    },
    ms: 1000,
  },
  waiting: {
    play: (player) => reached(player, '[data-route="CaseOpeningRoute"] button'),
    ms: 3000,
    aim: 0.5,
  },
  burst: { play: (player) => press(player, 'CaseOpeningRoute'), ms: 1000 },
  reveal: {
    play: (player) => press(player, 'CaseRewardRevealRoute', 'CONTINUE'),
    ms: 2000,
    aim: 0.5,
  },
  summary: { play: (player) => press(player, 'CaseRewardRevealRoute', 'SKIP'), ms: 920 },
  salvage: { play: (player) => press(player, 'CaseRewardSummaryRoute', 'Select all'), ms: 2410 },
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
