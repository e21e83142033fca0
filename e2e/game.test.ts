import type { Page } from 'playwright';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { openWorld } from './open-world.ts';

let world: Awaited<ReturnType<typeof openWorld>>;
let page: Page;

beforeAll(async () => {
  world = await openWorld('dist/app');
});

afterAll(() => world?.close());

beforeEach(async () => {
  const context = await world.browser.newContext({
    viewport: { width: 2400, height: 1080 },
    hasTouch: true,
  });
  page = await context.newPage();
  return () => context.close();
});

const play = () => page.getByRole('button', { name: 'Play' }).tap();

/** What the application told the client, by the client's method. */
const told = (method: string) =>
  page.evaluate(
    (method) =>
      window.world.device
        .calls()
        .filter((call) => call.channel === 'client' && call.method === method)
        .map(({ args }) => args),
    method,
  );

/** Starts the application with values that an earlier start has fetched. */
async function startWithRemoteConfig(values: object) {
  await fetch(`${world.address}/world/remote-config`, {
    method: 'PUT',
    body: JSON.stringify(values),
  });
  await page.goto(world.address);
  await page.getByRole('button', { name: 'Play' }).waitFor();
  await page.reload();
}

const call = (method: string, args: unknown[] | string) =>
  page.evaluate(([method, args]) => window.world.client.call(method, args), [
    method,
    args,
  ] as const);

test.each([
  { transport: 'the main thread', isWorker: false },
  { transport: 'a worker', isWorker: true },
])('a player comes from the cold start into the game over $transport', async ({ isWorker }) => {
  await startWithRemoteConfig({ omp_inbound_worker_enabled: isWorker });
  await play();
  await page.getByText('HP 100').waitFor();
  expect(page.workers().some((worker) => worker.url().includes('inbound'))).toBe(isWorker);
  await call('player:hp', '[40.0]');
  await page.getByText('HP 40').waitFor();

  await call('navigation:push', ['/shop']);
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await expect.poll(() => told('game:setClientPaused')).toEqual([[true]]);
  await page.getByRole('button', { name: 'Close' }).tap();
  await expect.poll(() => told('game:setClientPaused')).toEqual([[true], [false]]);
});

test('a game that does not start can be tried again', async () => {
  await page.goto(world.address);
  await page.evaluate(() =>
    window.world.device.answer('client', 'game:initGame', { error: { message: 'no memory' } }),
  );
  await play();
  await page.getByRole('button', { name: 'Retry' }).tap();
  await page.getByText('HP 100').waitFor();
});

test('after a broken bridge the whole application starts anew', async () => {
  await page.goto(world.address);
  await page.evaluate(() => window.world.device.answer('libvelno.so', 'InitializeApiDLAndPort', 1));
  await play();
  await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'Retry' }).tap()]);
  await play();
  await page.getByText('HP 100').waitFor();
});

test('the calls of the client are measured once remote configuration asks for it', async () => {
  await startWithRemoteConfig({ omp_ffi_analytics_enabled: true });
  await play();
  await page.getByText('HP 100').waitFor();
  await page.evaluate(() => window.world.device.set({ lifecycle: 'paused' }));
  await expect
    .poll(() => page.evaluate(() => window.world.telemetry()))
    .toContainEqual(expect.objectContaining({ name: 'omp_ffi_method_player_hp' }));
});
