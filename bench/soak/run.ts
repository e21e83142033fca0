import { setTimeout as sleep } from 'node:timers/promises';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { harmlessScenes, screens } from '../monkey/monkey.ts';

// `npx tsx bench/soak/run.ts [rounds]`: opens and closes every screen and scene, and compares what
// the page holds after the last round with what it held after the second.
const rounds = Number(process.argv[2] ?? 50);

/** Counts what the browser doesn't. */
const counters = `{
  const alive = (window.alive = { timers: new Set(), objectUrls: new Set() });
  const { setTimeout, setInterval, clearTimeout } = window;
  window.setTimeout = (action, ...rest) => {
    const id = setTimeout((...args) => { alive.timers.delete(id); action(...args); }, ...rest);
    return alive.timers.add(id), id;
  };
  window.setInterval = (...args) => { const id = setInterval(...args); return alive.timers.add(id), id; };
  window.clearTimeout = window.clearInterval = (id) => { alive.timers.delete(id); clearTimeout(id); };
  const { createObjectURL, revokeObjectURL } = URL;
  URL.createObjectURL = (it) => { const url = createObjectURL(it); return alive.objectUrls.add(url), url; };
  URL.revokeObjectURL = (url) => { alive.objectUrls.delete(url); revokeObjectURL(url); };
}`;

/** The world's records grow by design, and lie in the same heap. */
const forgetRecords = `for (const list of [platformHost.calls, platformHost.gameClient.received, platformHost.device.telemetry]) list.length = 0`;

const player = await Player.open({ prepare: (page) => page.addInitScript(counters) });
const { page, client } = player;
const session = await page.context().newCDPSession(page);
let requests = 0;
page.on('request', () => requests++);

/**
 * Without compiled code, which grows until the engine has optimised all that runs often, and without
 * the browser's own objects, among them the inspector's record of every request.
 */
async function dataInHeap(): Promise<number> {
  const chunks: string[] = [];
  const keep = ({ chunk }: { chunk: string }) => chunks.push(chunk);
  session.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await session.send('HeapProfiler.takeHeapSnapshot');
  session.off('HeapProfiler.addHeapSnapshotChunk', keep);
  const { snapshot, nodes } = JSON.parse(chunks.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    const isData = !['code', 'native'].includes(types[0][nodes[at]]);
    if (isData) bytes += nodes[at + fields.indexOf('self_size')];
  }
  return bytes;
}

async function held() {
  await player.scene('wounded');
  await client.call('launcher:setOverlayToDefault');
  // Notices and time-outs run out.
  await sleep(15_000);
  await page.evaluate(forgetRecords);
  // The console keeps what was printed to it.
  await session.send('Runtime.discardConsoleEntries');
  for (let pass = 0; pass < 3; pass++) await session.send('HeapProfiler.collectGarbage');
  const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
  return {
    'heap (KB)': Math.round((await session.send('Runtime.getHeapUsage')).usedSize / 1024),
    'data in it (KB)': Math.round((await dataInHeap()) / 1024),
    nodes,
    listeners: jsEventListeners,
    timers: await page.evaluate<number>('alive.timers.size'),
    workers: page.workers().length,
    'object URLs': await page.evaluate<number>('alive.objectUrls.size'),
  };
}

/** The first answer to such a request is given for ever. */
async function repeatAnswer(pattern: RegExp) {
  const response = await page.waitForResponse(pattern, { timeout: 120_000 });
  const path = new URL(response.url()).pathname.replace(/^.*(?=\/api\/)/, '');
  const method = response.request().method();
  await player.backEnd.answer({ method, path, body: await response.json() });
}

async function openCases() {
  await player.scene('cases');
  await player.tap(/OPEN ×10/);
  await player.tap(player.route('PurchaseConfirmationRoute').getByRole('button', { name: '900' }));
  for (const text of ['TAP TO OPEN THE CASE', 'SKIP >>', 'Select all']) await player.tap(text);
}

async function openProduct() {
  await client.call('navigation:push', ['/shop?category=transport&sub=Car_Mid']);
  await player.tap('350');
  await player.route('ProductDetailsModalRoute').waitFor();
}

/** Until no more code, answers or pictures arrive: what is loaded once must not count as growth. */
async function stayUntilLoaded() {
  const arrived = async () => requests + (await page.evaluate<number>('alive.objectUrls.size'));
  for (let before = -1, now = 0; now !== before; [before, now] = [now, await arrived()]) {
    await sleep(1000);
  }
}

async function round(scenes: string[], stay = (): Promise<unknown> => sleep(150)) {
  const visits = [
    openCases,
    openProduct,
    ...screens.map((path) => () => client.call('navigation:push', [path, '{}'])),
    ...scenes.map((name) => () => player.scene(name)),
  ];
  for (const open of visits) {
    await client.call('hud:toggle', [0, true]);
    await open();
    await stay();
    await client.call('launcher:setOverlayToDefault');
    // What the reset leaves is the player's to close.
    await player.back();
  }
}

try {
  // The gems last, and no new reward's picture joins the cache.
  const repeating = [/storage\/balances(\?|$)/, /cases\/[^/]+\/open\?/].map(repeatAnswer);
  await player.enterGame();
  const scenes = await harmlessScenes(player);
  await player.scene('cases');
  await player.route('CasesHelpModalRoute').waitFor();
  await player.back();
  await Promise.all([...repeating, round(scenes, stayUntilLoaded)]);
  await round(scenes);
  const before = await held();
  for (let count = 2; count < rounds; count++) await round(scenes);
  const after = await held();
  console.log(`${screens.length} screens and ${scenes.length} scenes, ${rounds} rounds`);
  for (const [name, value] of Object.entries(after)) {
    const second = before[name as keyof typeof before];
    const aim = name.startsWith('heap') ? undefined : { atMost: name.startsWith('data') ? 1.1 : 1 };
    figure(`${name}: last round / second`, value / Math.max(second, 1), aim);
    console.log(`${name.padEnd(16)} ${value} against ${second} after the second round`);
  }
} finally {
  await player.close();
}
