import { expect, test } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { startApp } from '#test/start-app.ts';
import { AuthBloc } from './auth-bloc.ts';

const session = { access_token: 'a', refresh_token: 'r', account_uid: 'ana' };
const fails =
  (code: string, message = '') =>
  () =>
    Promise.reject({ code, message });

async function start(device = {}, { isDev = false } = {}) {
  const app = await startApp({
    signedIn: false,
    standIns: isDev ? [[named.isDev, Object(true)]] : [],
    backEnd: {
      'POST /api/v1/authenticate': () => session,
      'POST /api/v1/authenticate/device': () => session,
    },
    device: {
      'google_api_availability checkPlayServicesAvailability': () => 'success',
      'google_sign_in authenticate': () => ({ idToken: 'g' }),
      'firebase/auth signInWithCredential': () => ({}),
      'facebook_auth login': () => ({ status: 'success', accessToken: 'f' }),
      'facebook_auth logOut': fails('error'),
      'facebook_auth getUserData': fails('error'),
      ...device,
    },
  });
  return { app, bloc: getIt.get(AuthBloc), events: () => app.events.map(([type]) => type) };
}

test.each([
  [
    'google',
    { token: 'g', authType: 'GOOGLE' },
    'ButtonTapAuthGoogle AuthStart AuthGoogleStart AuthGoogleSuccess',
  ],
  [
    'facebook',
    { token: 'f', authType: 'FACEBOOK' },
    'ButtonTapAuthFacebook AuthStart AuthFacebookStart AuthFacebookSuccess',
  ],
  ['guest', { device_id: expect.any(String) }, 'ButtonTapAuthGuest AuthStart'],
] as const)('two taps on %s are one sign-in', async (way, body, steps) => {
  const { app, bloc, events } = await start({}, { isDev: way === 'guest' });
  await Promise.all([bloc.signIn(way), bloc.signIn(way)]);
  expect(await Promise.all(app.requests.map((request) => request.json()))).toEqual([body]);
  expect(events().join(' ')).toBe(`${steps} AuthApiStart AuthApiSuccess AuthSuccess`);
  expect(app.events.at(-2)?.[1]).toMatchObject({ source: 'ScreenAuth', created: false });
  expect(getIt.get(AuthRepository).isAuthenticated).toBe(true);
  expect(getIt.get(AccountStoreRepository).getAccountUuid()).toBe('ana');
});

test('nobody is asked without both consents, or for a guest of a release build', async () => {
  const { app, bloc, events } = await start();
  await bloc.signIn('guest');
  bloc.setConsent('agreeTerms', false);
  await bloc.signIn('google');
  expect(bloc.state.validateError).toBe(true);
  expect(events()).toEqual(['ButtonTapTerms', 'ButtonTapAuthGoogle']);
  expect(app.events.map(([, it]) => Object(it).terms_accepted)).toEqual([true, false]);
  expect(app.requests).toEqual([]);
});

const playServices = 'google_api_availability checkPlayServicesAvailability';
const chooser = 'google_sign_in authenticate';
const firebase = 'firebase/auth signInWithCredential';
const login = 'facebook_auth login';

test.each([
  [undefined, chooser, fails('canceled')],
  [undefined, login, () => ({ status: 'cancelled' })],
  ['GooglePlayServicesError', playServices, () => 'serviceMissing'],
  ['GoogleSignInGenericError', playServices, fails('missing_plugin')],
  ['GooglePlayServicesError', chooser, fails('providerConfigurationError')],
  ['GoogleNoCredentialError', chooser, fails('unknownError', 'No Credential found')],
  ['GoogleSignInGenericError', chooser, fails('unknownError', 'other')],
  ['GoogleFirebaseNetworkError', firebase, fails('unknown', 'Connection Abort')],
  ['GoogleSignInGenericError', firebase, fails('unknown', 'other')],
  ['FacebookNoAccessTokenError', login, () => ({ status: 'success' })],
  ['FacebookPluginNotAvailableError', 'facebook_auth logOut', fails('missing_plugin')],
  ['FacebookLoginError', login, () => ({ status: 'failed', message: 'no' })],
])('a sign-in ends with %s by the answer of %s', async (error, method, answer) => {
  const { app, bloc, events } = await start({ [method]: answer });
  await bloc.signIn(method.startsWith('facebook') ? 'facebook' : 'google');
  expect(bloc.state.error?.constructor.name).toBe(error);
  expect(bloc.state.requestState).toBe(error ? 'error' : 'initial');
  expect(events().at(-1)).toBe(error ? 'AuthFailed' : 'UserAbandonedAuth');
  expect(app.reports).toEqual(error ? [expect.stringContaining('[NON_FATAL]')] : []);
});

test('a session that cannot be stored whole is not kept at all', async () => {
  const { bloc } = await start();
  getIt.get(AccountStoreRepository).saveAccountUuid = () => Promise.reject(new Error('full'));
  await bloc.signIn('google');
  expect(bloc.state.requestState).toBe('error');
  expect(await getIt.get(TokenStoreRepository).getAccessToken()).toBeUndefined();
});
