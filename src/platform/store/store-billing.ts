/*
 * Carries purchases between the application and the device's store, checking structured answers
 * against schemas before anyone sees them. A purchase begins with the details from
 * `queryProductDetails`, goes through `buyConsumable`, and comes back as a record on
 * `purchaseStream`. That record is then handed to `completePurchase`.
 */
import { map, type Observable } from 'rxjs';
import * as v from 'valibot';
import { EventChannel } from '../channels/event-channel.ts';
import { MethodChannel } from '../channels/method-channel.ts';

const storeError = v.object({
  source: v.string(),
  code: v.string(),
  message: v.string(),
  details: v.nullish(v.unknown()),
});

const productDetails = v.object({
  id: v.string(),
  title: v.string(),
  description: v.string(),
  price: v.string(),
  rawPrice: v.number(),
  currencyCode: v.string(),
  currencySymbol: v.string(),
});

/**
 * Ids the store doesn't know are listed apart, and `error` can accompany both lists, so a parsed
 * answer alone doesn't mean that every product was found.
 */
const productAnswer = v.object({
  productDetails: v.array(productDetails),
  notFoundIDs: v.array(v.string()),
  error: v.nullish(storeError),
});

/**
 * The stream parses whole lists: one record with, say, a sixth kind of status makes the parse
 * throw, which ends the subscription with an error.
 */
const purchaseRecord = v.object({
  /** Empty where the store doesn't say what was cancelled or has failed. */
  productID: v.string(),
  purchaseID: v.nullish(v.string()),
  /** Milliseconds since 1970. */
  transactionDate: v.nullish(v.string()),
  status: v.picklist(['pending', 'purchased', 'error', 'restored', 'canceled']),
  error: v.nullish(storeError),
  verificationData: v.object({
    source: v.string(),
    serverVerificationData: v.string(),
    localVerificationData: v.string(),
  }),
  pendingCompletePurchase: v.boolean(),
});

export type StoreError = v.InferOutput<typeof storeError>;
export type ProductDetails = v.InferOutput<typeof productDetails>;
export type PurchaseRecord = v.InferOutput<typeof purchaseRecord>;

/** The billing of the device's store. */
export class StoreBilling {
  readonly #channel = new MethodChannel('in_app_purchase');

  /** A record that was not completed comes again for every new listener. */
  readonly purchaseStream: Observable<PurchaseRecord[]> = new EventChannel(
    'in_app_purchase/purchases',
  )
    .events()
    .pipe(map((records) => v.parse(v.array(purchaseRecord), records)));

  async isAvailable(): Promise<boolean> {
    // Only a literal `true` counts; null or any other answer means the store is not available.
    return (await this.#channel.invoke('isAvailable')) === true;
  }

  async queryProductDetails(ids: readonly string[]) {
    return v.parse(productAnswer, await this.#channel.invoke('queryProductDetails', { ids }));
  }

  /** Whether the store's sheet has opened; what becomes of it is told on the stream. */
  async buyConsumable({ id }: ProductDetails, accountId: string): Promise<boolean> {
    // The price and title stay behind: of the product only its id is sent, together with the
    // account.
    const args = { productId: id, accountId, autoConsume: false };
    return (await this.#channel.invoke('buyConsumable', args)) === true;
  }

  async completePurchase({ productID, purchaseID }: PurchaseRecord): Promise<void> {
    await this.#channel.invoke('completePurchase', { productID, purchaseID });
  }

  async countryCode(): Promise<string | undefined> {
    // Unlike the parsed answers, an unexpected one doesn't reject here but counts as no country.
    const code = await this.#channel.invoke('countryCode');
    return typeof code === 'string' ? code : undefined;
  }
}
