/*
 * Runs the whole flag stack against a faked fetch and the real localStorage. A test publishes a
 * document, launches the application with a fresh locator and reads flags through the interactor.
 * Since localStorage outlives a launch, a second launch within a test finds the cache that the
 * first one saved. Publishing again changes what the next download returns, not what is already
 * loaded.
 */
import { firstValueFrom } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { Locator } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { Dio } from '#core/http/dio.ts';
import { Talker } from '#core/log/talker.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { FeatureFlagsEvaluatorManager } from './feature-flags-evaluator-manager.ts';
import { FeatureFlagsInteractor } from './feature-flags-interactor.ts';
import { registerFeatureFlags } from './registrations.ts';

const fetches = vi.fn<typeof fetch>();
/**
 * Replaced by each launch; kept out here so that the clean-up can reset the last one.
 */
let locator = new Locator();

beforeEach(() => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(fetches);
});

afterEach(async () => {
  await locator.reset();
  // Drops the published answer and the recorded calls, so a test that counts downloads sees its
  // own alone.
  fetches.mockReset();
});

/** What the back end publishes from now on. */
function publish(flags: Record<string, unknown>, ttlSeconds = 0) {
  const document = { schema: 1, version: '5', generatedAt: '2025-03-01T10:00:00Z', ttlSeconds };
  fetches.mockImplementation(async () => Response.json({ ...document, flags }));
}

/**
 * An undefined value vanishes in the JSON, which is how a test publishes a flag without a default.
 */
const flag = (type: string, value?: unknown, ...rules: unknown[]) => ({
  type,
  default: value,
  killSwitch: true,
  rules,
});

/** A new process of the application. */
async function launch() {
  // The old locator goes first, so that its singletons don't live on beside those of the new
  // process.
  await locator.reset();
  locator = new Locator();
  await locator.build(registerFeatureFlags, (it) => {
    it.lazySingleton(SharedPrefsService, () => new SharedPrefsService(localStorage));
    it.lazySingleton(
      AccountStoreRepository,
      (get) => new AccountStoreRepository(get(SharedPrefsService), 'prod'),
    );
    it.lazySingleton(
      named.masterAnonymousDio,
      () => new Dio({ headers: {}, connectTimeout: 0, receiveTimeout: 0 }),
    );
    it.lazySingleton(named.apiBaseUrl, () => 'https://api.example/');
    it.lazySingleton(named.platformName, () => 'android');
    it.lazySingleton(named.versionName, () => '2.4.0');
    it.lazySingleton(named.localeName, () => 'ru_RU');
    // In percentile 52; with "salt" in bucket 43.
    it.lazySingleton(named.udid, () => 'user-1');
  });
  const flags = locator.get(FeatureFlagsInteractor);
  // Flags are read only after this has finished; before it there is no downloaded document to rely
  // on.
  await flags.init();
  return flags;
}

/**
 * The log is taken from the shared getIt, not from the locator that a launch builds.
 */
const messages = () => getIt.get(Talker).history.map(({ message }) => message);

// The client is android, version 2.4.0, locale ru_RU. A matching rule without a value ends the
// search and leaves the default 7. Percentile ranges include their start but not their end: 52 is
// within [52, 53] and outside [0, 52]; a range that is no pair matches nobody. Bucket 43 is
// outside a rollout of 43 but inside 44.9, while a rollout without a salt holds nobody back.
// Conditions within one rule must all be met.
test.each([
  // rules, value of a flag whose default is 7
  [[], 7],
  [[{ value: 0 }], 0],
  [[{ if: { platform: 'ios' }, value: 1 }, { value: 2 }], 2],
  [[{ if: { platform: 'android' }, value: 1 }, { value: 2 }], 1],
  [[{ if: {} }, { value: 2 }], 7],
  [[{ if: { appVersion: '>=2.0.0 <3.0.0' }, value: 1 }], 1],
  [[{ if: { appVersion: '^1.9.0' }, value: 1 }], 7],
  [[{ if: { appVersion: 'newest' }, value: 1 }], 7],
  [[{ if: { countryIn: ['en', 'ru'] }, value: 1 }], 1],
  [[{ if: { countryIn: ['RU'] }, value: 1 }], 7],
  [[{ if: { segmentIn: [] }, value: 1 }], 7],
  [[{ if: { userPercentile: [52, 53] }, value: 1 }], 1],
  [[{ if: { userPercentile: [0, 52] }, value: 1 }], 7],
  [[{ if: { userPercentile: [0] }, value: 1 }], 7],
  [[{ if: { userPercentile: [0, 100, 100] }, value: 1 }], 7],
  [[{ if: { platform: 'android', countryIn: ['en'] }, value: 1 }], 7],
  [[{ value: 1, rollout: 43, salt: 'salt' }], 7],
  [[{ value: 1, rollout: 44.9, salt: 'salt' }], 1],
  [[{ value: 1, rollout: 0 }], 1],
])('the first rule that reaches the client decides: %j gives %i', async (rules, value) => {
  // Its rule would give 1 to everyone, yet 7 is expected: with killSwitch false the rules don't
  // count.
  const off = { ...flag('int', 7, { value: 1 }), killSwitch: false };
  publish({ on: flag('int', 7, ...rules), off });
  const flags = await launch();
  expect(flags.getInt('on', -1)).toBe(value);
  expect(flags.getInt('off', -1)).toBe(7);
});

test('flags are read by their type', async () => {
  publish({
    float: flag('float', 0.5, { value: 1 }),
    text: flag('enum', 'a'),
    json: flag('json', { size: 3 }),
    unset: flag('boolean'),
  });
  const flags = await launch();
  // The rule's whole number 1 is accepted as a float.
  expect(flags.getValue('float', 'float', 0)).toBe(1);
  expect(flags.getValue('enum', 'text', '')).toBe('a');
  expect(flags.getValue('json', 'json', {})).toEqual({ size: 3 });
  // A published boolean without a default reads as false; the caller's true is used only for a
  // flag that is missing or of another type, as in the next two reads.
  expect(flags.getValue('boolean', 'unset', true)).toBe(false);
  expect(flags.getValue('boolean', 'missing', true)).toBe(true);
  expect(flags.getValue('boolean', 'text', true)).toBe(true);
  // Looks at the newest message, so it has to follow the mismatched read directly.
  expect(messages().at(-1)).toBe(
    '[FeatureFlagsInteractor] Flag "text" is not of type boolean. Returning default: true',
  );
});

test('an account outweighs the device as the identity of a client', async () => {
  // Saved before the launch. The account falls in percentile 13, the device in 52, so the rule for
  // [13, 14] gives 1 only if the account is the one that counts.
  await new SharedPrefsService(localStorage).save('account_uuid', 'player');
  publish({ a: flag('int', 7, { if: { userPercentile: [13, 14] }, value: 1 }) });
  expect((await launch()).getInt('a', 0)).toBe(1);
});

test('the cache answers while it is fresh', async () => {
  publish({ a: flag('int', 1, { if: { countryIn: ['ru'] }, value: 2 }) }, 60);
  await launch();
  // The age becomes about 50 s of the allowed 60. The answer 2 also shows that rules, not just
  // defaults, survive being cached.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 50_000);
  expect((await launch()).getInt('a', 0)).toBe(2);
  expect(fetches.mock.calls.map(([url]) => url)).toEqual(['https://api.example/api/v1/ff']);

  // Date.now is already frozen at 50 s ahead, so this makes it 60 s: no longer below the lifetime,
  // and the launch downloads again.
  clock.mockReturnValue(Date.now() + 10_000);
  publish({ a: flag('int', 3) });
  expect((await launch()).getInt('a', 0)).toBe(3);
});

test.each([
  ['an unknown type', { a: flag('string', 'x') }],
  ['a default of another type', { a: flag('int', 1.5) }],
  ['a rule value of another type', { a: flag('boolean', true, { value: 'no' }) }],
  ['a condition that is no object', { a: flag('int', 1, { if: ['ios'], value: 2 }) }],
])('a document with %s does not replace the cached one', async (_, bad) => {
  publish({ a: flag('int', 1) });
  await launch();
  publish(bad);
  expect((await launch()).getInt('a', 0)).toBe(1);
  expect(messages()).toContain('[featureFlags] [FeatureFlagsRepository] Unexpected error');
  // With no download possible the value can come only from the cache, which shows that the bad
  // document was not saved over the good one.
  fetches.mockRejectedValue(new TypeError('offline'));
  expect((await launch()).getInt('a', 0)).toBe(1);
});

test('an unreadable cache counts as none', async () => {
  const prefs = new SharedPrefsService(localStorage);
  await prefs.save('feature_flags_cache', '{"schema":');
  // A current timestamp, so that age can't be the reason for passing over the broken text.
  await prefs.save('feature_flags_timestamp', Date.now());
  fetches.mockRejectedValue(new TypeError('offline'));
  expect((await launch()).getInt('a', 5)).toBe(5);
  publish({ a: flag('int', 1) });
  expect((await launch()).getInt('a', 5)).toBe(1);
});

test('a refresh tells listeners of new defaults, not of what changes inside the rules', async () => {
  publish({ a: flag('int', 1, { value: 10 }), b: flag('int', 1) });
  const flags = await launch();
  const seen: number[] = [];
  // Subscribes once and stays; the reads below compare it with a direct read and with a new
  // subscription, which both see 20 at once.
  flags.watchFlag('int', 'a').subscribe((value) => seen.push(value));

  publish({ a: flag('int', 1, { value: 20 }), b: flag('int', 1) });
  await flags.refresh();
  expect(flags.getInt('a', 0)).toBe(20);
  expect(await firstValueFrom(flags.watchFlag('int', 'a'))).toBe(20);
  expect(seen).toEqual([10]);

  publish({ a: flag('int', 1, { value: 20 }), b: flag('int', 2) });
  await flags.refresh();
  publish({ a: flag('int', 1, { value: 20 }) });
  await flags.refresh();
  // The default of b changes and then b disappears; by then the listener of a has been given the
  // 20 that its rule had long yielded, and only once. Delivery may come after refresh resolves,
  // hence the poll.
  await expect.poll(() => seen).toEqual([10, 20]);
});

// A published 0 or no flag at all means 120 s. The last row is 3000000000 ms, more than the
// 2147483647 ms a timer can hold; unlimited, it would fire almost at once.
test.each([
  // published interval, time between refreshes, both in seconds
  [30, 30],
  [0, 120],
  [undefined, 120],
  [3_000_000, 2 ** 31 / 1000],
])('an interval of %s refreshes every %d s', async (published, seconds) => {
  // Only the interval functions are faked, so that the promises of a launch proceed as usual.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  publish(published === undefined ? {} : { ff_refresh_interval: flag('int', published) });
  const flags = await launch();
  const refresh = vi.spyOn(flags, 'refresh');
  // The margin of 2 ms lets the last row pass: its timer is due at 2 ** 31 - 1 ms, between the two
  // advances.
  vi.advanceTimersByTime(seconds * 1000 - 2);
  expect(refresh).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2);
  expect(refresh).toHaveBeenCalledOnce();
  flags.dispose();
  vi.advanceTimersByTime(seconds * 1000);
  expect(refresh).toHaveBeenCalledOnce();
});

test('a refresh follows a changed interval', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  publish({ ff_refresh_interval: flag('int', 600) });
  const flags = await launch();
  publish({ ff_refresh_interval: flag('int', 10) });
  await flags.refresh();
  const change = '[FeatureFlagsInteractor] Refresh interval changed to: 10 seconds';
  // The interval is changed in reaction to the refresh, not necessarily before it resolves, so the
  // clock must not move until the change is logged.
  await expect.poll(() => messages()).toContain(change);
  const refresh = vi.spyOn(flags, 'refresh');
  // Ten seconds would not reach the old interval of 600 s, so one call shows that the timer was
  // replaced.
  vi.advanceTimersByTime(10_000);
  expect(refresh).toHaveBeenCalledOnce();
});

test('a fault in the evaluation does not reach whoever reads the flag', async () => {
  publish({ a: flag('int', 1) });
  const flags = await launch();
  // Set on the prototype to reach the evaluator that the launch has already built.
  vi.spyOn(FeatureFlagsEvaluatorManager.prototype, 'evaluateFlag').mockImplementation(() => {
    throw new Error('fault');
  });
  expect(flags.getInt('a', 5)).toBe(5);
  // A watcher passes no default of its own, so it falls back on the published default 1, while
  // getInt gives the caller's 5.
  expect(await firstValueFrom(flags.watchFlag('int', 'a'))).toBe(1);
});
