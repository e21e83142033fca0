import type { AddressInfo } from 'node:net';
import { type Browser, chromium, type Page } from 'playwright';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { createWorld } from '../world/server/world.ts';

let browser: Browser;
let server: ReturnType<typeof createWorld>;
let address: string;
let page: Page;

beforeAll(async () => {
  server = createWorld({ appDir: 'dist/app' });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
});

afterAll(async () => {
  await browser?.close();
  server?.closeAllConnections();
  server?.close();
});

beforeEach(async () => {
  const context = await browser.newContext({ viewport: { width: 2400, height: 1080 } });
  page = await context.newPage();
  return () => context.close();
});

test('the start runs in its order and ends in the first screen', async () => {
  await page.goto(address);
  await page.getByRole('heading', { name: 'Tavermo' }).waitFor();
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
    .toMatchObject([{ type: 'trace', name: 'app_start' }]);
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
  await page.goto(address);
  await page.getByText('no package').waitFor();
  expect(await page.evaluate(() => window.world.telemetry())).toMatchObject([
    { type: 'crash', fatal: true, error: expect.stringContaining('no package') },
  ]);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('heading', { name: 'Tavermo' }).waitFor();
});
