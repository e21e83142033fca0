/*
 * Keeps each account's shelf of cases and opens them for prizes. The catalogue gives the terms,
 * the shelf gives the quantities and the seen marks, and `casesOf` joins the two for the routes.
 * Opening first settles the price and the spending, then the shelf, and draws the prizes last;
 * money goes to the balance and other prizes to storage.
 */
import { Random } from '../../random.ts';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { bookOf, count, newId, requiredDust, spend } from '../ledger/ledger.ts';
import { cases } from './catalogue.ts';
import { type Prize, putInStorage } from './prizes.ts';

const newShelf = (held: Record<string, number>) => ({
  /** By the case's id. */
  held,
  seen: new Set<unknown>(),
  opened: 0,
  /** The first ten Street cases hold every rarity, and the dust for a special case. */
  random: new Random(40),
});

export const shelves = () => ({
  newcomer: newShelf({ 'case-daily': 1 }),
  veteran: newShelf({ 'case-daily': 2, 'case-vehicle': 3 }),
});

/**
 * Returns the shelf itself, so the routes change the account's state by writing to it.
 */
const shelfOf = (call: Call) => call.state(shelves)[bookOf(call).account];

function casesOf(call: Call) {
  const { held, seen } = shelfOf(call);
  return call.state(cases).map((it, displayOrder) => ({
    ...it,
    isActive: true,
    displayOrder,
    quantity: held[it.caseId] ?? 0,
    badges: { ...it.badges, isNew: it.badges?.isNew === true && !seen.has(it.caseId) },
  }));
}

/**
 * Finds a case with its quantity already merged in, and refuses an unknown id with 404, so the
 * routes below need no check of their own.
 */
function caseOf(call: Call, caseId: unknown) {
  const found = casesOf(call).find((it) => it.caseId === caseId);
  if (!found) throw new Refusal(404, 'NOT_FOUND', `No case ${caseId}`);
  return found;
}

/**
 * Each prize is repeated as often as its weight, so weight 40 has forty places in the pick and
 * weight 3 has three. Weights must therefore be whole numbers, not below zero.
 */
const draw = (prizes: Prize[], random: Random) =>
  random.pick(prizes.flatMap((it) => Array<Prize>(it.weight).fill(it)));

export const routes: Routes = {
  'GET /api/v1/cases': (call) => {
    const { dust } = bookOf(call).balances;
    const readyCount = Math.floor(dust / requiredDust);
    // Dust for two and a half special cases gives a `readyCount` of 2 and a progress of one half.
    const specialCaseProgress = { currentDust: dust % requiredDust, requiredDust, readyCount };
    return ok({ specialCaseProgress, cases: casesOf(call) });
  },

  'GET /api/v1/cases/badges/new': (call) =>
    ok({ hasNewBadge: casesOf(call).some(({ badges }) => badges.isNew) }),

  'POST /api/v1/cases/badges/seen': (call) => {
    const { caseIds } = call.json;
    if (!Array.isArray(caseIds)) throw new Refusal(400, 'BAD_REQUEST', 'No caseIds');
    for (const id of caseIds) shelfOf(call).seen.add(id);
    return ok({});
  },

  'GET /api/v1/cases/count': (call) => {
    const { held, opened } = shelfOf(call);
    // The sum starts from `opened`, so it covers past and present cases: 2 and 3 held with 4
    // opened make 9.
    const all = Object.values(held).reduce((sum, it) => sum + it, opened);
    return ok({ all, byType: { opened } });
  },

  'POST /api/v1/cases/special/grant': (call) => {
    const book = bookOf(call);
    const { caseId, caseType, quantity: held } = caseOf(call, call.json.caseId);
    if (caseType !== 'special') throw new Refusal(400, 'BAD_REQUEST', 'Not a special case');
    const quantity = count(call.json.quantity);
    // Dust is spent before the shelf grows, so if `spend` throws, no case is added.
    spend(book, 'dust', quantity * requiredDust);
    shelfOf(call).held[caseId] = held + quantity;
    return ok({ operationId: newId(book, 'operation') });
  },

  'POST /api/v1/cases/:id/open': (call) => {
    const book = bookOf(call);
    const shelf = shelfOf(call);
    const { caseId, price, items, quantity: held } = caseOf(call, call.param('id'));
    const wanted = count(call.json.count);
    // Only the cases that the shelf lacks are paid for: 3 held and 5 wanted leave 2 missing. A
    // case without a price opens only from the shelf.
    const missing = Math.max(wanted - held, 0);
    if (missing > 0 && !price) throw new Refusal(409, 'NOT_FOR_SALE', 'This case is not sold');
    // Exactly ten missing cases cost the price for ten, any other number the single price each:
    // for the Street case, 10 cost 900 and 3 cost 300.
    const cost = (missing === 10 ? price?.amountTen : missing * (price?.amountSingle ?? 0)) ?? 0;
    // The client must send the same cost, even when it is 0, or it is refused before anything is
    // spent.
    if (call.json.costVg !== cost) throw new Refusal(409, 'PRICE_CHANGED', `It costs ${cost}`);
    spend(book, 'vg', cost);
    // With 3 held and 5 wanted this is 3 + 2 - 5 = 0; with 5 held and 3 wanted, 2 remain. It can't
    // fall below zero, as `missing` fills the gap.
    shelf.held[caseId] = held + missing - wanted;
    shelf.opened += wanted;
    const rewards = Array.from({ length: wanted }, () => {
      const won = draw(items, shelf.random);
      if (won.type !== 'reals') {
        return { ...won, storageItemId: putInStorage(book, won).storageItemId };
      }
      book.balances.reals += won.quantity;
      return won;
    });
    return ok({ operationId: newId(book, 'operation'), rewards });
  },
};
