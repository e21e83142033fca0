/*
 * Serves the storage from the goods in the account's book. Goods with the same code and dust value
 * are shown and spent as one stack, though the book keeps them as separate entries. Taking from a
 * stack lowers the quantity and leaves the entry where it is, so an entry at 0 no longer counts as
 * stored. The routes reach the goods through `storedOf`, which also stocks the veteran's storage
 * on first use.
 */
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { prize, putInStorage } from '../cases/prizes.ts';
import { type Book, bookOf, count, type Good, grant, newId, once } from '../ledger/ledger.ts';

/** The accounts whose storage has been stocked, and the ids of the goods that were seen. */
const visits = () => ({ stocked: new Set<string>(), seen: new Set<string>() });

/**
 * A negative number gives a time that has passed: -2 is two hours ago.
 */
const inHours = (hours: number) => ({
  expiresAt: new Date(Date.now() + hours * 3_600_000).toISOString(),
});

/** What the veteran has won on earlier days. */
const keepsakes = (book: Book) => [
  putInStorage(book, prize('coupe')),
  putInStorage(book, prize('captain')),
  putInStorage(book, prize('vip_7'), inHours(70)),
  putInStorage(book, prize('medkit', 12)),
  putInStorage(book, prize('crown')),
  putInStorage(book, prize('scooter', 3)),
  putInStorage(book, prize('headphones', 2), inHours(5.5)),
  putInStorage(book, prize('licence'), { dustValue: undefined }),
  putInStorage(book, prize('burger', 4), inHours(-2)),
];

/**
 * The first call that reads the veteran's storage stocks it. Those goods are marked as seen at
 * once, so they bring no badge.
 */
function storedOf(call: Call): Good[] {
  const book = bookOf(call);
  const { stocked, seen } = call.state(visits);
  if (book.account === 'veteran' && !stocked.has(book.account)) {
    stocked.add(book.account);
    for (const { storageItemId } of keepsakes(book)) seen.add(storageItemId);
  }
  return book.goods.filter(({ place, quantity }) => place === 'storage' && quantity > 0);
}

/**
 * A good without a dust value counts as 0, and so forms a stack apart from goods of the same code
 * that have one.
 */
const dustValueOf = ({ details }: Good) => Number(details?.dustValue ?? 0);
const total = (goods: Good[]) => goods.reduce((sum, { quantity }) => sum + quantity, 0);

/** Takes the quantity that a call names from the stack that it names. */
function takeFromStack(call: Call): Good[] {
  const { gameObjectId, serviceId, dustValue = 0 } = call.json;
  const stack = storedOf(call).filter(
    (good) => good.code === (gameObjectId ?? serviceId) && dustValueOf(good) === dustValue,
  );
  let wanted = count(call.json.quantity);
  // Checked before a quantity is lowered, so a refusal leaves the stack whole.
  if (total(stack) < wanted) throw new Refusal(409, 'NOT_ENOUGH_ITEMS', 'The stack is smaller');
  // Empties the goods in the book's order. With 2 and 5 in the stack and 4 wanted, the first gives
  // 2 and the second 2, which leaves 0 and 3. Copies with the taken quantities are returned, since
  // the goods themselves now hold what is left.
  return stack.flatMap((good) => {
    const quantity = Math.min(good.quantity, wanted);
    good.quantity -= quantity;
    wanted -= quantity;
    return quantity > 0 ? [{ ...good, quantity }] : [];
  });
}

/**
 * Raises the balance only; lowering the quantities is up to the caller. A good of 3 at 40 dust
 * brings 120.
 */
function payDust({ balances }: Book, goods: Good[]) {
  const dustAdded = goods.reduce((sum, good) => sum + dustValueOf(good) * good.quantity, 0);
  balances.dust += dustAdded;
  return ok({ dustAdded, dustBalance: balances.dust });
}

export const routes: Routes = {
  'GET /api/v1/storage/stacked': (call) => {
    const { seen } = call.state(visits);
    const stacks = new Map<string, [Good, ...Good[]]>();
    for (const good of storedOf(call)) {
      // The same pair that `takeFromStack` compares, so a stack that is shown here can be named in
      // a later call.
      const key = `${good.code} ${dustValueOf(good)}`;
      // The later good goes in front, so the last one in the book gives the stack its title and
      // details.
      stacks.set(key, [good, ...(stacks.get(key) ?? [])]);
    }
    const items = [...stacks.values()].map((stack) => {
      const { code, title, category, details } = stack[0];
      return {
        ...details,
        [category === 'vip' ? 'serviceId' : 'gameObjectId']: code,
        title,
        category,
        quantity: total(stack),
        hasNewBadge: stack.some(({ storageItemId }) => !seen.has(storageItemId)),
      };
    });
    return ok({ items, dustBalance: bookOf(call).balances.dust });
  },

  'GET /api/v1/storage/badges/new': (call) => {
    const { seen } = call.state(visits);
    return ok({ hasNewBadge: storedOf(call).some((good) => !seen.has(good.storageItemId)) });
  },

  'POST /api/v1/storage/seen/all': (call) => {
    for (const { storageItemId } of storedOf(call)) call.state(visits).seen.add(storageItemId);
    return ok({});
  },

  'POST /api/v1/storage/stacked/dust': (call) => {
    count(call.json.dustValue);
    return payDust(bookOf(call), takeFromStack(call));
  },

  'POST /api/v1/storage/items/dust': (call) => {
    // `flat` lets a single id be sent in place of a list.
    const ids: unknown[] = [call.json.storageItemIds].flat();
    const goods = storedOf(call).filter(({ storageItemId }) => ids.includes(storageItemId));
    // An id that is unknown, used up or given twice makes the lengths differ, and then the whole
    // call is refused before anything is paid.
    if (goods.length !== ids.length) throw new Refusal(404, 'NOT_FOUND', 'Not in the storage');
    const answer = payDust(bookOf(call), goods);
    // Comes after `payDust`, which still needs the quantities.
    for (const good of goods) good.quantity = 0;
    return answer;
  },

  // What is moved is booked anew: the game's server reads only what was added since it last looked.
  'POST /api/v1/storage/stacked/inventory': (call) =>
    once(call, (book) => {
      // Checked before the stack is touched, so a refused call moves nothing.
      if (typeof call.json.server !== 'number') throw new Refusal(400, 'BAD_REQUEST', 'No server');
      const moved = takeFromStack(call).map((good) => grant(book, { ...good, place: 'inventory' }));
      const operationIds = moved.map(() => newId(book, 'operation'));
      return ok({ operationIds, transferred: total(moved) });
    }),
};
