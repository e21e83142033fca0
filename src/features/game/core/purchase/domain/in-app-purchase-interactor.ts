/*
 * Takes a payment through the device's store and passes its outcome on. `purchase` leaves the
 * payment to `#buy`, which builds the account id, waits for the service, answers the game client
 * and logs analytics. After that come the attribution and, for a success with verification data,
 * the order. `purchaseForClient` runs the same path and turns a throw into an error answer.
 * `pendingStream` watches the service's state on its own, for a caller that can't wait for
 * `purchase` to end. Nothing is kept here between calls.
 */
import { filter, type Observable, skip } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { InAppPurchaseService } from '#core/in-app-purchase/in-app-purchase-service.ts';
import {
  describeIapState,
  type InAppPurchaseState,
} from '#core/in-app-purchase/in-app-purchase-state.ts';
import { FlowLog } from '#core/log/flow-log.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { OrdersRepository } from '#core/orders/orders-repository.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { PurchaseAttribution } from './purchase-attribution.ts';

/**
 * Reported when the client can't be told of a result; the purchase itself goes on.
 */
class PurchaseResultClientSendNonFatalException extends NonFatalException {}
class InAppPurchaseStartNonFatalException extends NonFatalException {}

const alreadyOwned = 'Purchase already owned';

/**
 * Texts for the client by kind of state. `IapError` brings its own text, and a kind that is
 * missing here is sent as 'pending'.
 */
const clientMessages: Partial<Record<InAppPurchaseState['kind'], string>> = {
  IapSuccess: '',
  IapAlreadyInProgress: 'Purchase already in progress',
  IapAlreadyOwned: alreadyOwned,
  IapCanceled: 'canceled',
};

/** A purchase in the device's store from end to end: the store, the client, analytics, the order. */
export class InAppPurchaseInteractor {
  constructor(
    private readonly service: InAppPurchaseService,
    private readonly orders: OrdersRepository,
    private readonly accountStore: AccountStoreRepository,
    private readonly servers: ServerSelectRepository,
    private readonly client: PlayerClient,
    private readonly analytics: AnalyticsInteractor,
    private readonly attribution: PurchaseAttribution,
  ) {}

  /** Fails only without a server or an account, before the store is asked. */
  async purchase(
    sku: string,
    flowId?: string,
    isBuyerThere?: () => boolean,
  ): Promise<InAppPurchaseState> {
    const log = new FlowLog('InAppPurchaseInteractor', flowId);
    log.info(`purchase started: sku=${sku}`);
    // By the time this returns, the client has had its answer, so nothing below can delay or
    // change what it hears.
    const result = await this.#buy(
      sku,
      new FlowLog('InAppPurchaseRepository', flowId),
      isBuyerThere,
    );
    const text = describeIapState(result);
    log.info(`repository purchase result: ${text}`);
    // Not awaited: the order below must not depend on an advertising network.
    this.attribution.report(result, log);

    if (result.kind !== 'IapSuccess') {
      log.info(`order creation skipped: non-success result=${text}`);
    } else if (result.source && result.serverVerificationData) {
      await this.orders.createOrder(result.serverVerificationData, log);
      log.info(`purchase completed: sku=${sku}, result=${text}`);
    } else {
      // Paid, but without the data that the order needs. The caller still gets the success; just
      // the order is left out.
      log.warning(
        `order creation skipped: verification data missing for sku=${sku}, ` +
          `source=${result.source}, ` +
          `serverVerificationDataLength=${result.serverVerificationData.length}`,
      );
    }
    return result;
  }

  /** The store's word, from now on, that a payment needs more time than anybody waits for. */
  pendingStream(sku: string): Observable<unknown> {
    // `skip` has to stand before `filter`: it drops the first state, whatever its kind. The other
    // way round it would swallow the first pending state of this very product.
    return this.service.purchaseState.pipe(
      skip(1),
      filter((state) => state.kind === 'IapPending' && state.sku === sku),
    );
  }

  /** The client waits for an answer, whatever happens. */
  async purchaseForClient(sku: string): Promise<void> {
    try {
      // `#buy` has already answered the client when the store gives a result, so the state that
      // comes back isn't sent a second time.
      await this.purchase(sku);
    } catch (original) {
      new FlowLog('InAppPurchaseInteractor').report(
        new InAppPurchaseStartNonFatalException({ sku, original }),
        `Failed to start purchase for sku=${sku}`,
      );
      const error = original instanceof Error ? original.message : String(original);
      // Without a server or an account the throw comes before `#buy` answers, and the client would
      // go on waiting.
      await this.#sendResultToClient({ kind: 'IapError', sku, error });
    }
  }

  async isAvailable(flowId?: string): Promise<boolean> {
    const log = new FlowLog('InAppPurchaseInteractor', flowId);
    log.debug('checking IAP availability');
    const isAvailable = await this.service.isAvailable(flowId);
    log.info(`IAP availability result: isAvailable=${isAvailable}`);
    return isAvailable;
  }

  /**
   * The order counts: start event, account id, store, client, result event. A throw from the
   * account id or the store skips the steps after it, so a start event can stand without a result
   * event.
   */
  async #buy(sku: string, log: FlowLog, isBuyerThere?: () => boolean): Promise<InAppPurchaseState> {
    const logEvent = (type: AnalyticsEventType, error?: string) => {
      log.debug(`analytics event send started: eventType=${type}, sku=${sku}`);
      // Spreading `false` adds nothing, so without an error the event has no `error` key, not one
      // that is undefined.
      this.analytics.logEvent(type, { product_id: sku, ...(error !== undefined && { error }) });
      log.debug(`analytics event send completed: eventType=${type}, sku=${sku}`);
    };
    log.info(`purchase started: sku=${sku}, platform=android`);
    logEvent(AnalyticsEventType.iapPaymentStart);

    const accountId = this.#storeAccountId(sku, log);
    const result = await this.service.purchase(sku, accountId, log.flowId, isBuyerThere);
    const text = describeIapState(result);
    log.info(`service purchase result: ${text}`);
    log.debug(`sending IAP result to game client: result=${text}`);
    // Waits for the client before the result event. A failed call is reported inside and not
    // thrown, so the event still follows.
    await this.#sendResultToClient(result, log.flowId);
    log.info(`IAP result sent to game client: result=${text}`);

    const { iapPaymentSuccess, iapPaymentFailed, iapPaymentCanceled } = AnalyticsEventType;
    // Already owned counts as a failed payment, with a fixed text. Pending and already in progress
    // are no outcome yet and log no event.
    if (result.kind === 'IapSuccess') logEvent(iapPaymentSuccess);
    else if (result.kind === 'IapError') logEvent(iapPaymentFailed, result.error);
    else if (result.kind === 'IapCanceled') logEvent(iapPaymentCanceled);
    else if (result.kind === 'IapAlreadyOwned') logEvent(iapPaymentFailed, alreadyOwned);
    else log.debug(`analytics result event skipped: result=${text}`);
    log.info(`purchase completed: sku=${sku}, result=${text}`);
    return result;
  }

  /** The store keeps it with the purchase, and the back end delivers by it. */
  #storeAccountId(sku: string, log: FlowLog): string {
    const serverId = this.servers.getSelectedServer()?.serverId;
    // Compared with `undefined`, so that an id of 0 would still count as a server.
    if (serverId === undefined) {
      log.error(`selected server is null before IAP purchase: sku=${sku}`);
      throw new Error('Selected server is null');
    }
    log.info(`selected server resolved: sku=${sku}, serverId=${serverId}`);
    const uuid = this.accountStore.getAccountUuid();
    if (!uuid) {
      log.error(`account uid is null before IAP purchase: sku=${sku}, serverId=${serverId}`);
      throw new Error('Account uid is null');
    }
    log.info(`account uid resolved: sku=${sku}, hasAccountUuid=true, serverId=${serverId}`);
    log.info(
      `obfuscated account id prepared: sku=${sku}, hasObfuscatedAccountId=true, platform=android`,
    );
    // Account id and server id joined by a dot: account 'abc' on server 7 gives 'abc.7'. The same
    // account has another id on each server.
    return `${uuid}.${serverId}`;
  }

  /**
   * A failed call to the client ends in a report, not in a throw, as the payment is already
   * decided. The two arguments are the success flag and the message.
   */
  async #sendResultToClient(state: InAppPurchaseState, flowId?: string): Promise<void> {
    const log = new FlowLog('Billing', flowId);
    const result = describeIapState(state);
    const success = state.kind === 'IapSuccess';
    // An `IapError` with 'timeout' sends 'timeout', `IapCanceled` sends 'canceled', and
    // `IapPending`, which has no entry, sends 'pending'.
    const message =
      state.kind === 'IapError' ? state.error : (clientMessages[state.kind] ?? 'pending');
    log.info(`sending result to client: result=${result}, success=${success}, message=${message}`);
    try {
      await this.client.callMethod('inAppPurchase:onPurchaseResult', [success, message]);
      log.info(`result successfully sent to client: result=${result}`);
    } catch (original) {
      log.error(`failed to send result to client: result=${result}, error=${original}`);
      log.report(
        new PurchaseResultClientSendNonFatalException({ original }),
        'Failed to send result to client',
      );
    }
  }
}
