/*
 * Breaks what the application keeps in the browser, or refuses it storage altogether, and checks
 * that the player still gets in or is told the reason. Damage is done by scripts given as strings.
 * Some run before the application starts, through the prepare option, and others run between two
 * visits, once its data exists. Where the application is meant to recover, the tests go on into
 * the game, and some also look for a report in the telemetry.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('damaged tokens and preferences are reported, and the player gets in', async () => {
  const player = await openPlayer();
  await player.see('Sign in with Google');
  // Puts a record that cannot be decrypted in the place of a token, and a bare 5 in two
  // preferences. The promise resolves when the transaction completes, not when the put is queued,
  // so the restart below finds the record written.
  await player.page.evaluate(`new Promise((resolve) => {
    localStorage['prefs.account_uuid'] = localStorage['prefs.application_language_key'] = '5';
    indexedDB.open('secure-storage').onsuccess = ({ target }) => {
      const change = target.result.transaction('values', 'readwrite');
      change.objectStore('values').put({ nonce: new Uint8Array(12), text: new ArrayBuffer(32) }, 'access_token');
      change.oncomplete = () => resolve();
    };
  })`);
  await player.restart();
  await player.see('Sign in with Google');
  // The reports are searched as one JSON text, so a phrase is found at whatever depth it lies.
  const reports = async () => JSON.stringify(await player.telemetry());
  await expect.poll(reports).toContain('be decrypted');
  await expect.poll(reports).toContain('application_language_key');
});

// Each row holds a title, a script that runs ahead of the application's own, and words that the
// failure page must contain.
test.each([
  [
    'refused preferences',
    `Object.defineProperty(window, 'localStorage', { get() { throw new Error('denied'); } })`,
    'denied',
  ],
  ['a refused database', `indexedDB.open = () => { throw new Error('denied'); }`, 'denied'],
  ['a database that never opens', 'indexedDB.open = () => ({})', 'does not open'],
])('a start with %s ends on the failure page', async (_, damage, reason) => {
  const player = await openPlayer({
    prepare: (page) => Promise.all([page.clock.install(), page.addInitScript(damage)]),
  });
  player.expectFailure(reason);
  await expect
    .poll(async () => {
      // Time in the page is faked, and each poll moves it on by a second. A database that never
      // answers thus runs into the application's time limit without the test waiting as long.
      await player.page.clock.fastForward(1000);
      return player.page.getByRole('alert').allTextContents();
    })
    .toEqual([expect.stringContaining(reason)]);
});

/** Overwrites the files under a path from a byte on, as soon as the application has let go of them. */
const spoil = (path: string, position: number) => `
  let spoiled = 0;
  async function walk(entry, name) {
    if (entry.kind === 'directory') {
      for await (const it of entry.values()) await walk(it, name + '/' + it.name);
    } else if (name.startsWith('${path}')) {
      let stream;
      while (!stream) stream = await entry.createWritable({ keepExistingData: true }).catch(() => {});
      await stream.write({ type: 'write', position: ${position}, data: 'X'.repeat(9000) });
      await stream.close();
      spoiled++;
    }
  }
  await walk(await navigator.storage.getDirectory(), '');
  if (spoiled === 0) throw new Error('Nothing lies under ${path}');`;

/**
 * Script bodies by test title. They are run inside an async function and may await. A database
 * that is deleted and opened again with no upgrade handler exists but has no object store, which
 * differs from one that is missing. The database files are overwritten from byte 8192 on and keep
 * their beginning, while the pictures are overwritten from byte 0.
 */
const damages = {
  'lost preferences beside kept tokens': `
    for (const key of Object.keys(localStorage)) if (key.startsWith('prefs.')) delete localStorage[key];`,
  'a secure storage without its store': `
    await new Promise((resolve) => (indexedDB.deleteDatabase('secure-storage').onsuccess = resolve));
    const opened = await new Promise((resolve) => (indexedDB.open('secure-storage').onsuccess = resolve));
    opened.target.result.close();`,
  'the loss of every file': `
    const root = await navigator.storage.getDirectory();
    for (const name of await Array.fromAsync(root.keys())) {
      while (await root.removeEntry(name, { recursive: true }).catch(() => 'still held'));
    }`,
  'overwritten pages of the database': spoil('/.sqlite', 8192),
  'overwritten pictures and their index': spoil('/cache/images', 0),
};

test.each(Object.entries(damages))('a player reaches the game after %s', async (_, damage) => {
  const player = await openPlayer();
  await player.enterGame();
  // A page of the same origin on which the application holds nothing.
  await player.page.goto(`${player.address}/world/requests`);
  // The evaluation waits for the promise of this function, so the application is not opened again
  // before the damage is complete.
  await player.page.evaluate(`(async () => { ${damage} })()`);
  await player.page.goto(player.address);
  await player.enterGame();
  await player.see('HP 100');
});

/** In the page and in its workers, nothing can be written to the files under a path. */
const refuseWrites = (path: string) => async (page: Page) => {
  // Opening a file still succeeds and just its write throws, as on a full disk. The first name of
  // the resolved path is the top folder or file, and it decides whether a file is affected. The
  // outer braces keep the constants out of the scope of the worker code that follows. The filter
  // is needed because synchronous handles exist in dedicated workers but not in the page.
  const script = `{
    const handles = FileSystemFileHandle.prototype;
    for (const way of ['createWritable', 'createSyncAccessHandle'].filter((it) => it in handles)) {
      const open = handles[way];
      handles[way] = async function (...args) {
        const names = await (await navigator.storage.getDirectory()).resolve(this);
        const file = await open.apply(this, args);
        if (names[0].startsWith('${path}')) {
          file.write = () => { throw new DOMException('Full', 'QuotaExceededError'); };
        }
        return file;
      };
    }
  }`;
  await page.addInitScript(script);
  // Init scripts run in pages and frames, not in workers. The worker's file is therefore fetched,
  // and the same script is put in front of its code.
  await page.context().route(/worker[^/]*\.js$/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: script + (await response.text()) });
  });
};

test.each([
  ['database', '.sqlite', 'DatabaseNonFatalException'],
  ['picture cache', 'cache', 'ImageCacheStorageNonFatalException'],
])('with an unwritable %s a player reaches the shop and its pictures', async (_, path, report) => {
  const player = await openPlayer({ prepare: refuseWrites(path) });
  await player.enterGame();
  await player.scene('shop');
  // A blob: source shows that the picture's bytes were obtained although they could not be stored.
  await player.route('ShopContentRouteWrapper').locator('img[src^="blob:"]').first().waitFor();
  expect(JSON.stringify(await player.telemetry())).toContain(report);
});

test('a full disk is told at the sign-in and at the download, and both go on once there is room', async () => {
  const player = await openPlayer({ device: { account: 'veteran' } });
  const browser = await player.page.context().newCDPSession(player.page);
  // Without a size the override is lifted and the browser's own quota holds again.
  const limitDisk = (quotaSize?: number) =>
    browser.send('Storage.overrideQuotaForOrigin', { origin: player.address, quotaSize });
  const isTold = () => player.see(/Not enough space on your device/);
  // With a quota of one byte, practically any write fails.
  await limitDisk(1);
  await player.tap('Sign in with Google');
  await isTold();
  // Room is made before the message is dismissed, so the attempt that follows can succeed. The
  // download below keeps the same order.
  await limitDisk();
  await player.tap('Ok');
  await player.signIn();

  await limitDisk(1);
  await player.launchGame();
  await isTold();
  await limitDisk();
  await player.tap('Retry');
  await player.passGameStart();
});
