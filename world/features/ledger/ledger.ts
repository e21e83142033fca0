import { type Answer, type Call, Refusal } from '../../server/route.ts';
import { type Account, signedIn } from '../accounts/back-end.ts';

/** Premium coins, gems, dust and reals. */
export type Currency = 'vc' | 'vg' | 'dust' | 'reals';

/** A thing that an account owns. The storage shows those that lie in it. */
export interface Good {
  storageItemId: string;
  place: 'inventory' | 'storage';
  /** Goods with the same code stack. */
  code: string;
  title: string;
  quantity: number;
  /** As the storage's tabs name it: vip, skins, transport, accessories or other. */
  category: string;
  /** Further keys of the storage's answer: rarity, pictures, zezEdeduvAd, dustValue. */
  details?: Record<string, unknown>;
}

/** One sale, for whatever it was paid with. */
export interface Sale {
  operationId: string;
  storeItemId: string;
  quantity: number;
  /** What the player typed for a service. */
  extra: Record<string, unknown>;
}

/** Real money that has left the player's pocket. */
export interface Payment {
  via: 'store' | 'checkout';
  /** The store's receipt, or the checkout's number. */
  id: string;
  sku: string;
  isDelivered: boolean;
}

/** All that one account has, has paid and was given. */
export interface Book {
  account: Account['name'];
  balances: Record<Currency, number>;
  goods: Good[];
  sales: Sale[];
  payments: Payment[];
  /** By idempotency key. */
  answers: Record<string, Answer>;
  numbersUsed: number;
}

const newBook = (account: Account['name'], balances: Book['balances']): Book => ({
  account,
  balances,
  goods: [],
  sales: [],
  payments: [],
  answers: {},
  numbersUsed: 0,
});

export const ledger = (): Record<Account['name'], Book> => ({
  newcomer: newBook('newcomer', { vc: 500, vg: 20, dust: 0, reals: 12_500 }),
  veteran: newBook('veteran', { vc: 500, vg: 1200, dust: 340, reals: 12_500 }),
});

export const gemsPerCoin = 10;
/** The dust that a special case takes. */
export const requiredDust = 1000;

/** The book of the account that makes a call. */
export const bookOf = (call: Call): Book => call.state(ledger)[signedIn(call).name];

export const newId = (book: Book, kind: string) => `${kind}-${book.account}-${++book.numbersUsed}`;

export function count(value: unknown): number {
  if (typeof value === 'number' && Number.isInteger(value) && value > 0) return value;
  throw new Refusal(400, 'BAD_REQUEST', `Not a count: ${value}`);
}

/** Takes it, or ends the route with nothing taken. */
export function spend({ balances }: Book, currency: Currency, amount: number): void {
  if (!(amount >= 0)) throw new Refusal(400, 'BAD_REQUEST', `Not an amount: ${amount}`);
  if (balances[currency] < amount) {
    throw new Refusal(400, 'INSUFFICIENT_FUNDS', `Not enough ${currency}`);
  }
  balances[currency] -= amount;
}

export function grant(book: Book, good: Omit<Good, 'storageItemId'>): Good {
  const granted = { ...good, storageItemId: newId(book, 'good') };
  book.goods.push(granted);
  return granted;
}

/** A call that repeats the "idempotencyKey" of one that succeeded gets its answer again. */
export function once(call: Call, act: (book: Book) => Answer): Answer {
  const book = bookOf(call);
  const key = call.json.idempotencyKey;
  if (typeof key !== 'string' || !key) throw new Refusal(400, 'BAD_REQUEST', 'No idempotency key');
  book.answers[key] ??= act(book);
  return book.answers[key];
}

/** What can be bought by a store item id, by every route. */
export interface Ware {
  title: string;
  picture?: string;
  /** None when it is free. A code that is no game currency is real money. */
  price?: { code: string; amount: string } | null;
  /** Ends the route when it can't be sold, before anything is paid. */
  check?(book: Book, quantity: number): void;
  /** Says where the goods went, if they are things. */
  deliver(book: Book, sale: Sale): Good['place'] | undefined;
}

type Seller = (call: Call, storeItemId: string) => Ware | undefined;

const sellers: Seller[] = [];

/** A feature's `back-end.ts` calls it once, for all that it sells. */
export const addSeller = (seller: Seller) => void sellers.push(seller);

export function wareOf(call: Call, storeItemId: string): Ware {
  const ware = sellers.map((seller) => seller(call, storeItemId)).find(Boolean);
  if (!ware) throw new Refusal(404, 'SKU_NOT_FOUND', `Nothing is sold as ${storeItemId}`);
  return ware;
}

/** Books a sale that is paid for, and hands its goods over. */
export function sell(book: Book, ware: Ware, order: Omit<Sale, 'operationId'>) {
  const sale = { ...order, operationId: newId(book, 'operation') };
  book.sales.push(sale);
  return { operationId: sale.operationId, grantDestination: ware.deliver(book, sale) };
}
