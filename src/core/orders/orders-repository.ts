import { fromEvent, merge, Subject, type Subscription } from 'rxjs';
import * as v from 'valibot';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Dio } from '#core/http/dio.ts';
import { isConflict, isRefusal } from '#core/http/outcome.ts';
import { requestExtras } from '#core/http/request-extras.ts';
import { FlowLog, labelled } from '#core/log/flow-log.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SecureStorage } from '#platform/storage/secure-storage.ts';

class OrderCreationNonFatalException extends NonFatalException {}
class OrderStorageNonFatalException extends NonFatalException {}

const storageKey = 'store_orders';
const longestPause = 60_000;

/** An account that has gone to the store for a pack, and whose receipt has not come yet. */
const payer = v.object({ sku: v.string(), account: v.string() });

const order = v.object({
  sku: v.string(),
  source: v.string(),
  orderId: v.string(),
  /** Without it, the payer is one of those that are open for the pack. */
  payer: v.optional(v.string()),
  /**
   * When it came, nobody on this device was known to have gone to the store for the pack, as after a
   * reinstallation: every account asks once, and the back end asks the store.
   */
  isUnclaimed: v.optional(v.boolean(), true),
  refusedFor: v.optional(v.array(v.string()), []),
});

const stored = v.object({
  payers: v.union([
    v.array(payer),
    // Former versions knew one for each pack.
    v.pipe(
      v.record(v.string(), v.string()),
      v.transform((all) => Object.entries(all).map(([sku, account]) => ({ sku, account }))),
    ),
  ]),
  orders: v.array(order),
});

export type Payer = v.InferOutput<typeof payer>;
type Order = v.InferOutput<typeof order>;
export type Receipt = Pick<Order, 'sku' | 'source' | 'orderId'>;

/**
 * Takes the store's receipts to the back end. A receipt stays on the device, and its order is
 * repeated, until the back end has accepted or finally refused it.
 */
export class OrdersRepository {
  readonly #log = new FlowLog('OrdersRepository');
  readonly #lateOrders = new Subject<string>();
  /** The skus of the orders that were accepted when no purchase waited for them any more. */
  readonly lateOrders = this.#lateOrders.asObservable();

  /** A store's record names no account. */
  #payers: Payer[] = [];
  #orders: Order[] = [];
  readonly #seen = new Set<string>();
  /** Orders that have met one conflict. */
  readonly #conflicts = new WeakSet<Order>();
  /** Orders that are on their way, or that a running purchase will send itself. */
  readonly #busy = new Set<string>();
  #isRestored = false;
  #storing: Promise<unknown> = Promise.resolve();
  #failures = 0;
  #timer: ReturnType<typeof setTimeout> | undefined;
  readonly #subscription: Subscription;

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly storage: Pick<SecureStorage, 'read' | 'write'>,
    private readonly accountStore: AccountStoreRepository,
    auth: AuthRepository,
  ) {
    this.#subscription = merge(auth.isAuthenticatedStream, fromEvent(window, 'online')).subscribe(
      () => void this.#sendWaiting(),
    );
  }

  /** Before the store's sheet opens. */
  async openPayment(payer: Payer): Promise<void> {
    await this.#change(() => this.#payers.push(payer));
  }

  /** For a purchase that ends without a payment. */
  async closePayment(payer: Payer): Promise<void> {
    await this.#change(() => this.#close(payer));
  }

  hasSeen = (orderId: string) => this.#seen.has(orderId);

  /**
   * Whether the receipt will now outlive the process. Unless a payer's purchase waits for it and
   * calls `createOrder`, its order goes out by itself.
   */
  async keep(receipt: Receipt, payer?: Payer): Promise<boolean> {
    const { orderId } = receipt;
    const isNew = !this.#seen.has(orderId);
    this.#seen.add(orderId);
    if (payer) this.#busy.add(orderId);
    const isStored = await this.#change(() => {
      if (!isNew || this.#orders.some((it) => it.orderId === orderId)) return;
      const isUnclaimed = !payer && !this.#payers.some(({ sku }) => sku === receipt.sku);
      if (payer) this.#close(payer);
      this.#orders.push({ ...receipt, payer: payer?.account, isUnclaimed, refusedFor: [] });
    });
    if (!payer) void this.#sendWaiting();
    return isStored;
  }

  /** One attempt at the order of a receipt that is kept; says whether it was accepted. */
  async createOrder(orderId: string, log = this.#log): Promise<boolean> {
    const order = this.#orders.find((it) => it.orderId === orderId);
    const account = this.accountStore.getAccountUuid();
    this.#busy.add(orderId);
    try {
      // Another account's sign-in asks for what is its own.
      if (!order || !account || !this.#mayBePaidBy(account, order)) return false;
      const outcome = await this.#send(order, log);
      if (outcome === 'postponed') this.#tryAgainLater();
      else await this.#change(() => this.#settle(order, account, outcome));
      return outcome === 'accepted' || outcome === 'redeemed';
    } finally {
      this.#busy.delete(orderId);
    }
  }

  dispose(): void {
    this.#subscription.unsubscribe();
    clearTimeout(this.#timer);
  }

  async #send(order: Order, log: FlowLog) {
    const { sku, source, orderId } = order;
    const facts = labelled({ sku, source, orderIdLength: orderId.length });
    log.info(`creating backend order: ${facts}`);
    try {
      await this.dio.request({
        method: 'POST',
        baseUrl: this.baseUrl,
        path: 'api/v1/orders',
        data: { source, order_id: orderId },
        responseType: 'text',
        // The client's own retries would go on under whichever account signs in meanwhile.
        extra: { [requestExtras.disableRetry]: true },
      });
      log.info(`backend order created: ${facts}`);
      this.#failures = 0;
      return 'accepted';
    } catch (error) {
      log.error(`backend order creation failed: ${facts}, error=${error}`);
      log.report(
        new OrderCreationNonFatalException({ sku, original: error }),
        `Failed to create order for sku=${sku}`,
      );
      if (!isConflict(error)) return isRefusal(error) ? 'refused' : 'postponed';
      // By a request whose answer was lost, if it is told twice: to each account that asks.
      if (this.#conflicts.delete(order)) return 'redeemed';
      this.#conflicts.add(order);
      // A copy that is still at work needs some seconds.
      this.#failures = Math.max(this.#failures, 2);
      return 'postponed';
    }
  }

  #mayBePaidBy(account: string, { sku, payer, isUnclaimed, refusedFor }: Order): boolean {
    if (refusedFor.includes(account)) return false;
    if (payer) return payer === account;
    return isUnclaimed || this.#payers.some((it) => it.sku === sku && it.account === account);
  }

  #close({ sku, account }: Payer): void {
    const index = this.#payers.findIndex((it) => it.sku === sku && it.account === account);
    if (index >= 0) this.#payers.splice(index, 1);
  }

  #settle(order: Order, account: string, outcome: 'accepted' | 'redeemed' | 'refused'): void {
    const { sku, payer } = order;
    if (outcome === 'accepted' && !payer) this.#close({ sku, account });
    // Redeemed it may be another's, who must ask too.
    if (outcome === 'refused' || (outcome === 'redeemed' && !payer)) {
      // A purchase that waited for its own receipt may have been given another's.
      if (payer) this.#payers.push({ sku, account });
      order.payer = undefined;
      order.refusedFor.push(account);
      const isOpen = this.#payers.some((it) => this.#mayBePaidBy(it.account, order));
      if (isOpen || order.isUnclaimed) return;
    }
    this.#orders = this.#orders.filter((it) => it !== order);
  }

  async #sendWaiting(): Promise<void> {
    await this.#change();
    await Promise.all(
      this.#orders
        .filter(({ orderId }) => !this.#busy.has(orderId))
        .map(async ({ orderId, sku }) => {
          if (await this.createOrder(orderId)) this.#lateOrders.next(sku);
        }),
    );
  }

  #tryAgainLater(): void {
    if (this.#subscription.closed) return;
    clearTimeout(this.#timer);
    const pause = Math.min(1000 * 2 ** this.#failures++, longestPause);
    this.#timer = setTimeout(() => void this.#sendWaiting(), pause);
  }

  /** Changes what is kept, one change at a time; says whether the device has it too. */
  #change(change?: () => unknown): Promise<boolean> {
    const report = (original: unknown) => {
      this.#log.report(new OrderStorageNonFatalException({ original }), 'Failed to keep orders');
      return false;
    };
    const done = this.#storing.then(async () => {
      this.#isRestored ||= await this.#restore().catch(report);
      change?.();
      // What could not be read must not be written over.
      if (!change || !this.#isRestored) return false;
      const text = JSON.stringify({ payers: this.#payers, orders: this.#orders });
      return this.storage.write(storageKey, text).then(() => true, report);
    });
    this.#storing = done;
    return done;
  }

  async #restore(): Promise<boolean> {
    const text = await this.storage.read(storageKey);
    const { success, output } = v.safeParse(v.pipe(v.string(), v.parseJson(), stored), text);
    if (!success) return true;
    this.#payers.push(...output.payers);
    this.#orders.push(...output.orders);
    for (const { orderId } of output.orders) this.#seen.add(orderId);
    return true;
  }
}
