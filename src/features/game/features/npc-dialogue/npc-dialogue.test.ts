/*
 * Tests dialogues from the client call down to the typed letters, with a fake clock. The table
 * covers the typing pace; the other test follows taps, refused calls and a new launch.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { beginLaunch } from '#test/begin-launch.ts';
import { startApp } from '#test/start-app.ts';
import { NpcDialogueCubit } from './presentation/npc-dialogue-cubit.ts';

/**
 * The clock is faked after the app has started but before any dialogue, so the typing interval
 * runs on it.
 */
async function start() {
  const app = await startApp();
  vi.useFakeTimers();
  return { app, cubit: getIt.get(NpcDialogueCubit) };
}

// Row one: 2000 * 700 / 20 = 70000 microseconds a letter, so 10 letters in 700 ms. Row three: 7000
// a letter but 16 ms a tick, so three ticks give 48000 / 7000, or 6. In the last row the pace
// rounds down to 0 and all the text stands at once.
test.each([
  { length: 20, duration: 2000, after: 700, count: 10 },
  { length: 20, duration: -5, after: 600, count: 10 },
  { length: 100, duration: 1000, after: 48, count: 6 },
  { length: 701, duration: 1, after: 0, count: 701 },
])('of $length letters in $duration ms, $count stand after $after ms', async (it) => {
  const { app, cubit } = await start();
  await app.call('npcDialogue:show', 'a', 0, 'x'.repeat(it.length), 0, it.duration);
  vi.advanceTimersByTime(it.after);
  expect(cubit.state.revealedCount).toBe(it.count);
});

test('a tap completes the text first, and only a scene tells the client of the next', async () => {
  const { app, cubit } = await start();
  await app.call('npcDialogue:show', 'a', 0, 'Hello');
  cubit.onTap(true);
  vi.advanceTimersByTime(60);
  // Had this repeat been accepted, the text would restart and the next tap would only complete it,
  // sending nothing.
  await app.call('npcDialogue:show', 'a', 0, 'Hello');
  await app.call('npcDialogue:show', 'b', 2, 'Unknown kind');
  await app.call('npcDialogue:hide', 'b');
  cubit.onTap(false);

  await app.call('npcDialogue:show', 'a', 1, 'Bye');
  expect(cubit.state.revealedCount).toBe(0);
  // The first tap completes the text; the second reaches the interactor, which does not report a
  // modal.
  cubit.onTap(true);
  cubit.onTap(true);
  expect(app.sent).toEqual(['npcDialogue:onTap ["a",false]']);

  await beginLaunch();
  expect(cubit.state.dialogue).toBeUndefined();
});
