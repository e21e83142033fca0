/*
 * Runs the rewards interactor inside a started application with a faked back end, from the
 * client's `rewards:show` calls to the `rewards:onClosed` answers.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { startApp } from '#test/start-app.ts';
import type { GameRewardDetails } from './game-reward.ts';
import { lookOf } from './game-reward-look.ts';
import { GameRewardsInteractor } from './game-rewards-interactor.ts';

test('rewards are shown in turn, also those whose lookup fails, and each closing is told', async () => {
  const slices: number[] = [];
  const app = await startApp({
    backEnd: {
      'GET /api/v1/content/entries': ({ url }) => {
        const query = new URL(url).searchParams;
        // An entry without an id doesn't fit the content schema, so lookups of all types but items
        // fail and those rewards fall back on their built-in look.
        if (query.get('type') !== '0') return [{ title: 'No id' }];
        slices.push(query.getAll('ids').length);
        return query.getAll('ids').map((id) => ({ id: Number(id), title: `Item ${id}` }));
      },
    },
  });
  const interactor = getIt.get(GameRewardsInteractor);
  let shown: readonly GameRewardDetails[] | undefined;
  interactor.currentStream.subscribe((rewards) => {
    shown = rewards;
  });
  const { localizations } = getIt.get(LocaleController);
  const captions = () =>
    shown?.map((it) => lookOf(it, localizations)).map((it) => `${it.title} ${it.amountLabel}`);

  const items = Array.from({ length: 250 }, (_, id) => [0, id, 2]);
  await app.call('rewards:show', items);
  // None of these is a reward: 6 is no known code, the second has no amount, and the third has a
  // text for its id. Nothing is queued for them.
  await app.call('rewards:show', [
    [6, 0, 1],
    [5, 0],
    [5, '0', 1],
  ]);
  await app.call('rewards:show', [
    [5, 0, 1500.9, 'more'],
    [1, 0, 259_200],
    [9, 4, 3],
  ]);
  // Adds nothing, but its promise ends only after the presentations before it have been queued.
  await interactor.present([]);
  expect(captions()?.at(-1)).toBe('Item 249 x2');
  // `sort` compares numbers as texts here, which puts 50 after 100.
  expect(slices.sort()).toEqual([100, 100, 50]);

  interactor.dismiss();
  expect(captions()).toEqual(['Velno Coins 1500', expect.stringMatching(/^VIP 3/), 'Pumpkins 3']);
  interactor.dismiss();
  // The queue is empty by now, so this one must tell the client nothing.
  interactor.dismiss();
  expect(app.sent).toEqual([
    `rewards:onClosed ${JSON.stringify([items])}`,
    'rewards:onClosed [[[5,0,1500],[1,0,259200],[9,4,3]]]',
  ]);
});
