/*
 * Checks what a tap on the gift leads to: the hub, the client command as the way out, or an error
 * in the state. The second test runs the real launcher against a faked back end and device to show
 * that simultaneous taps open one page.
 */
import { expect, test, vi } from 'vitest';
import { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { SpecialOffersCubit } from './special-offers-cubit.ts';

// Only an answer of false sends the command; a rejection sets hasError and sends nothing.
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

test('a double tap on the gift opens the hub once', async () => {
  const answer = { status: 'authorized', authorizationUrl: 'https://hub.example/in' };
  const opened: unknown[] = [];
  // push returns the new length, so the faked launcher records its arguments and answers true in
  // one expression.
  await startApp({
    backEnd: { 'POST /api/v1/billing/aghanim/authorize': () => answer },
    device: { 'url_launcher launch': (args) => opened.push(args) > 0 },
  });
  const offers = getIt.get(SpecialOffersCubit);
  const tap = () => offers.onButtonClick();
  await Promise.all([tap(), tap()]);
  expect(opened).toHaveLength(1);
  // Each round of the poll taps anew, until the hub accepts a second opening.
  await expect.poll(() => tap().then(() => opened)).toHaveLength(2);
});
