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
