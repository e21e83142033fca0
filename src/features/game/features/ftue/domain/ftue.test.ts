/*
 * Tests the tutorial through a started app: client calls go in through call, messages to the
 * client are read from sent, and progress writes are collected in an array instead of reaching a
 * back end. The first tests cover taps, unknown steps, rectangles and statuses. The two groups
 * after them cover the timing of progress writes, on a fake clock, and the cases tutorial.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { CharacterRepository } from '#core/character/character-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { CasesRepository } from '#game/features/cases/data/cases-repository.ts';
import { startApp } from '#test/start-app.ts';
import { selectServer, testServer } from '#test/test-server.ts';
import { FtueCubit } from '../presentation/ftue-cubit.ts';
import { CaseTutorialInteractor } from './case-tutorial-interactor.ts';
import { FtueInteractor } from './ftue-interactor.ts';
import { FtueProgressInteractor } from './ftue-progress-interactor.ts';

async function start() {
  const app = await startApp();
  const writes: string[] = [];
  // Each write is noted as its status or step and the server's id, such as "5 to 4".
  getIt.get(CharacterRepository).updateFtueProgress = async ({ serverId }, { status, step }) => {
    writes.push(`${status ?? step} to ${serverId}`);
  };
  // Disposing writes a step that still waits and clears its timer, so no open window outlives the
  // test.
  onTestFinished(() => getIt.get(FtueProgressInteractor).dispose());
  const show = (step: number) => app.call('ftue:toggleUIForStep', step, true);
  return { ...app, writes, show, ftue: getIt.get(FtueInteractor) };
}

// The columns are the case's name, the step shown, whether the tap hit the target, and the step
// left afterwards.
test.each([
  ['any tap ends a notice', 22, false, undefined],
  ['a tap beside the target leaves it', 23, false, 'inventoryOpen'],
  ['a tap on the target ends it', 23, true, undefined],
  ['a press in a gesture zone ends it', 2, true, undefined],
  ["a press on the client's button is left to the client", 14, true, 'scooterBrake'],
  ['so is a cases step', 1002, true, 'shopOpen'],
  ["and the chat's input", 1110, true, 'chatInput'],
])('every tap is reported; %s', async (_, step, onTarget, left) => {
  const { show, ftue, sent } = await start();
  await show(step);
  ftue.onTap(onTarget);
  expect(sent.at(-1)).toBe(`ftue:onStepAccepted [${step},${onTarget}]`);
  expect(ftue.currentStep).toBe(left);
});

test('an unknown step is only recorded, and the outro is accepted unseen', async () => {
  const { show, ftue, sent } = await start();
  await show(9);
  // No row has the number 999, so step 9 stays on screen while the recorded number moves on to
  // 999.
  await show(999);
  expect([ftue.currentStep, ftue.ftueStep]).toEqual(['manuWelcomeCall', 999]);
  await show(114);
  expect([ftue.currentStep, sent]).toEqual([undefined, ['ftue:onStepAccepted [114,true]']]);
});

test("the client's button is asked for once, scaled, and withheld under a screen", async () => {
  const { show, call, sent } = await start();
  const cubit = getIt.get(FtueCubit);
  cubit.updateClientPixelScale(2);
  await show(43);
  await show(43);
  // The edges come as Number objects in the order left, right, top, bottom. Doubled by the scale,
  // they give the rectangle below.
  const edges = [100, 300, 50, 150].map((edge) => new Number(edge));
  await call('ftue:getClientUIElementRectCallback', 9, ...edges);
  const rect = { left: 200, top: 100, right: 600, bottom: 300 };
  for (const isCovered of [false, true, false]) {
    cubit.onHudCoverChanged(isCovered);
    // Polled because the rectangle stream delivers through a scheduler, not within the call that
    // changes the cover.
    await expect.poll(() => cubit.state.anchorRect).toEqual(isCovered ? undefined : rect);
  }
  // Step 43 was shown twice, yet the rectangle was asked for once.
  expect(sent).toEqual(['ftue:getClientUIElementRect [9]']);
});

test('a status is written once, its end changes the map, and an unknown code resets nothing', async () => {
  const { show, ftue, writes, sent } = await start();
  await show(1104);
  // The second 1 repeats the status and 7 is outside the list, so only the first 1 and the 2 are
  // written.
  for (const code of [1, 1, 2, 7]) await ftue.applyTutorialStatus(code);
  expect(writes).toEqual(['inProgress to 4', 'completed to 4']);
  expect([ftue.status, ftue.currentStep]).toEqual(['completed', undefined]);
  expect(sent).toEqual([expect.stringMatching(/^game:requestModeChange \["(?!hard_tutorial)/)]);
});

describe('progress', () => {
  async function startWithClock() {
    const app = await start();
    // Faked after the app has started, and only these two functions, so promises still settle as
    // usual.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    return app;
  }

  type Report = [method: string, ...args: unknown[]];
  // Each row gives a report made while step 5 waits, the writes expected at once, and those
  // expected when the window ends.
  test.each<[Report, atOnce: string[], later: string[]]>([
    [['toggleUIForStep', 3, true], [], ['3 to 4']],
    [['toggleUIForStep', 1094, true], [], ['5 to 4']],
    [['toggleUIForStep', 1000, true], ['1000 to 4'], []],
    [['setControlPointStep', 7], ['7 to 4'], []],
    [['setControlPointStep', 1104], [], ['5 to 4']],
    [['setTutorialStatus', 1], ['inProgress to 4'], ['5 to 4']],
  ])('%j late in the window of step 5', async ([method, ...args], atOnce, later) => {
    const { show, call, writes } = await startWithClock();
    await show(5);
    // Together with the second advanced below, this makes up the 60 s window that step 5 opened.
    vi.advanceTimersByTime(59_000);
    await call(`ftue:${method}`, ...args);
    // The splice empties the list, so the last check sees only what the end of the window wrote.
    expect(writes.splice(0)).toEqual(atOnce);
    vi.advanceTimersByTime(1000);
    expect(writes).toEqual(later);
  });

  // Changing the server keeps the write on server 4, where the step was made. Changing the account
  // drops it, although the same server is selected again.
  test.each([
    ['server', () => selectServer({ ...testServer, serverId: 5 }), ['5 to 4']],
    [
      'account',
      async () => {
        await getIt.get(AccountStoreRepository).saveAccountUuid('other');
        await selectServer(testServer);
      },
      [],
    ],
  ])('a waiting step does not follow to another %s', async (_, change, expected) => {
    const { show, writes } = await startWithClock();
    await show(5);
    await change();
    vi.advanceTimersByTime(60_000);
    expect(writes).toEqual(expected);
  });
});

describe('the cases tutorial', () => {
  test('counts the opened cases once a stage, drops a late count and takes a failure for 0', async () => {
    const { show, sent, reports } = await start();
    const late = Promise.withResolvers<number>();
    const count = vi
      .spyOn(getIt.get(CasesRepository), 'getOpenedCasesCount')
      .mockReturnValueOnce(late.promise)
      .mockRejectedValueOnce(new Error('offline'));
    // The first three shows are one stage and ask once. Step 9 leaves it, so the last 1001 asks
    // again; that request fails and is sent as 0, while the late 3 from the first is dropped.
    for (const step of [1001, 1002, 1001, 9, 1001]) await show(step);
    late.resolve(3);
    await expect.poll(() => reports).toEqual([expect.stringContaining('opened cases request')]);
    expect(count).toHaveBeenCalledTimes(2);
    expect(sent).toEqual(['ftue:onOpenedCasesLoaded [0]']);
  });

  test('reports only the shown step, and a sprayed reward once', async () => {
    const { show, sent } = await start();
    const cases = getIt.get(CaseTutorialInteractor);
    // No step is shown yet, so this report sends nothing.
    cases.reportRewardResolved();
    await show(1005);
    // Step 1005 is shown, not caseOpenConfirm, so this is ignored as well.
    cases.reportStepDone('caseOpenConfirm');
    // The note is used up by the next report: the first one sends 1, the second 0.
    cases.noteRewardSprayed();
    cases.reportRewardResolved();
    cases.reportRewardResolved();
    expect(sent).toEqual(['ftue:onCaseRewardResolved [1]', 'ftue:onCaseRewardResolved [0]']);
  });
});
