/*
 * Exercises the chat and the ways a player answers the server: dialogs, offers, characters and the
 * action button. Taps, keys and mouse gestures go in through the page, and the calls that the
 * client received are compared as complete ordered lists at the end of a stretch. Since these
 * lists keep growing during a test, a gesture that should send nothing is proved by the absence of
 * an extra entry.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('a player writes, saves a phrase, recolours, sends and deletes it', async () => {
  const player = await openPlayer();
  const { page } = player;
  const write = () => player.tap(page.getByRole('log'));
  await player.enterGame();
  await write();
  await player.tap('/me');
  await page.keyboard.type('<b>waves</b>');
  await page.keyboard.press('Enter');
  // The tags have to show up as plain characters. Were they taken as markup, this text would not
  // be found.
  await player.see(/^\* .+ <b>waves<\/b>$/);
  await write();
  // The arrow brings the last sent line back for editing, so the typed mark lands at its end. This
  // draft is not sent, and the list of messages below has no entry for it.
  await player.tap('↑');
  await page.keyboard.type('!');
  expect(await page.getByRole('textbox').inputValue()).toBe('/me <b>waves</b>!');

  // The newest line rests on the input, which stays above a keyboard that makes the window lower.
  const bottomOf = (text: string | RegExp) =>
    player.find(text).evaluate((it) => it.getBoundingClientRect().bottom);
  const { y = 0, height = 0 } = (await page.getByRole('log').boundingBox()) ?? {};
  // Distance from the lower edge of the log to that of its newest line.
  expect(y + height - (await bottomOf(/^\* .+ <b>waves<\/b>$/))).toBeLessThan(5);
  await page.setViewportSize({ width: 915, height: 150 });
  await expect.poll(() => bottomOf('/do')).toBeLessThan(150);
  await page.setViewportSize({ width: 915, height: 412 });

  await player.tap('Message templates');
  await player.tap('Add +');
  await page.getByPlaceholder('Your text…').fill('Taxi!');
  await player.tap('Done');
  const card = page.getByRole('button', { name: 'Taxi!', exact: true });
  await card.hover({ position: { x: 10, y: 10 } });
  // The button is held between two hovers, which makes a drag of 110 pixels to the right, from x
  // 10 to x 120. The colours are offered after it.
  await page.mouse.down();
  await card.hover({ position: { x: 120, y: 10 } });
  await page.mouse.up();
  await player.tap('amber');
  await player.tap('Choose');
  await expect
    .poll(() => card.locator('> :first-child').evaluate(({ style }) => style.background))
    .toBe('rgb(255, 193, 7)');
  await player.tap(card);
  await player.see(/: Taxi!$/);
  await card.waitFor({ state: 'detached' });

  await write();
  await player.tap('Message templates');
  await card.hover();
  // The press is held until the removal is announced. A short press on a card sends its phrase, as
  // above, so the single 'Taxi!' in the list below also shows that this release sent nothing.
  await page.mouse.down();
  await player.see('Removed');
  await page.mouse.up();
  expect(await card.count()).toBe(0);
  expect(await player.client.received('chat:sendMessage')).toEqual([
    ['/me <b>waves</b>'],
    ['Taxi!'],
  ]);
});

test('a player answers every kind of dialog, an offer, a character and the action button', async () => {
  const player = await openPlayer();
  const { page, client } = player;
  await player.enterGame();
  await player.scene('dialog');
  await player.tap('Begin');
  await player.see('Your home town');
  await page.locator('input[type=text]').fill('Rio');
  await player.tap('Next');
  await page.locator('input[type=password]').fill('1234');
  await player.tap('Save');
  await player.tap('Docker');
  await player.tap('Docker');
  await player.tap('Apply');
  await player.tap(/Palm Avenue/);
  await player.tap('Rent');
  await player.see('Notice from the server');
  // Back must leave the notice standing: the list below has an answer of 1 for it, given by the OK
  // that follows, and no cancellation.
  await player.back();
  await player.tap('OK');
  await player.seeNo('Notice from the server');

  // The back gesture cancels a normal dialog, and so does a screen that opens.
  for (const cancel of [() => player.back(), () => client.call('navigation:push', ['/binder'])]) {
    await player.scene('dialog');
    await player.see('City hall');
    await cancel();
    await player.seeNo('City hall');
  }
  // Closes the screen that the second way of cancelling has opened.
  await player.tap('Close');
  // First 1 for a dialog that was answered or -1 for a cancelled one, then the chosen row or -1
  // where none was chosen, then the typed text. The two cancellations at the end come from the two
  // rounds of the loop.
  expect(await client.received('dialog:response')).toEqual([
    [1, -1, ''],
    [1, -1, 'Rio'],
    [1, -1, '1234'],
    [1, 2, ''],
    [1, 0, ''],
    [1, 1, ''],
    [1, -1, ''],
    [-1, -1, ''],
    [-1, -1, ''],
  ]);

  await player.scene('labels');
  await player.tap('Accept');
  await player.see('You paid R$ 50');

  await player.scene('npc');
  await client.call('actionLabel:hide');
  await player.see(/lost you\.$/);
  await player.tapAt(500, 360);
  await player.see(/no questions\.$/);
  await player.tapAt(500, 100);
  await player.see(/^One more/);
  // One entry for each of the two taps on the game, in their order.
  expect(await client.received('npcDialogue:onTap')).toEqual([
    ['manu', true],
    ['manu', false],
  ]);

  await player.scene('action-button');
  await player.tap('Press for actions');
  await player.see('You picked up the parcel');
});
