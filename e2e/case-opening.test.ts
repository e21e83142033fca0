import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('ten cases are opened, their dust buys a special case, and that is opened too', async () => {
  const player = await openPlayer({ remoteConfig: { modern_hud_enabled: false } });
  const { see, seeNo, page } = player;
  const tap = player.tap.bind(player);
  const route = (name: string) => page.locator(`[data-route="${name}"]`);
  const flowHasClosed = () => route('CaseRewardsFlowWrapperRoute').waitFor({ state: 'detached' });
  const remaining = () => page.getByTestId('remaining').textContent();
  const cards = () => route('CaseRewardSummaryRoute').getByRole('listitem').count();
  // A label lies over these buttons for five seconds, which a tap would wait for.
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name }).dispatchEvent('click');
  const dust = async () => {
    await press('DISENCHANT');
    await route('SprayConfirmationRoute').getByRole('button', { name: 'Dust' }).tap();
  };

  await player.enterGame();
  await tap('Store');
  await tap('Cases');
  await route('CasesHelpModalRoute').waitFor();
  await player.back();
  await tap(/OPEN ×10/);
  await route('PurchaseConfirmationRoute').getByRole('button', { name: '900' }).tap();

  await tap('TAP TO OPEN THE CASE');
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
  await player.backEnd.answer({ method: 'POST', path, status: 500, delayMs: 500, times: 1 });
  await dust();
  await expect.poll(() => player.backEnd.requests(path)).toHaveLength(1);
  await seeNo('Processing...');
  expect(await cards()).toBe(10);
  await dust();
  await see('Items dusted. You received 775 Dust');
  // Money gives no dust.
  await expect.poll(cards).toBe(1);
  expect(await player.backEnd.requests('/api/v1/cases/special/grant')).toEqual([]);
  await press('CLAIM ALL');

  await see('SPECIAL CASE X1');
  await route('SpecialCaseReceivedRoute').getByRole('button', { name: 'Close' }).tap();
  await see('115/1000');
  await tap('Special case');
  await press(/OPEN ×1$/);
  await route('PurchaseConfirmationRoute').getByRole('button', { name: 'Open' }).tap();
  await tap('TAP TO OPEN THE CASE');
  await dust();
  await flowHasClosed();
  await see(/Items dusted. You received (?!775)/);
  await see(/^(?!115\/)\d+\/1000$/);

  await tap('Daily case');
  await press(/OPEN ×1$/);
  await route('PurchaseConfirmationRoute').getByRole('button', { name: 'Open' }).tap();
  await tap('TAP TO OPEN THE CASE');
  await press('CLAIM ALL');
  await see('Rewards added to storage!');
  await flowHasClosed();
}, 90_000);
