/*
 * Runs whole passes against a simulated phone and host: a case writes local files, serves hosted
 * ones with manifests computed from their real hashes and sizes, then compares the final state,
 * the fetched paths or what is left on disk. Passes go on after the call that began them has
 * returned, so the tests poll for a resting state. The last two tests go round the pass: one asks
 * for the check of a single file, the other drives tracking and speed analysis on a fake clock.
 */
import { strToU8, zipSync } from 'fflate';
import { xxhash32 } from 'hash-wasm';
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { idleGroup } from '#core/file-download/download-state.ts';
import { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { startApp } from '#test/start-app.ts';
import { selectServer, testServer } from '#test/test-server.ts';
import { DownloadSpeedAnalysisDomainService } from './download-speed-analysis-domain-service.ts';
import { DownloadTracking } from './download-tracking.ts';
import { MainCacheDownloadInteractor } from './main-cache-download-interactor.ts';

type Files = Record<string, string | Uint8Array<ArrayBuffer>>;
type Options = NonNullable<Parameters<typeof startApp>[0]>;

// Of no particular time: the same content is the same archive.
const zip = (name: string, text: string) =>
  zipSync({ [name]: strToU8(text) }, { mtime: '2000-01-01' });

/** A phone with these files, and a host with those. */
async function start(local: Files, hosted: Files, options: Options & { zipStatus?: number } = {}) {
  for (const [path, content] of Object.entries(local))
    await deviceFiles.write(`external/${path}`, content);
  // Archives and plain files have separate manifests, as the route below picks one by the end of
  // the URL. Each entry starts with the hash, the size in bytes and the URL of the content.
  const manifest = async (ofArchives: boolean) => {
    const entries = Object.entries(hosted)
      .filter(([path]) => path.endsWith('.zip') === ofArchives)
      .map(async ([path, content]) => [
        path,
        [await xxhash32(content), content.length, `https://cdn.example/${path}`, true],
      ]);
    return Object.fromEntries(await Promise.all(entries));
  };
  // The order of the spreads matters: a test's own routes come last and so replace the generated
  // ones, while `backEnd` as a whole overrides the one inside `options`. `zipStatus` breaks the
  // manifest of the archives alone.
  const app = await startApp({
    ...options,
    backEnd: {
      'GET /api/v1/servers/files_hashes': ({ url }) =>
        url.endsWith('zip') && options.zipStatus
          ? new Response(null, { status: options.zipStatus })
          : manifest(url.endsWith('zip')),
      ...Object.fromEntries(
        Object.entries(hosted).map(([path, content]) => [
          `GET /${path}`,
          () => new Response(content),
        ]),
      ),
      ...options.backEnd,
    },
  });
  const pass = getIt.get(MainCacheDownloadInteractor);
  return {
    app,
    pass,
    async run() {
      // Resolves once the download has been started, not finished, hence the poll. `needs` stands
      // for `needsStorageConfirm`.
      await pass.recheck();
      await expect.poll(() => pass.current.kind).toMatch(/ready|failed|needs/);
      return pass.current;
    },
    // URLs of other hosts have nothing after the split and drop out. The list covers the app's
    // whole life, so it grows from run to run.
    fetched: () =>
      app.requests.flatMap(({ url }) => url.split('https://cdn.example/').slice(1)).sort(),
    onDisk: async () =>
      (await deviceFiles.walk('external')).map((path) => path.slice('external/'.length)).sort(),
  };
}

test('a pass fetches what is missing or wrong, keeps the exceptions and removes the rest', async () => {
  const kept = {
    'velno_novo/GOOD.dat': 'good',
    'velno_novo/game.set': 'changed by the game',
    'velno_novo/binder.dat': 'phrases',
    'velno_classic/other.zip': 'of the other map',
    'hard_tutorial/pack.dat': 'tutorial',
  };
  const { run, fetched, onDisk } = await start(
    {
      ...kept,
      'velno_novo/WRONG.dat': 'evil',
      'velno_novo/lying.dat.zip': zip('lying.dat', 'lying'),
      'velno_novo/old/deep/stale.dat': 'stale',
      'velno_novo/unlisted.zip': 'x',
      'velno_novo/packed.dat.zip.part': 'x',
      'velno_novo/cinfo.bin': 'derived',
    },
    {
      'velno_novo/good.dat': 'good',
      'velno_novo/wrong.dat': 'fine',
      'velno_novo/game.set': 'defaults',
      'velno_novo/log.txt': 'empty log',
      'velno_novo/lying.dat': 'lying',
      'velno_novo/lying.dat.zip': zip('lying.dat', 'lying'),
      'velno_novo/packed.dat': 'packed',
      'velno_novo/packed.dat.zip': zip('packed.dat', 'packed'),
      'clientlibs/armeabi-v7a/libmultiplayer.so': 'for another processor',
    },
  );
  const inMap = (...names: string[]) => names.map((name) => `velno_novo/${name}`);
  expect(await run()).toEqual({ kind: 'ready' });
  // `good.dat` is satisfied by `GOOD.dat`, `lying.dat` comes out of the archive already on disk,
  // `game.set` keeps its changed content and the library is not wanted. For `packed.dat` the
  // archive is fetched instead of the file.
  expect(fetched()).toEqual(inMap('log.txt', 'packed.dat.zip', 'wrong.dat'));
  expect(await onDisk()).toEqual(
    [...Object.keys(kept), ...inMap('log.txt', 'lying.dat', 'packed.dat', 'wrong.dat')].sort(),
  );
  expect((await deviceFiles.entries('external/velno_novo')).map(({ name }) => name)).not.toContain(
    'old',
  );

  // A second download in the same process must not take the first one's end for its own.
  await deviceFiles.remove('external/velno_novo/wrong.dat');
  expect(await run()).toEqual({ kind: 'ready' });
  // Three paths from the first run, and `wrong.dat` again.
  expect(fetched()).toHaveLength(4);
});

test.each([
  ['a file in place of the root', () => deviceFiles.write('external', 'x')],
  ['a folder in place of a file', () => deviceFiles.directoryHandle('external/m/a.dat', true)],
  ['a folder in place of a part', () => deviceFiles.directoryHandle('external/m/b.dat.part', true)],
])('a pass that was ready mends %s, once the main screen has found it', async (_, damage) => {
  const { run, pass, onDisk } = await start({}, { 'm/a.dat': 'a', 'm/b.dat': 'b' });
  await run();
  await deviceFiles.remove('external');
  await damage();
  const integrity = getIt.get(FileIntegrityInteractor);
  integrity.invalidateCache();
  // Plays the main screen: the pass still says `ready`, and only the list of files to download,
  // now not empty, makes `ensureStarted` begin again.
  await integrity.verifyLocalFiles('ScreenPlay');
  await pass.ensureStarted(false);
  await expect.poll(() => pass.current.kind).toMatch(/ready|failed/);
  expect([pass.current.kind, ...(await onDisk())]).toEqual(['ready', 'm/a.dat', 'm/b.dat']);
});

// In the second row the answer settles only when the request is aborted, which holds the pass in
// `downloading` until the map changes.
test.each<[string, (request: Request) => unknown]>([
  ['ready', () => new Response('a')],
  ['downloading', ({ signal }) => new Promise((_, fail) => signal.addEventListener('abort', fail))],
])('a pass that is %s for one map is neither for another', async (kind, firstAnswer) => {
  // The first request gets the row's answer, the next one the plain content.
  const answers = [firstAnswer, () => new Response('a')];
  const { pass, fetched, onDisk } = await start(
    {},
    { 'm/a': 'a' },
    { backEnd: { 'GET /m/a': (request) => answers.shift()?.(request) } },
  );
  await pass.ensureStarted(false);
  await expect.poll(() => [pass.current.kind, fetched().length]).toEqual([kind, 1]);
  await deviceFiles.remove('external/m/a');
  await selectServer({ ...testServer, gameMap: 'velno_classic' });
  // Not awaited, as `isReady` has to be false as soon as the call returns.
  void pass.ensureStarted(false);
  expect(pass.isReady).toBe(false);
  await expect.poll(() => pass.current.kind, { timeout: 30_000 }).toBe('ready');
  expect(await onDisk()).toEqual(['m/a']);
});

const archive = zip('a.dat', 'content');
const packed = { 'm/a.dat': 'content', 'm/a.dat.zip': archive };
const noHashing = { 'file_tools_native verifyFiles': () => Promise.reject({ code: 'IO' }) };

// Each row gives the local files, the hosted files, the options, the part of the final state that
// must match, and the files left on disk. A bad manifest ends the pass before any cleanup, so
// `m/old` stays. In the last row the needed room is the archive plus the 7 bytes of `content`, and
// the phone has only the archive's length free, so it is 7 bytes short and nothing is fetched.
test.each<[string, Files, Files, Parameters<typeof start>[2], object, string[]]>([
  [
    'a key leads outside',
    { 'm/old': 'x' },
    { 'm/../../x': 'x' },
    {},
    { errorType: 'fileListFetch' },
    ['m/old'],
  ],
  [
    'an archive leads outside',
    {},
    { ...packed, 'm/a.dat.zip': zip('../x', 'x') },
    {},
    { errorType: 'verification' },
    ['m/a.dat.zip'],
  ],
  [
    'an archive waits and its manifest is gone',
    { 'm/a.dat.zip': archive, 'm/b.zip.part': 'x' },
    packed,
    { zipStatus: 404 },
    { errorType: 'verification' },
    ['m/a.dat.zip'],
  ],
  [
    'an archive waits and hashing fails',
    { 'm/a.dat.zip': archive },
    packed,
    { device: noHashing },
    { errorType: 'verification' },
    ['m/a.dat.zip'],
  ],
  [
    'only the archives’ manifest is gone',
    {},
    packed,
    { zipStatus: 404 },
    { kind: 'ready' },
    ['m/a.dat'],
  ],
  [
    'the host sends other bytes',
    {},
    { 'm/a': 'right' },
    { backEnd: { 'GET /m/a': () => new Response('wrong') } },
    { errorType: 'verification', failedFilesCount: 1 },
    ['m/a'],
  ],
  [
    'there is room for a file but not for its archive too',
    {},
    packed,
    {
      device: {
        'brenlow.messages.storage_space_native.StorageSpaceNativeApi.freeBytes send': () => [
          archive.length,
        ],
      },
    },
    { kind: 'needsStorageConfirm', requiredBytes: archive.length + 7 },
    [],
  ],
])('when %s', async (_, local, hosted, options, end, files) => {
  const { run, onDisk } = await start(local, hosted, options);
  expect(await run()).toMatchObject(end);
  expect(await onDisk()).toEqual(files);
});

test('without a manifest, the client’s check of a file is reported and skipped', async () => {
  const backEnd = { 'GET /api/v1/servers/files_hashes': () => [] };
  const { app } = await start({}, {}, { backEnd, server: { gameMap: 'velno_novo' } });
  const outcomes: string[] = [];
  const integrity = getIt.get(FileIntegrityInteractor);
  integrity.fileCheckStream.subscribe(({ outcome }) => outcomes.push(outcome));
  // The single check settles without throwing; the failure shows only in the outcome and in the
  // report.
  await integrity.verifyGameFile('a.dat');
  expect(outcomes).toEqual(['skipped']);
  await expect.poll(() => app.reports.join()).toContain('Error verifying file');
});

test('a crawling download counts as slow after ten seconds, and as stalled once a minute', () => {
  vi.useFakeTimers();
  // Read by the logger below at the moment of each event, so every entry carries its second.
  let second = 0;
  const events: string[] = [];
  const tracking = new DownloadTracking(
    { logEvent: (type) => void events.push(`${second} ${type}`) },
    1e6,
    1,
  );
  const speeds = new DownloadSpeedAnalysisDomainService();
  const slow: number[] = [];
  // Each round is one second of the fake clock. Progress jumps from 20 to 80 at second 3 and then
  // stands still, though the byte count still rises by one each round.
  for (; second < 120; second++) {
    const progressPercent = second < 3 ? 20 : 80;
    tracking.onProgress({
      ...idleGroup,
      progressPercent,
      downloadedBytes: second,
      speedBytesPerSecond: 5000,
    });
    if (speeds.analyzeSpeed(5000)) slow.push(second);
    vi.advanceTimersByTime(1000);
  }
  expect(slow[0]).toBe(14);
  expect(events).toEqual([
    '0 CacheDownloadStart',
    '3 CacheDownloadProgress',
    '45 CacheDownloadStalled',
    '105 CacheDownloadStalled',
  ]);
});
