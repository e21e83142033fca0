/*
 * Checks the launch from the device's side: the order of its calls up to the sign-in screen, and a
 * failure that is reported, shown and overcome by trying again.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('the start runs in its order and ends in the first screen', async () => {
  const player = await openPlayer();
  await player.see('Sign in with Google');
  const calls = (await player.device.calls()).map(({ channel, method }) => `${channel} ${method}`);
  const order = [
    'firebase/core initializeApp',
    'package_info get',
    'firebase/performance newTrace',
    'firebase/remote_config activate',
    'system_ui removeSplash',
  ];
  // Other calls may come in between, as the filter drops them, but a listed call made twice or out
  // of turn breaks the equality.
  expect(calls.filter((call) => order.includes(call))).toEqual(order);
  await expect
    .poll(player.telemetry)
    .toContainEqual(expect.objectContaining({ type: 'trace', name: 'app_start' }));
});

test('a start that fails is reported and says so, and can be tried again', async () => {
  const player = await openPlayer({
    deviceAnswers: [['package_info', 'get', { error: { message: 'no package' } }]],
  });
  player.expectFailure('no package');
  await player.see(/no package/);
  // Matches only if the crash is the sole record so far.
  expect(await player.telemetry()).toMatchObject([
    { type: 'crash', fatal: true, error: expect.stringContaining('no package') },
  ]);
  // The faked error served the first start alone, so this one goes through.
  await player.tap('Try again');
  await player.see('Sign in with Google');
});
