/*
 * Tests downloading at three levels: the data source against scripted answers of a host, the
 * interactor with its queue over transfers that the test settles by hand, and the notification
 * under fake timers. The engine tests name files by single letters, so the order in which
 * transfers begin reads as a string. States arrive asynchronously, which is why those tests poll
 * for what they expect.
 */
import { BehaviorSubject, Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Connectivity } from '#platform/device/connectivity.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { startApp } from '#test/start-app.ts';
import {
  DioFileDownloadDataSource,
  type DownloadOutcome,
} from './dio-file-download-data-source.ts';
import {
  type FileForDownload,
  type GroupDownloadState,
  idleGroup,
  type MultiFileDownloadState,
} from './download-state.ts';
import { FileDownloadInteractor } from './file-download-interactor.ts';
import { ForegroundDownloadDomainService } from './foreground-download-domain-service.ts';

const fileOf = (name: string): FileForDownload => ({
  url: `https://files.example/${name}`,
  path: `downloads-test/${name}`,
  type: 0,
  size: 6,
});
/**
 * The file has 6 bytes, so its last index is 5: partial('cdef', 2) announces bytes 2-5/6.
 */
const partial = (body: string, from: number) =>
  new Response(body, { status: 206, headers: { 'content-range': `bytes ${from}-5/6` } });
const status = (status: number) => new Response(null, { status });
const whole = () => new Response('abcdef');
/**
 * Each pull adds six more bytes and the stream is never closed, so a reader that waited for its
 * end would hang.
 */
const endless = () =>
  new Response(
    new ReadableStream({ pull: (it) => it.enqueue(new TextEncoder().encode('abcdef')) }),
  );

// The columns are the end of the title, what the .part file holds beforehand, the answers in
// order, the Range header expected on each request (null for none), and the final content,
// undefined for a failure. In the first row two bytes are present, so the request asks from 2 and
// 'cdef' is appended. A 416 with 6 bytes present counts as complete; with 7 or 2 the file is
// fetched again from the start.
test.each([
  ['is resumed', 'ab', () => [partial('cdef', 2)], ['bytes=2-'], 'abcdef'],
  ['is replaced by a whole answer', 'xxxx', () => [whole()], ['bytes=4-'], 'abcdef'],
  ['is complete already', 'abcdef', () => [status(416)], ['bytes=6-'], 'abcdef'],
  ['is too long', 'abcdefg', () => [status(416), whole()], ['bytes=7-', null], 'abcdef'],
  [
    'is too short for a host without the rest',
    'ab',
    () => [status(416), whole()],
    ['bytes=2-', null],
    'abcdef',
  ],
  ['gets too much', 'ab', () => [endless(), whole()], ['bytes=2-', null], 'abcdef'],
  ['gets another range', 'ab', () => [partial('bcde', 1), whole()], ['bytes=2-', null], 'abcdef'],
  ['meets a busy host', '', () => [503, 429, 408].map(status), [null, null, null], undefined],
  ['is not on the host', '', () => [status(404)], [null], undefined],
])('a partial file that %s', async (_, part, answersOf, ranges, content) => {
  // The answers are built when the case runs, since a Response body can be read just once.
  const answers = answersOf();
  const app = await startApp({ server: null, backEnd: { 'GET /a': () => answers.shift() } });
  const file = fileOf('a');
  await deviceFiles.write(`${file.path}.part`, part);
  const { kind } = await getIt
    .get(DioFileDownloadDataSource)
    .download(file, new AbortController().signal, () => {});
  expect(kind).toBe(content ? 'success' : 'failure');
  expect(
    app.requests.filter(({ url }) => url === file.url).map(({ headers }) => headers.get('range')),
  ).toEqual(ranges);
  // After a failure nothing may lie at the final path, so the optional chain yields the undefined
  // of the row.
  expect(await (await deviceFiles.open(file.path))?.text()).toBe(content);
});

/** The engine over transfers that the test ends by hand. */
async function engine() {
  const transfers: (PromiseWithResolvers<DownloadOutcome> & {
    name: string;
    progress(bytes: number, total: number): void;
  })[] = [];
  const download: DioFileDownloadDataSource['download'] = ({ path }, _, progress) => {
    const answer = Promise.withResolvers<DownloadOutcome>();
    // The last letter of the path is the file's name, as fileOf builds it.
    transfers.push({ ...answer, name: path.slice(-1), progress });
    return answer.promise;
  };
  const kind = new BehaviorSubject('wifi');
  await startApp({
    server: null,
    standIns: [
      [DioFileDownloadDataSource, { download }],
      [Connectivity, { kind }],
    ],
  });
  const downloads = getIt.get(FileDownloadInteractor);
  let state: GroupDownloadState | undefined;
  downloads.state.subscribe((groups) => {
    state = groups.get(0);
  });
  return {
    transfers,
    kind,
    // Each letter stands for a file of 6 bytes in group 0, so 'abcde' announces 30 bytes.
    start: (names: string) => downloads.startDownloads([...names].map(fileOf), names.length * 6),
    sees: (wanted: object) => expect.poll(() => state).toMatchObject(wanted),
    hasBegun: (names: string) =>
      expect.poll(() => transfers.map(({ name }) => name).join('')).toBe(names),
  };
}

const success = { kind: 'success' } as const;

test('four files run at once; the group ends with its last one, and a full disk is what it tells', async () => {
  const { transfers, start, sees, hasBegun } = await engine();
  await start('abcde');
  await hasBegun('abcd');
  // The end of a frees one of the four places, and the waiting e takes it.
  transfers[0]?.reject(new DOMException('', 'QuotaExceededError'));
  await hasBegun('abcde');
  transfers[1]?.reject(new Error('later'));
  for (const transfer of transfers.slice(2)) transfer.progress(6, 6);
  // The files c, d and e report 6 bytes each: 18 of 30 is 60 percent, and the two failed files add
  // nothing.
  await sees({ kind: 'downloading', progressPercent: 60 });
  for (const transfer of transfers.slice(2)) transfer.resolve(success);
  // The plain error of b came later, yet the group reports the storage failure of a.
  await sees({ kind: 'failed', failedCount: 2, totalFiles: 5, failureKind: 'insufficientStorage' });
});

test('a file that failed starts again when the connection returns, and the group waits for it', async () => {
  const { transfers, kind, start, sees, hasBegun } = await engine();
  await start('abcde');
  await hasBegun('abcd');
  kind.next('none');
  transfers[0]?.reject(new Error('offline'));
  await hasBegun('abcde');
  // The transfers b to e fill the four places, so the second try of a waits until they succeed. It
  // is the sixth transfer, hence index 5 below, and the group must not end before it.
  kind.next('mobile');
  for (const transfer of transfers.slice(1)) transfer.resolve(success);
  await hasBegun('abcdea');
  transfers[5]?.resolve(success);
  await sees({ kind: 'completed' });
});

test('a superseded run is silent, and its file is not written twice at once', async () => {
  const { transfers, start, sees, hasBegun } = await engine();
  await start('a');
  await hasBegun('a');
  await start('ab');
  await hasBegun('ab');
  // The old transfer of a still runs after the second start, so just b has joined it. Its late
  // progress and success must not count; its end merely lets the new a begin.
  transfers[0]?.progress(6, 6);
  transfers[0]?.resolve(success);
  await hasBegun('aba');
  // Index 1 is b. A total of 9 would mean that the 6 bytes of the old run had been counted.
  transfers[1]?.progress(3, 6);
  await sees({ kind: 'downloading', downloadedBytes: 3 });
});

test('the notification changes at most every three seconds, to the latest state, and never after the end', () => {
  vi.useFakeTimers();
  const told: unknown[] = [];
  const states = new Subject<MultiFileDownloadState>();
  new ForegroundDownloadDomainService(
    {
      startForeground: async ({ body }) => void told.push(`start ${body}`),
      show: async (_, { body }) => void told.push(body),
      stopForeground: async () => void told.push('stop'),
    },
    () => '',
  ).bind(states);
  // States come at 0, 1100, 2200, 3300, 4400 and 5500 ms. The first starts the service, the timer
  // at 3000 shows the 2% state with 2 × 750,000 bytes per second, and the end at 5500 cancels the
  // timer due at 6000, so 3% and 4% are not shown.
  for (const progressPercent of [0, 1, 2, 3, 4, 100]) {
    const kind = progressPercent < 100 ? 'downloading' : 'completed';
    states.next(
      new Map([
        [
          0,
          { ...idleGroup, kind, progressPercent, speedBytesPerSecond: progressPercent * 750_000 },
        ],
      ]),
    );
    vi.advanceTimersByTime(1100);
  }
  vi.runAllTimers();
  expect(told).toEqual(['start 0%', '2% • 1.50 MB/s', 'stop']);
});
