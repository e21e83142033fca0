/*
 * Runs the account's interactor in a started app against a scripted back end, and judges it by its
 * answers and by the requests that were made.
 */
import { expect, test } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { SelectedServerIdCache } from '#core/server/selected-server-id-cache.ts';
import { startApp } from '#test/start-app.ts';
import { AccountInteractor } from './account-interactor.ts';

/**
 * Each GET uses up the next answer, so an unexpected extra request shows as a wrong result.
 */
async function start(...answers: unknown[]) {
  const app = await startApp({
    backEnd: {
      'GET /api/v1/accounts/me': () => answers.shift(),
      'POST /api/v1/accounts/me/attrs': () => ({}),
    },
  });
  return { app, account: getIt.get(AccountInteractor) };
}

test('the record is asked for until it comes, and belongs to its account', async () => {
  const refusal = new Response(null, { status: 400 });
  const { account } = await start(refusal, { is_new_account: true }, { is_new_account: false });
  expect(await account.isNewAccount()).toBe(false);
  expect(await account.isNewAccount()).toBe(true);
  // Comes from memory: a third request would have taken the last answer, which is false.
  expect(await account.isNewAccount()).toBe(true);
  getIt.get(SelectedServerIdCache).select('other', undefined);
  await getIt.get(AccountStoreRepository).saveAccountUuid('other');
  expect(await account.isNewAccount()).toBe(false);
});

// Both records read as shown afterwards, without a second GET. A record that lacks the mark is
// changed in memory only, hence no POST.
test.each([
  [{ ftue_intro_shown: false }, ['GET', 'POST']],
  [{}, ['GET']],
])('the intro is marked for the record %j by %j', async (record, methods) => {
  const { app, account } = await start(record);
  await account.markFtueIntroShown();
  expect(await account.isFtueIntroShown()).toBe(true);
  expect(app.requests.map(({ method }) => method)).toEqual(methods);
});
