/*
 * Plays through the casino's screens as a player would, tapping in the page while the test reads
 * back what the game client received. Each test enters the game first, then opens its screens one
 * after another within one session, so chip totals and the client's record of calls carry over
 * from screen to screen. The assertions therefore compare whole histories: an extra or repeated
 * call fails them as surely as an absent one.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

/**
 * The first space becomes \s, so a non-breaking separator matches too: '5 100' turns into
 * ^5\s100$. The anchors keep a longer number that merely contains the digits from passing.
 */
const seeChips = ({ page }: Player, chips: string) =>
  page
    .getByTestId('casino-chips')
    .last()
    .getByText(new RegExp(`^${chips.replace(' ', '\\s')}$`))
    .waitFor();

test('a player wins at blackjack, is asked before leaving a bet, and throws dice', async () => {
  const player = await openPlayer();
  await player.enterGame();

  await player.scene('blackjack');
  const offer = [6, 'Rafa_Lima', 'offers to wash your car for R$ 50', 60, 42, 'Accept', 'Decline'];
  await player.client.call('actionLabel:show', offer);
  await player.see('Accept');
  const corner = { position: { x: 9, y: 9 } };
  // The tap lands 9 pixels inside the button's corner, so that spot has to take touches while the
  // offer is open.
  await player.page.getByRole('button', { name: 'Place bet' }).tap(corner);
  await player.see('Stand or take another card?');
  await player.tap('Stand');
  await player.see('200 chips');
  await seeChips(player, '5 100');
  await player.tap('Place bet');
  await player.back();
  await player.tap('Stay');
  await player.seeNo('Stay');
  // Checked before the second back, because leaving for good may well send this call.
  expect(await player.client.received('casino:exitBlackjack')).toEqual([]);
  await player.back();
  await player.tap('Leave');
  await player.seeNo('Dealer');

  await player.scene('dice');
  await player.tap('Place bet');
  await player.tap('Roll dice');
  await player.back();
  await player.see('Stay');
  // Nobody answers the question this time: it has to go away by itself when the game finishes.
  await player.see('Game finished.');
  await player.seeNo('Stay');
  expect(await player.client.received('casino:placeDiceBet')).toEqual([[100]]);
  expect(await player.client.received('casino:rollDice')).toHaveLength(1);
});

test('a player buys chips at the slots, spins, and turns the wheel', async () => {
  const player = await openPlayer();
  await player.enterGame();

  await player.scene('slots');
  await player.tap(player.page.getByTestId('casino-chips').getByRole('button'));
  await player.page.getByRole('textbox').fill('60');
  await player.tap('Buy');
  await player.see('Purchase confirmation');
  // The question goes with the rate that it was asked at.
  await player.client.call('casino:sendChipsExchangeInfo', [20, 10, 0]);
  await player.seeNo('Purchase confirmation');
  await player.tap('Buy');
  // At the new rate of 20, 60 chips cost 60 × 20 = 1 200. A price still reckoned at the old rate
  // would leave nothing to tap here.
  await player.tap('1 200');
  await player.seeNo('Buy chips');
  await seeChips(player, '5 060');
  // One purchase in all, so the confirmation that the new rate closed has bought nothing.
  expect(await player.client.received('casino:buyChips')).toEqual([[60]]);
  await player.tap('Spin');
  await seeChips(player, '5 010');
  await player.back();
  await expect.poll(() => player.client.received('casino:slotsClosed')).toHaveLength(1);

  await player.scene('wheel');
  await player.see('Spin');
  await player.tap('?');
  await player.see('Supercar');
  await player.tap('Confirm');
  await player.seeNo('Supercar');
  await player.tap('Spin');
  await player.see(/Next in:/);
  await player.see(/you won|tap.*continue/i);
});

test('a player sells chips, is led to the shop for reals, and leaves a wheel that never comes', async () => {
  const player = await openPlayer();
  await player.enterGame();

  // Opens the screen by its route alone, without the scene that the other test uses, and Close
  // must still work.
  await player.client.call('navigation:push', ['/casino/wheel']);
  await player.see('Fortune wheel');
  await player.tap('Close');
  await player.seeNo('Fortune wheel');

  await player.scene('chips-sell');
  await player.tap('MAX');
  await player.tap('Sell');
  await player.seeNo('Sell chips');
  expect(await player.client.received('casino:sellChips')).toEqual([[5000]]);

  await player.scene('chips');
  await player.page.getByRole('textbox').fill('90000');
  await player.tap('Buy');
  await player.tap('900 000');
  await player.tap('Go');
  await player.route('ShopRootRouteWrapper').waitFor();
  // The full list in order: 1 from the selling screen, then 0 from the buying screen that gave way
  // to the shop.
  await expect.poll(() => player.client.received('casino:closeChipsExchange')).toEqual([[1], [0]]);
  expect(await player.client.received('casino:buyChips')).toEqual([]);
});
