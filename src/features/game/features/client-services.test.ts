/*
 * Exercises the services that the client can call, by sending JSON calls through a real
 * MethodInvoker and watching what arrives at the fakes. Before each test the container is rebuilt
 * from fakes and from the real registrations of the features involved. Three shared arrays record
 * the traffic: calls to the client, calls to the interactors faked by hears, and analytics events.
 * They are replaced before each test, so a test sees its own traffic only.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AccountInteractor } from '#core/account/account-interactor.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BuildConfig, DirectBuildConfig } from '#core/build-config/build-config.ts';
import { registerDebug } from '#core/debug/registrations.ts';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { InstallIdService } from '#core/device-id/install-id-service.ts';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { registerGameInitData } from '#core/game-init-data/registrations.ts';
import { HapticManager } from '#core/haptic/haptic-manager.ts';
import { LanguageSyncService } from '#core/locale/language-sync-service.ts';
import { Talker } from '#core/log/talker.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { CacheValidationInteractor } from '#game/core/bootstrap/cache-validation-interactor.ts';
import { GameLifecycleInteractor } from '#game/core/bootstrap/game-lifecycle-interactor.ts';
import { wrapperClasses } from '#game/core/client-interaction/client-callable.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import '#game/install-game.ts';
import { MethodInvoker } from '#game/core/client-interaction/method-invoker.ts';
import { CommandCubit } from '#game/core/command/command-cubit.ts';
import { registerCommand } from '#game/core/command/registrations.ts';
import { GameOverlayResetInteractor } from '#game/core/overlay-reset/game-overlay-reset-interactor.ts';
import { GamePingInteractor } from '#game/features/game-ping/domain/game-ping-interactor.ts';
import { MicrophonePermissionInteractor } from '#game/features/microphone-permission/domain/microphone-permission-interactor.ts';
import { MicrophonePermissionCubit } from '#game/features/microphone-permission/presentation/microphone-permission-cubit.ts';
import { ServerTimeInteractor } from '#game/features/server-time/domain/server-time-interactor.ts';
import { ServerTimeCubit } from '#game/features/server-time/presentation/server-time-cubit.ts';
import { UrlLauncher } from '#platform/device/url-launcher.ts';
import { fakeHost } from '#test/fake-host.ts';
import { fileCheck } from './file-check/registrations.ts';
import { clientServices } from './registrations.ts';

/**
 * Can outlive the container that is rebuilt for each test, because a wrapper such as
 * AnalyticsWrapper looks up getIt inside each call.
 */
const invoker = new MethodInvoker();
invoker.registerAll(wrapperClasses);

/** What the client calls, and what it was called. */
const call = (method: string, ...args: unknown[]) =>
  invoker.callMethod(JSON.stringify({ method, args }));
/**
 * An entry is the method, a space and the arguments as JSON, for example 'launcher:onVersionCode
 * [120]'.
 */
let sent: string[];
let heard: unknown[];
let events: [name: string, parameters: object][];

/** Stands in for who gets to know what the client tells. */
const hears = (method: string) =>
  ({ [method]: (...args: unknown[]) => heard.push([method, ...args]) }) as never;

beforeEach(async () => {
  sent = [];
  heard = [];
  events = [];
  const client = {
    callMethod: async (method: string, args: unknown) =>
      sent.push(`${method} ${JSON.stringify(args)}`),
  };
  // Serves both logEvent and logEventByName. The default turns missing parameters into {}, so an
  // event without any is recorded as its name and an empty object.
  const logEvent = (name: string, parameters = {}) => events.push([name, parameters]);
  const info = { appName: '', packageName: '', version: '1.4.2', buildNumber: '120' };
  await getIt.build(
    (it) => {
      it.singleton(ClientInteraction, () => client as never);
      it.lazySingleton(PlayerClient, [ClientInteraction]);
      it.singleton(AnalyticsInteractor, () => ({ logEvent, logEventByName: logEvent }) as never);
      it.singleton(GameOverlayResetInteractor, () => hears('reset'));
      it.singleton(GameLifecycleInteractor, () => hears('setSessionId'));
      it.singleton(CacheValidationInteractor, () => hears('onValidationFailed'));
      it.singleton(LanguageSyncService, () => hears('applyServerLanguage'));
      it.singleton(HapticManager, () => hears('safeVibrateFeedback'));
      // A key containing 'timeout' reads as 2 and any other key as 5.
      it.singleton(
        FirebaseRemoteConfigCustom,
        () => ({ getInt: (key: string) => (key.includes('timeout') ? 2 : 5) }) as never,
      );
      it.singleton(AccountInteractor, () => ({ account: { isNewAccount: true } }) as never);
      // With isDev off, the modeller mode that the first test saves must not show up in the
      // answers.
      for (const flag of [named.isDev, named.checkAppUpdate, named.checkGameUpdate]) {
        it.singleton(flag, () => false);
      }
      it.singleton(UrlLauncher, () => new UrlLauncher());
      it.singleton(BuildConfig, () => new DirectBuildConfig(info));
      // Derived from info: the build number '120' is expected back as the number 120.
      it.singleton(named.versionCode, (get) => get(BuildConfig).versionCode);
      it.singleton(SharedPrefsService, () => new SharedPrefsService(localStorage));
      it.singleton(SecureStorage, () => new SecureStorage());
      it.singleton(InstallIdService, (get) => new InstallIdService(get(SharedPrefsService)));
      it.singleton(DeviceIdInteractor, () => new DeviceIdInteractor());
    },
    registerGameInitData,
    registerDebug,
    registerCommand,
    (it) => clientServices.register?.(it),
    (it) => fileCheck.register?.(it),
  );
});

test('the client gets what it starts with', async () => {
  const initData = getIt.get(GameInitDataInteractor);
  // The padded ' BRA ' has to come back as the region 'bra', trimmed and in lower case. No region
  // server id is given, so that answer stays at -1.
  await initData.updateServerData({ nickname: 'Ana', countryCode: ' BRA ', serverId: 3 });
  await initData.updateAccountKey('key');
  // Only a development build honours it.
  await getIt.get(SharedPrefsService).save('debug_settings', '{"is_modeller_mode":true}');
  const answers = {
    getServerIp: 'game.tavermo.example',
    getServerPort: 7766,
    getServerId: 3,
    getRegionServerId: -1,
    getServerRegion: 'bra',
    getNickname: 'Ana',
    getAccountKey: 'key',
    getLanguage: 'pt-rBR',
    getGender: -1,
    getGuestMode: false,
    isNewAccount: true,
    getInstallId: '',
    getAppVersionCode: 120,
    getAppFlavor: 'direct',
    getAppPlatform: 'android',
    isModellerMode: false,
  };
  for (const [method, result] of Object.entries(answers)) {
    // Comparing pairs puts the method name into the failure message, which a bare result would not
    // do.
    expect([method, call(`launcher:${method}`)]).toEqual([method, JSON.stringify({ result })]);
  }
  // The answer moves from -1, nothing known, to 0. Zero is a real gender value here and must not
  // be treated as missing.
  await initData.updateGender('female');
  expect(call('launcher:getGender')).toBe('{"result":0}');
  // The interactor is registered in beforeEach but never initialised, so asking for the id has to
  // throw.
  expect(() => call('launcher:getDeviceId')).toThrow('not initialized');
});

test.each([
  ['launcher:setSessionId', ['s-1'], ['setSessionId', 's-1']],
  ['launcher:onCacheValidationFailed', [1], ['onValidationFailed', 1]],
  ['launcher:setOverlayToDefault', [], ['reset']],
  ['lang:sendInfo', ['pt_BR'], ['applyServerLanguage', 'pt_BR']],
  ['haptic:vibrate', [1], ['safeVibrateFeedback', 'error']],
])('%s with %j reaches whom it concerns', (method, args, told) => {
  expect(call(method, ...args)).toBe('');
  // The whole list is compared, so a second call to any of these fakes would fail the test too. In
  // the haptic row the code 1 has become 'error' on the way.
  expect(heard).toEqual([told]);
});

test('the version code and commands go out as calls of their own', async () => {
  // The number is not the answer to this call; it goes out separately as launcher:onVersionCode.
  expect(call('launcher:requestVersionCode')).toBe('');
  // The command name is translated before it is sent: the client gets the name expected below, not
  // 'specialOffer'.
  await getIt.get(CommandCubit).sendCommand('specialOffer');
  expect(sent).toEqual(['launcher:onVersionCode [120]', 'command:call ["aghanimclick"]']);
});

test('a client that takes no calls is reported and disturbs nobody', async () => {
  // Replaces the method on the client object that beforeEach creates anew, so later tests are not
  // affected.
  vi.spyOn(getIt.get(ClientInteraction), 'callMethod').mockRejectedValue(new Error('gone'));
  // Nothing waits for this call here. Its failure is logged while the next line is awaited, and it
  // is expected as the first of the two reports.
  call('launcher:requestVersionCode');
  // Has to resolve although the client rejects; a rejection passed on would end the test here.
  await getIt.get(CommandCubit).sendCommand('report');
  // Keeps the entries that carry an exception, so plain log lines do not disturb the comparison.
  const reports = getIt.get(Talker).history.filter(({ exception }) => exception);
  expect(reports.map(({ message, exception }) => `${message} ${exception}`)).toEqual([
    '[appVersion] [AppVersionService] error sending version code ' +
      'ClientInteractionNonFatalException(namespace: launcher, method: onVersionCode, original: Error: gone)',
    '[command] [command] error call ' +
      'ClientInteractionNonFatalException(namespace: command, method: call, original: Error: gone)',
  ]);
});

test('whoever asks for the ping shares one request; a negative answer is none', async () => {
  // Switched on before anything subscribes, so that the timers started by the ping code are fake
  // ones as well.
  vi.useFakeTimers();
  const pings: unknown[] = [];
  getIt
    .get(GamePingInteractor)
    .watchPing()
    .subscribe((ping) => pings.push(ping));
  void getIt
    .get(GamePingInteractor)
    .requestPing()
    .then((ping) => pings.push(ping));
  await vi.advanceTimersByTimeAsync(1000);
  // The watcher and the single request have both asked by now, yet one call went out. Its answer,
  // 42, then reaches both and appears twice in pings.
  expect(sent).toHaveLength(1);
  call('ping:update', 42);
  await vi.advanceTimersByTimeAsync(5000);
  call('ping:update', -1);
  // No answer arrives during these eight seconds. The watcher still ends up with two undefined
  // entries after the two 42s, so a request without a usable answer is told as undefined and does
  // not stop the later ones.
  await vi.advanceTimersByTimeAsync(8000);
  expect(sent).toHaveLength(3);
  expect(pings).toEqual([42, 42, undefined, undefined]);
});

test('the server clock goes on between two reports, and ignores what is no time', async () => {
  const cubit = getIt.get(ServerTimeCubit);
  // Reports are in seconds: 5 becomes a Date at 5000 ms.
  call('serverTime:update', 5);
  expect(cubit.state.time).toEqual(new Date(5000));

  vi.useFakeTimers();
  const times: string[] = [];
  // Zero is a valid report, the start of the epoch, and not a missing value.
  call('serverTime:update', 0);
  await vi.advanceTimersByTimeAsync(1500);
  // Subscribes 1.5 seconds after the report of 0, so the first time heard is 00:00:01.500. The
  // next second brings 00:00:02.500.
  getIt
    .get(ServerTimeInteractor)
    .tickingTimeStream.subscribe((time) => times.push(time.toISOString()));
  await vi.advanceTimersByTimeAsync(1000);
  // The largest Date lies 8,640,000,000,000 seconds after the epoch, and this is one second more.
  // The call throws and leaves no entry in times.
  expect(() => call('serverTime:update', 8_640_000_000_001)).toThrow(RangeError);
  // A new report is passed on at once, without waiting for the next tick: 60 gives 00:01:00.
  call('serverTime:update', 60);
  expect(times).toEqual([
    '1970-01-01T00:00:01.500Z',
    '1970-01-01T00:00:02.500Z',
    '1970-01-01T00:01:00.000Z',
  ]);
});

// 'limited' counts as granted. The unknown status 'odd' leads to no request, and only the start
// event is logged.
test.each([
  // the status before and after the player was asked, what is logged
  ['granted', undefined, 'Granted'],
  ['denied', 'limited', 'Granted'],
  ['denied', 'permanentlyDenied', 'PermanentlyDenied'],
  ['odd', undefined, undefined],
])('a microphone that is %s, then %s', async (status, requested, outcome) => {
  const asked: string[] = [];
  fakeHost(async (_channel, method) => {
    asked.push(method);
    // The first check gets status; the other method, which asks the player, gets requested.
    return method === 'status' ? status : requested;
  });
  const cubit = getIt.get(MicrophonePermissionCubit);
  const warnings: string[] = [];
  // Subscribes before init, so a warning sent early would be heard as well.
  cubit.eventStream.subscribe((event) => warnings.push(event));
  cubit.init();
  call('permissions:requestMicrophoneStatus');
  // Joins the check that the client started.
  await getIt.get(MicrophonePermissionInteractor).checkMicrophonePermissionStatus();

  // If the player was not asked, the first status is also the final one.
  const last = requested ?? status;
  expect(asked).toEqual(requested ? ['status', 'request'] : ['status']);
  // For 'odd' the outcome is undefined, so the expected state is undefined and not the unknown
  // text.
  expect(cubit.state.status).toBe(outcome && last);
  expect(warnings).toHaveLength(outcome === 'PermanentlyDenied' ? 1 : 0);
  expect(events).toEqual([
    ['MicrophonePermissionCheckStart', {}],
    ...(outcome
      ? [[`MicrophonePermission${outcome}`, { permissionStatus: `PermissionStatus.${last}` }]]
      : []),
  ]);
});

// The scheme at the start decides. 'HTTP' shows that letter case does not matter, and the intent
// row that naming https further on does not help.
test.each([
  ['https://tavermo.example/news', true],
  ['HTTP://tavermo.example', true],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;scheme=https;end', false],
  [' file:///etc/hosts', false],
])('the client asks to open %s', async (url, isOpened) => {
  let launched = 0;
  fakeHost(async () => {
    launched++;
    return true;
  });
  call('urlLauncher:openUrl', url);
  // The call returns before the link is handled, so the test polls until the one outcome event is
  // there.
  await expect.poll(() => events).toHaveLength(1);
  expect([launched, events[0]?.[0]]).toEqual(
    isOpened ? [1, 'UrlRedirect'] : [0, 'UrlRedirectFailed'],
  );
  // An opened link leaves no exception in the last log entry, and String(undefined) then gives the
  // text 'undefined'.
  expect(String(getIt.get(Talker).history.at(-1)?.exception)).toMatch(
    isOpened ? 'undefined' : 'LaunchUrlNonFatalException',
  );
});

// The columns are what the client passes, what is logged and which complaint is expected. A null
// counts as missing parameters and brings no complaint, unlike a list or broken JSON.
test.each([
  ['{"a":1,"device_id":"x"}', { a: 1 }, 'reserved param dropped: device_id'],
  [{ a: 1.5, b: [{ c: 1 }] }, { a: 1.5, b: [{ c: 1 }] }, undefined],
  ['[1]', {}, 'reason: expected JSON object, got array'],
  ['{a', {}, 'reason: invalid JSON: '],
  [null, {}, undefined],
])('an event of the client with %j', (params, logged, complaint) => {
  call('analytics:sendEvent', 'Jump', params);
  // The event is logged in every row; rejected parameters show up as {} through the default of the
  // fake logEvent.
  expect(events).toEqual([['Jump', logged]]);
  const complaints = getIt
    .get(Talker)
    .history.map(({ message, exception }) => `${message} ${exception}`);
  // The list must hold exactly one entry, so a bad event may not be reported twice.
  if (complaint) expect(complaints).toEqual([expect.stringContaining(complaint)]);
  else expect(complaints).toEqual([]);
});
