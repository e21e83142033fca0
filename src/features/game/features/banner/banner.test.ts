import * as v from 'valibot';
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { BannerRepository } from './data/banner-repository.ts';
import { bannerSchema } from './domain/banner.ts';
import { BannerInteractor } from './domain/banner-interactor.ts';
import { BannerQueueInteractor } from './domain/banner-queue-interactor.ts';

// Each row is JSON laid over a code, and the fields expected of the result; undefined means that
// the whole banner is rejected. A left of 3.5 out of 10 reads as '3/10', while a left of '3', a
// string, costs only that field.
test.each([
  [
    { layoutType: 'Offer', priority: 2.9, text: null },
    { kind: 'promo', priority: 2, title: '' },
  ],
  [
    { layoutType: 'velno_dawn', badge: 'new' },
    { kind: 'velnoDawn', rewardTexts: [], badge: undefined },
  ],
  [
    { image: 'x.webp', availability: { left: 3.5, total: 10 } },
    { image: undefined, availability: '3/10' },
  ],
  [
    { image: { url: '' }, availability: { left: '3', total: 10 } },
    { image: undefined, availability: undefined },
  ],
  [{ badge: 1 }, undefined],
  [{ endsAt: 'soon 1' }, undefined],
  [{ payload: [] }, undefined],
  [{ layoutType: 'offer', items: [{ quantity: 2 }] }, undefined],
])('reads %j', (json, expected) => {
  // The spread comes last, so a row could also replace the code.
  const { success, output } = v.safeParse(bannerSchema, { code: 'a', ...json });
  // Both sides are wrapped in an object because toMatchObject needs one, and a rejected banner is
  // undefined.
  expect({ banner: success ? output : undefined }).toMatchObject({ banner: expected });
});

/** Banners are what their codes say, unless `answer` is replaced; pictures wait for `art`. */
async function start(...lists: unknown[]) {
  // The fakes read these fields at the time of each call, so a replacement counts from the next
  // call on.
  const world = {
    art: Promise.resolve(),
    fetched: [] as string[],
    answer: (code: string): unknown => [
      { code, image: { url: `https://cdn.example/${code}.webp` }, payload: { code } },
    ],
  };
  // Stands in for ImageLoadInteractor with just the members the queue uses. A code containing
  // 'broken' gets a URL whose picture never becomes ready.
  const images = {
    deviceCap: 1024,
    bucketForLongestSide: () => 1024,
    prefetch: () => world.art,
    hasReadyResource: async (url: string) => !url.includes('broken'),
  };
  const app = await startApp({
    standIns: [[ImageLoadInteractor, images]],
    backEnd: {
      'GET /api/v1/banners/ids': () => lists.shift(),
      'GET /api/v1/banners/': ({ url }) => {
        // The URL parser has decoded the code by now, so fetched holds codes as the tests write
        // them, in order of request.
        const code = new URL(url).searchParams.get('code') ?? '';
        world.fetched.push(code);
        return world.answer(code);
      },
    },
  });
  const [banners, queue] = [getIt.get(BannerInteractor), getIt.get(BannerQueueInteractor)];
  return {
    world,
    banners,
    queue,
    shows: (code?: string) => expect.poll(() => queue.current?.code).toBe(code),
    // Keeps what follows 'banner:' in each sent message, and drops messages without that mark.
    told: () => app.sent.flatMap((it) => it.split('banner:')[1] ?? []),
    posts: () =>
      app.requests.filter((it) => it.method === 'POST').map((it) => new URL(it.url).pathname),
    /** Lets a banner come as far as the wait for its picture, and gives what ends that wait. */
    async prepare(code: string) {
      const art = Promise.withResolvers<void>();
      world.art = art.promise;
      const prefetch = vi.spyOn(images, 'prefetch');
      queue.setSlotFree(true);
      const shown = banners.show(code);
      // Only the load right before a show passes 'high'; a warm-up passes no priority. Seeing it
      // proves that the banner has reached its wait.
      await expect.poll(() => prefetch.mock.calls.flat()).toContain('high');
      prefetch.mockRestore();
      // A function is returned, not the promise of the show: an async method would wait for that
      // promise, and it can't settle before the picture does.
      return () => {
        art.resolve();
        return shown;
      };
    },
  };
}

// The slot is freed after the whole list is queued, so priority decides: first (1), then broken
// (2), which is skipped for its picture, then a/b and last (5 each) in order of arrival.
test('a server entry plays its banners by priority, as one run', async () => {
  const entries = { 'a/b': 5, first: 1, '': 0, broken: 2, last: 5 };
  const list = Object.entries(entries).map(([code, priority]) => ({ code, priority }));
  const { banners, queue, shows, told, posts } = await start([...list, { code: 'first' }]);
  await banners.onServerEntered();
  queue.setSlotFree(true);
  await shows('first');
  await banners.onAction('first');
  await shows('a/b');
  // By now a/b is on screen, so this late close is told to the client but counts no second
  // impression for first.
  await banners.onClose('first');
  await banners.onClose('a/b');
  await shows('last');
  await banners.hide('last');
  await expect
    .poll(told)
    .toEqual([
      'onQueueStarted []',
      'onClickButton ["first","{\\"code\\":\\"first\\"}"]',
      'onClose ["first"]',
      'onClose ["a/b"]',
      'onQueueFinished []',
    ]);
  // Only banners the player reacted to are recorded: last was hidden, so it is missing. The slash
  // in a/b has to arrive encoded.
  await expect
    .poll(posts)
    .toEqual(['first', 'a%2Fb'].map((it) => `/api/v1/banners/${it}/impression`));
  await expect(getIt.get(BannerRepository).recordImpression('..')).rejects.toThrow(RangeError);
});

// A body that isn't an array counts as no banners. Nothing was shown, so the run ends without an
// onQueueStarted.
test('an entry without a list still ends its run', async () => {
  const { banners, told } = await start({ error: 'none' });
  await banners.onServerEntered();
  await expect.poll(told).toEqual(['onQueueFinished []']);
});

// The first entry hangs on its list and the second on a picture when the third arrives. Both
// notice afterwards that they are outdated: late and waiting are never queued, and prepared is
// cancelled.
test('of quick server entries only the latest one’s banners come', async () => {
  const [list, art] = [Promise.withResolvers<unknown>(), Promise.withResolvers<void>()];
  const { world, banners, queue, shows, told } = await start(
    list.promise,
    [{ code: 'prepared' }, { code: 'waiting' }],
    [{ code: 'new' }],
  );
  world.art = art.promise;
  queue.setSlotFree(true);
  const entries = [banners.onServerEntered(), banners.onServerEntered()];
  await expect.poll(() => world.fetched).toEqual(['prepared']);
  entries.push(banners.onServerEntered());
  list.resolve([{ code: 'late' }]);
  art.resolve();
  await Promise.all(entries);
  await shows('new');
  await banners.hide('new');
  await expect.poll(told).toEqual(['onQueueStarted []', 'onQueueFinished []']);
});

// The slot goes while the picture loads, so the banner returns to the queue. It was asked for by
// the client and so survives the server entry, and the single fetch proves that its content was
// kept.
test('a banner whose slot is taken meanwhile waits, with its content', async () => {
  const { world, banners, queue, shows, prepare } = await start();
  const finish = await prepare('a');
  queue.setSlotFree(false);
  await finish();
  await banners.onServerEntered();
  expect(queue.current).toBeUndefined();
  queue.setSlotFree(true);
  await shows('a');
  expect(world.fetched).toEqual(['a']);
});

test('hiding cancels a banner that is being prepared, and one that is being fetched', async () => {
  const { banners, queue, prepare } = await start();
  const finish = await prepare('a');
  await banners.hide('a');
  await finish();
  // Both calls start in the same tick: show registers its request before its first wait, so hide
  // finds it there and withdraws it.
  await Promise.all([banners.show('b'), banners.hide('b')]);
  expect(queue.current).toBeUndefined();
});

// When the reset comes, b is being prepared, c is waiting and late is being fetched; all three are
// dropped. The first run gets no onQueueFinished, because the queue is never empty before next has
// been shown and hidden.
test('a reset drops what was asked for before it, and the next run is told whole', async () => {
  const { banners, queue, shows, told, prepare } = await start();
  queue.setSlotFree(true);
  await banners.show('a');
  const preparing = prepare('b');
  await expect.poll(told).toHaveLength(1);
  await banners.show('c');
  void banners.hide('a');
  const finish = await preparing;
  const late = banners.show('late');
  queue.resetOverlay();
  await Promise.all([late, banners.show('next')]);
  await finish();
  await shows('next');
  await banners.hide('next');
  await expect.poll(told).toEqual(['onQueueStarted []', 'onQueueStarted []', 'onQueueFinished []']);
});

// The answer { code: 1 } fails the schema, so the old banner with its empty title stays, whereas
// an empty list means that the banner is gone.
test.each([
  ['a new text redraws', [{ code: 'a', title: 'Neu' }], 'Neu'],
  ['a failure keeps', [{ code: 1 }], ''],
  ['an empty answer closes', [], undefined],
])('after a change of language %s the banner', async (_, answer, title) => {
  const { world, banners, queue } = await start();
  queue.setSlotFree(true);
  await banners.show('a');
  world.answer = () => answer;
  await queue.onPlayerConfigChanged();
  expect(queue.current?.banner?.title).toBe(title);
});
