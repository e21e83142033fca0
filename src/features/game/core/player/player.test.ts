/*
 * Runs the player code in a started app: `app.call` speaks as the client does, and `app.sent`
 * holds what was sent to the client. The objects under test come from the locator, so the tests
 * also cover how they are registered and wired together.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import { startApp } from '../../../../test/start-app.ts';
import { PlayerInfoInteractor } from './player-info-interactor.ts';
import { PlayerLocationInteractor } from './player-location-interactor.ts';
import { PlayerProgressInteractor } from './player-progress-interactor.ts';
import { PlayerService } from './player-service.ts';
import { PlayerSlotsInteractor } from './player-slots-interactor.ts';

test('pushed values are kept for who comes late', async () => {
  const app = await startApp();
  const player = getIt.get(PlayerService);
  expect(player.currentLevel).toBeUndefined();
  await app.call('player:level', 7);
  expect(player.currentLevel).toBe(7);

  const seen: unknown[] = [];
  // Subscribed after the level was sent, it gets the 7 by replay. It emits nothing until the
  // experience is there, hence the single entry in `seen`.
  getIt.get(PlayerProgressInteractor).progress.subscribe((it) => seen.push(it));
  await app.call('player:exp', 3, 32);
  expect(seen).toEqual([{ level: 7, exp: { currentExp: 3, maxExp: 32 } }]);
});

test('the answers about the player reach the money and the start data', async () => {
  const app = await startApp();
  const reals: number[] = [];
  const currencies = getIt.get(PlayerCurrencyInteractor);
  currencies.watch().subscribe((amount) => reals.push(amount));
  await getIt.get(PlayerInfoInteractor).requestAllInfo();
  // The codes are places in `playerInfoTypes`, asked in that order. Only the last four calls are
  // compared, so earlier ones don't matter.
  expect(app.sent.slice(-4)).toEqual([0, 1, 2, 3].map((code) => `player:getInfo [${code}]`));

  // Code 9 has no type and is dropped. The second 900 changes nothing and isn't emitted again, so
  // `reals` holds the starting 0 and one 900. The 2 under code 3 is not 1, which makes the gender
  // female.
  for (const answer of [
    [0, 900],
    [1, 15],
    [9, 1],
    [0, 900],
    [3, 2],
  ])
    await app.call('player:sendInfo', ...answer);
  expect(reals).toEqual([0, 900]);
  expect(currencies.current.velnoCoins).toBe(15);
  expect(getIt.get(GameInitDataInteractor).data.gender).toBe('female');
});

// Code 5 is past the end of the list, and must clear the casino rather than leave it standing.
test('an unknown location is none', async () => {
  const app = await startApp();
  const location = getIt.get(PlayerLocationInteractor);
  await app.call('player:sendLocation', 1);
  expect(location.isInCasino).toBe(true);
  await app.call('player:sendLocation', 5);
  expect(location.current).toBeUndefined();
});

test('questions about slots share a request; a refusal or silence gives nothing', async () => {
  const app = await startApp();
  // Set after the start of the app and before the first question, so that the time limit runs on
  // the fake clock.
  vi.useFakeTimers();
  const slots = getIt.get(PlayerSlotsInteractor);
  const asked = (['auto', 'auto', 'business'] as const).map((type) => slots.getSlotCounts(type));
  // Just inside the limit of 4000, so the answers below still count.
  await vi.advanceTimersByTimeAsync(3900);
  await app.call('player:sendSlotInfo', 1, 3, 1);
  // Code 0 is `business`, and a count below zero is how the client refuses: it becomes undefined.
  await app.call('player:sendSlotInfo', 0, -1, 0);
  const counts = { count: 3, freeCount: 1 };
  expect(await Promise.all(asked)).toEqual([counts, counts, undefined]);
  // Three questions made two requests, as both for `auto` wait for the same answer.
  expect(app.sent.filter((call) => call.startsWith('player:'))).toEqual([
    'player:getSlotInfo [1]',
    'player:getSlotInfo [0]',
  ]);

  const unanswered = slots.getSlotCounts('auto');
  // The whole limit passes without an answer, and the result is the same as for a refusal.
  await vi.advanceTimersByTimeAsync(4000);
  expect(await unanswered).toBeUndefined();
});
