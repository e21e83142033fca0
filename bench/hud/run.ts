import { setTimeout as sleep } from 'node:timers/promises';
import type { CDPSession } from 'playwright';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { traceOf, watchMainThread, workOf } from '../main-thread.ts';
import { type Case, cases } from './cases.ts';

// `npx tsx bench/hud/run.ts [case ...]`: what a frame costs the main thread (script, style, layout
// and paint), against the same page under the same load with the case hidden.

const frameMs = 1000 / 60;
const rounds = 5;
const roundMs = 1500;
const settleMs = 500;

async function moveFingers(session: CDPSession, length: number, ms: number) {
  if (length === 0) return;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step = 0) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: Array.from({ length: type === 'touchEnd' ? 0 : length }, (_, id) => ({
        id,
        x: 620 + 60 * id + (step % 40),
        y: 280,
      })),
    });
  await touch('touchStart');
  for (let step = 1, end = Date.now() + ms; Date.now() < end; step++) {
    await Promise.all([touch('touchMove', step), sleep(8)]);
  }
  await touch('touchEnd');
}

/** Plays the load for a while; gives the time that the main thread worked, and the frames drawn. */
async function underLoad(player: Player, session: CDPSession, load: Case, ms: number) {
  const before = await workOf(session);
  const [frames] = await Promise.all([
    player.page.evaluate<number>(`new Promise((resolve) => {
      const calls = ${load.calls}, start = performance.now();
      let made = 0, frames = 0;
      const count = () => { frames++; frame = requestAnimationFrame(count); };
      let frame = requestAnimationFrame(count);
      const timer = setInterval(() => {
        const passed = Math.min(performance.now() - start, ${ms});
        for (; made < passed * ${load.callsPerSecond / 1000}; made++) {
          const all = calls(made);
          world.client.call(...all[made % all.length]);
        }
        if (passed < ${ms}) return;
        clearInterval(timer);
        cancelAnimationFrame(frame);
        resolve(frames);
      }, 4);
    })`),
    moveFingers(session, load.fingers ?? 0, ms),
  ]);
  return { ms: (await workOf(session)).ms - before.ms, frames };
}

/** The shop fetches its pictures ahead when a game begins; that is no cost of a frame. */
async function warmUpDone({ page }: Player) {
  let last = Date.now();
  const onRequest = () => (last = Date.now());
  page.on('request', onRequest);
  while (Date.now() < last + 5000) await sleep(200);
  page.off('request', onRequest);
}

/** The largest layer that is painted anew during the play, as a share of the screen. */
async function largestRepaint({ page }: Player, session: CDPSession, play: () => Promise<unknown>) {
  const areas = new Map<string, number>();
  session.on('LayerTree.layerTreeDidChange', ({ layers = [] }) => {
    for (const layer of layers) areas.set(layer.layerId, layer.width * layer.height);
  });
  await session.send('LayerTree.enable');
  // Watching the layers paints all of them once.
  await play();
  const events = await traceOf(page, play);
  await session.send('LayerTree.disable');
  const painted = events.flatMap(({ args }) => areas.get(`${args?.tileData?.layerId}`) ?? []);
  return Math.max(...painted) / (await page.evaluate(() => innerWidth * innerHeight));
}

async function measure(name: string, load: Case) {
  const player = await Player.open({ pixelRatio: 2.625, ...load.options });
  try {
    await player.enterGame();
    await warmUpDone(player);
    await player.client.call('hud:toggle', [0, true]);
    await load.show(player);
    await player.client.mute();
    const session = await watchMainThread(player.page);
    const play = (ms: number, what = load) => underLoad(player, session, what, ms);
    const baseline = load.isQuietWhenHidden ? { ...load, callsPerSecond: 0 } : load;
    await play(4000);

    // In turns, so that both sides meet the same machine; the middle round counts.
    const results = [];
    for (let round = 0; round < rounds; round++) {
      const shown = await play(roundMs);
      await load.hide(player);
      await play(settleMs, baseline);
      const hidden = await play(roundMs, baseline);
      await load.show(player);
      await play(settleMs);
      // The calls cost both runs the same, however few frames a busy machine draws.
      results.push({ shown, hidden, share: (shown.ms - hidden.ms) / shown.frames / frameMs });
    }
    results.sort((a, b) => a.share - b.share);
    const middle = results[rounds >> 1];
    if (!middle) return;
    const { shown, hidden, share } = middle;

    const repainted = await largestRepaint(player, session, () => play(1000));
    // Or the engine would collect the load's garbage during the rest.
    await session.send('HeapProfiler.collectGarbage');
    await sleep(1000);
    const rested = await workOf(session);
    const rest = await traceOf(player.page, () => sleep(2000));
    const idle = await workOf(session);
    const idleFrames = rest.filter(({ name }) => name === 'Commit').length;

    figure(`${name}: share of a 60 Hz frame`, share, { atMost: 0.1 });
    console.log(
      `${name.padEnd(10)} ${share.toFixed(3)} of a 60 Hz frame (rounds: ${results.map((it) => it.share.toFixed(3)).join(' ')}); ` +
        `${Math.round(shown.ms)} ms for ${shown.frames} frames, hidden ${Math.round(hidden.ms)} ms for ${hidden.frames}; ` +
        `largest repainted layer ${repainted.toFixed(3)} of the screen; ` +
        `at rest for 2 s: ${idleFrames} frames, ${idle.passes - rested.passes} style and layout passes, ${Math.round(idle.ms - rested.ms)} ms`,
    );
  } finally {
    await player.close();
  }
}

const wanted = process.argv.slice(2);
for (const [name, load] of Object.entries(cases)) {
  if (wanted.length === 0 || wanted.includes(name)) await measure(name, load);
}
