/*
 * Walks one player through every promotion of the game in a single run, so later steps build on
 * earlier ones: the queue of banners, a coin purchase that unlocks a free accessory, then the
 * subscription whose daily reward is claimed after a restart. The client is driven by its own
 * calls and the events it received, the screens by taps. At the end the ledger is fetched over
 * HTTP, which checks what was really booked and not only what the page shows.
 */
import { expect, test } from 'vitest';
import type { Book } from '../world/features/ledger/ledger.ts';
import { openPlayer } from './open-player.ts';

test('banners in turn, the bonus, the subscription and its reward behind a dialog and a banner', async () => {
  const player = await openPlayer({
    remoteConfig: {
      aghanim_game_authorization_enabled: false,
      velno_dawn_claim_notification_delay_sec: 0,
    },
  });
  const { client, page } = player;
  const { route } = player;
  // The payment form is drawn inside an iframe, which ordinary page locators do not enter, so its
  // button goes through a frame locator.
  const pay = (price: string) => page.frameLocator('iframe').getByText(`Pay ${price}`).tap();
  await player.enterGame();
  await player.scene('pack');
  await player.see('Pack 1: 100 for 0.99 USD, 550 for 4.99 USD');

  // The next banner waits while the shop is open, and holds its cross back at first.
  await player.scene('banners');
  await player.see('New in the showroom');
  await player.tap('Go!');
  await route('ShopContentRouteWrapper').waitFor();
  await client.call('navigation:close', ['/shop']);
  // While the cross is held back, its button is disabled and shows a digit from 1 to 3. This has
  // to be caught before the countdown runs out.
  await route('OfferBannerModalRoute')
    .locator('button:disabled', { hasText: /^[123]$/ })
    .waitFor();
  const crossOf = (name: string) => route(`${name}BannerModalRoute`).locator('button:has(svg)');
  // Back must leave the banner standing: if it closed the banner, the tap on its cross would find
  // nothing.
  await player.back();
  await player.tap(crossOf('Offer'));
  await crossOf('VelnoDawn').waitFor();
  await player.back();
  await player.tap(crossOf('Ftub'));
  await expect.poll(() => client.received('banner:onQueueFinished')).toHaveLength(2);
  expect(await client.received('banner:onClose')).toEqual([['racer'], ['dawn'], ['bonus']]);

  await player.tap(page.locator('button[name="special-offers"]'));
  await player.tap('Top up now');
  await player.tap('Get VC');
  await player.tap('0.99 USD');
  await pay('0.99 USD');
  await player.see(/100 Velno Coins/);
  await player.tap('Offers');
  await player.tap('Choose accessory');
  await player.tap(/Carnival Mask/);
  await player.tap('Claim');
  await player.see('Tap to continue');
  await player.tapAt(450, 200);
  await player.see('Accessory Carnival Mask added to Storage');
  await player.seeNo('Free accessory!');

  await player.tap(/5\.99 USD/);
  await player.tap('Activate');
  await pay('5.99 USD');
  await player.see('Velno Dawn subscription activated! 100 VG credited.');
  await player.see('Days remaining: 28');

  // The reward comes with the next game. A dialog and the rating hide it, and a banner waits for all.
  await player.restart();
  await player.enterGame();
  await player.see('Days remaining: 27.');
  await client.call('banner:show', ['showroom']);
  await client.call('dialog:show', ['notice', 0, 'Notice', 'Hello', ['Fine'], [1], '', 1]);
  await player.seeNo('Great');
  await client.call('rateUs:show');
  await route('RateUsBannerModalRoute').waitFor();
  await client.call('dialog:hide');
  await route('OmpDialogRoute').waitFor({ state: 'detached' });
  // count() does not wait, so the dialog has to be gone first. Otherwise a zero could be the
  // dialog's doing and would prove nothing about the rating.
  expect(await route('VelnoDawnRewardModalRoute').or(route('PromoBannerModalRoute')).count()).toBe(
    0,
  );
  await player.back();
  await player.tap('Great');
  await player.see(/daily reward received/);
  await player.see('New in the showroom');

  const book: Book = await (
    await fetch(`${player.address}/world/host/outside/ledger/veteran`)
  ).json();
  expect(book.goods).toContainEqual(
    expect.objectContaining({ code: 'carnival_mask', place: 'storage' }),
  );
  // Two gem balances pass, 40 apart, so this check does not pin the exact amount that was
  // credited.
  expect([1335, 1375]).toContain(book.balances.vg);
});
