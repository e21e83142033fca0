/*
 * Runs purchases against the device's store and publishes their progress as one stream of states.
 * `purchase` checks the store, looks the product up, opens the payment with the orders repository
 * and shows the store's sheet. The answer comes back separately, through the purchase stream,
 * where `#onRecord` matches it by sku to the waiting purchase and resolves its promise. Records
 * that no purchase waits for are still published, kept and completed. A receipt has to be kept
 * before the store is told that the purchase is complete.
 */
import {
  BehaviorSubject,
  distinctUntilChanged,
  filter,
  firstValueFrom,
  from,
  interval,
  map,
  race,
  type Subscription,
} from 'rxjs';
import { FlowLog, labelled } from '#core/log/flow-log.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { OrdersRepository, Payer } from '#core/orders/orders-repository.ts';
import { inTime } from '#core/time/in-time.ts';
import { PlatformException } from '#platform/channels/platform-exception.ts';
import type {
  ProductDetails,
  PurchaseRecord,
  StoreBilling,
  StoreError,
} from '#platform/store/store-billing.ts';
import {
  describeIapState,
  type IapProductInfo,
  type InAppPurchaseState,
} from './in-app-purchase-state.ts';

class InAppPurchaseNonFatalException extends NonFatalException {
  override toString = () => `InAppPurchaseException(${this.message})`;
}
class CompletePurchaseNonFatalException extends NonFatalException {}
class PurchaseStreamNonFatalException extends NonFatalException {}
class BillingAvailabilityNonFatalException extends NonFatalException {}
class BillingCountryCodeNonFatalException extends NonFatalException {}

const querySeconds = 30;
const purchaseSeconds = 180;
/**
 * `purchase` recognises the time-out by this very text, so the wait in `#buy` must go on using it.
 */
const unanswered = 'Purchase timeout';
const waitingKinds = ['IapStarting', 'IapWaitingForStore'];

/**
 * A purchase between its registration in `#pending` and its end. `#buy` waits for the promise,
 * `#onRecord` resolves it. Any first record closes the sheet, even a pending one, but only a final
 * record counts as the answer.
 */
interface PendingResult extends PromiseWithResolvers<StoreAnswer> {
  payer: Payer;
  log: FlowLog;
  isSheetClosed?: boolean;
  isAnswered?: boolean;
}

/**
 * What `#onRecord` hands to `#buy`. `isKept` is a promise because the record is passed on at once,
 * while its receipt is still being saved.
 */
interface StoreAnswer {
  record: PurchaseRecord;
  /** Whether the record's receipt, if it has one, is safe on the device. */
  isKept: Promise<boolean>;
}

/** The one door to the device's store: it runs purchases and turns the store's answers into states. */
export class InAppPurchaseService {
  readonly #log = new FlowLog('Billing');
  readonly #state = new BehaviorSubject<InAppPurchaseState>({ kind: 'IapIdle' });
  /** By sku, the flow id of the purchase that runs. */
  readonly #running = new Map<string, string | undefined>();
  /**
   * By sku, the purchases that a store record can answer. An entry lives for a shorter time than
   * the one in `#running`: it comes after the product query and goes when `#buy` ends.
   */
  readonly #pending = new Map<string, PendingResult>();
  #subscription: Subscription | undefined;

  readonly purchaseState = this.#state.asObservable();

  /** The player waits for the store. A pending payment may need days, and holds nobody up. */
  readonly isWaitingStream = this.#state.pipe(
    map(({ kind }) => this.#running.size > 0 && waitingKinds.includes(kind)),
    distinctUntilChanged(),
  );

  constructor(
    private readonly store: StoreBilling,
    private readonly orders: OrdersRepository,
  ) {
    this.#subscribe();
  }

  /**
   * Never fails. The receipt of a success is kept, and waits for `OrdersRepository.createOrder`. The
   * store's sheet opens only if the buyer is still there by then.
   */
  async purchase(
    sku: string,
    accountId?: string,
    flowId?: string,
    isBuyerThere = () => true,
  ): Promise<InAppPurchaseState> {
    const log = new FlowLog('Billing', flowId);
    log.info(
      `purchase requested: sku=${sku}, hasObfuscatedAccountId=${!!accountId}, ` +
        `activePurchases=${this.#activeSkus}`,
    );
    if (this.#subscription?.closed) {
      this.#log.warning('Subscription inactive, recreating');
      this.#subscribe();
    }
    log.debug(`subscription checked: sku=${sku}`);
    try {
      if (!accountId) {
        log.error(`purchase rejected: obfuscatedAccountId is null, sku=${sku}`);
        return this.#emit({ kind: 'IapError', sku, error: 'Not found account' }, log);
      }
      // Nothing is awaited between this test and the `set` below, so two calls for one sku can't
      // both get through.
      if (this.#running.has(sku)) {
        const activeFlowId = this.#running.get(sku) ?? null;
        log.warning(
          `purchase rejected: already in progress for sku=${sku}, activeFlowId=${activeFlowId}`,
        );
        return this.#emit({ kind: 'IapAlreadyInProgress', sku }, log);
      }
      // Must come before `#execute` emits IapStarting, since `isWaitingStream` reads the size of
      // this map at the moment a state is emitted.
      this.#running.set(sku, flowId);
      const result = await this.#execute(sku, accountId, log, isBuyerThere).finally(() =>
        this.#running.delete(sku),
      );
      this.#emit(result, log);
      log.info(`purchase finished: result=${describeIapState(result)}`);
      return result;
    } catch (error) {
      log.error(`purchase failed: sku=${sku}, error=${error}`);
      log.report(new InAppPurchaseNonFatalException({ original: error }), 'Purchase error');
      // Only silence after the sheet was requested leaves the payment open. A product query that
      // times out has another message, and so gives `isOpen` false.
      const isOpen = error instanceof DOMException && error.message === unanswered;
      return this.#emit({ kind: 'IapError', sku, error: String(error), isOpen }, log);
    } finally {
      // The stream falls back to idle right after the result, so a late subscriber gets IapIdle
      // and not the outcome, which the caller has as the return value. While another sku is still
      // in `#pending`, idle is held back.
      if (this.#pending.size === 0) {
        log.debug('no active purchases left, emitting idle');
        this.#emit({ kind: 'IapIdle' }, log);
      }
    }
  }

  /**
   * A failed check counts as an unavailable store: it is reported, and the caller gets false
   * rather than an exception.
   */
  async isAvailable(flowId?: string): Promise<boolean> {
    const log = new FlowLog('Billing', flowId);
    log.debug('availability check started');
    try {
      const isAvailable = await this.store.isAvailable();
      log.info(`availability check completed: isAvailable=${isAvailable}`);
      return isAvailable;
    } catch (original) {
      log.error(`availability check failed: error=${original}`);
      log.report(
        new BillingAvailabilityNonFatalException({ original }),
        'Availability check failed',
      );
      return false;
    }
  }

  /** The country of the store's account. */
  async countryCode(): Promise<string | undefined> {
    this.#log.debug('countryCode request started');
    try {
      const countryCode = await this.store.countryCode();
      this.#log.info(`countryCode request completed: countryCode=${countryCode ?? null}`);
      return countryCode;
    } catch (original) {
      // The caller can't tell a failure from a store that names no country: both give undefined.
      this.#log.error(`countryCode request failed: error=${original}`);
      this.#log.report(new BillingCountryCodeNonFatalException({ original }), 'countryCode error');
      return undefined;
    }
  }

  dispose(): void {
    // The rejection ends the wait in `#buy` and turns into an IapError in `purchase`. Its caller
    // still receives that, but the stream has completed by then and passes nothing on.
    for (const { reject } of this.#pending.values()) reject(new Error('Service disposed'));
    this.#pending.clear();
    this.#subscription?.unsubscribe();
    this.#state.complete();
  }

  get #activeSkus(): string {
    return `[${[...this.#pending.keys()].join(', ')}]`;
  }

  async #execute(
    sku: string,
    accountId: string,
    log: FlowLog,
    isBuyerThere: () => boolean,
  ): Promise<InAppPurchaseState> {
    log.info(`execute purchase started: sku=${sku}, hasObfuscatedAccountId=true, platform=android`);
    this.#emit({ kind: 'IapStarting', sku }, log);
    log.debug(`checking store availability: sku=${sku}`);
    const isAvailable = await this.isAvailable(log.flowId);
    log.info(`store availability checked: sku=${sku}, isAvailable=${isAvailable}`);
    if (!isAvailable) {
      log.error(`execute purchase failed: store not available, sku=${sku}`);
      return { kind: 'IapError', sku, error: '[Billing] Store not available' };
    }

    log.info(`querying product details: sku=${sku}, timeout=${querySeconds}s`);
    const query = inTime(
      this.store.queryProductDetails([sku]),
      querySeconds,
      'Product query timeout',
    );
    // Asks every 300 ms whether the buyer is still there. The race unsubscribes the loser, so the
    // timer stops as soon as the query answers.
    const hasLeft = interval(300).pipe(filter(() => !isBuyerThere()));
    const answer = await firstValueFrom(race(from(query), hasLeft.pipe(map(() => undefined))));
    // Undefined means that the buyer left first. No payment has been opened yet, so there is none
    // to close, and the query's late answer is ignored.
    if (!answer) return { kind: 'IapCanceled', sku };
    const { productDetails, notFoundIDs, error } = answer;
    log.info(
      `product details response: sku=${sku}, detailsCount=${productDetails.length}, ` +
        labelled({ notFoundIDs, error: describeError(error) }),
    );
    const [product] = productDetails;
    // An error is looked at before the missing product, or a failed query would be told as an
    // unknown sku.
    if (error) {
      log.error(`product details query failed: sku=${sku}, error=${describeError(error)}`);
      return { kind: 'IapError', sku, error: error.message };
    }
    if (!product) {
      log.error(`product details query returned no products: ${labelled({ sku, notFoundIDs })}`);
      return { kind: 'IapError', sku, error: 'Product not found' };
    }
    const { description: _, ...told } = product;
    log.info(`product selected: {${labelled(told)}}`);

    // The account id ends with the server's.
    const payer = { sku, account: accountId.replace(/\.\d+$/, '') };
    // Awaited before the sheet can open, so the payment is on record before its answer can arrive.
    // `#onRecord` later passes the same payer along with the receipt. An account id of `abc.12`
    // gives the account `abc`.
    await this.orders.openPayment(payer);
    const pending: PendingResult = { ...Promise.withResolvers<StoreAnswer>(), payer, log };
    // It may be given up before anybody waits for it.
    pending.promise.catch(() => {});
    // Must happen before `buyConsumable`, because the stream may deliver the record before that
    // call returns. Without the entry `#onRecord` would take it for an orphan, and `#buy` would
    // wait until its time-out.
    this.#pending.set(sku, pending);
    log.debug(
      `active purchase registered before buyConsumable: sku=${sku}, ` +
        `activePurchases=${this.#activeSkus}`,
    );
    try {
      // Asked once more, since the buyer may have left while the payment was being opened.
      const result = isBuyerThere()
        ? await this.#buy(sku, product, accountId, pending)
        : ({ kind: 'IapCanceled', sku, product } as const);
      // After a time-out, which throws, the payment may still come.
      if (result.kind === 'IapError' || result.kind === 'IapCanceled')
        await this.orders.closePayment(payer);
      return result;
    } finally {
      // Runs after a time-out too. A record that comes later finds no entry, takes the orphan path
      // in `#onRecord`, and has its receipt kept without a payer.
      this.#pending.delete(sku);
      log.debug(
        `active purchase cleared: sku=${sku}, remainingActivePurchases=${this.#activeSkus}`,
      );
    }
  }

  async #buy(
    sku: string,
    product: ProductDetails,
    accountId: string,
    pending: PendingResult,
  ): Promise<InAppPurchaseState> {
    const { log } = pending;
    log.info(`starting store purchase UI: sku=${sku}, autoConsume=false`);
    try {
      const success = await this.store.buyConsumable(product, accountId);
      log.info(`store purchase UI start result: sku=${sku}, success=${success}`);
      // The stream may have answered already, and its record outweighs what the call returns. The
      // same holds for the exception below.
      if (!success && !pending.isAnswered) {
        log.error(`store purchase UI failed to start: sku=${sku}`);
        return { kind: 'IapError', sku, error: 'Purchase failed to start' };
      }
    } catch (error) {
      // Any other error goes up to the catch in `purchase`. Like a time-out it skips
      // `closePayment`, so the payment stays open.
      if (!(error instanceof PlatformException)) throw error;
      log.error(`store purchase failed: sku=${sku}, error=${error}`);
      log.report(new InAppPurchaseNonFatalException({ original: error }), 'Purchase error');
      if (!pending.isAnswered) return { kind: 'IapError', sku, error: String(error), product };
    }
    this.#emit({ kind: 'IapWaitingForStore', sku }, log);
    log.info(`waiting for purchase stream result: sku=${sku}, timeout=${purchaseSeconds}s`);
    // A pending record doesn't settle this promise. A payment that stays pending for 180 seconds
    // therefore ends here as a time-out, and its final record is handled as an orphan.
    const answer = await inTime(pending.promise, purchaseSeconds, unanswered);
    log.info(`purchase stream result received: ${describeRecord(answer.record)}`);
    const result = stateOf(answer.record, log, product);
    // The purchase returns only after this step. A failing `completePurchase` is reported there
    // and doesn't turn a paid result into an error.
    await this.#completeIfNeeded(answer, log);
    return result;
  }

  #subscribe(): void {
    const log = this.#log;
    log.info('Initializing purchase stream subscription');
    this.#subscription = this.store.purchaseStream.subscribe({
      next: (records) => {
        log.info(`Received ${records.length} purchase updates`);
        for (const record of records) this.#onRecord(record);
      },
      // A channel ends with its error. The next purchase listens anew, and misses no record.
      error: (original: unknown) => {
        log.error(`Purchase stream error: error=${original}`);
        log.report(new PurchaseStreamNonFatalException({ original }), 'Purchase stream error');
        // Tries again by itself only if somebody waits for a record; otherwise the check at the
        // start of `purchase` does it.
        if (this.#pending.size > 0) setTimeout(() => this.#resubscribe(), 1000);
      },
      complete: () => {
        log.warning('Purchase stream completed, recreating');
        // Put off to a later task because rxjs closes the subscription only after this callback.
        // Called directly, `#resubscribe` would still find it open and do nothing.
        setTimeout(() => this.#resubscribe());
      },
    });
    log.info('Purchase stream subscription initialized');
  }

  #resubscribe(): void {
    // `purchase` may have subscribed anew before the timer fired. A second live subscription would
    // handle each record twice.
    if (this.#subscription?.closed) this.#subscribe();
  }

  /**
   * Gives a store record to the purchase that waits for it, or deals with it alone. The orphan
   * path takes records without a waiting purchase, further records after the final one, and echoes
   * of receipts seen before.
   */
  #onRecord(received: PurchaseRecord): void {
    const sku = this.#skuOf(received);
    const record = { ...received, productID: sku };
    const pending = this.#pending.get(sku);
    const log = pending?.log ?? this.#log;
    log.info(
      `purchase stream update received: ${describeRecord(received)}, ` +
        `hasActiveCompleter=${!!pending}`,
    );
    const { status, verificationData } = record;
    // The echo of an earlier payment says nothing about the one that runs.
    const isEcho =
      status === 'purchased' && this.orders.hasSeen(verificationData.serverVerificationData);
    if (!pending || pending.isAnswered || isEcho) {
      this.#log.warning(`Orphan purchase update: sku=${sku}, ${describeRecord(record)}`);
      this.#emit(stateOf(record, this.#log), this.#log);
      // A pending payment has neither a receipt to keep nor anything to complete yet.
      if (status === 'pending') return;
      void this.#completeIfNeeded({ record, isKept: this.#keep(record) }, this.#log);
      return;
    }
    // From now on a nameless failure is matched to other purchases first, see `#skuOf`.
    pending.isSheetClosed = true;
    if (status === 'pending') log.info(`purchase pending for sku=${sku}`);
    if (status === 'restored') {
      log.warning(`restored purchase received during active flow for sku=${sku}`);
    }
    // This state has no product. For a final record `purchase` emits the outcome again, with the
    // product where the state carries one, so listeners see it twice.
    this.#emit(stateOf(record, log), log);
    if (status === 'pending') return;
    log.info(`completing active purchase completer: sku=${sku}, status=${status}`);
    // Set at once, because `#buy` resumes only after the current code has run. Another record for
    // this sku in the same batch must already find it answered.
    pending.isAnswered = true;
    pending.resolve({
      record,
      isKept: this.#keep(record, status === 'purchased' ? pending.payer : undefined),
    });
  }

  /** The store doesn't say what has failed or was cancelled: first of all, what its sheet shows. */
  #skuOf(record: PurchaseRecord): string {
    const { productID, status } = record;
    // An error's id is doubted even when present, unless a purchase waits under it. A cancellation
    // is doubted only when it has no id.
    const isNameless = status === 'error' || (status === 'canceled' && !productID);
    if (!isNameless || this.#pending.has(productID)) return productID;
    const active = [...this.#pending.keys()];
    // Say A and B wait, and A has had a pending record. A failure without an id then leaves only B
    // on the sheet and goes to B. If the failure has an unknown id, this list is empty and all the
    // waiting purchases are candidates.
    const onSheet = active.filter((sku) => !productID && !this.#pending.get(sku)?.isSheetClosed);
    const [only, other] = onSheet.length > 0 ? onSheet : active;
    // With no candidate, or more than one, the id stays as it came: a guess could fail the wrong
    // purchase.
    if (!only || other) return productID;
    this.#log.warning(
      'Purchase error without matching product id resolved to the only active purchase: ' +
        `activeSku=${only}, ${describeRecord(record)}`,
    );
    return only;
  }

  async #keep(record: PurchaseRecord, payer?: Payer): Promise<boolean> {
    const { status, productID: sku, verificationData } = record;
    const { source, serverVerificationData: orderId } = verificationData;
    // A restored record counts as paid only while the store still waits for its completion.
    const isPaid =
      status === 'purchased' || (status === 'restored' && record.pendingCompletePurchase);
    // True here means that no receipt stands in the way of completion, not that one was saved.
    if (!isPaid || !source || !orderId) return true;
    return this.orders.keep({ sku, source, orderId }, payer);
  }

  /** The store forgets a completed record, so its receipt must be safe first. */
  async #completeIfNeeded({ record, isKept }: StoreAnswer, log: FlowLog): Promise<void> {
    const text = describeRecord(record);
    // Without a kept receipt the record is left uncompleted in the store.
    if (!(await isKept)) return log.warning(`completePurchase skipped: receipt not kept, ${text}`);
    if (!record.pendingCompletePurchase) {
      return log.info(`completePurchase skipped: pendingCompletePurchase=false, ${text}`);
    }
    log.info(`completePurchase started: ${text}`);
    try {
      await this.store.completePurchase(record);
      log.info(`completePurchase completed: ${text}`);
    } catch (original) {
      log.error(`completePurchase failed: ${text}, error=${original}`);
      log.report(
        new CompletePurchaseNonFatalException({ sku: record.productID, original }),
        'Failed to complete purchase',
      );
    }
  }

  #emit(state: InAppPurchaseState, log: FlowLog): InAppPurchaseState {
    log.debug(`emitting IAP state: ${describeIapState(state)}`);
    this.#state.next(state);
    return state;
  }
}

/**
 * Turns a store record into a state. Only `#buy` passes the product; the states that `#onRecord`
 * emits go without it.
 */
function stateOf(
  record: PurchaseRecord,
  log: FlowLog,
  product?: IapProductInfo,
): InAppPurchaseState {
  const { productID: sku, status, verificationData } = record;
  const text = describeRecord(record);
  if (status === 'error') {
    const error = record.error?.message ?? 'Unknown error';
    log.error(`purchase state mapped to error: error=${error}, details=${text}`);
    return { kind: 'IapError', sku, error, product };
  }
  const name =
    status === 'purchased' ? 'success' : status === 'restored' ? 'already owned' : status;
  log.info(`purchase state mapped to ${name}: ${text}`);
  if (status === 'pending') return { kind: 'IapPending', sku };
  if (status === 'restored') return { kind: 'IapAlreadyOwned', sku };
  if (status === 'canceled') return { kind: 'IapCanceled', sku, product };
  // Reached by any status not handled above, so a new kind of status would count as a success
  // unless it gets its own case.
  return {
    kind: 'IapSuccess',
    sku,
    product,
    source: verificationData.source,
    serverVerificationData: verificationData.serverVerificationData,
    transactionId: record.purchaseID ?? undefined,
    transactionDate: record.transactionDate ?? undefined,
  };
}

function describeError(error: StoreError | null | undefined): string {
  if (!error) return 'null';
  const { source, code, message, details } = error;
  return `{${labelled({ source, code, message, details })}}`;
}

/**
 * The receipts are split off from the record and only their lengths are logged. A field added here
 * must not bring their text back.
 */
const describeRecord = ({ verificationData, ...record }: PurchaseRecord) =>
  `{${labelled({
    productID: record.productID,
    purchaseID: record.purchaseID,
    transactionDate: record.transactionDate,
    status: record.status,
    pendingCompletePurchase: record.pendingCompletePurchase,
    verificationSource: verificationData.source,
    serverVerificationDataLength: verificationData.serverVerificationData.length,
    localVerificationDataLength: verificationData.localVerificationData.length,
    error: describeError(record.error),
  })}}`;
