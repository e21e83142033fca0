/*
 * Runs MainCubit inside a started app with a scripted backend and checks what the main screen's
 * state says after each answer. The helper opens the app, waits for the first server check to end
 * and hands over the cubit; the tests then press play through preparePlay, or watch the state
 * settle by itself. Replies, preferences and whole interactors can be replaced for each test.
 */
import { NEVER } from 'rxjs';
import { expect, onTestFinished, test } from 'vitest';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import { accountUid, startApp } from '#test/start-app.ts';
import { listedServer } from '#test/test-server.ts';
import { MainCubit } from './main-cubit.ts';

const character = { username: 'Ana_Lima', sex: 'female', account_key: 'key', char_id: 12.9 };

/**
 * Replies in backEnd are merged over the defaults one by one, but other options replace theirs
 * whole. A test that passes prefs must therefore repeat the country code.
 */
async function open({ backEnd = {}, ...options }: Parameters<typeof startApp>[0] = {}) {
  const app = await startApp({
    prefs: { country_code_alpha3: 'bra' },
    backEnd: {
      'GET /api/v1/servers': () => [listedServer(4, { is_primary: true })],
      'GET /api/v1/characters': () => [character],
      'POST /api/v1/access/check': () => ({ allowed: true }),
      ...backEnd,
    },
    ...options,
  });
  const main = getIt.get(MainCubit);
  onTestFinished(() => main.close());
  // preparePlay refuses unless the status is 'ready', so a test that pressed play before the first
  // sync ended would get false for the wrong reason.
  await expect.poll(() => app.events.join()).toContain('ServerRecommendSyncSuccess');
  return { app, main };
}

test.each([
  [{ allowed: true, message: 'x' }, 'true', undefined],
  [
    { allowed: false, message: ' Later ', ends_at: 60.9 },
    'false',
    { message: 'Later', endsAt: new Date(60_000) },
  ],
  [{ allowed: 'yes' }, 'false', undefined],
  [{ allowed: 'yes' }, 'true', {}],
])(
  'the access check answers %j with maintenance %s',
  async (answer, maintenance_enabled, denial) => {
    const { main } = await open({
      remoteConfig: { maintenance_enabled },
      backEnd: { 'POST /api/v1/access/check': () => answer },
    });
    expect(await main.preparePlay('en')).toBe(!denial);
    expect(main.state.accessDenial).toEqual(denial);
  },
);

test('a character that is gone is forgotten, and creation needs a usable skin', async () => {
  const skin = { id: 'a', zezEdeduvAd: 217, gender: 'Male', icon: { url: 'a.webp' } };
  const { main } = await open({
    backEnd: {
      'GET /api/v1/characters': () => [],
      'GET /api/v1/content/game_objects': () => [skin],
    },
  });
  expect(await main.preparePlay('en')).toBe(false);
  expect(main.state).toMatchObject({ status: 'error', selectedServer: { character: undefined } });
  // The backend hands out this same object, so the change reaches the next request. With 'Male' no
  // skin was usable and play failed; 'male' is accepted.
  skin.gender = 'male';
  // Without this the status would still be 'error', and preparePlay would return at once.
  main.clearErrorState();
  expect(await main.preparePlay('en')).toBe(true);
});

test('a session that has ended elsewhere is no error of the main screen', async () => {
  // The refresh is refused as well as the request, so the session can't be renewed and ends.
  const refuse = () => new Response(null, { status: 401 });
  const { main } = await open({
    backEnd: { 'GET /api/v1/characters': refuse, 'POST /api/v1/authenticate/refresh': refuse },
  });
  expect(await main.preparePlay('en')).toBe(false);
  expect([getIt.get(AuthRepository).isAuthenticated, main.state.error]).toEqual([false, undefined]);
});

test('files that were ready are not ready after a failed check, and the way goes on', async () => {
  // The empty download list makes the first check report the files as ready.
  const files = {
    verifyProgressStream: NEVER,
    invalidateCache() {},
    async fetchFileHashes() {},
    async verifyLocalFiles() {},
    getDownloadListFiles: () => ({ files: [] }),
  };
  const { main } = await open({ standIns: [[FileIntegrityInteractor, files]] });
  // The first call leaves 'ready' before its first await, so the second one, started in the same
  // turn, is turned away.
  expect(await Promise.all([main.preparePlay('en'), main.preparePlay('en')])).toEqual([
    true,
    false,
  ]);
  expect(main.state.areFilesReady).toBe(true);
  // The file check now fails after the hashes were fetched. Play still answers true, but the
  // earlier areFilesReady must not survive.
  files.verifyLocalFiles = () => Promise.reject(new Error('disk'));
  expect(await main.preparePlay('en')).toBe(true);
  expect(main.state).toMatchObject({ status: 'error', areFilesReady: false });
});

test.each([false, true])(
  'a server with a character becomes the main one (told before: %s)',
  async (wasTold) => {
    const { app, main } = await open({
      server: null,
      prefs: { country_code_alpha3: 'bra', [`primary_server_notify_key_${accountUid}`]: wasTold },
      backEnd: {
        'GET /api/v1/servers': () => [listedServer(4, { character_exists: true })],
        'GET /api/v1/servers/recommended': () => listedServer(4),
        [`POST /api/v1/servers/${accountUid}`]: () => '',
      },
    });
    await expect
      .poll(() => main.state)
      .toMatchObject({
        status: 'ready',
        selectedServer: { isPrimary: true },
        showPrimaryServerTooltip: !wasTold,
      });
    const posts = app.requests.filter(({ method }) => method === 'POST');
    // Exactly one POST is expected: the newly marked server is published again, and that must not
    // mark it a second time.
    expect(await Promise.all(posts.map((it) => it.json()))).toEqual([
      { server_id: '4', is_primary: true },
    ]);
  },
);
