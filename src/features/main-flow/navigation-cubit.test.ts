/*
 * Checks how a start chooses its scenario and first phase, and what happens to a start that is
 * given up. `start` sets the two account flags that decide on the intro video, and returns the
 * cubit with the gate at which the client waits.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { GameStartInteractor } from '#features/game-start/game-start-interactor.ts';
import { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { NavigationCubit } from './navigation-cubit.ts';

const newcomer = { tutorialStatus: 'notStarted' } as const;

async function start(is_new_account: boolean, ftue_intro_shown: boolean | undefined) {
  const app = await startApp({
    backEnd: { 'GET /api/v1/accounts/me': () => ({ is_new_account, ftue_intro_shown }) },
  });
  return { app, flow: getIt.get(NavigationCubit), gate: getIt.get(GameStartInteractor) };
}

// A missing intro flag doesn't decide alone: with a skipped tutorial no video plays, with one not
// started it does.
test.each([
  ['completed', true, false, 'none', 'introVideo'],
  ['skipped', false, undefined, 'none', undefined],
  ['inProgress', true, true, 'resumeTutorial', 'tutorialOffer'],
  ['notStarted', true, true, 'forceTutorial', 'prepareTutorial'],
  ['notStarted', false, undefined, 'offerUpdatedTutorial', 'introVideo'],
] as const)(
  'tutorial %s, new account %s, intro shown %s',
  async (tutorialStatus, isNew, isShown, scenario, phase) => {
    const { flow } = await start(isNew, isShown);
    // Not awaited, because the promise ends only when the player is back on the main screen.
    void flow.initializeGameFlow(true, { tutorialStatus });
    await expect
      .poll(() => flow.state)
      .toMatchObject({ flowQueue: ['loading', 'game'], scenario, gameStartPhase: phase });
  },
);

test('the client waits until the last phase has ended, and a late call moves nothing', async () => {
  const { app, flow, gate } = await start(false, false);
  await flow.appendGameFlow(newcomer);
  // A refusal would give `false` here, so the `undefined` expected below proves both that the
  // client may start and that no phase was left by then.
  const phaseAtStart = gate
    .awaitClientStartAllowed()
    .then((isAllowed) => isAllowed && flow.state.gameStartPhase);
  // The skip moves on to the offer, so the completion that follows finds another phase and must
  // neither log nor move.
  flow.onIntroVideoSkipped();
  flow.onIntroVideoCompleted();
  await new Promise((resolve) => setTimeout(resolve));
  expect(flow.state).toMatchObject({ scenario: 'offerTutorial', gameStartPhase: 'tutorialOffer' });
  flow.onTutorialOfferDeclined();
  expect(await phaseAtStart).toBeUndefined();
  expect(app.events.map(([type]) => type).join()).toMatch(
    /^\w*VideoStart,\w*VideoSkip,\w*Suggest$/i,
  );
  // Declining is written to the character, which this back end refuses.
  await expect.poll(() => app.reports.join()).toContain('Failed to write tutorial progress');
});

test('going back releases who waits, but starts no client and no late flow', async () => {
  const { flow, gate } = await start(true, true);
  const isBack = flow.initializeGameFlow(true, undefined);
  await flow.appendGameFlow(newcomer);
  const isAllowed = gate.awaitClientStartAllowed();
  // This start is still resolving when the reset comes. It must then see that it is outdated and
  // leave the queue empty.
  const late = flow.appendGameFlow(newcomer);
  flow.resetFlow();
  await Promise.all([late, isBack]);
  expect([await isAllowed, flow.state.flowQueue]).toEqual([false, []]);
});

test('a start neither runs the content of an abandoned one nor lets its client start', async () => {
  const { flow, gate } = await start(false, true);
  const cache = getIt.get(GameCacheTargetInteractor);
  cache.onTutorialStatusConfirmed('inProgress');
  gate.holdClientStart();
  const isAllowed = gate.awaitClientStartAllowed();
  flow.resetFlow();
  const isBack = flow.initializeGameFlow(true, { tutorialStatus: 'completed' });
  // The target is read before the first `await` in this line, so the new start must have replaced
  // the abandoned tutorial at once, not after its requests.
  expect([cache.currentTarget.kind, await isAllowed]).toEqual(['server', false]);
  flow.resetFlow();
  await isBack;
});
