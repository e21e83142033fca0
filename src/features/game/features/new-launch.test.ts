/*
 * Checks that a new launch clears what the previous game had put on screen. One helper reads the
 * state of several cubits as a set of flags; the test turns them all on through client calls,
 * begins another launch and expects every flag to be off.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { beginLaunch } from '#test/begin-launch.ts';
import { startApp } from '#test/start-app.ts';
import { DeathScreenCubit } from './death/presentation/death-screen-cubit.ts';
import { EventQueueCubit } from './event-queue/presentation/event-queue-cubit.ts';
import { PlayerEffectCubit } from './player-effect/presentation/player-effect-cubit.ts';
import { PlayerListCubit } from './player-list/presentation/player-list-cubit.ts';
import { RateUsBannerVisibilityCubit } from './rate-us/presentation/rate-us-banner-visibility-cubit.ts';

/** What the pages of a game would show if they were built now. */
const shown = () => ({
  death: !!getIt.get(DeathScreenCubit).state.phase,
  deathNotice: !!getIt.get(DeathScreenCubit).state.isTutorialVisible,
  rateUs: getIt.get(RateUsBannerVisibilityCubit).state,
  effect: !!getIt.get(PlayerEffectCubit).state.effect,
  queue: getIt.get(EventQueueCubit).state.length > 0,
  players: getIt.get(PlayerListCubit).state.loadedPlayers.length > 0,
});

test('nothing that a game left behind shows over the next one', async () => {
  const app = await startApp();
  await app.call('death:show', 50, 60);
  await app.call('death:toggleTutorial', true);
  await app.call('rateUs:show');
  // The last argument is a time in whole seconds, ten minutes ahead of now.
  await app.call('playerEffect:set', 22, 'Holy cow', 'Moo', Math.ceil(Date.now() / 1000) + 600);
  await app.call('halloweenQueue:setQueue', 0, 5, 8, true);
  await app.call('playerList:add', 44, -1, 'Carla_Rocha', 7, 20);
  // Proves that every flag was on first; otherwise the final check could pass without anything
  // having been cleared.
  expect(Object.values(shown())).not.toContain(false);

  await beginLaunch();
  // Comparing the remaining entries, not just a boolean, makes a failure name the flags that
  // stayed on.
  expect(Object.entries(shown()).filter(([, isShown]) => isShown)).toEqual([]);
});
