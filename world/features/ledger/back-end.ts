/*
 * Serves the shop's purchases, the balances and the exchange of coins for gems, all on the
 * caller's `Book`. The rules for money and sales are in `ledger.ts`; a route here puts them in
 * order: check, pay, hand over. A `Refusal` thrown on the way ends the route.
 */
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { characters } from '../characters/back-end.ts';
import { imageOf } from '../pictures/back-end.ts';
import {
  type Book,
  bookOf,
  type Currency,
  count,
  gemsPerCoin,
  ledger,
  once,
  requiredDust,
  sell,
  spend,
  wareOf,
} from './ledger.ts';

/** By the codes of the shop's prices. */
const gameCurrencies: Record<string, Currency> = { velno: 'vc', rsoft: 'reals', reals: 'reals' };

/** For who has no session: `whose` in the path is an account's name, or a character's account key. */
export function namedBook({ param, state }: Call): Book {
  const whose = param('whose');
  // Goes through every book, since the name may belong to the account or to any of its characters.
  const book = Object.values(state(ledger)).find(
    ({ account }) =>
      account === whose ||
      Object.values(state(characters)[account]).some((it) => it.account_key === whose),
  );
  if (!book) throw new Refusal(404, 'NOT_FOUND', `No book of ${whose}`);
  return book;
}

export const routes: Routes = {
  'POST /api/v1/purchase': (call) =>
    once(call, (book) => {
      const storeItemId = String(call.json.storeItemId);
      const quantity = count(call.json.quantity);
      const ware = wareOf(call, storeItemId);
      // Must come before `spend`, so that a ware that can't be sold costs nothing.
      ware.check?.(book, quantity);
      if (ware.price) {
        // Codes are compared in lower case, so RSOFT pays in reals. A code missing from the table,
        // such as USD, is refused here and nothing is taken.
        const currency = gameCurrencies[ware.price.code.toLowerCase()];
        if (!currency) throw new Refusal(409, 'PAYMENT_REQUIRED', 'This costs real money');
        // The price is text and may have a fraction. It is cut off after multiplying, so 3 pieces
        // at 1.5 cost 4.
        spend(book, currency, Math.trunc(Number(ware.price.amount) * quantity));
      }
      const extra = Object(call.json.extra);
      return ok({ status: 'completed', ...sell(book, ware, { storeItemId, quantity, extra }) });
    }),

  'GET /api/v1/storage/balances': (call) => {
    const { vc, vg, dust } = bookOf(call).balances;
    const icons = {
      vc: imageOf('currency/coin_icon'),
      vg: imageOf('currency/gems_1'),
      dust: imageOf('currency/dust'),
    };
    return ok({ balances: { vc, vg, dust, vgPerVc: gemsPerCoin, requiredDust, icons } });
  },

  'POST /api/v1/storage/balances/exchange/vc-to-vg': (call) => {
    const book = bookOf(call);
    const exchangedVc = count(call.json.velnoCoinsAmount);
    const receivedVg = exchangedVc * gemsPerCoin;
    // Throws if there are too few coins, so the gems below are added only when the coins are gone:
    // 5 coins give 50 gems.
    spend(book, 'vc', exchangedVc);
    book.balances.vg += receivedVg;
    const { vc: vcBalance, vg: vgBalance } = book.balances;
    return ok({ exchangedVc, receivedVg, vcBalance, vgBalance });
  },

  // For the game's server, and for tests.
  'GET //outside/ledger/:whose': (call) => ok(namedBook(call)),
};
