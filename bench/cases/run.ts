import { setTimeout as sleep } from 'node:timers/promises';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { watchMainThread, workOf } from '../main-thread.ts';
import { scenes } from './scenes.ts';

// `npx tsx bench/cases/run.ts [scene ...]`: what a frame of each moving scene costs the main thread,
// against a canvas that only draws one full picture, and how much of the display its canvases paint.

declare global {
  interface Window {
    dotsPainted: number;
  }
}

const player = await Player.open({ pixelRatio: 2.625 });

/** Runs in the page. Gives the number of frames, in each of which it may draw the baseline. */
function countFrames({ ms, drawsPicture }: { ms: number; drawsPicture: boolean }) {
  const [width, height] = [innerWidth * devicePixelRatio, innerHeight * devicePixelRatio];
  const newCanvas = () => Object.assign(document.createElement('canvas'), { width, height });
  const [canvas, picture] = drawsPicture ? [newCanvas(), newCanvas()] : [];
  picture?.getContext('2d')?.fillRect(0, 0, width, height);
  if (canvas) document.body.append(canvas);
  canvas?.setAttribute('style', 'position: fixed; inset: 0; width: 100%; height: 100%');
  const end = performance.now() + ms;
  return new Promise<number>((resolve) => {
    let frames = 0;
    requestAnimationFrame(function next(now) {
      frames++;
      if (picture) canvas?.getContext('2d')?.drawImage(picture, 0, 0);
      if (now < end) return void requestAnimationFrame(next);
      canvas?.remove();
      resolve(frames);
    });
  });
}

/** Since the last call, in displays. A canvas is emptied whenever it is painted anew. */
const painted = () =>
  player.page.evaluate(() => {
    const { dotsPainted } = window;
    window.dotsPainted = 0;
    return dotsPainted / (innerWidth * innerHeight * devicePixelRatio ** 2);
  });

try {
  await player.enterGame();
  await player.page.evaluate(() => {
    const { reset } = CanvasRenderingContext2D.prototype;
    CanvasRenderingContext2D.prototype.reset = function () {
      window.dotsPainted += this.canvas.width * this.canvas.height;
      reset.call(this);
    };
  });
  const session = await watchMainThread(player.page);

  async function frameCost(ms: number, play?: () => Promise<unknown>) {
    const before = await workOf(session);
    await play?.();
    const frames = await player.page.evaluate(countFrames, { ms, drawsPicture: !play });
    return { cost: ((await workOf(session)).ms - before.ms) / frames, frames };
  }

  await sleep(1000);
  const baseline = await frameCost(3000);
  console.log(
    `${'picture'.padEnd(10)} ${baseline.cost.toFixed(2)} ms a frame (${baseline.frames} frames)`,
  );

  const wanted = process.argv.slice(2);
  for (const [name, { open, play, ms, aim }] of Object.entries(scenes)) {
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    if (open) {
      await player.client.call('navigation:reset');
      await open(player);
      await sleep(1000);
    }
    await painted();
    const { cost, frames } = await frameCost(ms, () => play(player));
    const displays = (await painted()) / frames;
    figure(`${name}: a frame / one full picture`, cost / baseline.cost);
    if (aim) figure(`${name}: painted of the display in a frame`, displays, { atMost: aim });
    console.log(
      `${name.padEnd(10)} ${cost.toFixed(2)} ms a frame (${frames} frames), ` +
        `${(cost / baseline.cost).toFixed(2)} of the picture, ${displays.toFixed(2)} displays painted`,
    );
  }
} finally {
  await player.close();
}
