/*
 * Checks in which order background pictures are downloaded and lifted into memory, and which
 * slides the loading screen gets. `plan` syncs a fake back end's configuration, then builds the
 * interactor around a loader and a memory that only record their calls. Downloads stay pending
 * until the test resolves `network`, so the queue can be examined while its first lift still
 * waits.
 */
import { BehaviorSubject } from 'rxjs';
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';
import { startApp } from '#test/start-app.ts';
import { BackgroundImageInteractor } from './background-image-interactor.ts';

async function plan(configuration: object) {
  await startApp({ backEnd: { 'GET /api/v1/servers/config/backgrounds': () => configuration } });
  const config = getIt.get(ServerConfigRepository);
  await config.forceSyncBackgrounds();
  const isSignedIn = new BehaviorSubject(false);
  // One promise serves all downloads, so resolving it finishes them together.
  const network = Promise.withResolvers<void>();
  const downloads: string[] = [];
  const lifts: unknown[] = [];
  const interactor = new BackgroundImageInteractor(
    config,
    isSignedIn,
    {
      deviceCap: 2400,
      prefetch(urls, _, priority) {
        downloads.push(`${urls} ${priority}`);
        return network.promise;
      },
    },
    {
      async warmUpFromDisk(src) {
        lifts.push(src);
        return 'warmed';
      },
    },
    {
      splash: '',
      auth: '',
      main: '',
      loadGame: '',
      dialog: '',
      loadFiles: ['A', 'B'],
      inGame: ['spawn'],
    },
  );
  return { interactor, isSignedIn, network, downloads, lifts };
}

test('the next screen’s picture comes first, and a sign-in jumps the queue', async () => {
  const { interactor, isSignedIn, network, downloads, lifts } = await plan({
    auth_background_url: 'auth',
    main_background_url: 'main',
    splash_background_url: 'splash',
    load_files_background_urls: ['1', '2', 'auth'],
  });
  expect(downloads).toEqual([]);
  await interactor.warmUpSplashBackground();
  // `splice(0)` empties the record as well, so the last check sees only the queued lifts.
  expect(lifts.splice(0)).toEqual(['splash', 'auth']);
  interactor.warmUpSecondaryBackgrounds();
  isSignedIn.next(true);
  // The third slide is `auth` again and joins the download in flight, and the sign-in adds none:
  // five entries remain.
  expect(downloads).toEqual(['auth high', '1 normal', 'splash low', 'main low', '2 low']);
  network.resolve();
  // `auth` was already being lifted when the sign-in came, so `main` overtakes only `1` and
  // `spawn`.
  await expect.poll(() => lifts).toEqual(['auth', 'main', '1', 'spawn']);
});

// A list wins over the single URL, and the two assets repeat: the third slide takes index 2 % 2 =
// 0, thus `A`.
test.each([
  [{ load_files_background_urls: ['1', '2', '3'], load_files_background_url: '0' }, '1A 2B 3A'],
  [{ load_files_background_urls: [], load_files_background_url: '0' }, '0A'],
  [{}, 'A B'],
])('%j gives the slides %s', async (configuration, slides) => {
  const { interactor } = await plan(configuration);
  expect(interactor.loadingFilesPool.map(({ url = '', asset }) => url + asset).join(' ')).toBe(
    slides,
  );
});
