/*
 * Drives the Halloween features mostly through a started application: messages from the client go
 * in with call, and the tests look at cubit state, at the calls sent back and at analytics events.
 * Reward lookups and the display of rewards are replaced by spies in start(), which the test of
 * HTTP retries goes without. Shop updates are queued, so those tests poll or advance fake timers
 * before they assert.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { StateHolder } from '#core/bloc/base-bloc.ts';
import { getIt } from '#core/di/get-it.ts';
import type { ClassToken } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { HalloweenAnalytics } from './domain/halloween-analytics.ts';
import { HalloweenHubInteractor } from './domain/halloween-hub-interactor.ts';
import { HalloweenShopProduct } from './domain/halloween-shop-product.ts';
import { HalloweenAdventCubit } from './presentation/advent/halloween-advent-cubit.ts';
import { HalloweenAnomaliesCubit } from './presentation/anomalies/halloween-anomalies-cubit.ts';
import { HalloweenHubCubit } from './presentation/hub/halloween-hub-cubit.ts';
import { HalloweenRatingCubit } from './presentation/rating/halloween-rating-cubit.ts';
import { HalloweenShopCubit, selectedProduct } from './presentation/shop/halloween-shop-cubit.ts';
import { HalloweenHubGeometry } from './presentation/widgets/halloween-hub-geometry.ts';

async function start() {
  const app = await startApp();
  const rewards = getIt.get(GameRewardsInteractor);
  return {
    ...app,
    revealed: vi.spyOn(rewards, 'present').mockResolvedValue(),
    resolve: vi.spyOn(rewards, 'resolve').mockResolvedValue([]),
    // Matches by prefix on the recorded text, so 'halloweenShop:purchase' also finds
    // purchaseConfirmResponse.
    told: (prefix: string) => app.sent.filter((call) => call.startsWith(prefix)),
  };
}

/**
 * Closing is registered at once, so it happens even if the test fails. Tests that close a cubit
 * themselves cause a second close.
 */
function open<B extends StateHolder<unknown>>(type: ClassToken<B>): B {
  const bloc = getIt.get(type);
  onTestFinished(() => bloc.close());
  return bloc;
}

test('a category keeps its deadline within a status, and its lock follows the level', async () => {
  const { call, told } = await start();
  const hub = getIt.get(HalloweenHubInteractor);
  const cubit = open(HalloweenHubCubit);
  // Tab 8 is darkDuel, state 2 is active, and level 10 is required; with no level known yet,
  // nothing is locked.
  await call('halloweenHub:sendTab', 8, 2, 3600, 10);
  const { deadline, lockLevel } = cubit.state.tabs.darkDuel;
  expect(lockLevel).toBeUndefined();
  await call('player:level', 5);
  // One second more in the same status leaves the deadline as it was, and the unknown state 7
  // below is dropped, so its level 0 does not lift the lock.
  await call('halloweenHub:sendTab', 8, 2, 3601, 10);
  await call('halloweenHub:sendTab', 8, 7, 10, 0);
  expect(cubit.state.tabs.darkDuel).toMatchObject({ status: 'active', deadline, lockLevel: 10 });
  // Of the three taps the first meets the lock and the last an upcoming category, which leaves one
  // call to expect.
  cubit.onAction('darkDuel');
  await call('player:level', 10);
  expect(cubit.state.tabs.darkDuel.lockLevel).toBeUndefined();
  cubit.onAction('darkDuel');
  await call('halloweenHub:sendTab', 8, 1, 3601, 0);
  expect(hub.snapshotOf('darkDuel').deadline).not.toEqual(deadline);
  cubit.onAction('darkDuel');
  expect(told('halloweenHub:onAction')).toEqual(['halloweenHub:onAction [8]']);

  const infos: string[] = [];
  hub.infoStream.subscribe(({ title }) => infos.push(title));
  // Nothing has been asked for yet, so not even section 0 matches the awaited id. After the
  // request, 3 is another section, the first 0 matches, and the second 0 finds the id cleared.
  await call('halloweenHub:showInfo', 0, 'unasked', '');
  cubit.requestInfo();
  for (const [id, title] of [
    [3, 'another'],
    [0, 'general'],
    [0, 'again'],
  ]) {
    await call('halloweenHub:showInfo', id, title, '');
  }
  expect(infos).toEqual(['general']);
});

test('the hub opens on any tab that shows, but leaves a hidden one only for an active one', async () => {
  const { call, told } = await start();
  const navigation = getIt.get(GameNavigationInteractor);
  // The ids begin at 1, hence index + 1. Rating is upcoming, night and darkDuel are active, event
  // and advent are hidden, and the rest have finished.
  for (const [index, status] of [0, 1, 3, 3, 2, 0, 3, 2, 3].entries()) {
    await call('halloweenHub:sendTab', index + 1, status, 60, 0);
  }
  navigation.push('/halloween?tab=6');
  const hub = open(HalloweenHubCubit);
  expect(told('halloween')).toEqual(['halloweenHub:onOpen null', 'halloweenHub:onTabOpen [2]']);
  navigation.push('/halloween?tab=3');
  await expect.poll(() => hub.state.openTab).toBe('anomalies');
  await call('halloweenHub:sendTab', 3, 0, 0, 0);
  expect(hub.state.openTab).toBe('darkDuel');
  await call('halloweenHub:sendTab', 5, 0, 0, 0);
  // With the last active tab gone the screen closes, even though rating and several finished tabs
  // are visible.
  await call('halloweenHub:sendTab', 8, 0, 0, 0);
  expect(navigation.stack.screenIds).toEqual(['hud']);
});

test('one claim at a time: any result, a failed send or a new opening ends it', async () => {
  const { call, told, events, reports, revealed } = await start();
  await call('halloweenAdvent:sendConfig', 5);
  // Far above the 366 days allowed, so the calendar stays at five days and index 5 below is out of
  // range.
  await call('halloweenAdvent:sendConfig', 2 ** 40);
  await call('halloweenAdvent:sendDay', 1, 2, false);
  await call('halloweenAdvent:sendDay', 4, 2, true);
  await call('halloweenAdvent:sendDay', 5, 2, true);
  let advent = open(HalloweenAdventCubit);
  advent.claimNext();
  advent.claimAll();
  // Code 9 names no known result but still frees the next claim, which asks for day 1 again
  // because the day's status has not changed.
  await call('halloweenAdvent:sendClaimResult', 9, []);
  advent.claimNext();
  expect(told('halloweenAdvent')).toEqual(Array(2).fill('halloweenAdvent:claim [1]'));

  await advent.close();
  advent = open(HalloweenAdventCubit);
  // The claim left pending above no longer blocks the new cubit, so this one reaches the failing
  // send.
  const send = vi.spyOn(getIt.get(ClientInteraction), 'callMethod').mockRejectedValue(new Error());
  advent.claimAll();
  await expect.poll(() => reports.join()).toContain('error claimAll');
  send.mockRestore();
  advent.claimAll();
  // Of four rewards the text and the unknown type 99 are dropped. Indices 1 and 4 are reported as
  // days 2 and 5, and the milestone day as holiday.
  await call('halloweenAdvent:sendClaimResult', 0, [[9, 4, 250], 'x', [99, 1, 1], [3, 5, 1]]);
  expect(revealed.mock.calls.map(([rewards]) => rewards.length)).toEqual([2]);
  expect(events.at(-1)?.[1]).toEqual({
    level: 5,
    reward: '[[9,4,250],[3,5,1]]',
    kind: 'regular,holiday',
    reward_day_number: '2,5',
    is_auto_claim: false,
    rewards_claimed_count: 2,
    reward_types: 'currency,skin',
  });
});

test('the rating drops bad rows one by one, and pays only once it has finished', async () => {
  const { call, told, events } = await start();
  const rating = open(HalloweenRatingCubit);
  // The first row passes with its fifth element unused; the others fail by a place below 1, a
  // place given as text and a missing tier.
  const rows = [
    [2.7, 'Ana', 99.9, 9, 'more'],
    [0.5, 'B', 1, 1],
    ['3', 'C', 1, 1],
    [4, 'D', 1],
  ];
  await call('halloweenRating:sendTable', rows);
  await call('halloweenRating:sendPlayer', 12, 'Me', 40, 3, 1);
  await call('halloweenRating:sendPlayer', -1, 'Me', 0, 0, 0);
  expect(rating.state.rows).toEqual([{ place: 2, name: 'Ana', score: 99 }]);
  // The hub has not reported rating yet, so it counts as active, not finished, and the claim is
  // held back.
  rating.claimReward();
  expect(told('halloweenRating')).toEqual([]);
  await call('halloweenHub:sendTab', 2, 3, -1, 0);
  rating.claimReward();
  expect(told('halloweenRating')).toEqual(['halloweenRating:claim null']);
  rating.onShown();
  const standing = { place: 12, amount: 40, top: '[[2,99]]' };
  expect(events.slice(-2).map(([, it]) => it)).toEqual([
    { ...standing, is_reward_eligible: true },
    standing,
  ]);
});

test("an invalid wave changes nothing, and a level lock holds a wave's reward back", async () => {
  const { call, told } = await start();
  const anomalies = open(HalloweenAnomaliesCubit);
  // After one valid wave come five that break a single rule each: no pumpkins, more than ten, more
  // found than exist, a negative count and an unknown status.
  for (const wave of [
    [5, 5, 1],
    [0, 0, 0],
    [1, 11, 0],
    [6, 5, 0],
    [-1, 5, 0],
    [1, 5, 3],
  ]) {
    await call('halloweenAnomalies:sendWave', ...wave, 0);
  }
  expect(anomalies.state.wave).toEqual({ found: 5, total: 5, rewardStatus: 'claimable' });
  await call('player:level', 2);
  await call('halloweenHub:sendTab', 3, 2, 60, 3);
  anomalies.onRewardTap();
  expect(told('halloweenAnomalies')).toEqual([]);
});

/** Of reals, which have a name without the back end. */
const product = (id: number, ...rest: number[]) => [id, [2, id, 1], 20, ...rest];

test('shop updates apply in their order, past a slow or failed lookup', async () => {
  const { call, resolve } = await start();
  const shop = open(HalloweenShopCubit);
  const slow = Promise.withResolvers<never[]>();
  // The empty first shop uses up the rejection, since a lookup is made even with nothing missing;
  // the second shop then waits on the slow promise.
  resolve.mockRejectedValueOnce(new Error()).mockReturnValueOnce(slow.promise);
  await call('halloweenShop:sendShop', 600, []);
  await call('halloweenShop:sendShop', 600, [product(1, 2, 3, 3), [2, [6, 1, 1], 5, 0, 0, 0]]);
  // Product 4 claims 3 left of 2, which makes the whole message malformed, so product 3 does not
  // appear either.
  await call('halloweenShop:sendShop', 600, [product(3, 0, 0, 0), product(4, 2, 3, 2)]);
  await call('halloweenShop:sendProduct', product(1, 2, 1, 3));
  slow.resolve([]);
  await expect
    .poll(() => shop.state.snapshot?.products)
    .toMatchObject([{ id: 1, limit: { remaining: 1 } }]);
});

const item = (id: number) => [id, [0, id, 1], 20, 0, 0, 0];

test('what has no name is asked for ever more seldom, and not sold before it has one', async () => {
  const { call, resolve } = await start();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
  const shop = open(HalloweenShopCubit);
  const sold = () => shop.state.snapshot?.products.map(({ id }) => id);
  await call('halloweenShop:sendShop', 600, [item(1), item(2)]);
  await vi.advanceTimersByTimeAsync(0);
  expect(sold()).toBeUndefined();
  await call('halloweenShop:sendShop', 600, [item(1), item(2), product(3, 0, 0, 0)]);
  await vi.advanceTimersByTimeAsync(0);
  expect(sold()).toEqual([3]);
  resolve.mockClear();
  for (const [index, pause] of [3, 6, 12, 24, 48, 60, 60].entries()) {
    // One millisecond short of the pause the count is unchanged, and the next millisecond triggers
    // the lookup.
    await vi.advanceTimersByTimeAsync(pause * 1000 - 1);
    expect(resolve).toHaveBeenCalledTimes(index);
    await vi.advanceTimersByTimeAsync(1);
  }
  const content = { id: '2', title: 'Witch', rarity: 'epic' } as const;
  resolve.mockResolvedValue([{ reward: { type: 'item', id: 2, amount: 1 }, content }]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(sold()).toEqual([2, 3]);
  expect(selectedProduct(shop.state)?.id).toBe(3);
});

test('only the first question for names is repeated by the HTTP client', async () => {
  const { call, requests } = await startApp({
    backEnd: { 'GET /api/v1/content/entries': () => new Response(null, { status: 503 }) },
    standIns: [
      [named.retryCount, 1 as never],
      [named.retryDelaysMs, [0]],
    ],
  });
  const shop = open(HalloweenShopCubit);
  // One retry makes the first question cost two requests. The second shop finds a snapshot in
  // place, asks without retry and adds one, which makes three.
  for (const [products, asked] of [
    [[product(1, 0, 0, 0)], 2],
    [[product(1, 0, 0, 0), product(2, 0, 0, 0)], 3],
  ] as const) {
    await call('halloweenShop:sendShop', 600, products);
    await expect.poll(() => shop.state.snapshot?.products).toHaveLength(products.length);
    expect(requests.filter(({ url }) => url.includes('/content/entries'))).toHaveLength(asked);
  }
});

test('a purchase is checked, confirmed and then sent; even an unknown result ends it', async () => {
  const { call, told } = await start();
  const shop = open(HalloweenShopCubit);
  const refusals: unknown[] = [];
  shop.eventStream.subscribe((event) => refusals.push('message' in event && event.message));
  await call('halloweenHub:sendCurrency', 30);
  await call('halloweenShop:sendShop', 600, [product(1, 2, 10, 10, 5)]);
  await expect.poll(() => shop.state.snapshot).toBeDefined();
  // At step 5, 3 is no whole step and is refused without a message, 15 exceeds the ten left, and
  // 10 costs 40 of a balance of 30.
  for (const quantity of [3, 15, 10]) expect(await shop.purchase(1, quantity)).toBe(false);
  expect(refusals).toEqual(['halloweenShopLimitReachedDaily', 'halloweenShopNotEnoughCurrency']);

  const sending = shop.purchase(1, 5);
  expect(shop.state.isPurchasing).toBe(true);
  // Too late: the purchase is pending, so no refusal is sent and the calls below stay two.
  shop.cancelPurchase(1, 5);
  expect(await sending).toBe(true);
  await call('halloweenShop:sendPurchaseResult', 9, []);
  expect(shop.state.isPurchasing).toBe(false);
  expect(told('halloweenShop:purchase')).toEqual([
    'halloweenShop:purchaseConfirmResponse [1,5,true]',
    'halloweenShop:purchase [1,5]',
  ]);
});

test('a shop that is opened again waits for the purchase of the former one, but not for ever', async () => {
  const { call, told } = await start();
  const former = open(HalloweenShopCubit);
  await call('halloweenHub:sendCurrency', 30);
  await call('halloweenShop:sendShop', 600, [product(1, 0, 0, 0)]);
  await expect.poll(() => former.state.snapshot).toBeDefined();
  await former.purchase(1, 1);
  await former.close();
  // Installed before the shop reopens, so that the ten-second wait runs on fake time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const shop = open(HalloweenShopCubit);
  expect(await shop.purchase(1, 1)).toBe(false);
  vi.advanceTimersByTime(10_000);
  expect(await shop.purchase(1, 1)).toBe(true);
  expect(told('halloweenShop:purchase ')).toHaveLength(2);
});

// Raw product, balance, most. With price 3 and step 5, a balance of 10 pays for 3 steps, or 15; a
// limit of 12 cuts that to 10. Step 0 counts as 1. A million per unit allows 2147 within 32 bits.
// Price 0, step -1 and limit kind 3 are malformed.
test.each([
  [[7, [0, 1, 1], 3, 0, 0, 0, 5], 10, 15],
  [[7, [0, 1, 1], 3, 2, 12, 20, 5], 10, 10],
  [[7, [0, 1, 1], 3, 0, 0, 0, 0], 10, 3],
  [[7, [2, 0, 1_000_000], 50, 0, 0, 0], 1_000_000, 2147],
  [[7, [0, 1, 1], 0, 0, 0, 0], 10, undefined],
  [[7, [0, 1, 1], 3, 0, 0, 0, -1], 10, undefined],
  [[7, [0, 1, 1], 3, 3, 1, 1], 10, undefined],
])('of %j, %i pumpkins buy %s', (raw, balance, most) => {
  const product = HalloweenShopProduct.tryFromRaw(raw);
  expect(product && HalloweenShopProduct.maxPurchasable(product, balance)).toBe(most);
});

test('both texts of the claimed days stop at the same day', async () => {
  await start();
  const days = Array.from({ length: 40 }, (_, at) => ({
    kind: 'regular' as const,
    number: at + 1,
  }));
  // Twelve times regular with eleven commas makes 95 characters; a thirteenth would make 103, over
  // the limit of 100, so the numbers stop at 12 too.
  const { kinds, numbers } = HalloweenAnalytics.adventDays(days);
  expect([kinds.length, numbers]).toEqual([95, '1,2,3,4,5,6,7,8,9,10,11,12']);
});

test('on a tall screen the canvas is centred, while the top bar hangs from the edge', () => {
  const area = { width: 1216, height: 792, left: 60, right: 20 };
  expect(HalloweenHubGeometry.resolve(area)).toMatchObject({
    topBar: { left: 60, top: 8, scale: 0.5 },
    sidePanel: { top: 172, height: 1240 },
    content: { left: 328, top: 148 },
    overscan: 40,
  });
  // A width of 80 is used up by the insets of 60 and 20, so there is no geometry.
  expect(HalloweenHubGeometry.resolve({ ...area, width: 80 })).toBeUndefined();
});
