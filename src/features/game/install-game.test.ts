/*
 * Runs the whole application against a recorded client and reads the messages sent to it. One test
 * follows a screen from opening to reset, the other the change from one player's session to the
 * next.
 */
import { expect, test } from 'vitest';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { startApp } from '#test/start-app.ts';

test('the real wiring holds: the client opens a screen, and its reset takes it away', async () => {
  const app = await startApp();
  app.call('gameMap:open');
  app.call('launcher:setOverlayToDefault');
  expect(app.sent.filter((text) => text.startsWith('navigation:'))).toEqual([
    'navigation:onStackChanged [["/hud","/map"]]',
    'navigation:onStackChanged [["/hud"]]',
  ]);
  expect(app.reports).toEqual([]);
});

test("what a player still has under way tells the next one's client nothing", async () => {
  const app = await startApp();
  const purchases = getIt.get(PurchaseInteractor);
  await getIt.get(AuthRepository).logout();
  await purchases.sendBalanceChanged();
  expect(app.sent).toContain('purchaseFlow:onBalanceChanged null');
  app.sent.length = 0;

  const launch = getIt.get(GameLaunchInteractor).launch({ kind: 'server', gameMap: undefined });
  // There is no client to launch here.
  launch.catch(() => {});
  // `purchases` was resolved before the launch and belongs to the former session, so its balance
  // message must not arrive. The instance resolved afresh below may speak, which leaves the
  // message with "op" as the sole one.
  await purchases.sendBalanceChanged();
  await getIt.get(PurchaseInteractor).sendPurchaseSuccess('op');
  expect(app.sent.filter((it) => it.startsWith('purchaseFlow:'))).toEqual([
    'purchaseFlow:onPurchaseSuccess ["op"]',
  ]);
});
