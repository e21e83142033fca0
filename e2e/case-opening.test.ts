/*
 * Plays one long session in the browser: ten cases are opened and dusted, a special case is
 * claimed and opened, a daily case follows, and at last money is exchanged. The steps build on
 * each other, since each one needs the balances and screens that the former left. The helpers at
 * the top look things up by route, because the same button names appear on several of them.
 */
import type { Route } from 'playwright';
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('ten cases are opened, their dust buys a special case, and that is opened too', async () => {
  const player = await openPlayer({ remoteConfig: { modern_hud_enabled: false } });
  const { see, seeNo, page } = player;
  const tap = player.tap.bind(player);
  const { route } = player;
  const flowHasClosed = () => route('CaseRewardsFlowWrapperRoute').waitFor({ state: 'detached' });
  const remaining = () => page.getByTestId('remaining').textContent();
  const cards = () => route('CaseRewardSummaryRoute').getByRole('listitem').count();
  // A tap would wait for these buttons to end their entrance.
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name }).dispatchEvent('click');
  const dust = async () => {
    // Twice, and one question comes.
    await page.getByRole('button', { name: 'DISENCHANT' }).evaluate((it: HTMLElement) => {
      it.click();
      it.click();
    });
    await player.tap(route('SprayConfirmationRoute').getByRole('button', { name: 'Dust' }));
  };

  await player.enterGame();
  await tap('Store');
  await tap('Cases');
  await route('CasesHelpModalRoute').waitFor();
  await player.back();
  await tap(/OPEN ×10/);
  await player.tap(route('PurchaseConfirmationRoute').getByRole('button', { name: '900' }));

  await tap('TAP TO OPEN THE CASE');
  // Three rewards are uncovered one by one, which leaves 9, 8 and 7; the skip further down passes
  // over the rest.
  for (const count of ['9', '8', '7']) {
    await see('TAP TO CONTINUE');
    await expect.poll(remaining).toBe(count);
    await tap('TAP TO CONTINUE');
  }
  await see('Legendary');
  await tap('SKIP >>');
  await tap('Select all');
  await see('+775');
  const sounds = (await player.client.received('game:playScriptSound')).map(([id]) => id);
  expect(sounds).toEqual([7435, 7426, 7427, 7431, 7431, 7431, 7430, 7434, 7432]);

  const path = '/api/v1/storage/items/dust';
  // Only the first attempt fails, after half a second. All ten cards must still be there then, and
  // the second attempt goes through.
  await player.backEnd.answer({ method: 'POST', path, status: 500, delayMs: 500, times: 1 });
  await dust();
  // Waits for the request first: before it is sent, the absence of `Processing...` would prove
  // nothing.
  await expect.poll(() => player.backEnd.requests(path)).toHaveLength(1);
  await seeNo('Processing...');
  expect(await cards()).toBe(10);
  await dust();
  await see('Items dusted. You received 775 Dust');
  // Money gives no dust.
  await expect.poll(cards).toBe(1);
  expect(await player.backEnd.requests('/api/v1/cases/special/grant')).toEqual([]);
  // The label leaves the button free.
  const claim = page.getByRole('button', { name: 'CLAIM ALL' });
  // Asks the page what lies 4 pixels inside the button's left edge, at half its height. If
  // something covered the button there, the answer would be an element outside it.
  const isFree = await claim.evaluate((it) => {
    const { x, y, height } = it.getBoundingClientRect();
    return it.contains(document.elementFromPoint(x + 4, y + height / 2));
  });
  expect(isFree).toBe(true);
  await player.tap(claim);

  await see('SPECIAL CASE X1');
  await player.tap(route('SpecialCaseReceivedRoute').getByRole('button', { name: 'Close' }));
  await see('115/1000');
  await tap('Special case');
  // The `$` keeps `OPEN ×10` from matching as well.
  await press(/OPEN ×1$/);
  await player.tap(route('PurchaseConfirmationRoute').getByRole('button', { name: 'Open' }));
  await tap('TAP TO OPEN THE CASE');
  await dust();
  await flowHasClosed();
  // The lookahead refuses 775, so the message of the first dusting can't pass for this one. The
  // next line does the same with the counter, which has to move on from 115.
  await see(/Items dusted. You received (?!775)/);
  await see(/^(?!115\/)\d+\/1000$/);

  await tap('Daily case');
  await press(/OPEN ×1$/);
  await player.tap(route('PurchaseConfirmationRoute').getByRole('button', { name: 'Open' }));
  await tap('TAP TO OPEN THE CASE');
  await press('CLAIM ALL');
  await see('Rewards added to storage!');
  await flowHasClosed();

  // An exchange is under way: who leaves the shop and comes back waits for its end.
  const exchange = new Promise<Route>((hold) => page.route('**/exchange/vc-to-vg', hold));
  await tap(page.getByRole('button', { name: '+' }).first());
  await page.getByRole('textbox').last().fill('25');
  await tap('Continue');
  await player.tap(route('PurchaseConfirmationRoute').getByRole('button', { name: '25' }));
  await see('Processing...');
  await player.client.call('navigation:close', ['/shop']);
  await seeNo('Processing...');
  await player.client.call('navigation:push', ['/shop?section=cases']);
  // The reopened shop has to show the exchange as still running, though it was started before the
  // shop was closed.
  await see('Processing...');
  await (await exchange).continue();
  await seeNo('Processing...');
  await see('550');
});
