/*
 * Plays a device's store: it answers the purchase methods, asks the player on a sheet and reports
 * what came of it on the purchases channel. `buyConsumable` only starts a purchase; its outcome
 * comes later through `settle`. Pending and paid purchases stay in the phone's state, the paid
 * ones until `completePurchase` forgets them. Whatever is still kept can be told again or, without
 * a receipt, settled anew.
 */
import type { Device } from '../../page/device.ts';
import { argument, type Methods } from '../../page/methods.ts';
import { showSheet } from '../../page/sheet.ts';

export type StoreChoice = 'buy' | 'cancel' | 'pending' | 'error';

/** A purchase that the store keeps until it is completed. One without a receipt is pending. */
export interface StorePurchase {
  id: string;
  sku: string;
  accountId: string;
  at: number;
  receipt?: string;
}

export const purchasesChannel = 'in_app_purchase/purchases';
const storeHost = 'https://outside.tavermo.example/store';
const source = 'google_play';
/** After this long, a payment that a person left pending on the sheet goes through. */
const pendingTime = 8000;

/**
 * Without a purchase the id and the date are undefined and the product and receipt are empty
 * strings. Only a paid purchase asks to be completed.
 */
function recordOf(status: string, purchase?: StorePurchase) {
  const receipt = purchase?.receipt ?? '';
  return {
    // Of what was cancelled or has failed the store doesn't tell the product.
    productID: purchase?.sku ?? '',
    purchaseID: purchase?.id,
    transactionDate: purchase && String(purchase.at),
    status,
    error: status === 'error' ? { source, code: 'purchase_error', message: 'Card declined' } : null,
    verificationData: { source, serverVerificationData: receipt, localVerificationData: receipt },
    pendingCompletePurchase: status === 'purchased',
  };
}

/**
 * A refused answer gives undefined, which `queryProductDetails` lists as not found. A broken
 * connection rejects instead: `askPlayer` catches that, but it makes a whole query reject.
 */
async function productOf(id: string) {
  const answer = await fetch(`${storeHost}/products/${encodeURIComponent(id)}`);
  if (!answer.ok) return undefined;
  const { title, amount, currency } = await answer.json();
  const price = { price: `${amount} ${currency}`, rawPrice: Number(amount) };
  return { id, title, description: title, ...price, currencyCode: currency, currencySymbol: '$' };
}

/** The device's store with its sheet. */
export function deviceStore(phone: Device) {
  const kept = () => phone.state.storePurchases ?? [];
  const forget = (id: unknown) =>
    phone.set({ storePurchases: kept().filter((purchase) => purchase.id !== id) });
  // Forgetting first keeps one entry for each id when a pending purchase comes back as paid or
  // pending again.
  const keep = (purchase: StorePurchase) => {
    forget(purchase.id);
    phone.set({ storePurchases: [...kept(), purchase] });
  };

  function tell(status: string, purchase?: StorePurchase) {
    const times = phone.state.storeEchoes ? 2 : 1;
    for (let told = 0; told < times; told++) {
      phone.emit(purchasesChannel, [recordOf(status, purchase)]);
    }
  }

  // Every path ends in exactly one `tell`. A choice other than `pending`, `buy` or `error`,
  // undefined included, counts as cancelled.
  async function settle(purchase: StorePurchase, choice: string | undefined) {
    if (choice === 'pending') {
      keep(purchase);
      return tell('pending', purchase);
    }
    // It leaves the list before the request, so a `settlePending` that runs meanwhile doesn't pay
    // for it again.
    forget(purchase.id);
    if (choice !== 'buy') return tell(choice === 'error' ? 'error' : 'canceled');
    const body = JSON.stringify(purchase);
    // The catch turns a broken connection into undefined, so it ends in the same error as a
    // refused payment.
    const answer = await fetch(`${storeHost}/payments`, { method: 'POST', body }).catch(() => {});
    if (!answer?.ok) return tell('error');
    const paid = { ...purchase, receipt: (await answer.json()).receipt };
    // Kept before it is told, so a listener that completes it at once finds it there to forget.
    keep(paid);
    tell('purchased', paid);
  }

  function settlePending(choice: StoreChoice) {
    // `keep` and `forget` build new lists, so this loop goes on over the one it began with. The
    // payments aren't awaited and may overlap.
    for (const purchase of kept()) if (!purchase.receipt) void settle(purchase, choice);
  }

  async function askPlayer(sku: string) {
    const product = await productOf(sku).catch(() => undefined);
    const offer = `${product?.title ?? sku} · ${product?.price ?? ''}`;
    const choice = await showSheet('Store', ['buy', 'cancel', 'pending', 'error'], offer);
    // This timer pays for everything that is pending by then, not just this purchase. A `pending`
    // from the device's settings starts no timer.
    if (choice === 'pending') setTimeout(settlePending, pendingTime, 'buy');
    return choice;
  }

  const methods: Methods = {
    isAvailable: () => true,
    countryCode: () => 'BR',
    async queryProductDetails(args) {
      const ids: string[] = Object(args).ids;
      const found = await Promise.all(ids.map(productOf));
      // `Promise.all` keeps the order of the ids, so the same index finds each id's answer.
      const notFoundIDs = ids.filter((_, index) => !found[index]);
      return { productDetails: found.filter(Boolean), notFoundIDs };
    },
    buyConsumable(args) {
      const sku = argument(args, 'productId', 'string');
      const accountId = argument(args, 'accountId', 'string');
      const purchase = { id: `GPA.${crypto.randomUUID()}`, sku, accountId, at: Date.now() };
      // The timeout lets the method answer first: `true` means that the purchase has begun, not
      // that it is paid. A choice in the settings skips the sheet.
      setTimeout(async () => settle(purchase, phone.state.storeChoice ?? (await askPlayer(sku))));
      return true;
    },
    completePurchase(args) {
      forget(argument(args, 'purchaseID', 'string'));
      return null;
    },
  };

  return {
    methods,
    settlePending,
    tellKept() {
      for (const purchase of kept()) tell(purchase.receipt ? 'purchased' : 'pending', purchase);
    },
  };
}
