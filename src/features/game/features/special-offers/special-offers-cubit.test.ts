import { expect, test, vi } from 'vitest';
import { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { SpecialOffersCubit } from './special-offers-cubit.ts';

test.each([
  ['opens', async () => true, [], false],
  ['is not there', async () => false, ['command:call ["aghanimclick"]'], false],
  ['fails', () => Promise.reject(new Error('unexpected')), [], true],
])('the gift, when the hub %s', async (_, open, sent, hasError) => {
  const app = await startApp();
  vi.spyOn(getIt.get(AghanimHubLaunchInteractor), 'openHubFromGame').mockImplementation(open);
  const offers = getIt.get(SpecialOffersCubit);
  await offers.onButtonClick();
  expect([app.sent, offers.state.hasError]).toEqual([sent, hasError]);
});
