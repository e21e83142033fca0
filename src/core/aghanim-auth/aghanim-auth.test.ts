/*
 * Runs the authorization flow in a started test application whose back end and browser launcher
 * are stubbed. start() wires an interactor by hand to streams that the tests push into, and
 * gathers its feedback and the opened addresses in arrays that the cases compare. The prepared
 * answers are handed out one per request, so their order matters where a case passes two. The link
 * table at the top needs no application.
 */
import { BehaviorSubject, Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { AghanimAuthLinkDomainService } from './aghanim-auth-link-domain-service.ts';
import { AghanimAuthorizationInteractor } from './aghanim-authorization-interactor.ts';
import { AghanimAuthorizationRepository } from './aghanim-authorization-repository.ts';
import { AghanimHubLaunchInteractor } from './aghanim-hub-launch-interactor.ts';

const links = new AghanimAuthLinkDomainService('hub.example');

// The first row shows that capitals in the host, a slash after it and other parameters are
// accepted, and that the nonce comes out decoded: n%201 gives 'n 1'. Port 443 is the https default
// and so the same origin, while 8443 is another one.
test.each([
  ['tavermo://Authorize-Player/?a=1&nonce=n%201', 'n 1'],
  ['https://hub.example:443/aghanim/authorize?nonce=n', 'n'],
  ['https://hub.example:8443/aghanim/authorize?nonce=n', undefined],
  ['https://hub.example/aghanim/authorize/?nonce=n', undefined],
  ['https://other.example/aghanim/authorize?nonce=n', undefined],
  ['tavermo://me@authorize-player?nonce=n', undefined],
  ['tavermo://authorize-player?nonce=n#', undefined],
  ['tavermo://authorize-player?nonce=n&nonce=m', undefined],
  ['tavermo://authorize-player?nonce=%zz', undefined],
  [`tavermo://authorize-player?nonce=${'n'.repeat(4097)}`, undefined],
])('link %#', (link, nonce) => expect(links.parse(link)).toBe(nonce));

const authorized = { status: 'authorized', authorizationUrl: 'https://hub.example/in' };

async function start(...answers: unknown[]) {
  const opened: unknown[] = [];
  // push returns the new length, so the launcher stub answers true for each address it gets.
  const app = await startApp({
    backEnd: { 'POST /api/v1/billing/aghanim/authorize': () => answers.shift() },
    device: { 'url_launcher launch': (args) => opened.push(Object(args).url) > 0 },
  });
  const isSignedIn = new BehaviorSubject(true);
  const incoming = new Subject<string>();
  const repository = getIt.get(AghanimAuthorizationRepository);
  // Account and stream change together: a BehaviorSubject holds its new value before it tells its
  // subscribers, so on a sign-out the interactor already finds no account.
  vi.spyOn(repository, 'currentAccount', 'get').mockImplementation(() =>
    isSignedIn.value ? 'me' : undefined,
  );
  const hub = new AghanimAuthorizationInteractor(links, repository, isSignedIn, incoming);
  const feedback: string[] = [];
  // Feedback is not replayed, so the listener comes before start().
  hub.feedbackStream.subscribe((it) => feedback.push(it));
  hub.start();
  const open = () => incoming.next('tavermo://authorize-player?nonce=n');
  return { app, hub, feedback, opened, isSignedIn, open };
}

const status = (status: number) => new Response(null, { status });

test.each([
  [authorized, 'confirmed', ['https://hub.example/in']],
  [{ ...authorized, authorizationUrl: 'http://hub.example/in' }, 'failed', []],
  [
    { status: 'rejected', errorUrl: 'https://hub.example/no' },
    'rejected',
    ['https://hub.example/no'],
  ],
  [{ status: 'maybe' }, 'failed', []],
  [status(422), 'expired', []],
  [status(403), 'rejected', []],
])('answer %# ends as %s, for a link that came twice', async (answer, outcome, urls) => {
  const { feedback, opened, open } = await start(answer);
  open();
  open();
  // A second 'processing' would show up here if the repeated nonce were not ignored.
  await expect.poll(() => feedback).toEqual(['processing', outcome]);
  expect(opened).toEqual(urls);
});

test('only the player repeats a request that has failed', async () => {
  // If the client repeated the request by itself, it would use up the second answer and
  // 'failedRetryable' would not be seen.
  const { hub, feedback, open } = await start(status(500), authorized);
  open();
  await expect.poll(() => feedback.at(-1)).toBe('failedRetryable');
  hub.retry();
  await expect.poll(() => feedback.at(-1)).toBe('confirmed');
});

test.each([
  [590_000, 'confirmed'],
  [601_000, 'expired'],
])('after a sign-out the link waits: %i ms later it is %s', async (time, outcome) => {
  const { feedback, isSignedIn, open } = await start(authorized, authorized);
  open();
  isSignedIn.next(false);
  // No waiting is needed, as both feedbacks are emitted within the two calls above.
  expect(feedback).toEqual(['processing', 'loginRequired']);
  // The clock moves before the sign-in, because that is when the age of the link is measured
  // again.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + time);
  isSignedIn.next(true);
  await expect.poll(() => feedback.at(-1)).toBe(outcome);
});

test('the game opens the hub, or says that it could not', async () => {
  const { app } = await start(authorized, status(500));
  const hub = getIt.get(AghanimHubLaunchInteractor);
  // The calls run one after the other; the 500 ends as false, not as an exception.
  expect([await hub.openHubFromGame(), await hub.openHubFromGame()]).toEqual([true, false]);
  expect(await app.requests.at(-1)?.json()).toEqual({ redirectPath: '/daily-rewards' });
});
