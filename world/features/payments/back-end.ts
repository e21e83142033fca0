/*
 * Takes real money in two ways, through the phone's store and through a web checkout, and books
 * both as a `Payment` in the ledger. A store payment waits until the client redeems its receipt as
 * an order, while a checkout is delivered as soon as its pay page is called. Both end in
 * `deliver`, which hands over the ware once per payment.
 */
import { randomUUID } from 'node:crypto';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { type Account, accounts, signedIn } from '../accounts/back-end.ts';
import { type Book, bookOf, ledger, type Payment, sell, wareOf } from '../ledger/ledger.ts';
import { paidPage, paymentPage } from './payment-page.ts';

/** The providers know a product by a code of their own. */
const skuPrefix = 'sku.';
/**
 * Gives back the shop's own id: sku.item-coins_100 becomes item-coins_100. An id without the
 * prefix is left as it is.
 */
const itemOf = (sku: string) => sku.slice(sku.startsWith(skuPrefix) ? skuPrefix.length : 0);

const returnAddress = 'tavermo://payment/success';

/**
 * Checkouts begun, by id. They remember the account, because the pages of the provider are opened
 * without a session.
 */
const checkouts = (): Record<string, { account: Account['name']; sku: string }> => ({});

function deliver(call: Call, book: Book, payment: Payment): void {
  if (payment.isDelivered) return;
  const storeItemId = itemOf(payment.sku);
  sell(book, wareOf(call, storeItemId), { storeItemId, quantity: 1, extra: {} });
  // Set only after the sale went through. If the ware isn't found, the payment stays undelivered
  // and can be tried again.
  payment.isDelivered = true;
}

/**
 * Looks the ware up anew from the stored sku, so it throws a 404 for an unknown checkout as well
 * as for a ware no longer sold.
 */
function checkoutOf(call: Call) {
  const id = call.param('id');
  const checkout = call.state(checkouts)[id];
  if (!checkout) throw new Refusal(404, 'NOT_FOUND', 'No such checkout');
  return { ...checkout, id, ware: wareOf(call, itemOf(checkout.sku)) };
}

const html = (text: string) => ok(text, { 'content-type': 'text/html; charset=utf-8' });

export const routes: Routes = {
  'GET /api/v1/shop/items/:item/providers/:platform': (call) => {
    const book = bookOf(call);
    // Refuses before a checkout exists, so nobody is led to pay for what can't be sold to them.
    wareOf(call, call.param('item')).check?.(book, 1);
    const [id, sku] = [randomUUID(), skuPrefix + call.param('item')];
    call.state(checkouts)[id] = { account: book.account, sku };
    const url = `https://pay.aghanim.example/checkout/${id}?return=${returnAddress}`;
    const web = { type: 'external_link', provider: 'aghanim', sku, url };
    return ok({ default: web, web, google: { type: 'iap', provider: 'google_play', sku } });
  },

  // Only the account that paid can redeem a receipt, and only once.
  'POST /api/v1/orders': (call) => {
    const book = bookOf(call);
    const payment = book.payments.find(({ id }) => id === call.json.order_id);
    if (!payment) throw new Refusal(400, 'BAD_RECEIPT', 'The store knows no such payment');
    deliver(call, book, payment);
    return ok({ status: 'completed' });
  },

  'POST /api/v1/billing/aghanim/authorize': (call) => {
    signedIn(call);
    // The nonce picks the outcome: "expired" is an error, "rejected" a normal answer with a
    // reason, and anything else is authorized.
    const { nonce, redirectPath = '/' } = call.json;
    const hub = 'https://hub.aghanim.example';
    if (nonce === 'expired') throw new Refusal(410, 'NONCE_EXPIRED', 'The link has expired');
    if (nonce === 'rejected') return ok({ status: 'rejected', reason: 'player_banned' });
    return ok({
      status: 'authorized',
      authorizationUrl: `${hub}${redirectPath}?s=${randomUUID()}`,
    });
  },

  'GET //outside/store/products/:sku': (call) => {
    const { title, price } = wareOf(call, itemOf(call.param('sku')));
    return ok({ title, amount: price?.amount ?? '0', currency: price?.code ?? 'USD' });
  },

  'POST //outside/store/payments': ({ json, state }) => {
    // The account id must begin with the whole uuid and a dot, so one that merely starts alike
    // doesn't match.
    const payer = state(accounts).find(({ uuid }) => String(json.accountId).startsWith(`${uuid}.`));
    if (!payer) throw new Refusal(400, 'BAD_REQUEST', 'No such account');
    const [id, sku] = [randomUUID(), String(json.sku)];
    // Only noted as paid here. The goods come when the receipt, which is this id, is sent to the
    // orders route.
    state(ledger)[payer.name].payments.push({ via: 'store', id, sku, isDelivered: false });
    return ok({ receipt: id });
  },

  'GET //outside/checkout/:id': (call) => {
    const { id, ware } = checkoutOf(call);
    return html(paymentPage(ware, `https://pay.aghanim.example/checkout/${id}/pay`));
  },

  // The provider tells the back end itself, before it leads the player back.
  'GET //outside/checkout/:id/pay': (call) => {
    const { id, account, sku } = checkoutOf(call);
    const book = call.state(ledger)[account];
    // The checkout's id serves as the payment's id, so loading the page again finds the payment
    // and delivers nothing twice.
    if (!book.payments.some((payment) => payment.id === id)) {
      const payment: Payment = { via: 'checkout', id, sku, isDelivered: false };
      book.payments.push(payment);
      deliver(call, book, payment);
    }
    return html(paidPage(returnAddress));
  },
};
