import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright';
import { build } from 'vite';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';

/** `npx tsx bench/start/run.ts [rounds]`: the start against an empty React page served alike. */
const rounds = Number(process.argv[2] ?? 3);

const emptyPage = fileURLToPath(new URL('../../dist/empty-page', import.meta.url));
await build({
  configFile: false,
  root: fileURLToPath(new URL('.', import.meta.url)),
  build: { outDir: emptyPage, emptyOutDir: true },
  logLevel: 'error',
});

/** Notes the first frame in which each of these holds, in ms since the page was asked for. */
const stopwatch = `
  window.marks = {};
  const conditions = {
    picture: () => !document.getElementById('splash') && document.querySelector('main'),
    signIn: () => document.querySelector('button[name="google"]'),
    play: () => [...document.querySelectorAll('button:enabled:not([aria-busy="true"])')]
      .some((button) => button.textContent === 'PLAY'),
  };
  requestAnimationFrame(function look() {
    for (const name in conditions) if (conditions[name]()) marks[name] ??= performance.now();
    requestAnimationFrame(look);
  });`;

async function mark({ page }: Player, name: string): Promise<number> {
  return Number(await (await page.waitForFunction(`marks.${name}`)).jsonValue());
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

await (await Player.open()).close();
const app = new URL('../../dist/app/', import.meta.url);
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
    page.setDefaultTimeout(120_000);
    await page.addInitScript(stopwatch);
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setCPUThrottlingRate', { rate });
    await browser.send('Network.enable');
    const unlimited = { offline: false, downloadThroughput: -1, uploadThroughput: -1 };
    await browser.send('Network.emulateNetworkConditions', { ...unlimited, latency });
  }

  const samples: Record<string, [time: number, baseline: number][]> = {};
  const note = (name: string, time: number, baseline: number) => {
    samples[name] = [...(samples[name] ?? []), [time, baseline]];
  };
  for (let round = 0; round < rounds; round++) {
    const empty = await Player.open({ appDir: emptyPage, prepare });
    const cold = await mark(empty, 'picture');
    await empty.restart();
    const warm = await mark(empty, 'picture');
    await empty.close();

    const player = await Player.open({ prepare });
    note('cold, first picture', await mark(player, 'picture'), cold);
    note('cold, sign-in screen', await mark(player, 'signIn'), cold);
    await player.signIn();
    await mark(player, 'play');
    await player.restart();
    note('returning, first picture', await mark(player, 'picture'), warm);
    note('returning, Play enabled', await mark(player, 'play'), warm);
    await player.close();
  }

  console.log(`${setting} (medians of ${rounds})`);
  for (const [name, pairs] of Object.entries(samples)) {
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
