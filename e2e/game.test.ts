/*
 * Takes a player from a cold start into the running game and checks the ways in which that start
 * can go wrong. Faults are set on the device before the game is launched, and recovery goes
 * through the Retry button, either within the same page or with a reload. Remote configuration is
 * handed over when the player opens, as it decides how the client's calls are carried and whether
 * they are measured.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test.each([
  { transport: 'the main thread', isWorker: false },
  { transport: 'a worker', isWorker: true },
])('a player comes from the cold start into the game over $transport', async ({ isWorker }) => {
  const player = await openPlayer({ remoteConfig: { omp_inbound_worker_enabled: isWorker } });
  await player.enterGame();
  await player.see('HP 100');
  // Shows that the setting took effect: a worker for inbound calls exists in the one case and must
  // be absent in the other.
  expect(player.page.workers().some((worker) => worker.url().includes('inbound'))).toBe(isWorker);
  await player.scene('wounded');
  await player.see('HP 40');

  const pauses = () => player.device.received('client', 'game:setClientPaused');
  await player.client.call('navigation:push', ['/velnopass']);
  await player.see('Will become available later');
  // The whole history is compared, so a pause sent twice or sent earlier would fail here. Closing
  // the screen must add exactly one resume.
  await expect.poll(pauses).toEqual([[true]]);
  await player.tap('Close');
  await expect.poll(pauses).toEqual([[true], [false]]);
});

test('a game that does not start can be tried again', async () => {
  const player = await openPlayer();
  await player.device.answer('client', 'game:initGame', { error: { message: 'no memory' } });
  await player.launchGame();
  await player.see('If the error persists, restart the app.');
  await player.tap('Retry');
  await player.waitForGame();
  await player.see('HP 100');
});

test('after a broken bridge the whole application starts anew', async () => {
  const player = await openPlayer();
  await player.device.answer('libvelno.so', 'InitializeApiDLAndPort', 1);
  await player.launchGame();
  // The load is awaited from before the tap, so a quick reload is not missed. It also tells a
  // restart of the whole page from a retry within it.
  await Promise.all([player.page.waitForEvent('load'), player.tap('Retry')]);
  await player.enterGame();
  await player.see('HP 100');
});

test('the calls of the client are measured once remote configuration asks for it', async () => {
  const player = await openPlayer({ remoteConfig: { omp_ffi_analytics_enabled: true } });
  await player.enterGame();
  // The measurements are looked for once the application has been paused, and polled because they
  // may arrive a little later.
  await player.device.set({ lifecycle: 'paused' });
  await expect
    .poll(player.telemetry)
    .toContainEqual(expect.objectContaining({ name: 'omp_ffi_method_player_hp' }));
});
