/*
 * Checks both layouts of the HUD against the game canvas behind them: where the radar is framed,
 * which touches reach the game, and how the blocks move when others go. The page has a pixel ratio
 * of 2, so places measured or tapped in the page are doubled before they are compared with what
 * the client or the device received. Most expectations are polled, because layout and calls follow
 * an action with some delay.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

/** A pixel of the canvas is half a pixel of this page, and one of its screen. */
const screen = { viewport: { width: 1280, height: 576 }, pixelRatio: 2 };

/**
 * Allows a difference of less than half a unit, which absorbs the rounding of the layout.
 */
const near = (...numbers: number[]) => numbers.map((number) => expect.closeTo(number, 0));
/**
 * Returns a function, so that it can be handed to a poll as it is and read anew each time.
 */
const radars = (player: Player) => () => player.client.received('hud:sendRadarRectParams');
const touches = (player: Player) => player.device.received('client', 'game:touchEvent');

/** Left, top, right and bottom on the canvas. */
async function edgesOf(player: Player, label: string) {
  // An element without a box counts as zeros, which lets a poll go on until the element is laid
  // out.
  const { x = 0, y = 0, width = 0, height = 0 } = (await player.find(label).boundingBox()) ?? {};
  return [x, y, x + width, y + height].map((edge) => 2 * edge);
}

test('the modern HUD shows the player, frames the radar and lets touches through', async () => {
  const player = await openPlayer(screen);
  const { page, client } = player;
  await player.enterGame();
  await player.see(/ \(42\)$/);
  await player.scene('payday');
  await player.see(/^17\s250 R\$$/);

  // Left, right, bottom and top on the canvas: a square of 294, from 197 to 491 across and from 53
  // to 347 down.
  const radar = near(197, 491, 347, 53);
  await expect.poll(radars(player)).toEqual([radar]);
  await client.call('hud:hide');
  await player.seeNo('HP 100');
  await client.call('hud:restore');
  // Restoring the HUD has to send the frame again, even though its values are unchanged.
  await expect.poll(radars(player)).toEqual([radar, radar]);

  await player.tapAt(170, 100);
  // A press (2) and a release (1) at the doubled place: 170, 100 in the page is 340, 200 on the
  // canvas.
  await expect
    .poll(() => touches(player))
    .toEqual([
      [2, 0, 340, 200, 0, 0, 0, 0],
      [1, 0, 340, 200, 0, 0, 0, 0],
    ]);
  // A patch of the picture away from the finger. Dragging over the game has to change it, which
  // shows that the touch moved the view.
  const street = () => page.screenshot({ clip: { x: 300, y: 300, width: 100, height: 50 } });
  const before = await street();
  await page.mouse.move(900, 400);
  await page.mouse.down();
  await page.mouse.move(1000, 400);
  await expect.poll(async () => (await street()).equals(before)).toBe(false);
  // A screen that covers the game takes the held finger away.
  await client.call('navigation:push', ['/tire']);
  // Action 4 ends the touch at its last place, 1000, 400 doubled, before the mouse button is
  // released.
  await expect
    .poll(async () => (await touches(player)).at(-1))
    .toEqual([4, 0, 2000, 800, 0, 0, 0, 0]);
  await page.mouse.up();
  await player.back();

  await player.scene('drive');
  // An offer leaves the whole of the switch free.
  await client.call('actionLabel:show', [6, 'Ana', 'sells a car', 60, 7, 'Accept', 'Decline']);
  await player.see('Accept');
  await player.tap(page.getByRole('button', { name: 'Light' }), { position: { x: 26, y: 40 } });
  await page.getByRole('button', { name: 'Light', pressed: true }).waitFor();
  await player.tap('Inventory');
  await expect.poll(() => client.received('command:call')).toEqual([['light'], ['inv']]);
  await player.tap('Phone');
  await player.route('MenuPhoneRoute').waitFor();

  await page.setViewportSize({ width: 640, height: 480 });
  // At half the width the frame halves as well: 245.5 − 98.5 = 147, against 294 before.
  await expect
    .poll(async () => (await radars(player)()).at(-1))
    .toEqual(near(98.5, 245.5, 173.5, 26.5));
});

test('the classic HUD makes room for absent blocks and changes the weapon', async () => {
  const remoteConfig = { modern_hud_enabled: false, new_menu_phone_enabled: false };
  const player = await openPlayer({ ...screen, remoteConfig });
  const { page, client } = player;
  await player.enterGame();
  await player.see('LVL 7 [EXP 12/32]');
  // The centre of the radar on the canvas, 522, 205. Its window reaches 136.4 to each side, which
  // gives 385.6 to 658.4 across.
  const [x, y] = [144 + 12 + 366, 32 + 12 + 161];
  await expect.poll(radars(player)).toEqual([near(x - 136.4, x + 136.4, y + 136.4, y - 136.4)]);

  // The ring takes a touch, the window lets it through.
  for (const right of [140, 100]) await player.tapAt((x + right) / 2, y / 2);
  // The tap 140 to the right of the centre falls outside the window and must not appear. The one
  // at 100 falls inside and leaves the press and release seen here.
  await expect
    .poll(() => touches(player))
    .toEqual([2, 1].map((action) => [action, 0, ...near(x + 100), expect.any(Number), 0, 0, 0, 0]));

  await player.tap('Weapon');
  await player.see('7/70');
  const fingers = await page.context().newCDPSession(page);
  // With their own times, so that a busy machine doesn't make a rest of the fling.
  const timestamp = Date.now() / 1000;
  for (const [type, x] of [
    ['touchStart', 190],
    ['touchMove', 160],
    ['touchMove', 130],
    ['touchEnd'],
  ] as const) {
    // The last event has no place and carries an empty list, which lifts the finger.
    const touchPoints = x ? [{ x, y: 160 }] : [];
    await fingers.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  }
  await expect.poll(() => client.received('hud:swipeWeapon')).toEqual([[2], [1]]);
  // An id that the HUD has no picture for must bring up the substitute picture.
  await client.call('player:weaponId', [999]);
  await page.locator('img[src*="weapon_unknown"]').waitFor();

  await player.tap('Phone');
  await expect.poll(() => client.received('command:call')).toEqual([['phone']]);
  // The Phone button stands below a block 328 high, at 32 + 328 + 16 = 376. Once the elements are
  // switched off it moves up by those 328, to 48.
  await expect.poll(async () => (await edgesOf(player, 'Phone'))[1]).toBeCloseTo(32 + 328 + 16, 0);
  for (const element of [1, 4, 8]) await client.call('hud:toggle', [element, false]);
  await player.seeNo('Weapon');
  await expect.poll(async () => (await edgesOf(player, 'Phone'))[1]).toBeCloseTo(32 + 16, 0);
  // Top and right edge: 64 from the top, and 144 + 12 short of the canvas width of 2560, which
  // makes 2404.
  await expect
    .poll(async () => (await edgesOf(player, 'VELNO PASS')).slice(1, 3))
    .toEqual(near(32 + 32, 2560 - 144 - 12));

  // With no screen open above the game, back brings up the actions menu.
  await player.back();
  await player.route('ActionsMenuRoute').waitFor();
});
