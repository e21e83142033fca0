/*
 * Plays a series of client calls through the started app and compares the cubit's state after
 * each, so wrapper, interactor and cubit are tested together.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { EventQueueCubit } from './presentation/event-queue-cubit.ts';

test('the duel comes first, a player waits in one queue, and a teleport lasts while they do', async () => {
  const app = await startApp();
  const cubit = getIt.get(EventQueueCubit);
  // Each step builds on the list left by the one before. The second is refused because the player
  // already waits in hellRace, the third for its unknown id and the fourth for its capacity of 0.
  const steps = [
    ['setQueue', [0, 5, 8, true], 'hellRace 5'],
    ['setQueue', [1, 3, 10, true], 'hellRace 5'],
    ['setQueue', [2, 3, 10, false], 'hellRace 5'],
    ['setQueue', [1, 3, 0, false], 'hellRace 5'],
    ['setQueue', [1, 3, 10, false], 'darkDuel 3,hellRace 5'],
    ['teleport', [1, 600], 'darkDuel 3,hellRace 5'],
    ['teleport', [0, 600], 'darkDuel 3,hellRace 5 soon'],
    ['setQueue', [0, 9, 8, true], 'darkDuel 3,hellRace 9 soon'],
    ['setQueue', [0, 7, 8, false], 'darkDuel 3,hellRace 7'],
    ['removeQueue', [1], 'hellRace 7'],
    ['clear', [], ''],
  ] as const;
  for (const [method, args, expected] of steps) {
    await app.call(`halloweenQueue:${method}`, ...args);
    // The word soon marks a teleport deadline; it survives the update to 9 and goes when the
    // player leaves.
    const rows = cubit.state.map((it) => `${it.game} ${it.joined}${it.teleportAt ? ' soon' : ''}`);
    expect(rows.join(), `${method} ${args}`).toBe(expected);
  }
});
