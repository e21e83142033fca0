/*
 * Drives the interactor with a fake platform whose pauses fail until told otherwise, and compares
 * the requests sent with the changes wished for.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { GameClientInteractor } from './game-client-interactor.ts';

test('a pause is sent once, and again after it failed, unless the newest wish is another', async () => {
  const sent: boolean[] = [];
  let isBroken = true;
  const client = new GameClientInteractor({
    async setClientPaused(isPaused: boolean) {
      sent.push(isPaused);
      if (isBroken && isPaused) throw new Error('busy');
    },
  } as never);
  await client.setPaused(true);
  // Both are sent before either settles. When the pause fails, the resume is already the newest
  // request, so the state stays false and nothing is rolled back.
  await Promise.all([client.setPaused(true), client.setPaused(false)]);
  isBroken = false;
  // Sends nothing, as the state is false already.
  await client.setPaused(false);
  await client.setPaused(true);
  await client.setPaused(true);
  expect(sent).toEqual([true, true, false, true]);

  const failures = getIt.get(Talker).history.filter(({ level }) => level === 'warning');
  const exception = 'GameClientPauseNonFatalException(requestedPause: true, original: Error: busy)';
  expect(failures.map(({ message }) => message)).toEqual([
    `failed to pause the game client, rolled back: true — ${exception}`,
    `failed to pause the game client, rolled back: false — ${exception}`,
  ]);
});
