/*
 * Checks the remote config wrapper and the providers on top of it: when defaults apply, how a slow
 * or failing fetch ends, and which remote texts are refused. Most cases build a config directly
 * from a record of raw strings; the refresh and failure cases also replace the platform host with
 * a fake.
 */
import { expect, test, vi } from 'vitest';
import { DirectBuildConfig } from '#core/build-config/build-config.ts';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { FirebaseRemoteConfig } from '#platform/firebase/firebase-remote-config.ts';
import { fakeHost } from '#test/fake-host.ts';
import { EndpointUrlProvider } from './endpoint-url-provider.ts';
import { FileUrlProvider } from './file-url-provider.ts';
import { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';
import { ImageCacheTuning } from './image-cache-tuning.ts';
import { GamePingRemoteConfig, LoadingScreenRemoteConfig } from './remote-settings.ts';
import { StarterSkinIdsProvider } from './starter-skin-ids-provider.ts';

const withValues = (values: Record<string, string>) =>
  new FirebaseRemoteConfigCustom(new FirebaseRemoteConfig(values));

test('a default holds only where the server sent nothing', () => {
  // The text "five" is present but unreadable, so it gives 0 and not the default 5.
  const config = withValues({ number: 'five', yes: 'TRUE', one: '1', on: 'on' });
  expect([config.getInt('absent', 5), config.getInt('number', 5), config.getInt('absent')]).toEqual(
    [5, 0, 0],
  );
  // Only "true" in any letter case and "1" count as true. "on" gives false although the default is
  // true, because the key is present.
  expect(['yes', 'one', 'on', 'absent'].map((key) => config.getBool(key, true))).toEqual([
    true,
    true,
    false,
    true,
  ]);
});

test('a refresh that runs out of time answers false, and its values still become active', async () => {
  vi.useFakeTimers();
  const fetches: ((values: Record<string, string>) => void)[] = [];
  fakeHost(async (_, method) => {
    // Other calls, such as the settings sent by the constructor, are answered with null, so only
    // fetches are counted.
    if (method !== 'fetchAndActivate') return null;
    const values = await new Promise((resolve) => fetches.push(resolve));
    return { activated: true, values };
  });
  // The config already holds a value, so the shorter limit of 7000 ms applies and not the 30000 ms
  // for a start without values.
  const config = withValues({ known: '1' });
  // Both time limits start now, although the second fetch still waits in the queue. That is why
  // both calls answer false at the same moment.
  const outcomes = Promise.all([config.refresh(), config.refresh()]);
  await vi.advanceTimersByTimeAsync(6999);
  // One millisecond before the limit only the first fetch has reached the host.
  expect(fetches).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(await outcomes).toEqual([false, false]);
  // The first fetch is answered after its caller has already been told false; its value must still
  // take effect.
  fetches[0]?.({ known: '2' });
  await vi.advanceTimersByTimeAsync(0);
  expect(config.getInt('known')).toBe(2);
  // One fetch at a time: the second starts when the first has ended.
  expect(fetches).toHaveLength(2);
});

test('a failure of the platform is reported and reaches no caller', async () => {
  // Each host call is refused, including the settings call in the constructor, so three reports
  // are expected though the test calls only two methods.
  fakeHost(() => Promise.reject({ code: 'throttled', message: 'too often' }));
  const config = withValues({});
  expect([await config.activate(), await config.refresh()]).toEqual([false, false]);
  const reports = getIt
    .get(Talker)
    .history.map((record) => [record.message, `${record.exception}`]);
  // The three kinds of exception print the same text through their shared toString, so only the
  // message tells the operations apart.
  const text = 'RemoteConfigException: PlatformException(throttled, too often)';
  expect(reports).toEqual([
    ['[remoteConfig] Remote config settings', text],
    ['[remoteConfig] Remote config activate', text],
    ['[remoteConfig] Remote config fetch', text],
  ]);
});

// Surrounding blanks are trimmed. Plain http passes for the loopback address but not for another
// host, and an address without a scheme is refused. A value that is no string, a missing key, an
// array and broken JSON all give undefined.
test.each([
  ['{"a":" path "}', 'path'],
  ['{"a":"https://x.test/y"}', 'https://x.test/y'],
  ['{"a":"http://127.0.0.1:80/y"}', 'http://127.0.0.1:80/y'],
  ['{"a":"http://x.test/y"}', undefined],
  ['{"a":"//x.test/y"}', undefined],
  ['{"a":5}', undefined],
  ['{"b":"path"}', undefined],
  ['[]', undefined],
  ['{', undefined],
])('the endpoint of %s', (endpoint_urls, url) => {
  expect(new EndpointUrlProvider(withValues({ endpoint_urls })).urlFor('a')).toBe(url);
});

// An https address is used after trimming, while plain http and blank text lead to the address
// from the build settings.
test.each([
  [' https://cdn.test/ ', 'https://cdn.test/'],
  ['http://cdn.test/', 'https://files.tavermo.example/'],
  [' ', 'https://files.tavermo.example/'],
])('the files host of "%s"', (file_url, url) => {
  const info = { appName: '', packageName: '', version: '1.0', buildNumber: '1' };
  const provider = new FileUrlProvider(withValues({ file_url }), new DirectBuildConfig(info));
  expect(provider.fileUrl).toBe(url);
});

// One fraction discards the whole list: 5 is not kept from [5,3.5].
test.each([
  ['[5,3]', [5, 3]],
  ['[5,3.5]', [217, 218, 223, 225, 230, 231]],
  ['[]', [217, 218, 223, 225, 230, 231]],
  ['x', [217, 218, 223, 225, 230, 231]],
])('the starter skins of %s', (ftue_start_skin_ids, ids) => {
  expect(new StarterSkinIdsProvider(withValues({ ftue_start_skin_ids })).ids).toEqual(ids);
});

test('a setting outside its range takes its default', () => {
  const config = withValues({
    game_ping_response_timeout_sec: '61',
    game_ping_request_interval_sec: '300',
    extended_loading_threshold_mb: '0',
    extended_loading_plate_duration_sec: '0',
    image_cache_memory_entries: '3',
  });
  // 61 is over the maximum of 60, so the default 5 returns, while 300 lies exactly on its maximum
  // and is kept.
  expect(GamePingRemoteConfig.gamePingResponseTimeoutSec(config)).toBe(5);
  expect(GamePingRemoteConfig.gamePingRequestIntervalSec(config)).toBe(300);
  // Zero is within range for the threshold, whose minimum is 0, but not for the plate duration,
  // whose minimum is 1.
  expect(LoadingScreenRemoteConfig.extendedLoadingThresholdMb(config)).toBe(0);
  expect(LoadingScreenRemoteConfig.extendedLoadingPlateDurationSec(config)).toBe(15);
  const tuning = new ImageCacheTuning(config);
  // 3 entries are too few to split, so the default 400 is divided into 100 and 300.
  expect([tuning.assetMemoryEntries, tuning.dynamicMemoryEntries]).toEqual([100, 300]);
});
