/*
 * Follows a session from consent and sign-in through renewal to its end. Back-end answers with
 * status 401 make a token expire or a renewal fail, and each restart then shows whether the player
 * is still signed in. The other tests change what the session rests on, the stored environment or
 * the back end's memory, and expect the sign-in screen. Requests are counted or sliced from a
 * known point, because earlier runs leave theirs in the same record.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('a player consents, signs in, and stays signed in for as long as the session is renewed', async () => {
  // Makes window.open return null, as a blocked popup does, so signing in has to work without a
  // new window.
  const player = await openPlayer({ prepare: (page) => page.addInitScript('open = () => null') });
  await player.see('A_DIR_R_1.0.0_100_64');
  await player.tap(/English/i);
  await player.back();
  await player.seeNo(/Deutsch/i);
  const consent = player.page.getByRole('checkbox').first();
  // The box starts out ticked: this tap clears it, which is why the sign-in is refused, and the
  // second tap further down sets it again.
  await player.tap(consent);
  await player.tap('Sign in with Google');
  await player.see(/Please accept/);
  await player.tap('Privacy policy');
  await expect
    .poll(() => player.device.received('url_launcher', 'launch'))
    .toEqual([{ url: expect.stringContaining('/legal/privacy') }]);
  await player.tap(consent);

  // Missing Play Services stop the Google sign-in only. The Facebook one that follows must still
  // lead into the game.
  await player.device.answer(
    'google_api_availability',
    'checkPlayServicesAvailability',
    'serviceMissing',
  );
  await player.tap('Sign in with Google');
  await player.see('Google Play Services update required');
  await player.back();
  await player.seeNo('Google Play Services update required');
  await player.tap('Sign in with Facebook');
  await player.tap('veteran');
  await player.see('Play');

  const refreshPath = '/api/v1/authenticate/refresh';
  await player.restart();
  // Of a request that only this tap makes: the run before may still have others on their way.
  const accessPath = '/api/v1/access/check';
  // Refused once, the check is sent again after a renewal: two checks and a single refresh.
  await player.backEnd.answer({ method: 'POST', path: accessPath, status: 401, times: 1 });
  await player.launchGame();
  await expect.poll(() => player.backEnd.requests(accessPath)).toHaveLength(2);
  expect(await player.backEnd.requests(refreshPath)).toHaveLength(1);
  // Although the device passes through portraitUp and back, just one request for landscapeRight
  // may reach the system.
  for (const orientation of ['landscapeRight', 'portraitUp', 'landscapeRight'] as const) {
    await player.device.set({ orientation });
  }
  await expect
    .poll(() => player.device.received('system_ui', 'setPreferredOrientations'))
    .toEqual([{ orientations: ['landscapeRight'] }]);

  // Now neither refusal is limited to one use, so the renewal fails as well and the session has to
  // end.
  await player.backEnd.answer({ method: 'POST', path: accessPath, status: 401 });
  await player.backEnd.answer({ method: 'POST', path: refreshPath, status: 401 });
  await player.restart();
  await player.launchGame();
  await player.see('Sign in with Google');
});

test('the session of another environment ends without its token being sent, and its chat lines go', async () => {
  const player = await openPlayer();
  await player.signIn();
  // A page of the same origin on which the application has nothing under way.
  await player.page.goto(`${player.address}/world/requests`);
  await player.page.evaluate(`
    localStorage['prefs.app_last_env_type'] = '"dev"';
    localStorage['prefs.command_history'] = '["/mail a secret"]';`);
  // Requests made while signed in rightly carried a token, so only those after this count are
  // examined.
  const before = (await player.backEnd.requests()).length;
  await player.page.goto(player.address);
  await player.see('Sign in with Google');
  const since = (await player.backEnd.requests()).slice(before);
  expect(since.filter(({ headers }) => headers.authorization)).toEqual([]);
  // Searches the whole storage, so a copy of the chat line under another key would be found too.
  expect(await player.page.evaluate('JSON.stringify(localStorage)')).not.toContain('secret');
});

test('who signs in again after the back end has forgotten them has their gems', async () => {
  const player = await openPlayer();
  await player.signIn();
  // The stored session stays in the browser while the back end no longer knows it.
  await player.backEnd.reset();
  await player.restart();
  await player.see('Sign in with Google');
  // The former page goes a moment later.
  await player.route('AuthenticatedFlowRouteWrapper').waitFor({ state: 'detached' });
  await player.enterGame();
  await player.scene('cases');
  await player.see('1 200');
});
