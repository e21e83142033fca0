import { setTimeout as sleep } from 'node:timers/promises';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { traceOf } from '../main-thread.ts';

// `npx tsx bench/hud/long-lists.ts`: the longest task of the main thread while a list of 1,000 rows
// opens and is scrolled to its end, against the same list with 20 rows. None may take 50 ms.

interface List {
  /** Its rows are called "Row 1" and so on. */
  open(player: Player, rows: number): Promise<unknown>;
  close(player: Player): Promise<unknown>;
}

/** A new list is one entry. */
const lists: Record<string, List> = {
  'dialog table': {
    open(player, length) {
      const rows = Array.from({ length }, (_, n) => `Row ${n + 1}\tOld port\t{84D674}R$ ${n * 7}`);
      const content = ['Address\tDistrict\tRent', ...rows].join('\n');
      return player.client.call('dialog:show', ['rooms', 5, 'Rooms', content, ['OK'], [1], '']);
    },
    close: (player) => player.client.call('dialog:hide'),
  },
  'player list': {
    async open(player, length) {
      // Or the world's own players would take the place of these.
      await player.client.mute();
      await player.client.call('playerList:clear');
      await player.client.call('navigation:push', ['/players']);
      await player.page.evaluate(async (length) => {
        for (let n = 1; n <= length; n++) {
          await window.world.client.call('playerList:add', [n, 0x4a8cf0ff, `Row ${n}`, 7, 40]);
          // The feeding itself must not be the longest task.
          if (n % 20 === 0) await new Promise((resolve) => setTimeout(resolve));
        }
      }, length);
    },
    async close(player) {
      await player.client.call('navigation:close', ['/players']);
      await player.client.mute(false);
    },
  },
};

async function longestTask(player: Player, list: List, rows: number): Promise<number> {
  const { page } = player;
  const events = await traceOf(page, async () => {
    await list.open(player, rows);
    await page.waitForFunction(() => document.body.textContent.includes('Row 1'));
    await sleep(500);
    await page.mouse.move(457, 206);
    // Searching for the last row on the way would be a task of its own.
    for (let turn = 0; turn < rows / 10; turn++) {
      await page.mouse.wheel(0, 600);
      await sleep(30);
    }
    await sleep(500);
  });
  await player.see(`Row ${rows}`);
  await list.close(player);
  await player.seeNo(`Row ${rows}`);

  const threads = events.filter(({ args }) => args?.name === 'CrRendererMain');
  const tasks = events.filter(
    ({ name, pid, tid }) =>
      name === 'RunTask' && threads.some((it) => it.pid === pid && it.tid === tid),
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000));
}

const player = await Player.open({ pixelRatio: 2.625 });
try {
  await player.enterGame();
  for (const [name, list] of Object.entries(lists)) {
    // The first opening loads the page's code.
    const first = await longestTask(player, list, 1000);
    const short = await longestTask(player, list, 20);
    const long = await longestTask(player, list, 1000);
    figure(`${name}: longest task, ms`, Math.max(first, long), { atMost: 50 });
    console.log(
      `${name}: longest task ${long.toFixed(1)} ms (${first.toFixed(1)} ms the first time), ` +
        `${(long / short).toFixed(2)} of that with 20 rows (${short.toFixed(1)} ms)`,
    );
  }
} finally {
  await player.close();
}
