/*
 * Reports one transaction repeatedly against a fake host and counts what reaches the SDK's
 * channel. Each round builds a new interactor over the same localStorage, which stands for a
 * restart.
 */
import { expect, test } from 'vitest';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { fakeHost } from '#test/fake-host.ts';
import { TikTokInteractor } from './tiktok-interactor.ts';

test('a transaction is sent once, across restarts, and only by the store build', async () => {
  const sent: unknown[] = [];
  let reply: unknown[] = ['busy', 'Try later', null];
  fakeHost(async (channel, _, message) => {
    if (!channel.endsWith('trackPurchase')) return [null];
    sent.push(message);
    return reply;
  });
  const buyTwice = async (flavor: string) => {
    const tiktok = new TikTokInteractor(
      { appId: 'a', tiktokAppId: 'b', appSecret: 'c' },
      flavor,
      new SharedPrefsService(localStorage),
    );
    await tiktok.initialize();
    const purchase = { sku: 'coins', price: 4.99, currency: 'BRL', transactionId: 't1' };
    // Both calls begin before either has an answer, so only the set in memory can stop the second.
    await Promise.all([tiktok.trackPurchase(purchase), tiktok.trackPurchase(purchase)]);
  };
  await buyTwice('direct');
  expect(sent).toEqual([]);
  await buyTwice('market');
  reply = [null];
  await buyTwice('market');
  await buyTwice('market');
  const message = [[130, [4.99, 'BRL', 't1']]];
  // The first store round sends and fails, the second sends and is remembered, the third sends
  // nothing: two messages.
  expect(sent).toEqual([message, message]);
});
