/*
 * Runs the label cubit inside a started app, with calls from the client on one side and the
 * messages sent back to it on the other. The cases cover answering an offer, a failed answer,
 * callbacks of labels shown by the launcher, and how long a repeated label stays.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import type { ActionLabelOpenEntity } from '#game/core/action-label/action-label.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { startApp } from '#test/start-app.ts';

async function start() {
  const app = await startApp();
  // Two cubits, asked for separately, stand for two hosts of one label.
  const [hud, binder] = [getIt.get(ActionLabelCubit), getIt.get(ActionLabelCubit)];
  const shown = () => hud.state.label as ActionLabelOpenEntity;
  // Of these, 42 is the action id that comes back with the answer, and 30 the time in seconds.
  const offer = () => app.call('actionLabel:show', 6, '', 'Trade?', 30, 42, 'Yes', 'No');
  return { app, hud, binder, shown, offer };
}

test('an offer is answered once, whichever host is tapped, and goes from all', async () => {
  const { app, hud, binder, shown, offer } = await start();
  await offer();
  const label = shown();
  hud.buttonClick(label, 'right');
  binder.buttonClick(label, 'left');
  await expect.poll(() => [hud.state.label, binder.state.label]).toEqual([undefined, undefined]);
  // By now the label is gone, so even a late tap on the old object must send nothing.
  hud.buttonClick(label, 'left');
  expect(app.sent).toEqual(['actionLabel:click [42,0]']);
});

test('an answer that could not be sent is reported and can be given again', async () => {
  const { app, hud, shown, offer } = await start();
  // Only the first call fails; the second tap reaches the real method.
  vi.spyOn(getIt.get(ClientInteraction), 'callMethod').mockRejectedValueOnce(new Error('gone'));
  await offer();
  hud.buttonClick(shown(), 'left');
  await expect.poll(() => app.reports).toHaveLength(1);
  hud.buttonClick(shown(), 'left');
  // The left button answers 1, the right one 0.
  expect(app.sent).toEqual(['actionLabel:click [42,1]']);
});

test('a callback runs once, and only for its own label', async () => {
  const { app, hud, binder, shown } = await start();
  const onButton1Pressed = vi.fn();
  hud.showFromLauncher(5, 'info', 'Moved', { button1: 'Open', onButton1Pressed });
  const own = shown();
  binder.buttonClick(own, 'left');
  hud.buttonClick(own, 'left');
  hud.showFromLauncher(5, 'info', 'Moved', { button1: 'Open', onButton1Pressed });
  // Takes the place of the launcher's label without an action id, so a tap on it must not run the
  // callback left from before.
  await app.call('actionLabel:show', 4, '', 'Other', 5, null, 'OK', '');
  hud.buttonClick(shown(), 'left');
  expect(onButton1Pressed).toHaveBeenCalledOnce();
});

// goneAt counts seconds from the first showing. The second comes at 3, so a fresh timer of 10 ends
// at 13, while a kept one ends at 5.
test.each([
  { name: 'the same text keeps its timer', style: 'info', text: 'a', time: 10, goneAt: 5 },
  { name: 'another text starts anew', style: 'info', text: 'b', time: 10, goneAt: 13 },
  { name: 'a different strip starts anew', style: 'strip', text: 'a', time: 10, goneAt: 13 },
  { name: 'an equal strip extends nothing', style: 'strip', text: 'a', time: 5, goneAt: 5 },
] as const)('$name', async ({ style, text, time, goneAt }) => {
  const { hud } = await start();
  vi.useFakeTimers();
  hud.showFromLauncher(5, style, 'a');
  vi.advanceTimersByTime(3000);
  hud.showFromLauncher(time, style, text);
  // Stops 1 ms short of the end: for goneAt 5, 3000 + 1999 = 4999.
  vi.advanceTimersByTime(goneAt * 1000 - 3001);
  expect(hud.state.label).toBeDefined();
  vi.advanceTimersByTime(1);
  expect(hud.state.label).toBeUndefined();
});
