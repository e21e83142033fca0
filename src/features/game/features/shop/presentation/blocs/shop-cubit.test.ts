/*
 * Runs the shop cubit inside a started application with a fake back end and client, and checks
 * places, loads, links, badges and reports from the outside. The store's answer is given to start
 * as a function, so a test can delay, change or break it between loads. Loads end in their own
 * time, so expectations about the place are polled. What went to the client, to the back end, to
 * the analytics or into the reports is read from the app object.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { ShopBadgesCubit } from './shop-badges-cubit.ts';
import { ShopCubit } from './shop-cubit.ts';
import { loadedOf } from './shop-state.ts';

const item = (code: string, more = {}) => ({
  storeItemId: code,
  code,
  type: '',
  title: '',
  ...more,
});

/**
 * The offers hold nothing but a newbie item, so the default place can move on to the currencies.
 * The scooter is the only new product, and the one that the vehicle link with 462 leads to.
 */
const catalogue = {
  currencies: [],
  categories: [
    { code: 'offers', items: [item('welcome', { type: 'newbie' })] },
    { code: 'currencies', subcategories: [{ code: 'vc' }, { code: 'rs' }] },
    {
      code: 'Transport',
      hasNewBadge: true,
      subcategories: [
        { code: 'Car_Economy', items: [item('scooter', { zezEdeduvAd: 462, hasNewBadge: true })] },
        { code: 'Car_High' },
        { code: 'Car_Premium' },
      ],
    },
  ],
};

/**
 * The tier dolphin makes Car_High the price band for transport.
 */
async function start(store: () => unknown = () => catalogue, spendingTier = 'dolphin') {
  const app = await startApp({
    backEnd: {
      'GET /api/v1/shop/store': store,
      'GET /api/v1/shop/account/me': () => ({ uid: 'u', velnoCoins: 0, spendingTier }),
      'GET /api/v1/shop/badges/new': () => ({ hasNewBadge: true }),
      'POST /api/v1/shop/badges/seen': () => ({}),
    },
  });
  const cubit = getIt.get(ShopCubit);
  onTestFinished(() => cubit.close());
  const sections: string[] = [];
  cubit.eventStream.subscribe((section) => sections.push(section));
  // Gives a word of its own during a refresh, so that the old place does not pass for the result
  // of the new load. Undefined until something is loaded.
  const place = () => {
    const state = loadedOf(cubit.state);
    if (state?.isRefreshing) return 'refreshing';
    return state && `${state.navigation.categoryCode}/${state.navigation.subCategoryCode}`;
  };
  const at = (expected: string) => expect.poll(place).toBe(expected);
  return { app, cubit, sections, at };
}

test('a refresh keeps the place and its memory, a full load starts anew', async () => {
  const { app, cubit, at } = await start();
  // The only offer is for the store's players.
  await at('currencies/vc');
  cubit.selectSubCategory('Transport');
  await at('Transport/Car_High');
  cubit.selectSubCategory('Transport', 'Car_Premium');
  cubit.selectCurrencySubcategory('rs');

  // Two refreshes in a row, one from the client and one called directly, must leave both the place
  // and the memory as they are.
  await app.call('newShop:refresh');
  await cubit.refreshShopPreservingSelection();
  await at('currencies/rs');
  // No subcategory is named, so the remembered Car_Premium wins over the band's Car_High.
  cubit.selectSubCategory('Transport');
  await at('Transport/Car_Premium');

  // The full load drops the memory, which brings the default place and then the band back.
  await cubit.loadShop();
  await at('currencies/vc');
  cubit.selectSubCategory('Transport');
  await at('Transport/Car_High');
  const opened = app.events.filter(([type]) => type === 'OpenCategory');
  // An event belongs to a change of place: the refreshes at rs add nothing between rs and the
  // second Car_Premium.
  expect(opened.map(([, parameters]) => Object(parameters).subcategory).join()).toBe(
    'vc,Car_High,Car_Premium,rs,Car_Premium,vc,Car_High',
  );
});

// The first link is in capitals while the catalogue says Transport: categories in links are
// matched by type, and the place shows the catalogue's own code.
test.each([
  ['category=TRANSPORT&sub=Car_Premium', 'Transport/Car_Premium'],
  ['vehicle=462', 'Transport/Car_Economy'],
])(
  'the link %s waits for the first load, and counts once for each opening',
  async (query, place) => {
    // Held open so that the link arrives before there is a catalogue.
    const answer = Promise.withResolvers<unknown>();
    const { app, cubit, sections, at } = await start(() => answer.promise);
    await app.call('navigation:push', `/shop?${query}`);
    answer.resolve(catalogue);
    await at(place);
    expect(sections).toEqual(['main']);

    cubit.selectSubCategory('currencies');
    // Only the case is new in this address. The category or vehicle was applied before, so the
    // place chosen by hand in the line above stays, and one event for the cases is added.
    await app.call('navigation:push', `/shop?${query}&case=daily`);
    await cubit.refreshShopPreservingSelection();
    await at('currencies/vc');
    expect(sections).toEqual(['main', 'cases']);

    // Closing forgets the address, so the very same link leads to its place again.
    await app.call('navigation:close', '/shop');
    await app.call('navigation:push', `/shop?${query}`);
    await at(place);
  },
);

test('a load begins with the figures that the client told last, and each visit asks for the VIP time', async () => {
  const { app, cubit, at } = await start();
  // Told once, before the refresh; the new state has to carry the 700 over.
  await app.call('player:sendInfo', 0, 700);
  await at('currencies/vc');
  await cubit.refreshShopPreservingSelection();
  expect(cubit.state).toMatchObject({ softBalance: 700 });
  // Emptied so that the request found below belongs to this visit and not to the start.
  app.sent.length = 0;
  await app.call('navigation:push', '/shop');
  expect(app.sent).toContain('player:getInfo [2]');
});

test('a load that was overtaken says nothing', async () => {
  const late = Promise.withResolvers<unknown>();
  const answers = [catalogue, late.promise, catalogue];
  const { app, cubit, at } = await start(() => answers.shift());
  await at('currencies/vc');
  const overtaken = cubit.loadShop();
  // One answer left means that the second load has reached the store and hangs there, ready to be
  // overtaken.
  await expect.poll(() => answers.length).toBe(1);
  await cubit.loadShop();
  // An empty catalogue would show as a lone slash if the overtaken load could still write its
  // state.
  late.resolve({ currencies: [], categories: [] });
  await overtaken;
  await at('currencies/vc');
  expect(app.reports.join()).not.toContain('Failed to load shop');
});

test('the end of a sale brings new loads while it is still told, in an open shop only', async () => {
  // RxJS timers run on setInterval, so they follow the fake clock, while setTimeout stays real.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const begin = Math.floor(Date.now() / 1000);
  // By the back end's clock, the last one ends a little later than by the phone's.
  const ends = [60, 200, 200, 200, 4000, 9000].map((seconds) => begin + seconds);
  let isOffline = false;
  const { app, at } = await start(() => {
    if (isOffline) throw new TypeError('Failed to fetch');
    const sale = item('week', { timeLimited: { endTime: ends.shift() } });
    const categories = [...catalogue.categories, { code: 'vip', items: [sale] }];
    return Response.json({ ...catalogue, categories }, { headers: { ETag: 'old' } });
  });
  // Each load ends with a question to the client.
  const loads = () => app.sent.filter((it) => it === 'player:getInfo [0]').length;
  await expect.poll(loads).toBe(1);
  // Each row has a call, the seconds that pass after it and the loads so far. The end at 60 is due
  // at 62, when the shop is closed, so the second load waits for the push at 100. The end at 200
  // is due at 202 and brings the third, which still tells 200; its repeat is due at 204 but waits
  // for the push at 213. That fourth load is 13 seconds past the end, so the fifth follows at
  // about 226, and its end at 4000 keeps the last hour quiet.
  for (const [call, seconds, expected] of [
    ['close', 100, 1],
    ['push', 10, 2],
    ['close', 10, 2],
    ['push', 10, 2],
    ['push', 73, 3],
    ['close', 10, 3],
    ['push', 1, 4],
    ['push', 60, 5],
    ['push', 3600, 5],
  ] as const) {
    await app.call(`navigation:${call}`, '/shop');
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    await at('currencies/vc');
    await expect.poll(loads).toBe(expected);
  }
  // The phone sleeps, so that its timers stand still, and wakes without a line.
  window.dispatchEvent(new Event('pagehide'));
  // Moves the clock to about 7474, past the end at 4000, without running a timer.
  vi.setSystemTime(Date.now() + 3_600_000);
  isOffline = true;
  // Being seen again starts the overdue load, which fails without a line.
  window.dispatchEvent(new Event('focus'));
  await expect.poll(() => app.reports.join()).toContain('Failed to load shop');
  isOffline = false;
  // The next try would be half a minute away; the returning line brings the sixth load at once,
  // because the sale is over.
  window.dispatchEvent(new Event('online'));
  await expect.poll(loads).toBe(6);
});

test('a catalogue that is broken is reported; an account that is, only loses its price band', async () => {
  let store: unknown = { categories: [] };
  // There is no tier called shark, so the account's answer is dropped and transport opens at
  // Car_Economy, while the catalogue still loads.
  const { app, cubit, at } = await start(() => store, 'shark');
  await expect.poll(() => cubit.state).toMatchObject({ status: 'failure', isUnavailable: false });
  expect(app.reports).toContainEqual(expect.stringMatching(/Failed to load shop$/));
  store = catalogue;
  await app.call('newShop:refresh');
  await at('currencies/vc');
  cubit.selectSubCategory('Transport');
  await at('Transport/Car_Economy');
});

test('seeing the last new product takes the badge off its category and off the shop', async () => {
  const { app, cubit, at } = await start();
  const badges = getIt.get(ShopBadgesCubit);
  onTestFinished(() => badges.close());
  await at('currencies/vc');
  await expect.poll(() => badges.state.main).toBe(true);
  // The back end would go on answering that there is something new, so the flag can only fall
  // because the shop cubit found nothing new left.
  cubit.markItemSeen('scooter');
  await expect.poll(() => badges.state.main).toBe(false);
  const seen = () => app.requests.find(({ url }) => url.endsWith('/seen'))?.json();
  await expect.poll(seen).toEqual({ storeItemIds: ['scooter'] });
});

test('only a no from the client keeps a family from being renamed', async () => {
  const { app, cubit } = await start();
  // The first question is answered by the call below. The second gets no answer and becomes a yes
  // when its time limit runs out.
  const refused = cubit.canChangeFamilyName();
  await app.call('newShop:isCanChangeFamilyName', false);
  expect([await refused, await cubit.canChangeFamilyName()]).toEqual([false, true]);
  expect(app.sent).toContain('newShop:validateCanChangeFamilyName []');
});
