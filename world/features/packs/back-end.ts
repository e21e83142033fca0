/*
 * Gives a signed-in caller the one pack of coins there is. The id is compared as text, because it
 * comes from the path, and any other gets a 404.
 */
import { ok, Refusal, type Routes } from '../../server/route.ts';
import { signedIn } from '../accounts/back-end.ts';

export const routes: Routes = {
  'GET /api/v1/packs/:id': (call) => {
    signedIn(call);
    if (call.param('id') !== '1') throw new Refusal(404, 'NOT_FOUND', 'No such pack');
    return ok({
      sku: 'coin_packs',
      title: 'Coins',
      items: [
        { id: 1, sku: 'item-coins_100', title: 'A handful', quantity: '100', price: '0.99 USD' },
        { id: 2, sku: 'item-coins_550', title: 'A purse', quantity: '550', price: '4.99 USD' },
      ],
    });
  },
};
