/*
 * Runs pack requests through a started app with a stubbed back end, and checks what the client
 * gets and what the server was asked.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { OfferInteractor } from './offer-interactor.ts';

test('a pack reaches the client with five keys an item, and an unknown one not at all', async () => {
  // Covers three cases: 2.9 is cut to 2, the unknown key title is dropped, and the empty item gets
  // a default for each key.
  const items = [{ price: '1', title: 'Coins', multiplier: 2.9, sku: 'a' }, {}];
  // Only pack 7 has an answer here, so the request for 8 must end without a message or a thrown
  // error.
  const app = await startApp({ backEnd: { 'GET /api/v1/packs/7': () => ({ items }) } });
  await getIt.get(OfferInteractor).requestProductData(8, false);
  await getIt.get(OfferInteractor).requestProductData(7, true);
  const pack =
    '{"items":[{"sku":"a","multiplier":2,"quantity":"","price":"1","price_old":""},' +
    '{"sku":"","multiplier":1,"quantity":"","price":"","price_old":""}]}';
  expect(app.sent).toEqual([`purchaseFlow:onProductDataReceived [7,${JSON.stringify(pack)}]`]);
  expect(app.requests.at(-1)?.url).toContain('gender=female');
});
