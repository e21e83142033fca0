import { setTimeout as sleep } from 'node:timers/promises';
import type { CDPSession } from 'playwright';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { watchMainThread, workOf } from '../main-thread.ts';
import { type Case, cases } from './cases.ts';

// `npx tsx bench/hud/run.ts [case ...]`: what a frame costs the main thread (script, style, layout
// and paint), against the same page under the same load with the case hidden.

const frameMs = 1000 / 60;
const runMs = 4000;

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

async function measure(name: string, load: Case) {
  const player = await Player.open({ pixelRatio: 2.625, ...load.options });
  try {
    await player.enterGame();
    await player.client.call('hud:toggle', [0, true]);
    await load.show?.(player);
    await player.client.mute();
    const session = await watchMainThread(player.page);

    await underLoad(player, session, load, runMs);
    const shown = await underLoad(player, session, load, runMs);
    await sleep(1000);
    const rested = await workOf(session);
    await sleep(2000);
    const idle = await workOf(session);
    await (load.hide?.(player) ?? player.client.call('hud:hide'));
    await sleep(500);
    const baseline = load.isQuietWhenHidden ? { ...load, callsPerSecond: 0 } : load;
    const hidden = await underLoad(player, session, baseline, runMs);

    // The calls cost both runs the same, however few frames a busy machine draws.
    const cost = (shown.ms - hidden.ms) / shown.frames;
    figure(`${name}: share of a 60 Hz frame`, cost / frameMs, { atMost: 0.1 });
    console.log(
      `${name.padEnd(10)} ${cost.toFixed(2)} ms a frame, ${(cost / frameMs).toFixed(3)} of a 60 Hz frame; ` +
        `${(shown.ms / hidden.ms).toFixed(2)} of the hidden page (${Math.round(shown.ms)} ms for ${shown.frames} frames, ` +
        `${Math.round(hidden.ms)} ms for ${hidden.frames}); ` +
        `at rest for 2 s: ${idle.passes - rested.passes} style and layout passes, ${Math.round(idle.ms - rested.ms)} ms`,
    );
  } finally {
    await player.close();
  }
}

const wanted = process.argv.slice(2);
for (const [name, load] of Object.entries(cases)) {
  if (wanted.length === 0 || wanted.includes(name)) await measure(name, load);
}
