/*
 * Drives the splash cubit through a started app and checks the states it rests in, the events it
 * logs and the preferences it leaves behind. The package step and the background pictures are
 * replaced, while the version gate, sign-out and permission logic run for real against faked
 * answers. Tests prepare the app first and take the cubit from the locator afterwards, which sets
 * its first run going.
 */
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { startApp } from '#test/start-app.ts';
import {
  type SplashApkProgress,
  SplashApkUpdateDomainService,
} from '../domain/splash-apk-update-domain-service.ts';
import { SplashCubit } from './splash-cubit.ts';

type Options = NonNullable<Parameters<typeof startApp>[0]>;

const nothing = async () => {};

/**
 * The apk argument overrides single methods of the replaced package step; the other options go to
 * startApp.
 */
async function start({ standIns = [], ...options }: Options = {}, apk = {}) {
  const backgrounds = {
    warmUpDialogBackground: nothing,
    warmUpSplashBackground: nothing,
    warmUpSecondaryBackgrounds: nothing,
  };
  // By default no progress arrives and the update answers openMain at once, so this step doesn't
  // hold the start up.
  const packageStep = {
    watchProgress: () => new Subject(),
    updateGame: async () => ({ kind: 'openMain' }),
    dispose: nothing,
    ...apk,
  };
  const app = await startApp({
    ...options,
    standIns: [
      [BackgroundImageInteractor, backgrounds],
      [SplashApkUpdateDomainService, packageStep],
      ...standIns,
    ],
  });
  return { ...app, backgrounds };
}

/**
 * Waits until the cubit has left initial and loading. The pattern is anchored, so loadingApk
 * counts as rest too.
 */
async function rest(cubit = getIt.get(SplashCubit)) {
  await expect.poll(() => cubit.state.kind).not.toMatch(/^(initial|loading)$/);
  return cubit;
}

test('a start passes its stages in order, also when its picture never comes', async () => {
  const { backgrounds, events } = await start();
  // Swapped in before the cubit is created. This promise never settles, so a start that awaited it
  // would not reach success.
  backgrounds.warmUpSplashBackground = () => new Promise(() => {});
  const cubit = getIt.get(SplashCubit);
  const stages: string[] = [];
  cubit.stream.subscribe((state) =>
    stages.push(state.kind === 'loading' ? state.stage : state.kind),
  );
  await rest(cubit);
  expect(stages).toEqual([
    'compatibilityCheck',
    'resourcesSetup',
    'permissionsCheck',
    'updatesCheck',
    'success',
  ]);
  // The whole list is compared, so an additional event would fail the test as well.
  expect(events.map(([type]) => type)).toEqual([
    'PermissionsCheckStart',
    'PermissionsCheckFinish',
    'SplashNavigateStart',
  ]);
});

// The first two rows need a numeric comparison: as text, 1.4.10 and 1.10.0 would both sort before
// 1.4.2. In the last row the minimum alone would force an update, but "soon" is no version, so the
// check fails and the player goes on.
test.each([
  ['1.4.10', '2.0.0', 'forceUpdateRequired'],
  ['1.4.2', '1.10.0', 'softUpdateAvailable'],
  ['1.0.0', '1.4.2', 'success'],
  ['2.0.0', 'soon', 'success'],
])('1.4.2 of the store against %s to %s ends in %s', async (min_version, latest_version, kind) => {
  const { reports } = await start({
    standIns: [[named.flavor, 'market' as never]],
    backEnd: {
      'GET /api/v1/client/versions': () => ({
        android: { market: { min_version, latest_version } },
      }),
    },
  });
  const cubit = await rest();
  expect(cubit.state.kind).toBe(kind);
  expect(reports.some((it) => it.includes('Version check failed'))).toBe(latest_version === 'soon');
  // Dismissing ends a soft offer in success but must not get past a forced one.
  await cubit.dismissSoftUpdate();
  expect(cubit.state.kind).toBe(kind === 'forceUpdateRequired' ? kind : 'success');
});

test('another environment counts as left only once its tokens are gone; two retries are one', async () => {
  const { events } = await start({ prefs: { app_last_env_type: 'dev' } });
  const prefs = getIt.get(SharedPrefsService);
  // Fails once only: the first sign-out leaves the tokens in place, and the retry below can clear
  // them.
  vi.spyOn(getIt.get(TokenStoreRepository), 'clearTokens').mockRejectedValueOnce(
    new Error('locked'),
  );
  const cubit = await rest();
  // The environment is accepted after the tokens are gone, so the stored value is still the old
  // one here.
  expect([cubit.state.kind, prefs.get('app_last_env_type', String)]).toEqual(['error', 'dev']);
  // The other steps of the sign-out ran all the same.
  expect(prefs.get('account_uuid', String)).toBeUndefined();
  expect(getIt.get(AuthRepository).isAuthenticated).toBe(false);

  // Both calls start together; the single navigation event below shows that they shared one run.
  await Promise.all([cubit.initialize(), cubit.initialize()]);
  expect([cubit.state.kind, prefs.get('app_last_env_type', String)]).toEqual(['success', 'prod']);
  expect(events.filter(([type]) => type === 'SplashNavigateStart')).toHaveLength(1);
});

test('an account whose tokens are lost leaves no chat lines to the next one', async () => {
  // A stored account without a session is a mismatch, which makes the bootstrap sign out and so
  // clear the command history.
  await start({ signedIn: false, prefs: { account_uuid: 'ana', command_history: ['/mail hush'] } });
  await rest();
  expect(getIt.get(SharedPrefsService).get('command_history', Array)).toBeUndefined();
});

const explainerOn = { splash_notification_permission_enabled: 'true' };
/**
 * Builds the preferences of an earlier showing. For 25 hours that is 90,000,000 ms ago, just over
 * the default interval of 86,400,000.
 */
const shown = (launch: number, hoursAgo: number) => ({
  splash_notification_explainer_last_shown_launch: launch,
  splash_notification_explainer_last_shown_at: Date.now() - hoursAgo * 3_600_000,
});

// The number is the count before this start, which adds one. In the last row 3 becomes 4, two more
// than the launch of the last showing, and 25 hours exceed a day. The two rows before it each miss
// one of the conditions.
test.each([
  ['the first launch', false, 0, {}, 'denied'],
  ['the second launch', true, 1, {}, 'denied'],
  ['a provisional permission', false, 1, {}, 'provisional'],
  ['two launches later on the same day', false, 3, shown(2, 23), 'denied'],
  ['one launch later on another day', false, 2, shown(2, 25), 'denied'],
  ['two launches and a day later', true, 3, shown(2, 25), 'denied'],
])('the explainer for %s: %s', async (_, isShown, splash_launch_count, last, status) => {
  // The minimum of 0 is invalid and falls back to 2; if it were taken as it is, the row with one
  // launch later would show the explainer.
  await start({
    remoteConfig: { ...explainerOn, splash_notification_permission_min_launches: '0' },
    prefs: { splash_launch_count, ...last },
    device: { 'permissions status': () => status },
  });
  expect((await rest()).state.kind).toBe(isShown ? 'notificationExplainer' : 'success');
});

// The columns are the status at first, the answer to a request, the calls expected in order, and
// the event logged.
test.each([
  ['denied', 'granted', ['request'], 'SplashNotificationPermissionGranted'],
  ['denied', 'permanentlyDenied', ['request', 'settings'], 'SplashNotificationDialogOpenSettings'],
  ['permanentlyDenied', '', ['settings'], 'SplashNotificationDialogOpenSettings'],
  ['restricted', '', [], 'SplashNotificationPermissionDenied'],
])('"Turn on", tapped twice, when %s and then %s', async (status, answer, expected, event) => {
  const asked: string[] = [];
  // In the request handler push returns the new length, which is above zero, so the expression
  // yields the answer.
  const { events } = await start({
    remoteConfig: explainerOn,
    prefs: { splash_launch_count: 1 },
    device: {
      'permissions status': () => status,
      'permissions request': () => asked.push('request') && answer,
      'permissions openAppSettings': () => asked.push('settings'),
    },
  });
  const cubit = await rest();
  await Promise.all([cubit.turnOnNotifications(), cubit.turnOnNotifications()]);
  // A second tap that got through would repeat entries in the list of calls. The permission's
  // event is last but one because another event follows on the way to success.
  expect([asked, events.at(-2)?.[0], cubit.state.kind]).toEqual([expected, event, 'success']);
});

test('a download shows, its late progress hides no modal, and a retry gets its path', async () => {
  const progress = new Subject<SplashApkProgress>();
  // Held open so that the test can look at the state while the update is still running.
  const update = Promise.withResolvers();
  const retryInstall = vi.fn(async (apkPath) => ({ kind: 'apkInstallStarted', apkPath }));
  await start(
    {},
    { watchProgress: () => progress, updateGame: () => update.promise, retryInstall },
  );
  const cubit = getIt.get(SplashCubit);
  await expect.poll(() => cubit.state).toEqual({ kind: 'loading', stage: 'updatesCheck' });
  const half = { progress: 50, bytesDownloaded: 1, totalSizeBytes: 2 };
  progress.next(half);
  expect(cubit.state).toEqual({ kind: 'loadingApk', ...half });
  update.resolve({ kind: 'errorInstallApk', errorMessage: 'no', apkPath: 'new.apk' });
  await expect.poll(() => cubit.state.kind).toBe('errorInstallApk');
  // Arrives after the update has failed. The calls that follow must still find the path of the
  // failed install.
  progress.next(half);
  await cubit.retryInstallApk();
  await cubit.reopenApkInstaller();
  // Reopening the installer goes through retryInstall as well, with the path from the result of
  // the first retry.
  expect(retryInstall.mock.calls).toEqual([['new.apk'], ['new.apk']]);
});
