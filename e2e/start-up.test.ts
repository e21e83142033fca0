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
  const context = await world.browser.newContext({ viewport: { width: 2400, height: 1080 } });
  page = await context.newPage();
  return () => context.close();
});

test('the start runs in its order and ends in the first screen', async () => {
  await page.goto(world.address);
  await page.getByRole('button', { name: 'Play' }).waitFor();
  const calls = await page.evaluate(() =>
    window.world.device.calls().map(({ channel, method }) => `${channel} ${method}`),
  );
  const order = [
    'firebase/core initializeApp',
    'package_info get',
    'firebase/performance newTrace',
    'firebase/remote_config activate',
    'system_ui removeSplash',
  ];
  expect(calls.filter((call) => order.includes(call))).toEqual(order);
  await expect
    .poll(() => page.evaluate(() => window.world.telemetry()))
    .toContainEqual(expect.objectContaining({ type: 'trace', name: 'app_start' }));
});

test('a start that fails is reported and says so, and can be tried again', async () => {
  await page.addInitScript(() => {
    const isFirst = !sessionStorage.getItem('tried');
    sessionStorage.setItem('tried', 'yes');
    if (!isFirst) return;
    Object.defineProperty(window, 'platformHost', {
      configurable: true,
      set(host) {
        Object.defineProperty(window, 'platformHost', { value: host });
        window.world.device.answer('package_info', 'get', { error: { message: 'no package' } });
      },
    });
  });
  await page.goto(world.address);
  await page.getByText('no package').waitFor();
  expect(await page.evaluate(() => window.world.telemetry())).toMatchObject([
    { type: 'crash', fatal: true, error: expect.stringContaining('no package') },
  ]);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Play' }).waitFor();
});
