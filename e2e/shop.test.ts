/*
 * Takes a player through the shop as a whole: product pages, a purchase beyond the balance, VIP,
 * and the place the shop remembers. A second test replaces the catalogue, first by a failure and
 * then by 300 made-up boxes, to check retry, drawing of long lists, analytics and a price that
 * changes under an open popup. Client calls open and refresh the shop, and canned back-end answers
 * decide what it gets to show.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('a player browses the shop, runs short of coins, buys VIP and leaves', async () => {
  const player = await openPlayer({ remoteConfig: { modern_hud_enabled: false } });
  await player.enterGame();
  await player.tap('Store');
  await player.see('Velno Dawn');

  await player.client.call('navigation:push', ['/shop?vehicle=480']);
  await player.see('230 km/h');
  await player.tap('Rayo 900');
  const seen = () => player.backEnd.requests('/api/v1/shop/badges/seen');
  // Polled, since the report goes out apart from the tap. The array must match in length too, so a
  // second report would fail here.
  await expect.poll(seen).toMatchObject([{ body: '{"storeItemIds":["item-motorbike"]}' }]);
  await player.client.call('newShop:refresh');
  // The link opened a vehicle with 230 km/h, and the player then chose Rayo 900. The refresh must
  // keep that choice and not return to the link's vehicle.
  await player.see('250 km/h');

  await player.tap('Premium');
  await player.tap(/4000/);
  // Without exact, the name would match any button whose label contains these letters in either
  // case.
  await player.tap(
    player.route('InsufficientFundsPopupRoute').getByRole('button', { name: 'Go', exact: true }),
  );
  await player.see('0.99 USD');

  await player.tap('VIP');
  await player.see('NOT ACTIVATED');
  await player.tap(/30 DAYS/);
  await player.see(/Purchase .*30 days/);
  await player.tap('400');
  // 400 of the 500 coins go to VIP, and 100 are left.
  await player.see('100');
  await player.see('ACTIVATED');
  await player.seeNo('Updating shop...');

  await player.scene('shop-no-family');
  await player.tap('250');
  await player.see('You are not in a family or you are not its leader.');

  // Only its own button makes the shop forget the place.
  await player.back();
  await player.tap('Store');
  await player.see('Family name change');
  await player.tap('Close');
  await player.tap('Store');
  await player.see('Velno Dawn');
});

test('a shop that was closed for repairs opens on a retry, draws only what is near, and asks no old price', async () => {
  // Sent to both channels, the card events also reach the back end, where their bodies can be
  // read.
  const rules = [{ event_types: ['CardAppears'], channel: 'both' }];
  const player = await openPlayer({ remoteConfig: { analytics_routing: { rules } } });
  const path = '/api/v1/shop/store';
  // No times is given, so the failure stands until the answer with the boxes takes its place. That
  // must happen before Retry is tapped.
  await player.backEnd.answer({ method: 'GET', path, status: 503 });
  await player.enterGame();
  await player.client.call('navigation:push', ['/shop']);
  await player.see(/The service will be restored shortly/);

  const items = Array.from({ length: 300 }, (_, n) => ({
    code: `${n}`,
    type: '',
    title: `Box ${n}`,
    discount: null,
    quantity: null,
  }));
  const body = { currencies: [], categories: [{ code: 'boxes', items }] };
  await player.backEnd.answer({ method: 'GET', path, body });
  await player.tap('Retry');
  // Waits for the list to be drawn, and leaves the mouse over it so that the wheel further down
  // scrolls this list.
  await player.find('Box 0').first().hover();
  expect(await player.page.getByRole('button', { name: /^Box/ }).count()).toBeLessThan(20);
  const reported = async () =>
    (await player.backEnd.requests('/api/v1/analytics/events'))
      .map(({ body }) => JSON.parse(body ?? '').data.event)
      .find((event) => event.item_name === 'Box 0');
  await expect.poll(reported).toBeDefined();
  // The boxes carry null for discount and quantity. Such fields must be left out of the event, not
  // sent as null.
  expect(Object.values(await reported())).not.toContain(null);
  // Far more than the list is tall, so it ends at Box 299, and Box 0 must then be gone from the
  // page.
  await player.page.mouse.wheel(0, 100_000);
  await player.see('Box 299');
  await player.seeNo('Box 0');

  await player.tap('Box 299');
  const popup = player.route('ProductDetailsModalRoute');
  await popup.waitFor();
  // The boxes had no price when the popup opened. The refresh gives them one, and the popup has to
  // close so that nobody buys on the old terms.
  const price = { code: 'rsoft', amount: '5' };
  const categories = [{ code: 'boxes', items: items.map((item) => ({ ...item, price })) }];
  await player.backEnd.answer({ method: 'GET', path, body: { ...body, categories } });
  await player.client.call('newShop:refresh');
  await popup.waitFor({ state: 'detached' });
});
