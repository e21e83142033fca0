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
  page = await world.browser.newPage();
  return () => page.close();
});

test('damaged tokens and preferences are reported, and the player gets in', async () => {
  await page.goto(world.address);
  await page.getByRole('button', { name: 'Play' }).waitFor();
  await page.evaluate(`new Promise((resolve) => {
    localStorage['prefs.account_uuid'] = localStorage['prefs.application_language_key'] = '5';
    indexedDB.open('secure-storage').onsuccess = ({ target }) => {
      const change = target.result.transaction('values', 'readwrite');
      change.objectStore('values').put({ nonce: new Uint8Array(12), text: new ArrayBuffer(32) }, 'access_token');
      change.oncomplete = () => resolve();
    };
  })`);
  await page.reload();
  await page.getByRole('button', { name: 'Play' }).waitFor();
  const reports = () => page.evaluate(() => JSON.stringify(window.world.telemetry()));
  await expect.poll(reports).toContain('be decrypted');
  await expect.poll(reports).toContain('application_language_key');
});

test.each([
  [
    'refused preferences',
    `Object.defineProperty(window, 'localStorage', { get() { throw new Error('denied'); } })`,
    'denied',
  ],
  ['a refused database', `indexedDB.open = () => { throw new Error('denied'); }`, 'denied'],
  ['a database that never opens', 'indexedDB.open = () => ({})', 'does not open'],
])('a start with %s ends on the failure page', async (_, damage, reason) => {
  await page.clock.install();
  await page.addInitScript(damage);
  await page.goto(world.address);
  await expect
    .poll(
      async () => {
        await page.clock.fastForward(1000);
        return page.getByRole('alert').allTextContents();
      },
      { timeout: 20_000 },
    )
    .toEqual([expect.stringContaining(reason)]);
});
