/*
 * Follows the game's files from the server to the phone: an interrupted first download, the repair
 * of a damaged file, and the update of the application package. Environment variables shape the
 * published game, scripted answers disturb the transfers, and the device's free space is set as
 * the test goes. The outcome is judged from two sides, by the hashes of the files stored in the
 * browser and by the requests that the back end recorded.
 */
import { createHash } from 'node:crypto';
import { expect, onTestFinished, test, vi } from 'vitest';
import { makeGame } from '../world/features/files/game.ts';
import { Random } from '../world/random.ts';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

/**
 * Both tests call this before they open a player. The variables are put back when the calling test
 * finishes, whether it passed or not, so they do not leak into the next one.
 */
function publish(variables: Record<string, string>) {
  for (const [name, value] of Object.entries(variables)) vi.stubEnv(name, value);
  onTestFinished(() => void vi.unstubAllEnvs());
}

/** The SHA-1 of each of the game's files on the phone, by its path. */
const filesOf = (player: Player) =>
  player.page.evaluate(async () => {
    const found: Record<string, string> = {};
    async function read(folder: FileSystemDirectoryHandle, prefix: string) {
      for await (const [name, entry] of folder.entries()) {
        if (entry instanceof FileSystemFileHandle) {
          const digest = await crypto.subtle.digest(
            'SHA-1',
            await (await entry.getFile()).arrayBuffer(),
          );
          // Base64, the same form as the digests of the expected files, so the two maps can be
          // compared directly.
          found[prefix + name] = btoa(String.fromCharCode(...new Uint8Array(digest)));
        } else if (entry instanceof FileSystemDirectoryHandle && name !== 'hard_tutorial') {
          // The prefix grows with each folder, which gives keys such as
          // velno_novo/data/handling.cfg, without the leading 'external'.
          await read(entry, `${prefix}${name}/`);
        }
      }
    }
    await read(await (await navigator.storage.getDirectory()).getDirectoryHandle('external'), '');
    return found;
  });

/**
 * Writes five bytes over the start of the file and keeps the rest. A file of at least five bytes
 * keeps its size, so a check of sizes alone would not notice. The change takes effect when the
 * stream is closed.
 */
const damage = (player: Player, path: string) =>
  player.page.evaluate(async (names) => {
    let folder = await navigator.storage.getDirectory();
    for (const name of names.slice(0, -1)) folder = await folder.getDirectoryHandle(name);
    const file = await folder.getFileHandle(names.at(-1) ?? '');
    const stream = await file.createWritable({ keepExistingData: true });
    await stream.write('cheat');
    await stream.close();
  }, `external/${path}`.split('/'));

const downloadsOf = async (player: Player) =>
  (await player.backEnd.requests()).filter(({ url }) => url.includes('.example/game/'));

test('the files arrive over a line that breaks and a restart; later only a damaged one comes again', async () => {
  publish({ WORLD_GAME_MB: '2', WORLD_GAME_FILES: '24' });
  const game = await makeGame('velno_novo');
  // A fixed seed, so the transfers break at the same bytes in every run.
  const random = new Random(7);
  // Two answers for each file, each used once and each cut within the first third of its length.
  // Even if the second request resumes where the first one broke, about a third of the file is
  // still to come.
  const cuts = [...game].flatMap(([path, { bytes }]) =>
    [1, 2].map(() => ({
      method: 'GET',
      path: `/game/${path}`,
      times: 1,
      cutAfterBytes: random.int(1, Math.floor(bytes.length / 3)),
    })),
  );
  const handling = 'velno_novo/data/handling.cfg';
  // However late the restart comes, the first file is still on its way.
  const crawl = { method: 'GET', path: `/game/${handling}`, times: 1, bytesPerSecond: 1 };
  const player = await openPlayer({ answers: [crawl, ...cuts] });
  await player.launchGame();
  // The restart has to fall into the middle of the download, after many requests but before the
  // crawling file is complete.
  await expect
    .poll(async () => (await downloadsOf(player)).length, { timeout: 60_000 })
    .toBeGreaterThan(30);
  await player.restart();
  await player.enterGame();

  // Archives and files for armeabi are left out, so finding one of them on the phone fails the
  // comparison just as a missing file does.
  const whole = Object.fromEntries(
    [...game]
      .filter(([path]) => !/\.zip$|armeabi/.test(path))
      .map(([path, { bytes }]) => [path, createHash('sha1').update(bytes).digest('base64')]),
  );
  expect(await filesOf(player)).toEqual(whole);
  const fetched = await downloadsOf(player);
  // A range header shows that a broken transfer was taken up again instead of beginning at its
  // first byte.
  expect(fetched.some(({ headers }) => headers.range)).toBe(true);
  expect(await player.device.received('local_notifications', 'stopForegroundService')).toHaveLength(
    1,
  );

  await damage(player, handling);
  await player.scene('cache-rejected');
  await player.tap('Retry');
  await player.route('DownloadRouteWrapper').waitFor({ state: 'detached' });
  // The requests counted before the damage are skipped. What remains must be the one damaged file,
  // so fetching an intact file again fails here.
  expect((await downloadsOf(player)).slice(fetched.length).map(({ url }) => url)).toEqual([
    `https://files.tavermo.example/game/${handling}`,
  ]);
  expect(await filesOf(player)).toEqual(whole);

  await damage(player, handling);
  await player.scene('file-check');
  await player.route('FileIntegrityErrorModalRoute').waitFor();
});

test('a newer package is installed, too little room and a lost file are told, and a newer client starts', async () => {
  publish({ APK_BUILD: '101' });
  const player = await openPlayer({
    remoteConfig: { direct_client_update_enabled: true },
    answers: [{ method: 'GET', path: '/game/velno_novo/game.set', status: 404, times: 1 }],
  });
  await player.tap('cancel');
  // Two calls of the installer, although the package itself is fetched once, as checked below.
  await expect
    .poll(() => player.device.received('package_installer', 'installApk'))
    .toHaveLength(2);
  await player.device.set({ freeBytes: 1024 });
  // The wait for the page load begins together with the tap. Begun afterwards, it could miss the
  // load.
  await Promise.all([player.page.waitForEvent('load'), player.tap('install')]);
  expect(await player.backEnd.requests('/packages/tavermo_b101.apk')).toHaveLength(1);

  await player.launchGame();
  await player.see(/Available: 1\.00 KB/);
  await player.tap('Retry');
  await player.see(/Failed to download 1 of 4 files/);
  await player.device.set({ freeBytes: 1e9 });
  await player.tap('Retry');
  await player.waitForGame();
  // Four files and one repeat of the file that was answered with 404. The package lies under
  // another path and is not counted.
  expect(await downloadsOf(player)).toHaveLength(5);
  const loaded = (await player.device.calls()).filter(({ method }) =>
    method.includes('loadDirectClient'),
  );
  expect(loaded.map(({ args }) => args)).toEqual([
    [expect.stringMatching(/arm64-v8a\/\w{64}\/libvelno\.so$/)],
  ]);
});
