/*
 * Buys through every payment route while requests, answers or the page itself are lost, and checks
 * that each purchase is charged and delivered once. Faults are queued at the back end or the
 * device before the tap that meets them. Requests are then counted, and the ledger is read as the
 * final word. Balances and counts run on through the first test, so a changed step shifts the
 * numbers after it. The second test buys services that need input, then tries rewards and a
 * sign-in link.
 */
import { expect, test } from 'vitest';
import type { Book } from '../world/features/ledger/ledger.ts';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

/**
 * Fetches the ledger anew at each call, so it can be polled until a delivery has been booked.
 */
const bookOf = async ({ address }: Player): Promise<Book> =>
  (await fetch(`${address}/world/host/outside/ledger/veteran`)).json();

/**
 * The same price can stand on a card and on the popup over it, so the search is limited to one
 * route, and the last match there is tapped.
 */
const tapIn = (player: Player, route: string, name: string | RegExp) =>
  player.tap(player.route(route).getByRole('button', { name }).last());

async function openShop(player: Player, place: string) {
  await player.client.call('navigation:push', [`/shop?${place}`]);
}

test('every route under lost, late and doubled answers: nothing paid twice, nothing paid in vain', async () => {
  const player = await openPlayer({ flavor: 'market', device: { storeEchoes: true } });
  const { backEnd, device, page } = player;
  // Counts since the start of the test, not since the last step, which is why the second sedan is
  // awaited as request 6 after the first took 5.
  const posts = async (name: string) => (await backEnd.requests(`/api/v1/${name}`)).length;
  const payments = async () => (await bookOf(player)).payments.map((it) => it.isDelivered);
  // The spread comes last, so a caller can replace the single use: times: 3 in how wins over
  // times: 1.
  const spoil = (name: string, how: object) =>
    backEnd.answer({ method: 'POST', path: `/api/v1/${name}`, times: 1, ...how });
  async function reload() {
    await player.restart();
    await player.enterGame();
  }
  await player.enterGame();

  // Game currency: the first request is lost, then every answer, and the player tries again.
  async function buySedan() {
    await openShop(player, 'category=transport&sub=Car_Mid');
    await player.tap('350');
    await tapIn(player, 'ProductDetailsModalRoute', '350');
  }
  await spoil('purchase', { close: true });
  await spoil('purchase', { cutAfterBytes: 4, times: 3 });
  // Nor does the wallet come: the client's figure stands in for it.
  await backEnd.answer({ method: 'GET', path: '/api/v1/storage/balances', times: 1, status: 404 });
  await buySedan();
  await player.see('Connection issues');
  await tapIn(player, 'ProductDetailsModalRoute', '350');
  await player.see('You successfully purchased Corsario LX! Vehicle added to inventory.');
  // One lost request, three cut answers and one whole answer make five. The player taps twice, so
  // the rest are repeats by the application, and the success event must still come once.
  expect(await posts('purchase')).toBe(5);
  expect(await player.client.received('purchaseFlow:onPurchaseSuccess')).toHaveLength(1);

  // The store: the order is lost, then its answer.
  await spoil('orders', { close: true });
  await spoil('orders', { cutAfterBytes: 4 });
  await player.tap('350');
  await player.tap('Go');
  await player.tap('0.99 USD');
  await player.tap('buy');
  await player.see(/100 Velno Coins/);
  // Again one lost request, one cut answer and one that arrives whole: three posts for a single
  // payment.
  await expect.poll(() => posts('orders')).toBe(3);
  // The 350 coins for the sedan are gone and 100 are added. A result of 250 means a start of 500,
  // with neither sum booked twice.
  await player.see('250');

  // A reload with the sheet open, with the payment pending, and with the record still uncompleted.
  const buyInStore = () => player.client.call('inAppPurchase:purchase', ['item-coins_100']);
  const completions = () => device.received('in_app_purchase', 'completePurchase');
  await buyInStore();
  await player.see('pending');
  await reload();
  await device.set({ store: 'pending' });
  await buyInStore();
  // The reload may come only when the pending purchase is in the device's session storage. An
  // earlier one would test a purchase that never got that far.
  await expect.poll(() => page.evaluate('sessionStorage["world.device"]')).toContain('GPA.');
  await reload();
  await player.seeNo('Please wait …');
  // Orders are cut off in the browser and both completions are made to fail before the store is
  // set to buy, because that lets the pending purchase go ahead at once.
  await page.route('**/api/v1/orders', (route) => route.abort());
  await device.answer('in_app_purchase', 'completePurchase', { error: 'lost' });
  await device.answer('in_app_purchase', 'completePurchase', { error: 'lost' });
  await device.set({ store: 'buy' });
  await expect.poll(completions).toHaveLength(2);
  await reload();
  // The store has let go of it now; only the device still knows the receipt.
  await expect.poll(completions).not.toEqual([]);
  // The first payment was delivered earlier. The second stays undelivered as long as orders are
  // aborted, and turns true only after the route is freed and the page reloaded.
  expect(await payments()).toEqual([true, false]);
  await page.unroute('**/api/v1/orders');
  await reload();
  await expect.poll(payments).toEqual([true, true]);

  // The web checkout, for want of a store: left by back, by a reload, and paid.
  const checkout = page.frameLocator('iframe');
  async function openCheckout() {
    // A store that reports itself unavailable sends the purchase to the web checkout. The answer
    // is set again for each opening. The declined card shows that the checkout responds, and must
    // leave no payment behind.
    await device.answer('in_app_purchase', 'isAvailable', false);
    await player.tap('0.99 USD');
    await checkout.getByText('Try a declined card').tap();
    await checkout.getByText('Your card was declined.').waitFor();
  }
  await openShop(player, 'category=currencies&sub=vc');
  await openCheckout();
  await player.back();
  await openCheckout();
  // It gives way to the client's loading screen, and is there again after it.
  const view = page.getByTitle('Web view');
  await player.client.call('loadGameScreen:toggle', [true]);
  await view.waitFor({ state: 'hidden' });
  await player.client.call('loadGameScreen:toggle', [false]);
  await view.waitFor();
  await reload();
  await openShop(player, 'category=currencies&sub=vc');
  await openCheckout();
  await checkout.getByText('Pay 0.99 USD').tap();
  await player.see(/100 Velno Coins/);
  // From 250, the recovered store purchase and the paid checkout add 100 each. The checkouts left
  // by back and by reload add nothing.
  await player.see('450');

  // Game currency again: the answer is late, and the page is gone before it comes.
  await spoil('purchase', { delayMs: 1000, bytesPerSecond: 10 });
  await buySedan();
  // The request must have left before the page goes, or the reload would cancel the purchase
  // itself and not merely its answer.
  await expect.poll(() => posts('purchase')).toBe(6);
  await reload();

  // The page that bought is gone, so only the ledger can tell: 450 less 350 is 100.
  await expect.poll(async () => (await bookOf(player)).balances.vc).toBe(100);

  // Coins for gems: the request is lost, then the answer to the second try.
  const exchange = 'storage/balances/exchange/vc-to-vg';
  await spoil(exchange, { close: true });
  await spoil(exchange, { cutAfterBytes: 4 });
  await openShop(player, 'section=cases');
  await player.see('Cases help');
  await player.back();
  await player.tap(page.getByRole('button', { name: '+' }).first());
  await page.getByRole('textbox').last().fill('25');
  // Each try sends exactly one request: the first is lost on its way, the second is carried out
  // but its answer is cut. Waiting for the count keeps the second tap from running into the first
  // try.
  for (const count of [1, 2]) {
    await player.tap('Continue');
    await tapIn(player, 'PurchaseConfirmationRoute', '25');
    await expect.poll(() => posts(exchange)).toBe(count);
  }
  await player.see('Connection issues');
  // The 25 coins became 250 gems, 1200 to 1450, and the page shows them although the answer was
  // cut short.
  await player.see('1 450');

  const { balances, sales, goods } = await bookOf(player);
  expect(balances).toMatchObject({ vc: 75, vg: 1450 });
  expect(await payments()).toEqual([true, true, true]);
  // Two sedans and three coin packs make five sales. The exchange is not among them, and a repeat
  // that was charged again would raise the number.
  expect(sales).toHaveLength(5);
  const bought = goods.filter(({ place }) => place === 'inventory');
  expect(bought.map(({ code }) => code)).toEqual(['sedan', 'sedan']);
});

test('services are checked, confirmed and bought as they were approved; rewards and the hub', async () => {
  const player = await openPlayer();
  await player.enterGame();
  await openShop(player, 'category=services&product=change_family_name');
  await player.tap('250');
  const name = player.page.getByRole('textbox', { name: 'Family name change' });
  // The short name with a trailing space is refused. The later one, with spaces on both sides,
  // passes and is confirmed and booked as plain Rossi.
  await name.fill('Ro ');
  await tapIn(player, 'ProductDetailsModalRoute', '250');
  await player.see('The specified family name does not meet the rules.');
  await name.fill(' Rossi ');
  await tapIn(player, 'ProductDetailsModalRoute', '250');
  await player.see('Change family name to Rossi?');
  await tapIn(player, 'PurchaseConfirmationRoute', '250');
  await player.see('Your family name has been changed to Rossi');

  await openShop(player, 'category=currencies&sub=vc');
  await player.tap('4.99 USD');
  await player.page.frameLocator('iframe').getByText('Pay 4.99 USD').tap();
  // 500 less 250 for the name leaves 250, and the pack of 550 brings it to 800.
  await player.see('800');
  // The total is looked for both in the details and in the confirmation, so the price approved
  // must be the price first shown.
  async function buyService(code: string, card: RegExp, input: string, total: RegExp) {
    await openShop(player, `category=services&product=${code}`);
    await player.tap(card);
    await player.page.getByRole('textbox').last().fill(input);
    await tapIn(player, 'ProductDetailsModalRoute', total);
    await tapIn(player, 'PurchaseConfirmationRoute', total);
  }
  // Two slots at 150 come to 300, which leaves 500 coins for the 400 of the card number that
  // follows.
  await buyService('additional_car_slot', /^200 150$/, '2', /300/);
  await player.see('You received additional vehicle slots.');
  await buyService('unique_sim_card_number_4', /^150$/, '123 ', /400/);
  await player.see('Your SIM card number is now 123');
  // toMatchObject wants an array of the same length, so there must be exactly four sales in this
  // order. The number 123 is booked without its trailing space, under the item ending in 3
  // although the page opened was the one ending in 4.
  expect((await bookOf(player)).sales).toMatchObject([
    { extra: { familyName: 'Rossi' } },
    { storeItemId: 'item-coins_550' },
    { storeItemId: 'item-additional_car_slot', quantity: 2 },
    { storeItemId: 'item-unique_sim_card_number_3', extra: { simNumber: '123' } },
  ]);

  await player.scene('rewards');
  await player.see('Dorado RS');
  await player.back();
  await player.see('Pumpkins');
  // The outer list holds the calls, the next one the arguments: one call, whose single argument is
  // a list with one reward triple.
  await expect.poll(() => player.client.received('rewards:onClosed')).toEqual([[[[4, 411, 1]]]]);

  await player.device.answer('url_launcher', 'launch', true);
  await player.device.set({ link: 'tavermo://authorize-player?nonce=abc' });
  await player.see('Sign-in on the website confirmed');
});
