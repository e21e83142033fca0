/*
 * Drives purchases, store receipts, balances and name checks through the started application,
 * while the tests play the back end, the store and the game client. The start helper puts in a
 * store whose records are pushed by hand through purchaseStream. Calls from the client go in
 * through app.call, and what comes out is read from the requests, the messages sent to the client,
 * the reports and the events. Much of the state lives in secure storage under store_orders, so
 * several tests poll that entry to learn when an order is settled.
 */
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { InAppPurchaseService } from '#core/in-app-purchase/in-app-purchase-service.ts';
import { OrdersRepository } from '#core/orders/orders-repository.ts';
import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import { AghanimInteractor } from '#game/core/purchase/domain/aghanim-interactor.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { SecureStorage } from '#platform/storage/secure-storage.ts';
import { type PurchaseRecord, StoreBilling } from '#platform/store/store-billing.ts';
import { accountUid, startApp } from '#test/start-app.ts';
import { selectServer, testServer } from '#test/test-server.ts';
import { totalPriceText } from './domain/total-price.ts';
import { ProductPurchaseCubit } from './presentation/product-purchase-cubit.ts';

type Options = NonNullable<Parameters<typeof startApp>[0]>;

/**
 * Without a code the error object in the body is empty, because JSON leaves out undefined fields.
 */
const status = (status: number, code?: string) => Response.json({ error: { code } }, { status });
const wallet = (vc: number, vg: number) => ({ balances: { vc, vg, dust: 0, vgPerVc: 10 } });
const sold = { status: 'ok', operationId: 'op-1', grantDestination: 'storage' };

/**
 * Only a purchased record carries a receipt and still has to be completed. The receipt is derived
 * from the product, so two such records for gold carry the same one.
 */
const record = (status: PurchaseRecord['status'], productID = 'gold'): PurchaseRecord => ({
  productID,
  status,
  pendingCompletePurchase: status === 'purchased',
  verificationData: {
    source: 'google_play',
    serverVerificationData: status === 'purchased' ? `receipt-${productID}` : '',
    localVerificationData: '',
  },
});

/** The application with a store that the test plays. */
async function start({ standIns = [], ...options }: Options = {}, isAvailable = true) {
  // Remembers the sheets it was asked to open, in order, so tests can count them.
  const store = {
    purchaseStream: new Subject<PurchaseRecord[]>(),
    sheets: [] as string[],
    /** What was on the device when each record was completed. */
    completed: [] as (string | undefined)[],
    isAvailable: async () => isAvailable,
    queryProductDetails: async ([id]: string[]) => ({ productDetails: [{ id }], notFoundIDs: [] }),
    // push returns the new length, so this is true: the sheet has opened. Tests that compare with
    // less than zero answer false instead.
    buyConsumable: async ({ id }: { id: string }, account: string) =>
      store.sheets.push(`${id} ${account}`) > 0,
    // Reads the storage at the moment of completion, which lets a test prove that the receipt had
    // been written by then.
    completePurchase: async () =>
      store.completed.push(await getIt.get(SecureStorage).read('store_orders')),
  };
  const app = await startApp({ ...options, standIns: [[StoreBilling, store], ...standIns] });
  // Clones each request because a body can be read only once, and a test may ask for the same
  // bodies again.
  const bodies = (path: string) =>
    Promise.all(
      app.requests.filter(({ url }) => url.endsWith(path)).map((it) => it.clone().json()),
    );
  // Waits for one sheet more than before the call, so it also works with others open: after one
  // sheet it waits for two.
  async function openSheet(sku: string) {
    const count = store.sheets.length;
    await app.call('inAppPurchase:purchase', sku);
    await expect.poll(() => store.sheets.length).toBe(count + 1);
  }
  return { ...app, store, bodies, openSheet };
}

/**
 * The cast lets the tests leave out product fields they don't need.
 */
const product = (more: Partial<ProductEntityNew> = {}) =>
  ({ storeItemId: 'hat', code: 'hat', title: 'Hat', isFree: false, ...more }) as ProductEntityNew;

test('a purchase for game currency asks for room, sells once, and stands though the client is deaf', async () => {
  const app = await start({ backEnd: { 'POST /api/v1/purchase': () => sold } });
  // Answers the question about room and throws for any other method, so the sale has to stand even
  // though the client can't be told of it.
  getIt.get(ClientInteraction).callMethod = async (method) => {
    if (method !== 'storage:validateItemMove') throw new Error('The bridge has failed');
    // This yes is for two pieces while one was asked about, so it must be ignored. The no for one
    // piece is what counts, hence hasInventorySlots is false in the request.
    await app.call('storage:isValidItemMove', 7, 2, true);
    await app.call('storage:isValidItemMove', 7, 1, false);
  };
  const announced: string[] = [];
  getIt
    .get(PurchaseInteractor)
    .purchaseSuccessStream.subscribe((it) => announced.push(it.productId));
  const cubit = getIt.get(ProductPurchaseCubit);
  const buy = () =>
    cubit.buyProduct(product({ price: { code: 'velno', amount: '5' } }), 'internal', {
      inventoryItemToValidate: { category: 'accessory', clientObjectId: 7, quantity: 1 },
      purchaseQuantity: 3,
    });
  // The second call comes while the first is still running, and the single request body below
  // shows that it sells nothing.
  await Promise.all([buy(), buy()]);

  expect(await app.bodies('/purchase')).toEqual([
    {
      storeItemId: 'hat',
      quantity: 3,
      idempotencyKey: expect.any(String),
      server: 4,
      extra: { hasInventorySlots: false, nickname: null, familyName: null, simNumber: null },
    },
  ]);
  expect(cubit.state).toMatchObject({ status: 'success', grantDestination: 'storage' });
  expect(announced).toEqual(['hat']);
  expect(app.reports.join()).toContain('Failed to tell Veza');
  expect(app.events).toContainEqual([
    'InternalPaymentSuccess',
    { product_id: 'hat', item_name: 'Hat', value: '5', currency: 'velno', amount: 3 },
  ]);
});

// The boolean tells whether the balances are in doubt. INSUFFICIENT_FUNDS contradicts the figures
// on show, and a 404 that is not the back end's JSON leaves open whether anything was sold, so
// both load the balances. The other refusals are definite and leave them alone.
test.each([
  ['the refusal INSUFFICIENT_FUNDS', status(400, 'INSUFFICIENT_FUNDS'), 'insufficientFunds', true],
  ['the refusal SKU_NOT_FOUND', status(400, 'SKU_NOT_FOUND'), 'skuNotFound', false],
  ['another refusal', status(409, 'SOLD_OUT'), undefined, false],
  ['a ban from paying', status(403, 'BANNED'), undefined, false, 'fiat' as const],
  ["a proxy's answer", new Response('<html>', { status: 404 }), 'network', true],
])(
  '%s frees the way for the next purchase, and shows what is left if that is in doubt',
  async (_, answer, errorMessage, isInDoubt, route?: 'fiat') => {
    // The sale answers with a clone, so one response can serve repeated requests.
    const app = await start({
      backEnd: {
        'POST /api/v1/purchase': () => answer.clone(),
        'GET /api/v1/shop/items/hat/providers/web': () => answer,
        'GET /api/v1/storage/balances': () => wallet(5, 0),
      },
    });
    const balances = getIt.get(PlayerBalanceCubit);
    const cubit = getIt.get(ProductPurchaseCubit);
    // Only timeouts are faked. Each try of the poll below moves them on by 3000 ms, so pauses
    // between attempts cost no real time.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    void cubit.buyProduct(product(), route ?? 'internal');
    const stateAfterAWhile = async () => {
      await vi.advanceTimersByTimeAsync(3000);
      return cubit.state;
    };
    // toEqual treats an undefined errorMessage like a missing one, which covers the rows without a
    // key of their own.
    await expect
      .poll(stateAfterAWhile)
      .toEqual({ status: 'error', errorMessage, product: product() });
    expect(app.sent).toEqual(isInDoubt ? ['purchaseFlow:onBalanceChanged null'] : []);
    // The 5 can come only from the wallet above; undefined means that no balances were loaded.
    await expect.poll(() => balances.state.balances?.vc).toBe(isInDoubt ? 5 : undefined);
  },
);

test("the client's coins are shown when they are new, and the back end has the last word", async () => {
  // One answer per load: the first fails, and the next two both say 150.
  const loads = [status(404), wallet(150, 0), wallet(150, 0)];
  const app = await start({ backEnd: { 'GET /api/v1/storage/balances': () => loads.shift() } });
  const cubit = getIt.get(PlayerBalanceCubit);
  const shown: unknown[] = [];
  cubit.stream.subscribe(({ balances }) => balances && shown.push(balances.vc));
  // The first figure heard from the client is not shown: 500 is absent from the list below.
  await app.call('player:sendInfo', 1, 500);
  getIt.get(PlayerBalanceInteractor).reload();
  await expect.poll(() => app.reports.join()).toContain('failed to refresh balances');
  // Coming back online starts another load, which brings the 150.
  window.dispatchEvent(new Event('online'));
  await expect.poll(() => shown).toEqual([150]);
  // Repeating 500 is no news and shows nothing. 320 differs, so it is shown at once, until the
  // next load puts 150 back.
  await app.call('player:sendInfo', 1, 500);
  await app.call('player:sendInfo', 1, 320);
  await expect.poll(() => shown).toEqual([150, 320, 150]);
});

// The refresh is still waiting when reload announces a change. Its answer of 500 then arrives too
// late and is dropped, and a second load supplies the 410, so the stream carries one value.
test('balances that were asked for before a change are never shown after it', async () => {
  const first = Promise.withResolvers<unknown>();
  const loads = [first.promise, wallet(410, 0)];
  await start({ backEnd: { 'GET /api/v1/storage/balances': () => loads.shift() } });
  const balances = getIt.get(PlayerBalanceInteractor);
  const shown: number[] = [];
  balances.balancesStream.subscribe(({ vc }) => shown.push(vc));
  const slow = balances.refresh();
  balances.reload();
  first.resolve(wallet(500, 0));
  await slow;
  await expect.poll(() => shown).toEqual([410]);
});

const google = { provider: 'google_play', sku: 'g' };
/**
 * The blanks around the address must be gone when the checkout is requested, as the expected
 * values below show.
 */
const web = { provider: 'aghanim', sku: 'w', url: ' https://pay.example/1 ' };

// The platform's own provider, here google, comes first. Without a store the default is taken, and
// an entry without a known provider gives way to the fallback. If that is unknown or missing, the
// item is sold for game currency. A web provider with a blank address ends the attempt with no
// payment at all.
test.each([
  ['the store', { google, web }, true, 'store g'],
  ['the default without a store', { google, default: web }, false, 'web w https://pay.example/1'],
  ['the fallback for an unknown one', { google: {}, web }, true, 'web w https://pay.example/1'],
  ['game currency for an unknown fallback', { default: { sku: 'x' } }, true, 'internal a/b'],
  ['game currency without any', {}, true, 'internal a/b'],
  ['nothing for a blank address', { web: { ...web, url: ' ' } }, true, undefined],
])('real money goes to %s', async (_, providers, hasStore, expected) => {
  // Each way of paying leaves its own line here, so a purchase that tried two ways would show up
  // as two entries.
  const ways: string[] = [];
  // The slash of the item id a/b has to be encoded to stay within one path segment, while the sale
  // sends the id unencoded in its body.
  const backEnd: Options['backEnd'] = {
    'GET /api/v1/shop/items/a%2Fb/providers/google': () => providers,
    'POST /api/v1/purchase': async (it) => ways.push(`internal ${(await it.json()).storeItemId}`),
  };
  const { store } = await start(
    { backEnd, standIns: [[named.platformType, 'google' as never]] },
    hasStore,
  );
  // The length is never below zero, so this answers false: no sheet opened. The purchase can then
  // end without a record from the store.
  store.buyConsumable = async ({ id }) => ways.push(`store ${id}`) < 0;
  // Stands in for the checkout page. The report lets the purchase end, which the await below
  // depends on.
  getIt.get(AghanimInteractor).purchaseRequestedStream.subscribe(({ sku, checkoutUrl, report }) => {
    ways.push(`web ${sku} ${checkoutUrl}`);
    report('paid');
  });
  await getIt.get(PurchaseInteractor).executePurchase('a/b', 'fiat');
  expect(ways).toEqual(expected ? [expected] : []);
});

// Each row names the request during which the dialogs change, the kind of change and the state
// that follows. Closing the dialog withdraws the purchase at either point, while another dialog on
// top leaves it running.
test.each([
  ['providers', 'pop', 'idle'],
  ['products', 'pop', 'idle'],
  ['providers', 'push', 'error'],
] as const)(
  'who closes the dialog over the shop is not asked to pay, who gets another one on top is: %s, %s',
  async (awaited, change, status) => {
    const dialog = appModalRoute('Dialog', () => null);
    const router = new AppRouter([appRoute('Shop', () => null, { initial: true }), dialog]);
    // Acts only at the point named by the row, while the purchase is waiting for that very answer.
    const leaveAt = (place: string) => awaited === place && void router[change](dialog);
    const backEnd: Options['backEnd'] = {
      'GET /api/v1/shop/items/hat/providers/google': () => {
        leaveAt('providers');
        return { google, web };
      },
    };
    const app = await start({
      backEnd,
      standIns: [
        [named.platformType, 'google' as never],
        [AppRouter, router],
      ],
    });
    // Notes the sheet but answers false, so a purchase that gets this far ends as an error. That
    // is how the push row differs from an idle one.
    app.store.buyConsumable = async ({ id }) => app.store.sheets.push(id) < 0;
    // Takes the original function out first, so the replacement can call it without calling
    // itself.
    const { queryProductDetails } = app.store;
    app.store.queryProductDetails = (ids) => {
      leaveAt('products');
      return queryProductDetails(ids);
    };
    router.start();
    // The dialog must stand over the shop before the purchase begins, since its closing is what
    // the test is about.
    void router.push(dialog);
    const cubit = getIt.get(ProductPurchaseCubit);
    await cubit.buyProduct(product(), 'fiat');
    // A withdrawn purchase opens no sheet; the one that goes on opens exactly one.
    expect(app.store.sheets).toHaveLength(status === 'idle' ? 0 : 1);
    expect(cubit.state.status).toBe(status);
  },
);

test.each([
  ['has left the payment page', 'web', undefined],
  ['pays in the store by bank transfer', 'google', 'google'],
])('nobody is told to try again who %s, and the figures are loaded', async (_, way, provider) => {
  const app = await start({
    backEnd: {
      'GET /api/v1/shop/items/hat/providers/google': () => ({ [way]: { google, web }[way] }),
    },
    standIns: [[named.platformType, 'google' as never]],
  });
  // Serves the web row: the player leaves the page, and whether money was paid stays unknown.
  getIt.get(AghanimInteractor).purchaseRequestedStream.subscribe(({ report }) => report('left'));
  const announced: string[] = [];
  getIt
    .get(PurchaseInteractor)
    .purchaseSuccessStream.subscribe((it) => announced.push(it.productId));
  const cubit = getIt.get(ProductPurchaseCubit);
  const buying = cubit.buyProduct(product(), 'fiat');
  // The record has to wait for the sheet. It names g, the sku of the provider, and not the item id
  // hat.
  if (way === 'google') {
    await expect.poll(() => app.store.sheets).toHaveLength(1);
    app.store.purchaseStream.next([record('pending', 'g')]);
  }
  await buying;
  // The state is neither success nor error, and the purchase is announced all the same, so that
  // listeners load the new figures.
  expect(cubit.state).toMatchObject({ status: 'open', purchaseProvider: provider });
  await expect.poll(() => announced).toEqual(['hat']);
});

test('what a player has begun to buy is not charged to the next one', async () => {
  const app = await start({ backEnd: { 'POST /api/v1/purchase': () => sold } });
  // This purchase halts at the question about room, which gives the test time to change the
  // session.
  const buying = getIt.get(ProductPurchaseCubit).buyProduct(product(), 'internal', {
    inventoryItemToValidate: { category: 'accessory', clientObjectId: 7, quantity: 1 },
  });
  await getIt.get(AuthRepository).logout();
  await selectServer(testServer);
  // The yes fits the item and the quantity but arrives after the logout, so it must not set off
  // the sale.
  await app.call('storage:isValidItemMove', 7, 1, true);
  await buying;
  expect(await app.bodies('/purchase')).toEqual([]);
});

test('a receipt is kept before its record is completed, and ordered once after the client is told', async () => {
  // Filled when the order reaches the back end, with what the client had been told by then. Both
  // messages in it prove that the client hears of success before the order is placed.
  let toldBefore: string[] = [];
  const app = await start({
    backEnd: { 'POST /api/v1/orders': () => (toldBefore = [...app.sent]) },
  });
  await app.openSheet('gold');
  // A second request for the same pack is refused while the first is open, and opens no sheet.
  await app.call('inAppPurchase:purchase', 'gold');
  await expect.poll(() => app.sent).toHaveLength(1);
  // The store may deliver a record twice. Both purchased records carry the same receipt, so one
  // order is expected.
  app.store.purchaseStream.next([record('pending'), record('purchased'), record('purchased')]);

  await expect.poll(() => getIt.get(SecureStorage).read('store_orders')).toContain('"orders":[]');
  await expect
    .poll(() => toldBefore)
    .toEqual([
      'inAppPurchase:onPurchaseResult [false,"Purchase already in progress"]',
      'inAppPurchase:onPurchaseResult [true,""]',
    ]);
  // The store is given the account together with the server number, joined by a dot.
  expect(app.store.sheets).toEqual([`gold ${accountUid}.4`]);
  expect(app.store.completed[0]).toContain('receipt-gold');
  expect(await app.bodies('/orders')).toEqual([
    { source: 'google_play', order_id: 'receipt-gold' },
  ]);
});

test('a late payment waits for the account that paid, and is repeated until the last word', async () => {
  // A 503 settles nothing and keeps the receipt; the refusal with a code is the last word and
  // removes it. Hence two requests in all.
  const answers = [status(503), status(400, 'BAD_RECEIPT')];
  const app = await start({ backEnd: { 'POST /api/v1/orders': () => answers.shift() } });
  const waiting: boolean[] = [];
  getIt.get(InAppPurchaseService).isWaitingStream.subscribe((it) => waiting.push(it));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await app.openSheet('gold');
  // Three minutes without a record end the wait for the client, but a payment may still arrive
  // later.
  await vi.advanceTimersByTimeAsync(180_000);
  expect(app.sent.join()).toContain('Purchase timeout');

  const accounts = getIt.get(AccountStoreRepository);
  // The records now arrive under another account. Five more minutes pass without an order, because
  // the receipt belongs to the one who opened the sheet.
  await accounts.saveAccountUuid('somebody-else');
  app.store.purchaseStream.next([record('pending')]);
  app.store.purchaseStream.next([record('purchased')]);
  await vi.advanceTimersByTimeAsync(300_000);
  expect(await app.bodies('/orders')).toEqual([]);
  // Waiting begins once and ends once; the late records don't start it anew.
  expect(waiting).toEqual([false, true, false]);

  await accounts.saveAccountUuid(accountUid);
  window.dispatchEvent(new Event('online'));
  // Moves the clock by a minute per try, enough for the repeated order to come due.
  const keptAfterAMinute = async () => {
    await vi.advanceTimersByTimeAsync(60_000);
    return getIt.get(SecureStorage).read('store_orders');
  };
  await expect.poll(keptAfterAMinute).not.toContain('receipt-gold');
  expect(await app.bodies('/orders')).toHaveLength(2);
});

// The storage names the veteran as payer of gold, and the current player then opens a sheet for
// gold too. The veteran's receipt arrives first, is tried for the current player and refused, but
// is kept. The player's own receipt is accepted next, and the veteran's is accepted once that
// account is back.
test('of two accounts that pay for the same pack, each gets its own', async () => {
  const orders: string[] = [];
  const app = await start({
    // As a former version left it, while the veteran's payment was pending.
    secrets: { store_orders: JSON.stringify({ payers: { gold: 'veteran' }, orders: [] }) },
    backEnd: {
      'POST /api/v1/orders': async (request) => {
        const { order_id } = await request.json();
        const account = getIt.get(AccountStoreRepository).getAccountUuid();
        orders.push(`${order_id}, asked by ${account}`);
        // A receipt is good only for the account named in it, so an order placed for the wrong one
        // is refused, not lost.
        return order_id === `of ${account}` ? {} : status(400, 'BAD_RECEIPT');
      },
    },
  });
  function pay(account: string) {
    const { verificationData, ...rest } = record('purchased');
    const receipt = { ...verificationData, serverVerificationData: `of ${account}` };
    app.store.purchaseStream.next([{ ...rest, verificationData: receipt }]);
  }
  await app.openSheet('gold');
  pay('veteran');
  await expect.poll(() => orders).toHaveLength(1);
  pay(accountUid);
  await expect.poll(() => orders).toHaveLength(2);
  await getIt.get(AccountStoreRepository).saveAccountUuid('veteran');
  window.dispatchEvent(new Event('online'));
  await expect.poll(() => getIt.get(SecureStorage).read('store_orders')).toContain('"orders":[]');
  // Exactly three requests: the refused receipt is not tried again for the same account.
  expect(orders).toEqual([
    `of veteran, asked by ${accountUid}`,
    `of ${accountUid}, asked by ${accountUid}`,
    'of veteran, asked by veteran',
  ]);
});

// The 409 with HTML doesn't count, as it lacks the back end's code. The first REDEEMED counts as
// one, the 503 between changes nothing, and the second REDEEMED settles the order.
test('a receipt is redeemed when the back end itself says so twice', async () => {
  const redeemed = () => status(409, 'REDEEMED');
  const answers = [new Response('<html>', { status: 409 }), redeemed(), status(503), redeemed()];
  const app = await start({ backEnd: { 'POST /api/v1/orders': () => answers.shift() } });
  // Notes the payer directly, without opening a sheet.
  await getIt.get(OrdersRepository).openPayment({ sku: 'gold', account: accountUid });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.store.purchaseStream.next([record('purchased')]);
  const keptAfterAMinute = async () => {
    await vi.advanceTimersByTimeAsync(60_000);
    return getIt.get(SecureStorage).read('store_orders');
  };
  await expect.poll(keptAfterAMinute).toContain('"orders":[]');
  // All four answers must be used up. Had the HTML answer counted, the order would have been
  // settled after two, with two answers left.
  expect(answers).toEqual([]);
});

// No payer is on record, so the current account is tried once and its refusal noted. After a
// restart, a new payment opened for the same pack must not lead to a second try for that account.
// The receipt goes to the veteran, whose order is accepted.
test('what the store holds after a reinstallation waits for its payer, and asks for nobody else twice', async () => {
  const askers: unknown[] = [];
  const backEnd: Options['backEnd'] = {
    'POST /api/v1/orders': () => {
      const account = getIt.get(AccountStoreRepository).getAccountUuid();
      askers.push(account);
      return account === 'veteran' ? {} : status(400, 'BAD_RECEIPT');
    },
  };
  // Falls back to an empty string, since nothing may be stored yet when the poll begins.
  const kept = async () => (await getIt.get(SecureStorage).read('store_orders')) ?? '';
  const app = await start({ backEnd });
  app.store.purchaseStream.next([record('purchased')]);
  await expect.poll(kept).toContain(`"refusedFor":["${accountUid}"]`);

  // Former versions didn't note that nobody was known to have paid.
  const store_orders = (await kept()).replace('"isUnclaimed":true,', '');
  await start({ backEnd, secrets: { store_orders } });
  // The player begins to buy the same pack, and may have paid for it.
  await getIt.get(OrdersRepository).openPayment({ sku: 'gold', account: accountUid });
  // Gives the refused account a chance to ask again, which it must not take; a second entry for it
  // among the askers would fail the test.
  window.dispatchEvent(new Event('online'));
  await getIt.get(AccountStoreRepository).saveAccountUuid('veteran');
  window.dispatchEvent(new Event('online'));
  await expect.poll(kept).toContain('"orders":[]');
  expect(askers).toEqual([accountUid, 'veteran']);
});

// Completing the record would tell the store to let go of it, and with the write failing the
// receipt would then exist nowhere on the device. So it must remain uncompleted.
test('a record whose receipt can not be kept stays with the store', async () => {
  const app = await start({ backEnd: { 'POST /api/v1/orders': () => ({}) } });
  getIt.get(SecureStorage).write = () => Promise.reject(new Error('The disk is full'));
  app.store.purchaseStream.next([record('purchased')]);
  await expect.poll(() => app.sent).toEqual(['purchaseFlow:onBalanceChanged null']);
  expect(app.store.completed).toEqual([]);
});

test('a cancellation without a product ends the only purchase, and none of two', async () => {
  const app = await start();
  await app.openSheet('gold');
  await app.openSheet('silver');
  // With gold and silver both open, the cancellation could mean either, so it ends neither. The
  // restored record names silver and ends that one.
  app.store.purchaseStream.next([record('canceled', ''), record('restored', 'silver')]);
  await expect.poll(() => app.sent).toHaveLength(1);
  // Only gold is left now, so the same kind of record is no longer ambiguous and ends it.
  app.store.purchaseStream.next([record('canceled', '')]);
  await expect
    .poll(() => app.sent)
    .toEqual([
      'inAppPurchase:onPurchaseResult [false,"Purchase already owned"]',
      'inAppPurchase:onPurchaseResult [false,"canceled"]',
    ]);
});

// A pending payment has left the sheet, so gold doesn't make an end without a product ambiguous.
// Silver is opened and ended twice this way, and gold still succeeds afterwards.
test('with a payment pending, what ends without a product is the purchase on the sheet', async () => {
  const app = await start();
  await app.openSheet('gold');
  app.store.purchaseStream.next([record('pending')]);
  const ends = [];
  for (const [status, message] of [
    ['canceled', 'canceled'],
    ['error', 'Unknown error'],
  ] as const) {
    await app.openSheet('silver');
    app.store.purchaseStream.next([record(status, '')]);
    ends.push(`inAppPurchase:onPurchaseResult [false,"${message}"]`);
    await expect.poll(() => app.sent).toEqual(ends);
  }
  app.store.purchaseStream.next([record('purchased')]);
  await expect.poll(() => app.sent).toContain('inAppPurchase:onPurchaseResult [true,""]');
});

// Each of the two calls has its own reply: one gets a flag with a text, the other a number with
// the sku. They are sorted because the order of the replies is not part of the rule.
test('without a server the client still hears how its purchases end', async () => {
  const app = await start({ server: null });
  await app.call('inAppPurchase:purchase', 'gold');
  await app.call('purchaseFlow:openGooglePurchase', 'gold');
  await expect
    .poll(() => app.sent.toSorted())
    .toEqual([
      'inAppPurchase:onPurchaseResult [false,"Selected server is null"]',
      'purchaseFlow:onPurchaseResult [1,"gold"]',
    ]);
});

test('a refused or lost exchange is looked up before the next, and an accepted one stands though the reload fails', async () => {
  // Plays the wallet at the back end; each exchange below replaces it before answering.
  let balances: () => unknown = () => wallet(20, 1);
  const exchanges = [
    () => {
      balances = () => wallet(10, 1);
      return status(400, 'INSUFFICIENT_FUNDS');
    },
    () => {
      // The exchange did happen although its answer was lost: 10 less 5 leaves 5, and 1 plus 50
      // makes 51. Only a fresh load can reveal that.
      balances = () => wallet(5, 51);
      return status(504);
    },
    () => {
      // From here on loads fail, so the final figures can come only from the answer to the
      // exchange itself.
      balances = () => status(404);
      return { exchangedVc: 5, receivedVg: 50, vcBalance: 0, vgBalance: 101 };
    },
  ];
  const app = await start({
    backEnd: {
      'POST /api/v1/storage/balances/exchange/vc-to-vg': () => exchanges.shift()?.(),
      'GET /api/v1/storage/balances': () => balances(),
    },
  });
  const cubit = getIt.get(PlayerBalanceCubit);
  await Promise.all([cubit.loadBalances(), cubit.loadBalances()]);
  expect(await cubit.exchangeVcToVg(20)).toBe('insufficientFunds');
  await expect.poll(() => cubit.state.balances).toMatchObject({ vc: 10, vg: 1 });
  expect(await cubit.exchangeVcToVg(5)).toBe('network');
  await expect.poll(() => cubit.state.balances).toMatchObject({ vc: 5, vg: 51 });
  // This call answers network without sending anything: one prepared exchange is still left. The
  // call after it goes through.
  expect(await cubit.exchangeVcToVg(5)).toBe('network');
  expect(exchanges).toHaveLength(1);
  expect(await cubit.exchangeVcToVg(5)).toBe('done');
  // The 101 is the 51 found by the load plus the 50 received.
  expect(cubit.state).toMatchObject({ status: 'success', balances: { vc: 0, vg: 101 } });
  expect(app.events).toContainEqual(['BalanceVelnoGemChange', { value: 50, new_value: 101 }]);
});

test("a name needs the client's yes for that very name, in time", async () => {
  const app = await start();
  const cubit = getIt.get(ProductPurchaseCubit);
  const validate = () => cubit.validateService(product({ code: 'change_family_name' }), 'Rossi');
  const refused = validate();
  // A yes for another name must not count for Rossi; the no that follows is the answer that does.
  await app.call('newShop:isValidChangeFamilyName', 'Bianchi', true);
  await app.call('newShop:isValidChangeFamilyName', 'Rossi', false);
  expect(await refused).toEqual({ kind: 'rejected' });

  // RxJS timers run on setInterval, so intervals are faked here and not timeouts.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const unanswered = validate();
  await vi.advanceTimersByTimeAsync(4000);
  expect(await unanswered).toEqual({ kind: 'failure', errorKey: 'generic' });
  // Checking a name leaves the purchase state untouched, even when the check fails.
  expect(cubit.state.status).toBe('idle');
});

// The total must not show binary rounding: 0.05 times 3 is 0.15000000000000002 in plain
// arithmetic. For velno, 2.5 times 3 is 7.5 and is cut to 7, without a code. A single piece keeps
// its amount as written, and so does an amount that is not a number.
test.each([
  ['1.1', 'USD', 3, '3.3 USD'],
  ['2.50', 'USD', 2, '5.0 USD'],
  ['0.05', 'USD', 3, '0.15 USD'],
  ['2.5', 'velno', 3, '7'],
  ['4.90', 'USD', 1, '4.90 USD'],
  ['soon', 'USD', 2, 'soon USD'],
])('%s %s times %i is %s', (amount, code, quantity, text) => {
  expect(totalPriceText({ amount, code }, quantity)).toBe(text);
});
