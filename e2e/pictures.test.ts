/*
 * Checks media that outlive a moment: a background picture kept in the browser's storage for later
 * starts, and cinematics whose results the client hears. Both wait by polling with a long limit,
 * as loading and playing take their own time.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('the back end’s background is there at a later start, with its host gone', async () => {
  const player = await openPlayer();
  const path = '/backgrounds/auth.webp';
  const shown = player.page.locator(`img[data-src$="${path}"][src^="blob:"]`);
  const index = () =>
    player.page.evaluate(async () => {
      // Walks down the page's private file system. A folder or file that is not there yet makes
      // this throw, and the poll tries again.
      let directory = await navigator.storage.getDirectory();
      for (const name of ['cache', 'images', 'index']) {
        directory = await directory.getDirectoryHandle(name);
      }
      return (await (await directory.getFileHandle('image_cache_resources')).getFile()).text();
    });
  await expect.poll(async () => (await index()).split('\n'), { timeout: 60_000 }).toHaveLength(5);

  await player.backEnd.answer({ method: 'GET', path, close: true });
  // A picture that is late waits for the next visit, and on a busy machine it can be late.
  const visit = async () => {
    await player.restart();
    await player.see('Sign in with Google');
    return shown.count();
  };
  await expect.poll(visit, { timeout: 60_000 }).toBe(1);
  // Counted over all the starts: the picture was fetched once, and later visits took it from
  // storage.
  expect(await player.backEnd.requests(path)).toHaveLength(1);
});

test('the client plays, holds, releases and stops its cinematics', async () => {
  const player = await openPlayer();
  const page = player.route('CinematicRoute');
  const results = () => player.client.received('cinematic:onResult');
  await player.enterGame();
  await player.scene('cinematic');
  await page.locator('video').waitFor();
  await player.back();
  await player.client.call('cinematic:play', [99, 2, false]);
  // Number 99 was asked for last but is the first to have a result.
  await expect.poll(results, { timeout: 60_000 }).toEqual([
    [99, 2, 1],
    [1, 1, 0],
    [2, 2, 0],
    [3, 3, 5],
  ]);
  await page.waitFor({ state: 'detached' });
});
