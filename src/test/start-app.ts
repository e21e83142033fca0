import { onTestFinished, vi } from 'vitest';
import { configureDependencies } from '#app/configure-dependencies.ts';
import type { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AppDatabase } from '#core/database/app-database.ts';
import { getIt } from '#core/di/get-it.ts';
import type { Token } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { FeatureToggleResolver } from '#core/feature-toggle/feature-toggle-resolver.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { SelectedServerIdCache } from '#core/server/selected-server-id-cache.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import { type PrefValue, SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { installMainFlow } from '#features/main-flow/install-main-flow.ts';
import { GameCode } from '#game/core/bootstrap/game-code.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientJson } from '#game/core/client-interaction/client-json.ts';
import { MethodInvoker } from '#game/core/client-interaction/method-invoker.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
// Here, so that no test's time goes into loading the game's code.
import '#game/install-game.ts';
import { fakeHost } from './fake-host.ts';
import { registerSilentLog } from './silent-log.ts';
import { selectServer, testServer } from './test-server.ts';

/** The account that is signed in, unless a test says otherwise. */
export const accountUid = 'account-uid';

interface Options {
  signedIn?: boolean;
  /** What an earlier run left in the preferences. */
  prefs?: Record<string, PrefValue>;
  secrets?: Record<string, string>;
  remoteConfig?: Record<string, string>;
  /** By "GET /api/v1/ff": what is no `Response` goes out as JSON. Other addresses get a 404. */
  backEnd?: Record<string, (request: Request) => unknown>;
  /** By "channel method"; other methods give null. */
  device?: Record<string, (args: unknown) => unknown>;
  /** What differs from `testServer`, which the account has selected; null is no account at all. */
  server?: Partial<ServerInfoEntity> | null;
  /** Instances in place of the real ones. */
  standIns?: readonly (readonly [token: Token<unknown>, instance: object])[];
}

const deviceInfo = {
  ...Object.fromEntries(
    'board brand device fingerprint hardware host id manufacturer model product release tags type'
      .split(' ')
      .map((name) => [name, name]),
  ),
  isPhysicalDevice: true,
  sdkInt: 34,
  supportedAbis: ['arm64-v8a'],
};

function secretsInMemory(initial: Record<string, string>) {
  const secrets = new Map(Object.entries(initial));
  return {
    read: async (key: string) => secrets.get(key),
    write: async (key: string, value: string) => void secrets.set(key, value),
    delete: async (key: string) => void secrets.delete(key),
  };
}

/**
 * The application with its real wiring and the game's features, without its screens. The test plays
 * the client, the back end and the device.
 */
export async function startApp({ remoteConfig = {}, signedIn = true, ...options }: Options = {}) {
  const app = {
    /** What the client was told: `chat:send ["hi"]`. */
    sent: [] as string[],
    events: [] as [type: AnalyticsEventType, parameters: unknown][],
    /** The reasons of the crash reports. */
    reports: [] as string[],
    requests: [] as Request[],
    /** The client calls; 40.0 is `new Number(40)`. Gives the answer's text. */
    call: (method: string, ...args: unknown[]) =>
      MethodInvoker.instance.callMethod(ClientJson.stringify({ method, args } as never)),
  };

  const activation = () => ({ activated: true, values: remoteConfig });
  const device: Options['device'] = {
    'firebase/core initializeApp': () => ({ remoteConfig }),
    'firebase/remote_config activate': activation,
    'firebase/remote_config fetchAndActivate': activation,
    'firebase/crashlytics recordError': (args) => app.reports.push(Object(args).reason),
    'package_info get': () => ({
      appName: '',
      packageName: '',
      version: '1.4.2',
      buildNumber: '120',
    }),
    'device_info getAndroidDeviceInfo': () => deviceInfo,
    'udid get': () => 'udid',
    ...options.device,
  };
  fakeHost(async (channel, method, args) => {
    const answer = device[`${channel} ${method}`];
    // These plug-ins have a half in the browser.
    if (!answer && /file_tools|storage_space/.test(channel)) throw { code: 'missing_plugin' };
    return answer?.(args) ?? null;
  });

  const browserFetch = window.fetch.bind(window);
  vi.spyOn(window, 'fetch').mockImplementation(async (input, init) => {
    const request = new Request(input, init);
    const { host, pathname } = new URL(request.url);
    if (!host.endsWith('.example')) return browserFetch(request);
    app.requests.push(request.clone());
    const route = options.backEnd?.[`${request.method} ${pathname}`];
    const answer = route ? await route(request) : new Response(null, { status: 404 });
    return answer instanceof Response ? answer : Response.json(answer ?? {});
  });

  localStorage.clear();
  for (const [key, value] of Object.entries(options.prefs ?? {})) {
    localStorage.setItem(`prefs.${key}`, JSON.stringify(value));
  }
  const firebase = await FirebaseApp.initialize();
  await getIt.reset(registerSilentLog);
  // The silent log gives way to the application's own, whose wiring begins in the same turn.
  void getIt.reset();
  const tokens = { access_token: 'access-token', refresh_token: 'refresh-token' };
  getIt.standIn(SecureStorage, secretsInMemory({ ...(signedIn && tokens), ...options.secrets }));
  const database = new AppDatabase();
  onTestFinished(() => database.dispose());
  getIt.standIn(AppDatabase, database);
  // What a test leaves under way would be tried again in the next one, and log there.
  getIt.standIn(named.retryCount, 0);
  for (const [token, instance] of options.standIns ?? []) getIt.standIn(token, instance);
  await configureDependencies(firebase);
  await installMainFlow();
  if (signedIn) {
    // Known to have no server, so that only a test that uses the database starts SQLite.
    getIt.get(SelectedServerIdCache).select(accountUid, undefined);
    await getIt.get(AccountStoreRepository).saveAccountUuid(accountUid);
  }
  FeatureToggleResolver.instance.init(
    false,
    getIt.get(FirebaseRemoteConfigCustom),
    getIt.get(SharedPrefsService),
  );
  getIt.get(ClientInteraction).callMethod = async (method, args) => {
    app.sent.push(`${method} ${ClientJson.stringify(args ?? null)}`);
  };
  getIt.get(AnalyticsInteractor).logEvent = (type, parameters) => {
    app.events.push([type, parameters]);
  };
  if (options.server !== null) await selectServer({ ...testServer, ...options.server });
  await getIt.get(GameCode).load();
  return app;
}
