/*
 * Covers the phone menu and the settings behind it: where its tiles lead, how it opens and closes,
 * and what the client hears. Leaving is checked on both sides, by the route's element going out of
 * the document and by the calls received. Several steps act faster than a person could, or halfway
 * through a motion, and those run inside the page, where no round trip to the test comes between
 * them.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

const phoneOf = (player: Player) => player.route('MenuPhoneRoute');

test('the phone shows level and money, and leads to the client, the shop and the casino', async () => {
  const player = await openPlayer();
  const { client } = player;
  const phone = phoneOf(player);
  // Waits until the route has left the document, so a phone that is still sliding out does not
  // count as gone.
  const gone = () => phone.waitFor({ state: 'detached' });
  await player.enterGame();
  await player.scene('message');
  await player.tap('Phone');
  await player.see('12/32EXP');
  await player.see('Signal 4/4');
  await player.tap('Wallet');
  await player.see('Casino chips');
  // A tap beside the panel closes it, and reaches no tile.
  await player.tap(phone.getByLabel('Contacts'), { force: true, position: { x: 4, y: 4 } });
  await player.seeNo('Casino chips');

  const badge = phone.getByLabel('Messages').getByLabel('New');
  // Seen before the messages are opened; otherwise its absence afterwards would prove nothing.
  await badge.waitFor();
  await player.tap(phone.getByText('Messages'));
  await player.tap('Back');
  await badge.waitFor({ state: 'detached' });
  await player.seeNo('Inbox');

  await player.tap('Vehicles');
  await player.see('Will become available later');
  await player.tap('Back');
  // Leaves out a tile that lies inside an inert element, which cannot take the tap.
  await player.tap(phone.locator(':not([inert] *)[aria-label="Inventory"]'));
  await gone();
  expect(await client.received('playerMenu:onSectionClick')).toEqual([[3], [1]]);
  await player.tap('Put away');

  await player.scene('chips-info');
  await player.see('To the casino');
  await client.ask('playerMenu:showChipsNavigationPopup');
  await player.tap('To the casino');
  await player.seeNo('To the casino');
  await player.see('Welcome to the Fortuna');
  await gone();

  // Only the first exit counts.
  await player.tap('Phone');
  // Both clicks run in one go in the page, so the second comes while the first exit is only
  // beginning. A Player tap would wait at least 300 ms before it.
  await phone.getByLabel('Store').evaluate((store: HTMLElement) => {
    store.click();
    document
      .querySelector<HTMLElement>('[data-route="MenuPhoneRoute"] [aria-label="SETTINGS"]')
      ?.click();
  });
  await expect
    .poll(async () => (await client.received('navigation:onStackChanged')).at(-1))
    .toEqual([['/hud', '/shop']]);
  // Opening the settings would have told the client here, so the empty list shows that the second
  // click led nowhere.
  expect(await client.received('gameMenu:onToggle')).toEqual([]);
});

test('the game is played beside the phone; closed early, it goes back the way it came and stays shut', async () => {
  const player = await openPlayer();
  const { page } = player;
  const phone = phoneOf(player);
  await player.enterGame();
  await player.see('Phone');
  const motions = await page.evaluate(async () => {
    const press = () => document.querySelector<HTMLElement>('[aria-label="Phone"]')?.click();
    const motions = () =>
      document
        .querySelector('[data-route="MenuPhoneRoute"] header')
        ?.parentElement?.parentElement?.getAnimations() ?? [];
    /** Goes on before the next frame, so that no motion ends meanwhile. */
    const drawn = (isDone: () => unknown) =>
      new Promise<void>((resolve) =>
        new MutationObserver(() => isDone() && resolve()).observe(document.body, {
          subtree: true,
          childList: true,
          attributes: true,
        }),
      );
    press();
    // The first press has taken effect once the panel has a motion to hold.
    await drawn(() => motions().length);
    for (const motion of motions()) {
      // Held at 200 ms, the opening cannot finish before the second press, however slow the
      // machine is.
      motion.pause();
      motion.currentTime = 200;
    }
    press();
    // The inert mark shows that closing has begun; the third press must come after it to test that
    // a closing phone stays shut.
    await drawn(() => document.querySelector('[data-route="MenuPhoneRoute"][inert]'));
    await new Promise(requestAnimationFrame);
    press();
    return motions().map(({ playbackRate }) => playbackRate);
  });
  // One motion with rate -1: the opening itself runs backwards, and the third press has not turned
  // it round.
  expect(motions).toEqual([-1]);
  await phone.waitFor({ state: 'detached' });

  await player.tap('Phone');
  await player.see('12/32EXP');
  await player.tapAt(300, 250);
  // One tap beside the phone reaches the game as two touch events.
  await expect.poll(() => player.device.received('client', 'game:touchEvent')).toHaveLength(2);
});

test('settings reach the client, and it hears once of every way out', async () => {
  const player = await openPlayer();
  const { client, page } = player;
  async function open() {
    await player.tap('Phone');
    await player.tap('SETTINGS');
    await player.see('AUTO CLIMB');
  }
  const closed = async () => {
    await player.route('SettingsRoute').waitFor({ state: 'detached' });
    await phoneOf(player).waitFor({ state: 'detached' });
  };
  await player.enterGame();
  await open();
  await page.getByRole('switch', { name: 'AUTO CLIMB', checked: true }).waitFor();
  await player.tap('Buttons');
  await player.tap(page.getByRole('switch', { name: 'INVERT LOOK' }));
  const { x = 0, y = 0, width = 0 } = (await page.getByRole('slider').boundingBox()) ?? {};
  // The drag begins at 80% of the slider's width and ends at 28.8%, which is shown and told as 29.
  // The client hears only that last value, not the steps between.
  await page.mouse.move(x + width * 0.8, y);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.288, y, { steps: 4 });
  await page.mouse.up();
  await player.see('29%');
  await expect
    .poll(() => client.received('gameMenu:onClickSettingItem'))
    .toEqual([
      [1, 1],
      [2, 1],
      [4, 29],
    ]);
  await player.tap('RESTORE DEFAULTS');
  await player.see('50%');

  await player.tap('CHANGE');
  await player.seeNo('AUTO CLIMB');
  await player.tap('Done');
  await player.see('AUTO CLIMB');
  await player.back();
  await closed();

  await open();
  await player.tap('Account');
  await player.tap(page.getByLabel('Report', { exact: true }).getByRole('button'));
  await closed();
  expect(await client.received('command:call')).toEqual([['report']]);
  // The first visit, with the trip to CHANGE in it, gives true, true, false; the second gives
  // true, false. So leaving by back and leaving by Report are each told once.
  expect((await client.received('gameMenu:onToggle')).flat()).toEqual([
    true,
    true,
    false,
    true,
    false,
  ]);
});
