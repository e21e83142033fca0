/*
 * Leads a new account through the tutorial. Steps are found by the number in their markup, and
 * positions on the game's canvas are tapped by coordinates. The steps that the client received as
 * accepted tell whether each tap was on target. The first test also covers the saved progress, a
 * return after a restart and skipping, while the second goes on to the first case.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

/**
 * Awaiting the button of a step before touching matters, as a tap that comes early would count for
 * the step before.
 */
const stepOf = (player: Player, id: number) => player.page.locator(`[data-step="${id}"] button`);
const seeStep = (player: Player, id: number) => stepOf(player, id).first().waitFor();

/** On the canvas. */
const touch = (player: Player, x: number, y: number) =>
  player.tapAt((x * 915) / 2560, (y * 915) / 2560);

test('a newcomer is led through the first steps, comes back to them, and skips the rest', async () => {
  const player = await openPlayer({ device: { account: 'newcomer' }, pixelRatio: 1.5 });
  const accepted = () => player.client.received('ftue:onStepAccepted');
  const touches = async () => (await player.device.received('client', 'game:touchEvent')).length;
  const written = async () =>
    (await player.backEnd.requests('/api/v1/characters')).map(({ body }) => body);
  await player.launchGame();
  // Runs in the page again and again until the client is loaded. Each pass clicks the create
  // button and the last button of the intro if they are there, so neither has to be timed.
  await player.page.waitForFunction(() => {
    document.querySelector<HTMLElement>('[data-testid="create"]')?.click();
    const intro = document.querySelectorAll<HTMLElement>('[data-route="IntroVideoRoute"] button');
    [...intro].at(-1)?.click();
    return window.world.client.isLoaded();
  });

  // Step, then x and y on a canvas 2560 wide. The page is 915 wide, so 1280, 300 is tapped at
  // about 457.5, 107.2.
  const taps = [
    [9, 1280, 300],
    [2, 1800, 400],
    [2, 416, 922],
    [4, 1824, 642],
    [10, 2000, 800],
    [6, 60, 600],
    [7, 2300, 852],
    [1094, 2070, 982],
  ] as const;
  for (const [step, x, y] of taps) {
    await seeStep(player, step);
    await touch(player, x, y);
  }
  await seeStep(player, 11);
  // Eight taps give eight events, five of them on target. Steps 9 and 6 and one of the two taps in
  // step 2 are the three that missed, and those are the gestures that reach the game.
  expect((await accepted()).filter(([, isTarget]) => isTarget).map(([step]) => step)).toEqual([
    2, 4, 10, 7, 1094,
  ]);
  expect(await accepted()).toHaveLength(taps.length);
  // Only the three gestures came down on the game, and were lifted again.
  expect(await touches()).toBe(6);
  await expect.poll(written).toContain('{"ftue_step":11}');

  await player.restart();
  await player.launchGame();
  // Progress was saved as step 11, so the return must lead there and not to the beginning.
  await player.tap('Continue');
  await seeStep(player, 11);
  expect(await player.client.ask('ftue:getMicroSession')).toContain('"result":2');

  await player.client.call('ftue:toggleUIForStep', [11, false]);
  await player.client.call('navigation:push', ['/phone']);
  await player.tap('Skip tutorial');
  await player.tap('Skip');
  // The first tap only asks, the second confirms, and the status is then written apart from the
  // step.
  await expect.poll(written).toContain('{"ftue_status":3}');
  await expect.poll(() => player.client.received('game:requestModeChange')).toHaveLength(1);
  await player.seeNo('Skip tutorial');
});

test('the first case is opened through the holes of the overlay', async () => {
  const player = await openPlayer({ device: { account: 'newcomer' } });
  await player.enterGame();
  await player.see('New in the showroom');
  await player.tap('Close');
  // The target is the place of the action button, which is away now.
  await player.client.call('ftue:toggleUIForStep', [11, true]);
  await seeStep(player, 11);
  await touch(player, 1280, 997);
  await player.scene('tutorial-cases');
  await player.tap('Claim');
  // Waits for the step, then taps a button inside a nested route, so the tap lands on the screen's
  // own button through the overlay.
  const through = async (step: number, name: string | RegExp) => {
    await seeStep(player, step);
    await player.tap(
      player.page.locator('[data-route] [data-route]').getByRole('button', { name }).first(),
    );
  };
  await through(1002, 'Store');
  await through(1003, 'Cases');
  await through(1005, /Open ×1$/i);
  await player.tap('Open');
  // Steps 1001, 1004 and 1006 are not awaited by number above, but must still be accepted, on
  // target and in order.
  await expect
    .poll(() => player.client.received('ftue:onStepAccepted'))
    .toEqual([11, 1001, 1002, 1003, 1004, 1005, 1006].map((step) => [step, true]));
});
