import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('damaged tokens and preferences are reported, and the player gets in', async () => {
  const player = await openPlayer();
  await player.see('Sign in with Google');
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
  const reports = async () => JSON.stringify(await player.telemetry());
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
  const player = await openPlayer({
    prepare: (page) => Promise.all([page.clock.install(), page.addInitScript(damage)]),
  });
  player.expectFailure(reason);
  await expect
    .poll(
      async () => {
        await player.page.clock.fastForward(1000);
        return player.page.getByRole('alert').allTextContents();
      },
      { timeout: 20_000 },
    )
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

const damages = {
  'lost preferences beside kept tokens': `
    for (const key of Object.keys(localStorage)) if (key.startsWith('prefs.')) delete localStorage[key];`,
  'a secure storage without its store': `
    await new Promise((resolve) => (indexedDB.deleteDatabase('secure-storage').onsuccess = resolve));
    const opened = await new Promise((resolve) => (indexedDB.open('secure-storage').onsuccess = resolve));
    opened.target.result.close();`,
  'overwritten pages of the database': spoil('/.sqlite', 8192),
  'overwritten pictures and their index': spoil('/cache/images', 0),
};

test.each(Object.entries(damages))(
  'a player reaches the game after %s',
  async (_, damage) => {
    const player = await openPlayer();
    await player.enterGame();
    // A page of the same origin on which the application holds nothing.
    await player.page.goto(`${player.address}/world/requests`);
    await player.page.evaluate(`(async () => { ${damage} })()`);
    await player.page.goto(player.address);
    await player.enterGame();
    await player.see('HP 100');
  },
  90_000,
);

test('a sign-in whose tokens the disk refuses says so, and works once there is room', async () => {
  const player = await openPlayer({ device: { account: 'veteran' } });
  await player.see('Sign in with Google');
  await player.page.evaluate(`{
    const { put } = IDBObjectStore.prototype;
    window.isFull = true;
    IDBObjectStore.prototype.put = function (...args) {
      const request = put.apply(this, args);
      if (isFull) request.addEventListener('success', () => this.transaction.abort());
      return request;
    };
  }`);
  await player.tap('Sign in with Google');
  await player.see('An error occurred');
  await player.page.evaluate('isFull = false');
  await player.tap('Ok');
  await player.enterGame();
});
