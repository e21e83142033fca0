/*
 * Times the download and verification of game files in a real page and sets both against plain
 * baselines. The page's host is wrapped before the game is entered, so the times of its calls mark
 * where each stage begins and ends, while heap use is sampled from outside. The baselines run
 * afterwards, on the addresses that were requested and the files that were stored, so they need a
 * finished download.
 */
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';

// `npx tsx bench/files/run.ts [files] [megabytes]`: Play on a fresh phone. The download is measured
// against fetching and discarding the same files, their verification against the fastest plain reading.

const [files = '2000', megabytes = '500'] = process.argv.slice(2);
// These have to be set before `Player.open` runs.
Object.assign(process.env, { WORLD_GAME_FILES: files, WORLD_GAME_MB: megabytes });

const manifestPath = '/api/v1/servers/files_hashes';
const player = await Player.open();
const { page } = player;
// Ten minutes, since large downloads outlast the usual limit.
page.setDefaultTimeout(600_000);

/** Reads files and does nothing with them. */
const reader = `
  const buffer = new Uint8Array(1 << 20);
  onmessage = async ({ data: handles }) => {
    await Promise.all(Array.from({ length: 16 }, async () => {
      for (let handle; (handle = handles.pop()); ) {
        const file = await handle.createSyncAccessHandle({ mode: 'read-only' });
        for (let at = 0, count; (count = file.read(buffer, { at })); ) at += count;
        file.close();
      }
    }));
    postMessage(0);
  };`;

const timeReading = (workers: number) =>
  page.evaluate(
    async ({ reader, workers }) => {
      const handles: FileSystemHandle[] = [];
      const walk = async (folder: FileSystemDirectoryHandle) => {
        for await (const entry of folder.values()) {
          if (entry instanceof FileSystemDirectoryHandle) await walk(entry);
          else handles.push(entry);
        }
      };
      // The listing ends before the clock starts, so only starting the workers and reading are
      // timed.
      await walk(await (await navigator.storage.getDirectory()).getDirectoryHandle('external'));
      const start = performance.now();
      const read = async (_: unknown, index: number) => {
        const worker = new Worker(URL.createObjectURL(new Blob([reader])));
        // Deals the files out in turn: of 4 workers, number 1 gets files 1, 5, 9 and so on.
        worker.postMessage(handles.filter((_, at) => at % workers === index));
        // The listener is added in the same turn as the post, so the answer can't arrive before
        // it.
        await new Promise((resolve) => worker.addEventListener('message', resolve));
        worker.terminate();
      };
      await Promise.all(Array.from({ length: workers }, read));
      return performance.now() - start;
    },
    { reader, workers },
  );

const timeFetching = (urls: string[]) =>
  page.evaluate(async (urls) => {
    const start = performance.now();
    const fetchOn = async () => {
      // Four loops share one list. Nothing is awaited between taking an address and testing it, so
      // no address is fetched twice.
      for (let url = urls.pop(); url; url = urls.pop()) {
        // `no-store` keeps the browser's HTTP cache out of the measurement, and the empty stream
        // discards the body as it arrives.
        await (await fetch(url, { cache: 'no-store' })).body?.pipeTo(new WritableStream());
      }
    };
    await Promise.all(Array.from({ length: 4 }, fetchOn));
    return performance.now() - start;
  }, urls);

try {
  // The host makes its game now, not while the clock runs.
  await fetch(`${player.address}/world/host/files${manifestPath}`, {
    headers: { 'x-game-map': 'velno_novo' },
  });
  await player.signIn();
  // A handle keeps `seen` alive in the page, where it goes on filling until the evaluation after
  // the game is entered.
  const watch = await page.evaluateHandle(() => {
    const seen = { last: {} as Record<string, number>, tasks: [] as PerformanceEntry[] };
    const host = window.platformHost;
    const invoke = host?.invoke.bind(host);
    if (!host || !invoke) throw new Error('The page has no host');
    host.invoke = (channel, method, args) => {
      // Logged events are filed under their own name, other calls under their method. A repeated
      // call overwrites its earlier time, so the last one counts.
      seen.last[method === 'logEvent' ? Object(args).name : method] = performance.now();
      return invoke(channel, method, args);
    };
    new PerformanceObserver((list) => seen.tasks.push(...list.getEntries())).observe({
      type: 'longtask',
    });
    return seen;
  });
  const inspector = await page.context().newCDPSession(page);
  const heap = async () => {
    const { usedSize, backingStorageSize } = await inspector.send('Runtime.getHeapUsage');
    // Bytes to megabytes, with the buffers that lie outside the JavaScript heap included.
    return (usedSize + backingStorageSize) / 2 ** 20;
  };
  const heapBefore = await heap();
  let heapPeak = heapBefore;
  // Samples four times a second, so a shorter peak may go unnoticed.
  const sampling = setInterval(async () => {
    heapPeak = Math.max(heapPeak, await heap());
  }, 250);
  // The timer is cleared even if entering fails; otherwise it would keep the process running.
  await player.enterGame().finally(() => clearInterval(sampling));

  const { download, verification, check, longTasks } = await watch.evaluate(({ last, tasks }) => {
    // A call that was never seen gives NaN, which carries through to the durations instead of
    // passing for a real time.
    const at = (name: string) => last[name] ?? Number.NaN;
    const [start, end] = [at('startForegroundService'), at('IntegrityCheckFinished')];
    return {
      download: at('stopForegroundService') - start,
      verification: end - at('verifyFiles'),
      check: end - at('IntegrityCheckStart'),
      longTasks: tasks
        .filter((it) => it.startTime > start && it.startTime < end)
        .map((it) => it.duration),
    };
  });
  const urls = (await player.backEnd.requests()).map(({ url }) => url);
  const fetching = await timeFetching(urls.filter((url) => url.includes('.example/game/')));
  // The fastest of three runs is the baseline. They follow one another, so they don't share the
  // disk.
  const reading = Math.min(await timeReading(1), await timeReading(4), await timeReading(8));

  const compare = (name: string, ours: number, plain: number, wanted: number) =>
    console.log(
      `${name}: ${(plain / ours).toFixed(2)} of plain (wanted ${wanted}); ${ours.toFixed()} ms against ${plain.toFixed()} ms`,
    );
  console.log(`${files} files, ${megabytes} MB`);
  compare('download', download, fetching, 0.6);
  compare('verification', verification, reading, 0.8);
  // Plain time over ours, so higher is better: 1,500 ms of fetching against a download of 2,000 ms
  // gives 0.75 and meets the aim of 0.6.
  figure('download / fetching', fetching / download, { atLeast: 0.6 });
  figure('verification / reading', reading / verification, { atLeast: 0.8 });
  // The 0 stands in when there were no long tasks, as the maximum of nothing would be minus
  // infinity.
  figure('longest task above 50 ms, ms', Math.max(0, ...longTasks), { atMost: 50 });
  console.log(`the whole check, with its listings and the last archives: ${check.toFixed()} ms`);
  console.log(
    `tasks above 50 ms: ${longTasks.length}, the longest ${Math.max(0, ...longTasks)} ms`,
  );
  console.log(
    `the page's heap and buffers, garbage included, grew by at most ${(heapPeak - heapBefore).toFixed()} MB`,
  );
} finally {
  await player.close();
}
