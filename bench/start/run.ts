/*
 * Measures how long the app takes to its first picture, sign-in screen and enabled Play button, as
 * ratios to an empty page's first picture. In each round the empty page and then the app get a new
 * phone, launched twice: once cold, once on the storage that the first launch left. The empty page
 * goes first because its two times are the baselines for the app's launches. All of it runs at
 * full speed and then slowed, after the compressed size of the first script is noted.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright';
import { build } from 'vite';
import { Player } from '../../e2e/player.ts';
import { startWorld } from '../../world/server/world.ts';
import { figure } from '../figure.ts';

/** `npx tsx bench/start/run.ts [rounds]`: the start against an empty React page served alike. */
const rounds = Number(process.argv[2] ?? 3);

const emptyPage = fileURLToPath(new URL('../../dist/empty-page', import.meta.url));
// The project's own configuration is left out. The output lies outside the root, where Vite
// empties a folder only when told to.
await build({
  configFile: false,
  root: fileURLToPath(new URL('.', import.meta.url)),
  build: { outDir: emptyPage, emptyOutDir: true },
  logLevel: 'error',
});

/**
 * Notes the end of the first frame that shows each of these, in ms since the page was asked for. It
 * looks after the painting, since a page may change in its own callback of that frame.
 */
const stopwatch = `
  window.marks = {};
  const conditions = {
    picture: () => !document.getElementById('splash') && document.querySelector('main'),
    signIn: () => document.querySelector('button[name="google"]'),
    play: () => [...document.querySelectorAll('button:enabled:not([aria-busy="true"])')]
      .some((button) => button.textContent === 'PLAY'),
  };
  const look = () => {
    for (const name in conditions) if (conditions[name]()) marks[name] ??= performance.now();
  };
  requestAnimationFrame(function frame() {
    scheduler.postTask(look, { priority: 'user-blocking' });
    requestAnimationFrame(frame);
  });`;

/** A returning player's splash waits for the picture that the first run has left on the disk. */
const hasSplashPicture = `(async () => {
  let folder = await navigator.storage.getDirectory();
  for (const name of ['cache', 'images', 'index']) folder = await folder.getDirectoryHandle(name);
  const read = async (name) => (await (await folder.getFileHandle(name)).getFile()).text();
  const [, urlHash] = (await read('image_cache_sources')).match(/"(\\w{64})".*splash/);
  return (await read('image_cache_resources')).includes(urlHash);
})().catch(() => false)`;

/**
 * Waits until the stopwatch has set the mark. The value is the moment of the frame, not of this
 * call, so a mark may be read late or in any order.
 */
async function mark({ page }: Player, name: string): Promise<number> {
  return Number(await (await page.waitForFunction(`marks.${name}`)).jsonValue());
}

type Launch = (play: (player: Player) => Promise<void>) => Promise<void>;

/** A new phone. Each launch is a new browser on its storage: a reload would time the old page's end. */
async function withPhone(
  appDir: string,
  prepare: (page: Page) => Promise<void>,
  use: (launch: Launch) => Promise<void>,
) {
  const { address, close } = await startWorld({ appDir });
  const profile = mkdtempSync(join(tmpdir(), 'start-'));
  try {
    // Launches of one phone share the profile folder, so each browser is closed, even after a
    // failure, before the next one opens on it. The folder is removed last.
    await use(async (play) => {
      const player = await Player.open({ address, profile, prepare });
      await play(player).finally(() => player.close());
    });
  } finally {
    await close();
    rmSync(profile, { recursive: true });
  }
}

/**
 * Of 310, 290 and 400 it gives 310; of two values, the greater.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

await (await Player.open()).close();
const app = new URL('../../dist/app/', import.meta.url);
/**
 * Counts the scripts that the HTML itself names, not those that they load later. Each is
 * compressed by itself, as separate files are sent.
 */
const scripts = readFileSync(new URL('index.html', app), 'utf8').match(/app\/[\w.-]+\.js/g) ?? [];
const bytes = scripts.reduce(
  (sum, file) => sum + gzipSync(readFileSync(new URL(file, app))).length,
  0,
);
console.log(`the first screen's script: ${Math.round(bytes / 1000)} KB compressed`);
figure("the first screen's script, KB compressed", bytes / 1000, { atMost: 250 });

for (const [setting, rate, latency] of [
  ['as it is', 1, 0],
  ['processor slowed 4 times, 100 ms a request', 4, 100],
] as const) {
  async function prepare(page: Page) {
    // The waits for marks take this limit too, since slowed starts last longer.
    page.setDefaultTimeout(120_000);
    await page.addInitScript(stopwatch);
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setCPUThrottlingRate', { rate });
    await browser.send('Network.enable');
    // -1 sets no limit on throughput, so latency is the only thing that changes between the
    // settings.
    const unlimited = { offline: false, downloadThroughput: -1, uploadThroughput: -1 };
    await browser.send('Network.emulateNetworkConditions', { ...unlimited, latency });
  }

  // Each time is kept with the empty page's time from the same round.
  const samples: Record<string, [time: number, baseline: number][]> = {};
  const note = (name: string, time: number, baseline: number) => {
    samples[name] = [...(samples[name] ?? []), [time, baseline]];
  };
  for (let round = 0; round < rounds; round++) {
    let [cold, warm] = [0, 0];
    await withPhone(emptyPage, prepare, async (launch) => {
      await launch(async (player) => {
        cold = await mark(player, 'picture');
      });
      await launch(async (player) => {
        warm = await mark(player, 'picture');
      });
    });
    await withPhone(fileURLToPath(app), prepare, async (launch) => {
      await launch(async (player) => {
        note('cold, first picture', await mark(player, 'picture'), cold);
        note('cold, sign-in screen', await mark(player, 'signIn'), cold);
        await player.signIn();
        await mark(player, 'play');
        // Play can be enabled before the splash's picture is stored, and closing too early would
        // leave the second launch without it. After 600 tries, 100 ms apart, the run fails instead
        // of waiting for ever.
        for (let tries = 0; !(await player.page.evaluate(hasSplashPicture)); tries++) {
          if (tries === 600) throw new Error('The picture of the splash never reached the disk');
          await player.page.waitForTimeout(100);
        }
      });
      // No sign-in here: this launch relies on what the first one left in the profile.
      await launch(async (player) => {
        note('returning, first picture', await mark(player, 'picture'), warm);
        note('returning, Play enabled', await mark(player, 'play'), warm);
      });
    });
  }

  console.log(`${setting} (medians of ${rounds})`);
  for (const [name, pairs] of Object.entries(samples)) {
    // The medians are taken apart and then divided: 300 ms against 200 ms gives 1.5, within the
    // aim of 2 that only the first pictures have.
    const time = median(pairs.map(([it]) => it));
    const baseline = median(pairs.map(([, it]) => it));
    const aim = name.endsWith('first picture') ? { atMost: 2 } : undefined;
    figure(`${name}${rate > 1 ? ', slowed' : ''} / empty page`, time / baseline, aim);
    console.log(
      `  ${name.padEnd(26)} ${Math.round(time)} ms, ${(time / baseline).toFixed(1)} times ` +
        `the empty page's ${Math.round(baseline)} ms`,
    );
  }
}
