/*
 * Buys a product by the route it is given and tells everybody concerned. `executePurchase` sends
 * game currency to `#buyInternal` and real money to `#buyFiat`, which asks for the providers and
 * goes on to the store, the web checkout or back to the internal way. Their outcomes and errors
 * come back to it as one result. On a success or an open payment it emits on the success stream;
 * payments that arrive after the wait go through `#notifyLate`. `dispose` ends the streams and the
 * subscription to late orders.
 */
import {
  asapScheduler,
  firstValueFrom,
  from,
  map,
  observeOn,
  race,
  Subject,
  type Subscription,
} from 'rxjs';
import { v4 as uuid } from 'uuid';
import { toAppError } from '#core/error/to-app-error.ts';
import { isRefusal } from '#core/http/outcome.ts';
import { describeIapState } from '#core/in-app-purchase/in-app-purchase-state.ts';
import { FlowLog, labelled } from '#core/log/flow-log.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { OrdersRepository } from '#core/orders/orders-repository.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { WishesRepository } from '#game/core/spending/wishes-repository.ts';
import { type PurchaseFlowRepository, purchaseBody } from '../data/purchase-flow-repository.ts';
import type { AghanimInteractor } from './aghanim-interactor.ts';
import type { Buyer, Buyers } from './buyers.ts';
import type { InAppPurchaseInteractor } from './in-app-purchase-interactor.ts';
import type { ProductPurchaseRoute } from './product-purchase-route.ts';
import { PurchaseProviderResolver } from './purchase-provider-resolver.ts';
import {
  PurchaseErrorKey,
  type PurchaseExtra,
  type PurchaseProvider,
  type PurchaseResult,
  type PurchaseSuccessEvent,
} from './purchase-result.ts';

/**
 * Wraps whatever error a request or a purchase step ended with, so that it can be reported; it is
 * not limited to product data.
 */
export class ProductDataRequestNonFatalException extends NonFatalException {
  constructor(original: unknown) {
    super({ original });
  }
}
class UnknownPriceCurrencyNonFatalException extends NonFatalException {}

/** The back end hears of a payment from Google Play a moment after the device does. */
const googleCreditDelay = 5000;

/**
 * Message of the result by kind of store state. `IapError` brings its own text, and a kind without
 * an entry becomes 'unknown'.
 */
const storeErrors: Partial<Record<string, string>> = {
  IapAlreadyInProgress: 'purchaseInProgress',
  IapAlreadyOwned: 'already_owned',
  IapCanceled: 'cancelled',
};

const failure = (message: string): PurchaseResult => ({ kind: 'PurchaseError', message });
/**
 * Without an id the log starts a flow of its own; with one, its lines join those of the purchase.
 */
const flowLog = (flowId = uuid()) => new FlowLog('PurchaseInteractor', flowId);

/**
 * What one purchase carries through its steps. The buyer is fixed at the start, so later checks
 * compare with whoever asked, not with whoever plays by then.
 */
interface Flow {
  buyer: Buyer;
  storeItemId: string;
  quantity: number;
  extra?: PurchaseExtra;
  flowId: string;
  log: FlowLog;
}

/** The one place where a product is bought, for game currency, in the store or on the web. */
export class PurchaseInteractor {
  readonly #successes = new Subject<PurchaseSuccessEvent>();
  readonly #doubts = new Subject<void>();
  readonly #latePayments = new Subject<void>();
  readonly #lateOrders: Subscription;

  /**
   * Subscribers run after the emitting code has finished its synchronous part, so they can't cut
   * into a purchase that is just ending.
   */
  readonly purchaseSuccessStream = this.#successes.pipe(observeOn(asapScheduler));
  /** Nothing was sold for sure, and yet the balance is not the one that the player has seen. */
  readonly balanceDoubtStream = this.#doubts.asObservable();
  /** Something was delivered when no purchase waited for its payment any more. */
  readonly latePaymentStream = this.#latePayments.pipe(observeOn(asapScheduler));

  constructor(
    private readonly repository: PurchaseFlowRepository,
    private readonly store: InAppPurchaseInteractor,
    private readonly checkout: AghanimInteractor,
    private readonly buyers: Buyers,
    private readonly servers: ServerSelectRepository,
    private readonly wishes: WishesRepository,
    orders: OrdersRepository,
    private readonly platformCode: string,
    private readonly localeName: string,
  ) {
    // An order that comes through late has no flow here any more, so it gets a new id. The client
    // hears of the balance, and both the success and the late payment stream emit.
    this.#lateOrders = orders.lateOrders.subscribe((sku) => {
      // `#tell` has already reported the failure; the empty handler just keeps the rejection from
      // going unhandled.
      this.sendBalanceChanged().catch(() => {});
      this.#notifyLate(sku, uuid());
    });
  }

  /** For who waits for something else before `executePurchase`. */
  currentBuyer(): Buyer {
    return this.buyers.current();
  }

  /**
   * Whether a purchase of it waits for a clear answer. It may be paid for, and the same again costs
   * nothing more, whatever the balance says.
   */
  mayBeSold(storeItemId: string): boolean {
    // The places in `what` are those of the list in `#buyInternal`: kind, server, item. Change
    // both together. The quantity isn't compared, so a waiting purchase of three also answers for
    // one.
    const server = this.servers.getSelectedServer()?.serverId;
    return this.wishes.standing.some(
      ({ what: [kind, where, item] }) =>
        kind === 'purchase' && where === server && item === storeItemId,
    );
  }

  /** Never fails. Only a purchase for game currency has a use for `extra` and `quantity`. */
  async executePurchase(
    storeItemId: string,
    route: ProductPurchaseRoute,
    {
      buyer = this.currentBuyer(),
      extra,
      flowId = uuid(),
      quantity = 1,
    }: Partial<Omit<Flow, 'storeItemId' | 'log'>> = {},
  ): Promise<PurchaseResult> {
    const log = flowLog(flowId);
    const facts = labelled({
      storeItemId,
      purchaseRoute: `ProductPurchaseRoute.${route}`,
      quantity,
    });
    log.info(
      `executePurchase started: ${facts}, platformType=${this.platformCode}, ` +
        `locale=${this.localeName}, extra=${extra ? 'PurchaseExtra' : null}`,
    );
    // Ends before anything is asked or sent, so there is nothing to undo and no stream emits.
    if (route === 'unavailable') {
      log.report(
        new UnknownPriceCurrencyNonFatalException({ storeItemId }),
        'purchase not started: price currency is unknown to the shop',
      );
      return { kind: 'PurchaseUnavailable' };
    }
    try {
      const flow = { buyer, storeItemId, quantity, extra, flowId, log };
      if (route === 'internal') log.info('route selected: internal purchase');
      // The `await` has to stay inside the `try`: a promise returned as it is would reject past
      // the `catch`.
      const result = await (route === 'fiat' ? this.#buyFiat(flow) : this.#buyInternal(flow));
      // An open payment counts here as well. If the store confirms it later, `#notifyLate` emits
      // once more for the same flow, so subscribers must bear two events for one purchase.
      if (result.kind === 'PurchaseSuccess' || result.kind === 'PurchaseOpen') {
        // The store's way tells the client once the payment has arrived.
        if (!result.provider) this.sendBalanceChanged().catch(() => {});
        this.#notify(storeItemId, flowId);
      }
      log.info(`executePurchase completed: result=${result.kind}`);
      return result;
    } catch (error) {
      log.error(`executePurchase failed: ${facts}, error=${error}`);
      log.report(new ProductDataRequestNonFatalException(error), 'executePurchase error');
      const key = PurchaseErrorKey.fromError(error);
      // After a network error the purchase may have gone through unheard, and a lack of funds
      // contradicts the balance on screen. Both make the client and the listeners fetch it anew.
      if (key === 'network' || key === 'insufficientFunds') {
        this.sendBalanceChanged().catch(() => {});
        this.#doubts.next();
      }
      // An error without a known key is shown by its own text.
      return failure(key ?? String(error));
    }
  }

  /** The client's own purchase; it always hears a result. */
  async openGooglePurchase(sku: string): Promise<void> {
    const flowId = uuid();
    const log = flowLog(flowId);
    log.info(`openGooglePurchase started: sku=${sku}`);
    // Stays 'failure' until the store reports success. The `catch` reads it to tell a failed
    // payment from a paid one whose notice got lost.
    let result: 'success' | 'failure' = 'failure';
    try {
      const state = await this.store.purchase(sku, flowId);
      log.info(`openGooglePurchase IAP raw result: ${describeIapState(state)}`);
      if (state.kind === 'IapSuccess') result = 'success';
      const code = `PurchaseResultCode.${result}`;
      log.debug(`sending Google purchase result to Veza: sku=${sku}, resultCode=${code}`);
      // Sent for each state that the store returns; a pending payment goes out as 'failure' too.
      await this.repository.sendPurchaseResultGp(result, sku);
      log.info(`openGooglePurchase completed: sku=${sku}, result=${code}`);
    } catch (error) {
      log.error(`openGooglePurchase failed before fallback result: sku=${sku}, error=${error}`);
      log.report(new ProductDataRequestNonFatalException(error), 'openGooglePurchase error');
      // After a success no failure may follow, since the player has paid. Otherwise the failure is
      // sent from here, even if the first attempt to send it was what threw.
      if (result === 'failure') await this.#sendGoogleFailure(sku, log);
    }
    // Stands after the `catch`, so a paid purchase is announced even when the client's notice
    // failed.
    if (result === 'success') this.#notify(sku, flowId);
  }

  /** For features that sell by a request of their own. A failure is reported, then passed on. */
  sendPurchaseSuccess(operationId: string): Promise<void> {
    return this.#tell('sendPurchaseSuccess', `operationId=${operationId}`, () =>
      this.repository.sendPurchaseSuccess(operationId),
    );
  }

  /** A failure is reported, then passed on. */
  sendBalanceChanged(): Promise<void> {
    return this.#tell('sendBalanceChanged', '', () => this.repository.sendBalanceChanged());
  }

  /**
   * Late orders are cut off first, then the streams complete. A purchase still under way runs on,
   * but what it emits reaches nobody.
   */
  dispose(): void {
    this.#lateOrders.unsubscribe();
    this.#successes.complete();
    this.#doubts.complete();
    this.#latePayments.complete();
  }

  async #buyFiat(flow: Flow): Promise<PurchaseResult> {
    const { buyer, storeItemId, flowId, log } = flow;
    const platform = this.platformCode;
    // The language is the part before the underscore: 'de_DE' gives 'de', and 'de' stays 'de'.
    const [lang = ''] = this.localeName.split('_');
    log.debug(`resolved request language: lang=${lang}`);
    // Any platform but Apple's and Google's picks its provider as 'web'. The request below still
    // carries the raw code.
    const platformType = platform === 'apple' || platform === 'google' ? platform : 'web';
    log.debug(`resolved platform type: raw=${platform}, resolved=${platformType}`);
    log.info(`requesting purchase providers: ${labelled({ storeItemId, platform, lang })}`);
    const providers = await this.repository
      .getProvider(storeItemId, platform, lang)
      .catch((error: unknown) => {
        // A question leaves nothing under way.
        throw isRefusal(error, true) ? toAppError(error) : error;
      });
    log.info('providers response: PurchaseProvidersResponse');

    const resolver = new PurchaseProviderResolver(this.store);
    const entry = await resolver.resolve(providers, platformType, flowId);
    // Two waits lie behind: the providers and perhaps the store's availability. Nothing has been
    // paid yet, so whoever has gone can be let go without an error.
    if (!buyer.isThere()) return { kind: 'PurchaseLeft' };
    if (!entry) {
      log.warning(
        'no provider available, falling back to internal purchase: ' +
          labelled({ storeItemId, platformType }),
      );
      // Spends game currency, and `executePurchase` handles the result like that of the internal
      // route.
      const result = await this.#buyInternal(flow);
      log.info(`executePurchase completed after provider fallback: result=${result.kind}`);
      return result;
    }
    const { provider, url } = entry;
    // The provider may know the product by another id; without one the shop's own id is used.
    const sku = entry.sku ?? storeItemId;
    log.info(`provider resolved: ${provider}, fallbackSku=${sku}`);
    // The order of the checks decides: unknown goes the internal way, Aghanim to the web, and what
    // is left is a store.
    if (provider === 'unknown') return this.#buyInternal(flow);
    if (provider === 'aghanim') return this.#buyOnWeb(sku, url?.trim() ?? '', log);
    return this.#buyInStore(flow, sku, provider);
  }

  async #buyInternal({ buyer, storeItemId, quantity, extra, log }: Flow): Promise<PurchaseResult> {
    const facts = labelled({ storeItemId, quantity, extra: extra && 'PurchaseExtra' });
    log.info(`internal purchase started: ${facts}`);
    log.debug(`creating purchase request: ${facts}`);
    // Waits until a server is known. The player may have changed in that time, hence the check
    // that follows; having left the page doesn't stop this purchase.
    const { serverId: server } = await firstValueFrom(this.servers.selectedServerInfo);
    if (!buyer.isSignedIn()) return failure('cancelled');
    const { nickname, familyName, simNumber } = extra ?? {};
    // The list says what is wanted, and `mayBeSold` finds the purchase by its first three entries.
    // The request must use the `body` handed to the callback, as the idempotency key is read from
    // there.
    const outcome = await this.wishes.send(
      ['purchase', server, storeItemId, quantity, nickname, familyName, simNumber],
      purchaseBody({ storeItemId, quantity, server, extra }),
      (body) => {
        const { idempotencyKey } = body;
        log.debug(
          `purchase request metadata resolved: ${labelled({ storeItemId, server, idempotencyKey })}`,
        );
        log.info('internal purchase request created: request=PurchaseRequest');
        log.debug('sending internal purchase request');
        return this.repository.purchase(body);
      },
    );
    // Refused or unclear, the error goes up to `executePurchase`, which chooses the message and
    // decides whether the balance is in doubt.
    if (outcome.kind !== 'done') throw outcome.error;
    const { operationId, grantDestination } = outcome.answer;
    log.info('internal purchase response: response=PurchaseResponse');

    log.debug(`sending purchase success to Veza: operationId=${operationId}`);
    // Goes straight to the repository, as the public `sendPurchaseSuccess` would throw on and turn
    // a finished sale into an error.
    await this.repository
      .sendPurchaseSuccess(operationId)
      .then(
        () => log.info(`purchase success sent to Veza: operationId=${operationId}`),
        reportLostNotice(log),
      );
    log.info('internal purchase completed: result=PurchaseSuccess');
    return { kind: 'PurchaseSuccess', operationId, grantDestination };
  }

  /**
   * Waits for the store, but no longer than until it calls the payment pending. The purchase
   * itself isn't stopped by that.
   */
  async #buyInStore(flow: Flow, sku: string, provider: PurchaseProvider): Promise<PurchaseResult> {
    const purchase = this.#askStore(sku, provider, flow.buyer, flow.log);
    const pending = this.store.pendingStream(sku).pipe(map(() => undefined));
    // Whichever comes first wins. The pending stream is mapped to `undefined` and a finished
    // purchase is an object, so the next line can tell them apart.
    const result = await firstValueFrom(race(from(purchase), pending));
    if (result) return result;
    const tell = ({ kind }: PurchaseResult) =>
      kind === 'PurchaseSuccess' && this.#notifyLate(flow.storeItemId, flow.flowId);
    // Nobody waits for this promise now. A success is announced as late, other results are
    // dropped, and the empty handler takes a rejection.
    purchase.then(tell, () => {});
    return { kind: 'PurchaseOpen', provider };
  }

  async #askStore(
    sku: string,
    provider: PurchaseProvider,
    buyer: Buyer,
    log: FlowLog,
  ): Promise<PurchaseResult> {
    log.info(`IAP purchase started: sku=${sku}`);
    // `isThere` is passed without its object. That works because `Buyers` builds it as a closure;
    // a method that uses `this` would break here.
    const state = await this.store.purchase(sku, log.flowId, buyer.isThere);
    log.info(`IAP purchase raw result: ${describeIapState(state)}`);
    // An error that leaves the payment open is no failure: the player may still be charged.
    if (state.kind === 'IapError' && state.isOpen) return { kind: 'PurchaseOpen', provider };
    // A cancel with the buyer gone is reported as left, so that no cancellation message is shown
    // for a page that isn't there.
    if (state.kind === 'IapCanceled' && !buyer.isThere()) return { kind: 'PurchaseLeft' };
    let result = failure(
      state.kind === 'IapError' ? state.error : (storeErrors[state.kind] ?? 'unknown'),
    );
    if (state.kind === 'IapSuccess') {
      const step = `to Veza after IAP success: sku=${sku}`;
      // Google's payments wait 5000 ms, five seconds, before the client is told; a balance fetched
      // earlier could still be the old one. Other providers go on at once.
      if (provider === 'google') {
        log.debug(`waiting before sending balance changed ${step}, delay=${googleCreditDelay}ms`);
        await new Promise((resolve) => setTimeout(resolve, googleCreditDelay));
      }
      log.debug(`sending balance changed ${step}`);
      await this.repository
        .sendBalanceChanged()
        .then(() => log.info(`balance changed sent ${step}`), reportLostNotice(log));
      // The provider marks that the client has been told, so `executePurchase` doesn't send the
      // balance notice again.
      result = { kind: 'PurchaseSuccess', operationId: '', provider };
    }
    log.info(`IAP purchase completed: result=${result.kind}`);
    return result;
  }

  async #buyOnWeb(sku: string, address: string, log: FlowLog): Promise<PurchaseResult> {
    // The rest of the address is the player's session.
    const url = URL.parse(address);
    // Protocol, host and path are logged without the query. An address that can't be parsed gives
    // null here and is still handed to the checkout.
    const place = url && `${url.protocol}//${url.host}${url.pathname}`;
    log.info(`Aghanim purchase started: sku=${sku}, url=${place}`);
    if (!address) {
      log.error('Aghanim provider returned an empty checkout URL');
      return failure('generic');
    }
    const end = await this.checkout.purchase(sku, address);
    log.info(`Aghanim purchase raw result: success=${end === 'paid'}`);
    // Whoever left may have paid, so the result stays open. It has no provider, and so
    // `executePurchase` has the client refresh the balance.
    if (end === 'left') return { kind: 'PurchaseOpen' };
    // Also the answer when another checkout is active or nobody listens for requests.
    if (end === 'failed') {
      log.warning('Aghanim purchase cancelled: result=PurchaseError');
      return failure('cancelled');
    }
    log.info('Aghanim purchase completed: result=PurchaseSuccess');
    return { kind: 'PurchaseSuccess', operationId: '' };
  }

  /**
   * The last attempt to tell of a failure: its own error is reported and goes no further.
   */
  async #sendGoogleFailure(sku: string, log: FlowLog): Promise<void> {
    log.debug(`sending fallback Google purchase failure to Veza: sku=${sku}`);
    try {
      await this.repository.sendPurchaseResultGp('failure', sku);
      log.info(`fallback Google purchase failure sent to Veza: sku=${sku}`);
    } catch (error) {
      log.error(`failed to send fallback Google purchase failure: sku=${sku}, error=${error}`);
      log.report(
        new ProductDataRequestNonFatalException(error),
        'Failed to send purchase result after error',
      );
    }
  }

  /**
   * Frame for notices sent on their own: each gets a new flow id, and an error is thrown on after
   * the report, so callers who don't care must catch it.
   */
  async #tell(name: string, facts: string, send: () => Promise<void>): Promise<void> {
    const log = flowLog();
    log.info(`${name} started${facts && `: ${facts}`}`);
    try {
      await send();
      log.info(`${name} completed${facts && `: ${facts}`}`);
    } catch (error) {
      log.error(`${name} failed: ${facts && `${facts}, `}error=${error}`);
      log.report(new ProductDataRequestNonFatalException(error), `${name} error`);
      throw error;
    }
  }

  /**
   * Emits on both streams: the first says that something was sold, the second that no purchase was
   * waiting for it.
   */
  #notifyLate(productId: string, flowId: string): void {
    this.#notify(productId, flowId);
    this.#latePayments.next();
  }

  #notify(productId: string, flowId: string): void {
    flowLog(flowId).debug(
      `notifying purchase success: storeItemId=${productId}, result=PurchaseSuccess`,
    );
    this.#successes.next({ productId, flowId });
  }
}

/** What is sold stays sold, though the client has not heard of it. */
const reportLostNotice = (log: FlowLog) => (error: unknown) =>
  log.report(new ProductDataRequestNonFatalException(error), 'Failed to tell Veza of the purchase');
