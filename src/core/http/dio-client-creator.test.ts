/*
 * Exercises the clients of `DioClientCreator` from end to end, with `fetch` as the replaced part.
 * A test sets `answer` to play the back end, and the stub keeps each request that gets that far in
 * `requests`, so headers, order and number of attempts can be checked. Before each test the stores
 * are filled with a signed-in player, 'player' with the token 'old', and both clients are built
 * over them. Token refresh, stored answers and sign-out share these stores, so many tests change
 * the session while a request is still under way.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthDatasource } from '#core/auth/auth-datasource.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { EndpointUrlProvider } from '#core/remote-config/endpoint-url-provider.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { SelectedServerIdCache } from '#core/server/selected-server-id-cache.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { FirebaseRemoteConfig } from '#platform/firebase/firebase-remote-config.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import type { Dio } from './dio.ts';
import { DioClientCreator } from './dio-client-creator.ts';
import { DioException } from './dio-exception.ts';
import { DioRetryConfig } from './dio-retry-config.ts';
import { HttpCacheService } from './http-cache-service.ts';
import { freshAnswer } from './request-extras.ts';
import { TalkerDioLoggerRemoteConfigService } from './talker-dio-logger-remote-config-service.ts';
import { TrustedHosts } from './trusted-hosts.ts';

const api = 'https://api.test/';
const refreshPath = '/api/v1/authenticate/refresh';

/**
 * 'lost' stands for a connection that fails before there is any response.
 */
type Answer = Response | 'lost';
/** The back end: what it answers to a path, and what it was asked. */
let answer: (request: Request) => Answer | Promise<Answer>;
let requests: Request[];

let authorized: Dio;
let anonymous: Dio;
let tokens: TokenStoreRepository;
let auth: AuthRepository;
let accountStore: AccountStoreRepository;
let cache: HttpCacheService;

const json = (body: unknown, init?: ResponseInit) => Response.json(body, init);
const sentTo = (path: string) => requests.filter(({ url }) => new URL(url).pathname === path);
/**
 * A call that succeeds yields undefined here, which is no `DioException`, so an unexpected success
 * fails the test too.
 */
const failureOf = async (call: Promise<unknown>) => {
  const error: unknown = await call.then(
    () => undefined,
    (thrown: unknown) => thrown,
  );
  if (!(error instanceof DioException)) throw new Error(`No transport failure but ${error}`);
  return error;
};

/**
 * Builds the repository again over the same tokens and account store, as a new start of the app
 * would.
 */
const restoreAuth = () =>
  AuthRepository.getInstance(new AuthDatasource(authorized, api), tokens, accountStore, cache);

beforeEach(async () => {
  requests = [];
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    // A request cancelled beforehand is refused before it is noted, so `requests` holds just what
    // really went out.
    init.signal?.throwIfAborted();
    const request = new Request(url, init);
    // It is noted before `answer` runs, so during the first attempt `requests.length` is already
    // 1.
    requests.push(request);
    const given = await answer(request);
    // A real `fetch` also rejects with a TypeError when the network fails.
    if (given === 'lost') throw new TypeError('Failed to fetch');
    return given;
  });

  const prefs = new SharedPrefsService(localStorage);
  const remoteConfig = new FirebaseRemoteConfigCustom(
    new FirebaseRemoteConfig({ endpoint_urls: '{"analytics":" https://events.test/in "}' }),
  );
  cache = new HttpCacheService();
  // Entries in the browser's cache outlive the service object, so those of the test before must
  // go.
  await cache.clear();
  tokens = new TokenStoreRepository(new SecureStorage(), prefs, { isEnvMismatched: false });
  // The tokens and the account have to be stored before `restoreAuth` runs, or the tests would
  // begin signed out.
  await tokens.saveAccessToken('old');
  await tokens.saveRefreshToken('refresh');
  accountStore = new AccountStoreRepository(prefs, 'prod');
  await accountStore.saveAccountUuid('player');
  const creator = new DioClientCreator(
    { platformName: 'android', versionName: '1.0', flavor: 'direct', envType: 'prod' },
    { connection: 100, receive: 100 },
    new DioRetryConfig(3, [0], 60_000),
    { getDeviceId: () => 'device', getPureDeviceId: () => 'pure' },
    accountStore,
    new SelectedServerIdCache(async () => 7),
    tokens,
    new TrustedHosts([api]),
    cache,
    new EndpointUrlProvider(remoteConfig),
    new TalkerDioLoggerRemoteConfigService(remoteConfig),
  );
  authorized = await creator.makeDioClient({ isAnonymous: false, isNeedSupportEtag: true });
  anonymous = await creator.makeDioClient({ isAnonymous: true, isNeedSupportEtag: true });
  // The repository is made after the clients, because its datasource sends through the authorized
  // one.
  auth = await restoreAuth();
  // The container hands out this same repository, so a lookup there and the tests see one session.
  await getIt.build((it) => it.singleton(AuthRepository, () => auth));
});

test('a request tells who asks, with the token for trusted hosts alone', async () => {
  answer = () => json({ ok: true });
  await authorized.request({ baseUrl: api, path: 'a', headers: { 'x-trace-id': 'mine' } });
  await authorized.request({ path: 'https://elsewhere.test/b' });
  await authorized.request({ path: 'http://api.test/c' });
  await anonymous.request({ baseUrl: api, path: 'd' });

  // `Headers` lists its names in lower case. The '7' is the server id from the cache built above,
  // and the caller's own header stays in place.
  expect(Object.fromEntries(requests[0]?.headers ?? [])).toMatchObject({
    'x-client': 'android',
    'x-client-device-id': 'device',
    'v-adi-dazevu': '7',
    'x-trace-id': 'mine',
    'x-request-id': expect.stringMatching(/^[\da-f]{8}-/),
  });
  // Just the first request carries the token: the second goes to another host, the third uses http
  // instead of https, and the fourth comes from the anonymous client.
  expect(requests.map(({ headers }) => headers.get('Authorization'))).toEqual([
    'Bearer old',
    null,
    null,
    null,
  ]);
});

test('a marked request goes to the address that remote configuration names', async () => {
  answer = () => new Response(null, { status: 204 });
  const extra = { configurableEndpointKey: 'analytics' };
  await anonymous.request({ method: 'POST', baseUrl: api, path: 'events', data: {}, extra });
  // The configured address has spaces around it, which must be gone, and it replaces both
  // `baseUrl` and `path`.
  expect(requests[0]?.url).toBe('https://events.test/in');
});

// Four sendings are the first attempt and three retries. A 403 is repeated like a 429 or a 503,
// while the other refusals end the call at once. The 401 starts no refresh here, since the client
// is anonymous.
test.each([
  [400, 1],
  [401, 1],
  [403, 4],
  [404, 1],
  [409, 1],
  [429, 4],
  [503, 4],
  ['lost', 4],
] as const)('%s is sent %i times, with the same ids', async (outcome, times) => {
  answer = () => (outcome === 'lost' ? 'lost' : json({}, { status: outcome }));
  const call = anonymous.request({ method: 'POST', baseUrl: api, path: 'x', data: { a: 1 } });
  const failure = await failureOf(call);
  expect(failure.kind).toBe(outcome === 'lost' ? 'connectionError' : 'badResponse');
  expect(requests).toHaveLength(times);
  // One distinct id over all attempts shows that a retry is the same request sent again, even for
  // a POST.
  expect(new Set(requests.map(({ headers }) => headers.get('X-Request-Id'))).size).toBe(1);
});

// The body decides, not the declared type: HTML is refused even when it is labelled as JSON.
test.each([
  ['text', 'text/html'],
  ['json', 'text/html'],
  ['json', 'application/json'],
] as const)('a web page in place of %s (%s) is no answer', async (responseType, type) => {
  answer = () => new Response('\n<!doctype html>', { headers: { 'Content-Type': type } });
  const order = { method: 'POST', baseUrl: api, path: 'orders', responseType };
  const { kind, response } = await failureOf(anonymous.request(order));
  expect([kind, response]).toEqual(['unknown', undefined]);
  // Asked for as bytes, the page is passed on as it is: a line break and 15 characters make 16.
  expect((await anonymous.request({ ...order, responseType: 'bytes' })).data).toHaveLength(16);
});

// A 403 is retried but is still a clear refusal, so it leaves no doubt. After a 503 or a lost
// connection the back end may have done the work, and the 409 that follows does not settle that.
test.each([
  [[409], false],
  [[403, 403, 409], false],
  [[503, 409], true],
  [['lost', 409], true],
] as const)(
  'after %j, an attempt without a clear answer is noted: %s',
  async (outcomes, mayBeDone) => {
    answer = () => {
      // The current request is counted already, so the first attempt reads place 0.
      const outcome = outcomes[requests.length - 1];
      return outcome === 'lost' ? outcome : json({ error: { code: 'NO' } }, { status: outcome });
    };
    const { request } = await failureOf(anonymous.request({ baseUrl: api, path: 'x' }));
    expect(request.extra.may_be_done ?? false).toBe(mayBeDone);
  },
);

test('an answer that does not come in time, and a cancelled request', async () => {
  answer = (request) =>
    new Promise((_, reject) => {
      // The promise settles just when the client gives up, so the timeout of 100 has to end the
      // wait.
      request.signal.addEventListener('abort', () => reject(request.signal.reason));
    });
  const extra = { ro_disable_retry: true };
  const late = await failureOf(anonymous.request({ baseUrl: api, path: 'late', extra }));
  expect([late.kind, sentTo('/late').length]).toEqual(['receiveTimeout', 1]);
  // A caller may hand the same notes to its next request.
  expect(extra).toEqual({ ro_disable_retry: true });

  const abort = new AbortController();
  const call = failureOf(anonymous.request({ baseUrl: api, path: 'x', signal: abort.signal }));
  abort.abort();
  expect((await call).kind).toBe('cancel');
  // The abort comes before the request reaches the stub's list, so nothing was sent.
  expect(sentTo('/x')).toHaveLength(0);
});

test('a stream whose next piece does not come in time', async () => {
  answer = ({ signal }) => {
    const start = (body: ReadableStreamDefaultController) => {
      // One piece arrives at once and then nothing, until the client aborts and the body fails.
      body.enqueue(new Uint8Array([7]));
      signal.addEventListener('abort', () => body.error(signal.reason));
    };
    return new Response(new ReadableStream({ start }));
  };
  // The call itself succeeds, as the response has begun; the timeout shows up later, in the second
  // `read`.
  const { data } = await anonymous.request({ baseUrl: api, path: 'file', responseType: 'stream' });
  const reader = (data as ReadableStream<Uint8Array>).getReader();
  expect((await reader.read()).value).toEqual(new Uint8Array([7]));
  expect((await failureOf(reader.read())).kind).toBe('receiveTimeout');
});

// The first answer is stored with its tag, so the second call asks conditionally. The back end
// then empties the store and answers 503. If the retry still sent `If-None-Match`, it would get
// another 503 and never version 2.
test('a retry does not ask about a stored answer that is gone', async () => {
  const get = () => authorized.request({ baseUrl: api, path: 'shop' });
  answer = () => json({ version: 1 }, { headers: { ETag: '"1"' } });
  await get();
  answer = async ({ headers }) => {
    if (!headers.has('If-None-Match')) return json({ version: 2 });
    await cache.clear();
    return json({}, { status: 503 });
  };
  expect((await get()).data).toEqual({ version: 2 });
});

test('an answer that does not fit on the disk arrives all the same', async () => {
  answer = () => json({ version: 1 }, { headers: { ETag: '"1"' } });
  const put = vi.spyOn(Cache.prototype, 'put').mockRejectedValue(new DOMException('full'));
  const { data } = await anonymous.request({ baseUrl: api, path: 'shop' });
  // The single call of `put` shows that storing was really tried, and its failure did not reach
  // the caller.
  expect([data, put.mock.calls.length]).toEqual([{ version: 1 }, 1]);
});

test('one refresh serves all requests that were refused, also one that hears of it later', async () => {
  answer = async ({ url, headers }) => {
    if (url.endsWith(refreshPath)) return json({ access_token: 'new', refresh_token: 'next' });
    // The third request is held until the new token is saved. Its 401 for the old token thus
    // arrives when the refresh is over, and it must be repeated with the new token without a
    // second refresh.
    if (url.endsWith('/c')) await expect.poll(() => tokens.getAccessToken()).toBe('new');
    const isNew = headers.get('Authorization') === 'Bearer new';
    return json({ url }, { status: isNew ? 200 : 401 });
  };
  const answers = await Promise.all(
    ['a', 'b', 'c'].map((path) => authorized.request({ baseUrl: api, path })),
  );
  expect(answers.map(({ data }) => data)).toEqual([
    { url: `${api}a` },
    { url: `${api}b` },
    { url: `${api}c` },
  ]);
  expect(sentTo(refreshPath)).toHaveLength(1);
  // The refresh sends the stored refresh token, and the one in its answer takes that place.
  expect(await sentTo(refreshPath)[0]?.json()).toEqual({ refresh_token: 'refresh' });
  expect(await tokens.getRefreshToken()).toBe('next');
});

test('a request that is refused again after the refresh is not refreshed again', async () => {
  answer = ({ url }) =>
    url.endsWith(refreshPath)
      ? json({ access_token: 'new', refresh_token: 'next' })
      : json({}, { status: 401 });
  const failure = await failureOf(authorized.request({ baseUrl: api, path: 'a' }));
  expect(failure.response?.status).toBe(401);
  // The request goes out once with the old token and once with the new; the second 401 goes to the
  // caller. Refreshing on each 401 would never end here.
  expect([sentTo('/a').length, sentTo(refreshPath).length]).toEqual([2, 1]);
});

// A 400, 401 or 403 means that the refresh token is refused, which ends the session. A 500 or a
// lost connection says nothing about the token, so the player stays signed in.
test.each([
  [400, false],
  [401, false],
  [403, false],
  [500, true],
  ['lost', true],
] as const)('a refresh that ends with %s keeps the session: %s', async (outcome, isKept) => {
  answer = ({ url }) => {
    if (!url.endsWith(refreshPath)) return json({}, { status: 401 });
    return outcome === 'lost' ? 'lost' : json({}, { status: outcome });
  };
  const failure = await failureOf(authorized.request({ baseUrl: api, path: 'a' }));
  // With the session kept, the caller gets its own 401; with the session ended, its request counts
  // as cancelled.
  expect(failure.kind).toBe(isKept ? 'badResponse' : 'cancel');
  // Neither way is there a new token, so the request is not repeated.
  expect(sentTo('/a')).toHaveLength(1);
  expect(auth.isAuthenticated).toBe(isKept);
  expect(await tokens.getAccessToken()).toBe(isKept ? 'old' : undefined);
  expect(accountStore.getAccountUuid()).toBe(isKept ? 'player' : undefined);
});

test.each([
  ['lost', 'cancel'],
  [401, 'cancel'],
  [503, 'cancel'],
  [200, 'arrives'],
] as const)('%s after a change of account %s, and touches no new session', async (status, end) => {
  answer = async ({ url }) => {
    // The refresh path ends differently, so this matches the sign-in alone.
    if (url.endsWith('authenticate')) {
      return json({ access_token: 'hers', refresh_token: 'her-refresh', account_uid: 'she' });
    }
    // The account changes while the purchase is still waiting for its answer.
    await auth.logout();
    await auth.authenticate('google', '');
    return status === 'lost' ? 'lost' : json({ ok: true }, { status });
  };
  const buying = authorized.request({ method: 'POST', baseUrl: api, path: 'buy' });
  // A success is still handed over, because the purchase was made; a failure becomes a
  // cancellation.
  if (end === 'arrives') expect((await buying).data).toEqual({ ok: true });
  else expect((await failureOf(buying)).kind).toBe(end);
  // There is no second '/buy', which would go out with the other account's token, and no refresh.
  expect(requests.map(({ url }) => new URL(url).pathname)).toEqual([
    '/buy',
    '/api/v1/authenticate',
  ]);
  expect([auth.isAuthenticated, await tokens.getAccessToken()]).toEqual([true, 'hers']);
});

test('a start knows whose tokens it has, though the preference is from before the sign-in', async () => {
  answer = () => json({ access_token: 'hers', refresh_token: 'her-refresh', account_uid: 'she' });
  await auth.authenticate('google', '');
  // This puts the earlier account back into the preference while the tokens remain those of 'she'.
  // The restart has to go by the tokens and correct the preference.
  await accountStore.saveAccountUuid('player');
  await restoreAuth();
  expect(accountStore.getAccountUuid()).toBe('she');
});

test('a request from before a sign-in ends nothing', async () => {
  // Signed out first, the request leaves without a token, and the sign-in happens while it is
  // under way.
  await auth.logout();
  answer = async ({ url }) => {
    if (!url.endsWith('authenticate')) {
      await auth.authenticate('google', '');
      return json({}, { status: 401 });
    }
    return json({ access_token: 'hers', refresh_token: 'her-refresh', account_uid: 'she' });
  };
  await failureOf(authorized.request({ baseUrl: api, path: 'a' }));
  // Its 401 says nothing about the new session, so it must neither refresh nor end it.
  expect([sentTo('/a').length, sentTo(refreshPath).length]).toEqual([1, 0]);
  expect(auth.isAuthenticated).toBe(true);
});

test('a sign-out during a refresh stays one', async () => {
  answer = async ({ url }) => {
    if (!url.endsWith(refreshPath)) return json({}, { status: 401 });
    // The sign-out happens before the refresh is answered. Saving the tokens from that answer
    // would sign the player in again.
    await auth.logout();
    return json({ access_token: 'new', refresh_token: 'next' });
  };
  await failureOf(authorized.request({ baseUrl: api, path: 'a' }));
  expect([await tokens.getAccessToken(), sentTo('/a').length]).toEqual([undefined, 1]);
});

test('a stored answer serves while it holds, and when the back end refuses or is away', async () => {
  const get = async (path = 'shop') => (await authorized.request({ baseUrl: api, path })).data;
  answer = () => json({ version: 1 }, { headers: { ETag: '"1"' } });
  await get();
  // The 304 is given just to a request that asks about the stored tag, and its empty body has to
  // be filled from the store.
  answer = ({ headers }) =>
    new Response(null, { status: headers.get('If-None-Match') ? 304 : 500 });
  expect(await get()).toEqual({ version: 1 });
  // The request is refused, and the refresh fails with a 503, which keeps the session; the stored
  // answer steps in.
  answer = ({ url }) => json({}, { status: url.endsWith(refreshPath) ? 503 : 401 });
  expect(await get()).toEqual({ version: 1 });
  expect(sentTo(refreshPath)).not.toHaveLength(0);
  answer = () => 'lost';
  expect(await get()).toEqual({ version: 1 });

  // A different map header, another method or a demand for a fresh answer must each miss the
  // stored one, so the lost connection shows.
  const others = [
    { headers: { 'X-Game-Map': 'other' } },
    { method: 'POST' },
    { extra: freshAnswer },
  ];
  for (const other of others) {
    const call = authorized.request({ baseUrl: api, path: 'shop', ...other });
    expect((await failureOf(call)).kind).toBe('connectionError');
  }
  await auth.logout();
  // Signing out empties the store, so the request that was served before now fails.
  expect((await failureOf(get())).kind).toBe('connectionError');
});

test('a 304 gives the answer that was asked about, also when the store was emptied meanwhile', async () => {
  const get = async () => (await authorized.request({ baseUrl: api, path: 'shop' })).data;
  answer = () => json({ version: 1 }, { headers: { ETag: '"1"' } });
  await get();
  answer = async () => {
    // The store is emptied between the question and its 304, so the answer has to be held by the
    // request itself.
    await auth.logout();
    return new Response(null, { status: 304 });
  };
  expect(await get()).toEqual({ version: 1 });
  answer = () => 'lost';
  // The answer given above was not put back into the store after the sign-out.
  expect((await failureOf(get())).kind).toBe('connectionError');
});

test('no stored answer holds a key or a checkout, or comes from before a sign-out', async () => {
  // With the connection lost, a stored answer would be served in its place, so a connection error
  // proves that there is none.
  const expectNothingStored = async (path: string) => {
    answer = () => 'lost';
    const failure = await failureOf(authorized.request({ baseUrl: api, path }));
    expect(failure.kind).toBe('connectionError');
  };
  // Both answers carry a tag and could otherwise be stored; it is the path that keeps them out.
  for (const path of ['api/v1/characters', 'api/v1/shop/items/pack/providers/web']) {
    answer = () => json([{ secret: 's' }], { headers: { ETag: '"1"' } });
    await authorized.request({ baseUrl: api, path });
    await expectNothingStored(path);
  }

  let release = (_: Response) => {};
  answer = () =>
    new Promise((resolve) => {
      release = resolve;
    });
  const slow = authorized.request({ baseUrl: api, path: 'slow' });
  // The request must be under way before the sign-out, or it would not belong to the old session.
  await expect.poll(() => sentTo('/slow')).toHaveLength(1);
  await auth.logout();
  // The late answer still reaches its caller, but storing it would leave one player's data to the
  // next.
  release(json({ of: 'player' }, { headers: { ETag: '"1"' } }));
  await slow;
  await expectNothingStored('slow');
});

test('what is logged of the traffic holds no secret', async () => {
  // The secrets in bodies end in '-secret', so one pattern finds them in messages, exceptions and
  // stacks alike. They sit in the request, in the refused answer and in the refresh answer.
  answer = ({ url }) =>
    url.endsWith(refreshPath)
      ? json({ access_token: 'fresh-secret', refresh_token: 'next-secret' })
      : json({ receipt: 1, nonce: 'nonce-secret' }, { status: 401 });
  const data = { source: 'google_play', order_id: 'order-secret' };
  await failureOf(authorized.request({ method: 'POST', baseUrl: api, path: 'orders', data }));
  const log = getIt
    .get(Talker)
    .history.map((record) => `${record.message} ${record.exception ?? ''} ${record.stack ?? ''}`)
    .join('\n');
  // The harmless field must be there, which shows that the body was logged and the check below
  // does not pass on an empty log.
  expect(log).toContain('google_play');
  expect(log).toContain('HTTP Request Failed (retries: 0)');
  expect(log).not.toMatch(/\w+-secret|Bearer \w/);
});

test.each(['application/json', 'text/plain'])(
  'a malformed refresh answer (%s) is never quoted',
  async (type) => {
    answer = ({ url }) =>
      url.endsWith(refreshPath)
        ? new Response('a-secret', { headers: { 'Content-Type': type } })
        : json({}, { status: 401 });
    const failure = await failureOf(authorized.request({ baseUrl: api, path: 'shop' }));
    const log = getIt
      .get(Talker)
      .history.map((record) => `${record.message} ${record.exception} ${record.stack}`);
    expect(`${failure} ${log}`).not.toContain('a-secret');
    expect(`${log}`).toContain('Failed to refresh token');
    // An unreadable answer is no refusal, so the old refresh token stays.
    expect(await tokens.getRefreshToken()).toBe('refresh');
  },
);

// First the lookup itself fails; then an entry is found with a tag and a time, but its body is
// broken JSON.
test.each([
  ['entry', () => vi.spyOn(Cache.prototype, 'match').mockRejectedValue(new Error('disk'))],
  [
    'body',
    () =>
      vi.spyOn(Cache.prototype, 'match').mockImplementation(
        async () =>
          new Response('{', {
            headers: {
              ETag: '"1"',
              'Content-Type': 'application/json',
              'x-stored-at': `${Date.now()}`,
            },
          }),
      ),
  ],
])('a stored %s that can not be read is a miss', async (_, damage) => {
  damage();
  // A conditional request gets an empty 304, which is of no use without a readable body. The data
  // arrives just if the client asks without the tag.
  answer = ({ headers }) =>
    headers.has('If-None-Match') ? new Response(null, { status: 304 }) : json({ ok: true });
  expect((await authorized.request({ baseUrl: api, path: 'shop' })).data).toEqual({ ok: true });
});
