/*
 * Walks through the Halloween hub, its rating and its shop in a single session. Rewards and
 * purchases end in a reveal that has to be closed before the next tap. For the states that are
 * hard to reach by playing, the test sends the tabs, tables and shop contents itself, with the
 * client muted for part of the way.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('the hub pays out its rewards, and the shop sells what the modal was opened for', async () => {
  const player = await openPlayer();
  const { call, received } = player.client;
  // Waits for the reveal before going back, since a back gesture made too early would act on the
  // hub. The wait at the end keeps the next tap from landing on a reveal that is still closing.
  const closeReveal = async () => {
    await player.see(/You received/i);
    await player.back();
    await player.seeNo(/You received/i);
  };
  await player.enterGame();
  await player.scene('halloween');
  await player.tap('Halloween 2026');
  await player.tap('Spooky adventure');
  await player.tap('Claim all');
  await closeReveal();
  await player.see('1 440');

  await player.tap('Freaking anomalies');
  await player.tap('Claim reward');
  await closeReveal();
  await player.tap('Freaking anomalies?');
  await player.see('How it works');
  await player.back();
  await player.seeNo('How it works');

  // The pinned copy shows only while the player's own row is out of sight.
  await call('halloweenHub:sendTab', [2, 2, 600, 0]);
  await player.client.mute();
  await player.tap('Hall-o-rating');
  const ownRows = player.find(/\w \(you\)/i);
  // At first just one of the two is drawn. Scrolling to another player's row further on moves the
  // own row out of sight, and the pinned copy makes it two.
  await expect.poll(() => ownRows.count()).toBe(1);
  await player.find('Ivo_Serra').scrollIntoViewIfNeeded();
  await expect.poll(() => ownRows.count()).toBe(2);
  // A long table is drawn where the player looks, down to its last row.
  const table = Array.from({ length: 500 }, (_, index) => [index + 1, `Ghost_${index}`, 1, 0]);
  await call('halloweenRating:sendTable', [table]);
  // Puts the mouse over the list, so that the wheel below scrolls it. The distance is far more
  // than needed and ends at the last row.
  await player.find('Ghost_14').hover();
  expect(await player.find(/Ghost_/i).count()).toBeLessThan(50);
  await player.page.mouse.wheel(0, 100_000);
  await player.see('Ghost_499');
  await call('halloweenHub:sendTab', [2, 0, 0, 0]);
  await player.see('Event is over!');
  await player.client.mute(false);

  await player.tap('Go');
  await player.tap('20');
  // The price on the button doubles from 20 to 40, and that new label is what the next line taps.
  await player.tap('+');
  await player.tap('40');
  await closeReveal();
  await player.see('Available: 10/20');
  expect(await received('halloweenShop:purchase')).toEqual([[0, 10]]);

  await player.tap('20');
  await player.see('Purchase confirmation');
  await call('halloweenShop:sendShop', [600, [[9, [0, 2001, 1], 8, 0, 0, 0]]]);
  await player.seeNo('Purchase confirmation');
  // New shop contents close the open question, and the client is told false for it, so the
  // purchase does not stay undecided.
  expect((await received('halloweenShop:purchaseConfirmResponse')).at(-1)).toEqual([0, 5, false]);
});
