/*
 * Follows things of the storage into the inventory or into dust, and from there to cases. Scenes
 * set the stock, refusals for lack of room come first, and then items are taken and dusted until
 * the dust pays for a special case. The last part picks a case in the strip and opens ten, with an
 * exchange of coins in the middle.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('a player takes and dusts things of the storage, and dust becomes a special case', async () => {
  const player = await openPlayer();
  await player.enterGame();
  await player.scene('full-inventory');
  await player.tap('Crown');
  await player.tap('TAKE');
  await player.see('Free up space in your inventory first!');
  await player.tap('Fuego GT');
  await player.tap('TAKE');
  await player.see('Not enough vehicle slots');
  await player.tap('Buy');
  await player.see('Vehicle slot');

  await player.scene('cases');
  // Back pressed before the help is up would act on the screen beneath it.
  await player.page.getByRole('dialog', { name: 'Cases help' }).waitFor();
  await player.back();
  await player.scene('storage');
  await player.see(/Select one or more items/);
  await player.tap(/First-aid kit/);
  await player.tap('TAKE');
  await player.page.getByRole('dialog').getByRole('textbox').fill('5');
  await player.tap('TAKE');
  await player.see('Item(s) added to inventory');
  // The hint returns when the selection is cleared. Tapping the kit before that could undo the old
  // selection instead of making a new one.
  await player.see(/Select one or more items/);
  await player.tap(/First-aid kit/);
  await player.see('Items in inventory: 5');

  // 340 at first, then 175, 400 and 150.
  for (const title of [/First-aid kit/, /Crown/, /Fuego GT/]) {
    await player.tap(title);
    await player.tap('DUST');
    await player.tap('MAX');
    await player.tap('Dust');
    await player.seeNo(title);
  }
  await player.tap('CASES');
  await player.see(/Special Case x1/i);
  await player.tap('Close');
  // 340 + 175 + 400 + 150 is 1065. The special case takes 1000, so 65 remain.
  await player.see('65/1000');
  expect(await player.backEnd.requests('/api/v1/cases/special/grant')).toHaveLength(1);

  await player.tap('Daily case');
  await player.tap('OPEN ×10');
  await player.see(/You don't have a Daily case/);

  // The strip's finger and its taps both select.
  await player.tap('Garage case');
  await player.tap('Toro Ranch');
  await player.see('TORO RANCH');
  const tile = player.page.getByRole('button', { name: 'Toro Ranch' });
  // Scrolling by script waits until the inline snap style is gone, so that it does not compete
  // with the movement begun by the tap.
  await expect.poll(() => tile.evaluate((it) => it.parentElement?.style.scrollSnapType)).toBe('');
  await tile.evaluate((it) => it.parentElement?.scrollTo(0, 0));
  await player.see('BRISA 50');

  // Three are held, seven cost 1680 of 1200 gems: the opening goes on after the exchange.
  await player.tap('OPEN ×10');
  await player.see(/Not enough 480 Velno Gems/);
  // Seven cases at 240 cost 1680, which is 480 more than the 1200 gems held, and 48 coins buy
  // those 480.
  await player.tap('48');
  await expect
    .poll(() => player.backEnd.requests('/api/v1/cases/case-vehicle/open'))
    .toMatchObject([{ body: '{"count":10,"dustImmediately":false,"costVg":1680}' }]);
  await player.see('TAP TO OPEN THE CASE');
});
