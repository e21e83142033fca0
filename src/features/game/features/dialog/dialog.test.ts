/*
 * Runs the dialog feature through a started app: dialogs come in as client calls, answers go
 * through `DialogInteractor`, and the checks look at the current dialog, the sent calls, the
 * analytics events and the reports. `start` gives each test its own app and helpers, and `usual`
 * supplies the fields that a case does not change.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { beginLaunch } from '#test/begin-launch.ts';
import { startApp } from '#test/start-app.ts';
import type { DialogButtonClickType, DialogOpenEntity } from './domain/dialog.ts';
import { DialogInteractor } from './domain/dialog-interactor.ts';

/**
 * The responses pair with the labels by position: 1 is `yes`, 0 is `no` and -1 is `cross`.
 */
const usual = {
  style: 0,
  content: 'a',
  labels: ['OK', 'Back', ''] as unknown[],
  responses: [1, 0, -1],
  importance: 0,
};

async function start() {
  const app = await startApp();
  const dialogs = getIt.get(DialogInteractor);
  async function show(changes: Partial<typeof usual> = {}) {
    const { style, content, labels, responses, importance } = { ...usual, ...changes };
    await app.call('dialog:show', 'd', style, 'Title', content, labels, responses, '', importance);
    // The cast hides that this may be `undefined` or still the former dialog, which the test of
    // malformed dialogs relies on.
    return dialogs.current as DialogOpenEntity;
  }
  // Takes the dialog explicitly, so that a test can answer one that is no longer current.
  const answer = (
    dialog: DialogOpenEntity,
    response: DialogButtonClickType,
    listItem = -1,
    inputText = '',
  ) => dialogs.respond(dialog, { response, listItem, inputText });
  return { app, dialogs, show, answer };
}

// Style 2 keeps the first cell of a line and skips empty lines, while style 4 keeps empty cells
// and a lone `\r`. Style 5 takes its first line as headers, and having no rows is reported. An
// unknown response code beside a known one drops its button silently; an unknown importance
// becomes `normal` with a report.
test.each([
  [{ style: 2, content: 'a\tb\n\nc' }, { rows: [['a'], ['c']] }, 0],
  [{ style: 4, content: 'a\t\n\r' }, { rows: [['a', ''], ['\r']] }, 0],
  [{ style: 5, content: 'h\ti' }, { headers: ['h', 'i'], rows: [] }, 1],
  [{ responses: [1, 5] }, { actions: [{ type: 'yes', label: 'OK' }] }, 0],
  [{ responses: [] }, { actions: [] }, 0],
  [{ importance: 7 }, { importance: 'normal' }, 1],
])('%j is read as %j, with %i reports', async (raw, dialog, reports) => {
  const { app, show } = await start();
  expect(await show(raw)).toMatchObject(dialog);
  // Polled, as the reports may arrive after the call has returned.
  await expect.poll(() => app.reports).toHaveLength(reports);
});

test('a malformed dialog leaves the former one, and an empty one hides it', async () => {
  const { app, dialogs, show } = await start();
  const first = await show();
  // An unknown style, a list with nothing but an unknown response code, and a label that is not
  // text: each is refused with one report, hence three below.
  for (const raw of [{ style: 6 }, { responses: [5] }, { labels: [1] }])
    expect(await show(raw)).toBe(first);
  await expect.poll(() => app.reports).toHaveLength(3);
  // Leaves out the importance as well, which the wrapper allows.
  await app.call('dialog:show', 'd', 0, '', '', [], [], '');
  expect(dialogs.current).toBeUndefined();
});

test('only one answer goes out: to the current dialog, by a declared button, for a row it has', async () => {
  const { app, dialogs, show, answer } = await start();
  // Two rows, 0 and 1, and no `cross` among the responses.
  const list = { style: 2, content: 'a\nb', responses: [1, 0] };
  const replaced = await show(list);
  const dialog = await show(list);
  // Four refused answers: to a replaced dialog, by an undeclared button, for row 2 of two, and
  // without a row. Even `no` needs a valid row when the list has rows.
  await answer(replaced, 'yes', 0);
  await answer(dialog, 'cross', 0);
  await answer(dialog, 'yes', 2);
  await answer(dialog, 'no', -1);
  // Both start before either has finished, so the second must be stopped by the first one still
  // being under way. Only row 1 goes out.
  await Promise.all([answer(dialog, 'yes', 1), answer(dialog, 'yes', 0)]);
  expect(app.sent).toEqual(['dialog:response [1,1,""]']);
  expect(dialogs.current).toBeUndefined();
  // The first event belongs to the replaced dialog and is skipped. The refused answers leave no
  // event.
  expect(app.events.slice(1)).toEqual([
    ['dlg_show', { dialog_id: 'd', dialog_type: 'DIALOG_STYLE_LIST' }],
    ['dlg_action_click', { dialog_id: 'd', time_spent_sec: expect.any(Number) }],
  ]);
});

test('a list without rows can only be left', async () => {
  const { app, show, answer } = await start();
  const dialog = await show({ style: 2, content: '' });
  // `yes` needs a row and there is none, so nothing is sent. `no` passes, with its row 0 replaced
  // by -1.
  await answer(dialog, 'yes', 0);
  await answer(dialog, 'no', 0);
  expect(app.sent).toEqual(['dialog:response [0,-1,""]']);
  expect(app.events.at(-1)).toMatchObject(['dlg_close_cancel', { close_method: 'back' }]);
});

test('a failed answer leaves the dialog, and a late one leaves the next dialog', async () => {
  const { app, dialogs, show, answer } = await start();
  const send = vi.spyOn(getIt.get(ClientInteraction), 'callMethod');
  send.mockRejectedValueOnce(new Error('gone'));
  const dialog = await show({ style: 1 });
  await answer(dialog, 'yes');
  // Just the showing was counted: a failed answer is not logged, and the dialog can be answered
  // again.
  expect(app.events).toHaveLength(1);

  // The next dialog arrives while the answer is still being sent, so the end of that answer must
  // not close it.
  send.mockImplementationOnce(async () => void (await show({ content: 'next' })));
  await answer(dialog, 'yes', -1, '{FF0000}Rio');
  // The colour code is stripped from the typed text before it is sent.
  expect(send).toHaveBeenLastCalledWith('dialog:response', [1, -1, 'Rio']);
  expect(dialogs.current?.content).toBe('next');
});

// Cancelling uses `cross` if declared and otherwise `no`, which in a list goes out with row 0.
// With only a `yes` button, or with importance 1, nothing is sent and the dialog stays.
test.each([
  [{}, '[-1,-1,""]'],
  [{ style: 2, responses: [1, 0] }, '[0,0,""]'],
  [{ responses: [1] }, undefined],
  [{ importance: 1 }, undefined],
])('cancelling %j sends %s', async (raw, args) => {
  const { app, dialogs, show } = await start();
  const dialog = await show(raw);
  await dialogs.cancel();
  expect(app.sent).toEqual(args ? [`dialog:response ${args}`] : []);
  expect(dialogs.current).toBe(args ? undefined : dialog);
});

test('a system dialog survives a reset and then closes unheard; none survives a launch', async () => {
  const { app, dialogs, show, answer } = await start();
  await show();
  await app.call('launcher:setOverlayToDefault');
  expect(dialogs.current).toBeUndefined();

  // Importance 1 marks the system dialog, which the same reset leaves in place.
  const system = await show({ importance: 1 });
  await app.call('launcher:setOverlayToDefault');
  expect(dialogs.current).toBe(system);
  // After the reset this answer closes the dialog without sending anything. The next system
  // dialog, shown after the reset, is heard again, so its `no` is the sole dialog call in the
  // list.
  await answer(system, 'yes');
  expect(dialogs.current).toBeUndefined();
  await answer(await show({ importance: 1 }), 'no');
  expect(app.sent.filter((call) => call.startsWith('dialog'))).toEqual([
    'dialog:response [0,-1,""]',
  ]);

  // A launch clears even the system dialog, which the reset alone did not.
  await show({ importance: 1 });
  await beginLaunch();
  expect(dialogs.current).toBeUndefined();
});
