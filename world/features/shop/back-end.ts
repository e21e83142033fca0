/*
 * Serves the shop: the catalogue, the account's coins and the badges on new products. The badges
 * depend on what each account has seen, which the last route records and storeOf applies. Loading
 * the module also registers shopWare with the ledger.
 */
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { signedIn } from '../accounts/back-end.ts';
import { addSeller, bookOf } from '../ledger/ledger.ts';
import { catalogue, productsOf } from './catalogue.ts';
import { shopWare } from './wares.ts';

const seenItems = () => ({ newcomer: new Set<unknown>(), veteran: new Set<unknown>() });

/** The catalogue as this account sees it. */
function storeOf(call: Call) {
  const seen = call.state(seenItems)[signedIn(call).name];
  // The catalogue in the state is shared by the accounts, so the badges are cleared in a copy.
  // Without it, one account's seen products would lose their badge for the other too.
  const store = structuredClone(call.state(catalogue));
  const products = store.categories.flatMap(productsOf);
  for (const product of products) if (seen.has(product.storeItemId)) product.hasNewBadge = false;
  // Counted after the clearing above, so it turns false once the account has seen the last new
  // product.
  return { store, hasNewBadge: products.some((product) => product.hasNewBadge) };
}

addSeller(shopWare);

export const routes: Routes = {
  'GET /api/v1/shop/store': (call) => ok(storeOf(call).store),

  'GET /api/v1/shop/account/me': (call) => {
    const { uuid, name } = signedIn(call);
    return ok({
      uid: uuid,
      velnoCoins: bookOf(call).balances.vc,
      spendingTier: name === 'veteran' ? 'minnow' : null,
    });
  },

  'GET /api/v1/shop/badges/new': (call) => ok({ hasNewBadge: storeOf(call).hasNewBadge }),

  'POST /api/v1/shop/badges/seen': (call) => {
    const seen = call.state(seenItems)[signedIn(call).name];
    const { storeItemIds } = call.json;
    if (!Array.isArray(storeItemIds)) throw new Refusal(400, 'BAD_REQUEST', 'No storeItemIds');
    // Ids are not checked against the catalogue; an unknown one matches no product and changes
    // nothing.
    for (const id of storeItemIds) seen.add(id);
    return ok({});
  },
};
