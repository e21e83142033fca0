/*
 * Runs one purchase at a time and publishes its course as state. A call of buyProduct marks the
 * product as pending, asks the storage about room if a move was given, hands the order to the
 * purchase interactor and turns the result into a final status. The pending sku is the lock: it is
 * set with the loading status and gone with the outcome. Listeners show the outcome and then call
 * resetPurchaseStatus to return to idle. Checking a service's input shares the loading status but
 * doesn't take the lock.
 */
import { v4 as uuid } from 'uuid';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { FlowLog, labelled } from '#core/log/flow-log.ts';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import type { ShopBadgesNotifier } from '#game/core/catalogue/shop-badges-notifier.ts';
import type { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import type { ProductPurchaseRoute } from '#game/core/purchase/domain/product-purchase-route.ts';
import {
  ProductDataRequestNonFatalException,
  type PurchaseInteractor,
} from '#game/core/purchase/domain/purchase-interactor.ts';
import {
  type GrantDestination,
  PurchaseErrorKey,
  type PurchaseExtra,
  type PurchaseProvider,
} from '#game/core/purchase/domain/purchase-result.ts';
import type { ItemMove } from '#game/features/storage/domain/item-move.ts';
import type { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import type {
  ShopServiceValidationInteractor,
  ValidationResult,
} from '../domain/shop-service-validation-interactor.ts';

/**
 * The fields that the order, the analytics and the success message need, so a caller doesn't have
 * to hold a full catalogue product.
 */
export type PurchasedProduct = Pick<
  ProductEntityNew,
  'storeItemId' | 'code' | 'title' | 'isFree' | 'price' | 'quantity'
>;

/**
 * An error status may come without errorMessage, when the purchase threw instead of answering with
 * a failure.
 */
export interface ProductPurchaseState {
  readonly status: 'idle' | 'loading' | 'success' | 'open' | 'error' | 'unavailable';
  /** The store item id of the purchase that runs. */
  readonly pendingSku?: string;
  readonly errorMessage?: PurchaseErrorKey;
  readonly userInputValue?: string;
  readonly product?: PurchasedProduct;
  readonly grantDestination?: GrantDestination;
  readonly purchaseProvider?: PurchaseProvider;
}

/**
 * Also true while validateService runs, when no sku is pending; compare pendingSku to tell which
 * product is being bought.
 */
export const isPurchaseInProgress = ({ status }: ProductPurchaseState) => status === 'loading';

interface BuyOptions {
  extra?: PurchaseExtra;
  /** Has the client asked first whether this has room. */
  inventoryItemToValidate?: ItemMove;
  /**
   * How many times the product is bought, 1 if left out; what a single product contains is its own
   * quantity.
   */
  purchaseQuantity?: number;
  userInputValue?: string;
}

/** Every screen of the game buys a product of the shop here, one at a time. */
export class ProductPurchaseCubit extends BaseBloc<ProductPurchaseState> {
  constructor(
    private readonly purchases: PurchaseInteractor,
    private readonly slots: PlayerSlotsInteractor,
    private readonly storage: StorageInteractor,
    private readonly validator: ShopServiceValidationInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly badges: ShopBadgesNotifier,
  ) {
    super({ status: 'idle' });
  }

  /** Never fails: the outcome is the state's, and the HUD tells it to the player. */
  async buyProduct(
    product: PurchasedProduct,
    route: ProductPurchaseRoute,
    options: BuyOptions = {},
  ): Promise<void> {
    const sku = product.storeItemId;
    // A product without a store item id can't be ordered; the call ends with the state untouched.
    if (typeof sku !== 'string') return;
    const { purchaseQuantity: quantity = 1, userInputValue } = options;
    // The same id goes to the log and to the interactor, so that the records of one purchase can
    // be matched.
    const flowId = uuid();
    const log = new FlowLog('ProductPurchaseCubit', flowId);
    const { pendingSku, status: currentStatus } = this.state;
    log.info(`buyProduct requested: ${describe(product, route, options, this.state)}`);
    // Nothing is awaited between this test and the loading state below, so two quick calls can't
    // both get through. The second is dropped, not queued.
    if (pendingSku !== undefined) {
      const facts = labelled({ requestedSku: sku, pendingSku, currentStatus });
      return log.warning(`buyProduct ignored: another purchase is pending, ${facts}`);
    }
    // Puts the product and the input into each state of this purchase, so listeners needn't
    // remember them. An outcome that names no pendingSku thereby releases the lock.
    const end = (outcome: ProductPurchaseState) =>
      this.safeEmit({ product, userInputValue, ...outcome });
    end({ status: 'loading', pendingSku: sku });
    // Taken before the first await, so the order keeps the buyer who started it even if the
    // storage check takes a while.
    const buyer = this.purchases.currentBuyer();
    try {
      const extra = await this.#withInventoryInfo(options, log);
      const result = await this.purchases.executePurchase(sku, route, {
        buyer,
        extra,
        flowId,
        quantity,
      });
      log.info(`purchase interactor result: ${result.kind}`);
      if (result.kind === 'PurchaseSuccess') {
        const { grantDestination, provider: purchaseProvider } = result;
        // Payments on other routes are left out of these events.
        if (route === 'internal') this.#logPayment(product, quantity, log);
        else log.info(`internal payment analytics skipped for fiat purchase: sku=${sku}`);
        end({ status: 'success', grantDestination, purchaseProvider });
        this.badges.refresh('storage');
        log.info(`buyProduct completed successfully: ${labelled({ sku, grantDestination })}`);
      } else if (result.kind === 'PurchaseOpen') {
        end({ status: 'open', purchaseProvider: result.provider });
      } else if (result.kind === 'PurchaseLeft') {
        // Idle is not an outcome for the labels, so a player who left the purchase gets no
        // message.
        end({ status: 'idle' });
      } else if (result.kind === 'PurchaseUnavailable') {
        end({ status: 'unavailable' });
      } else {
        // The raw message is logged beside the key made from it, which helps when an unfamiliar
        // message arrives.
        const errorKey = PurchaseErrorKey.fromString(result.message);
        const facts = labelled({ sku, rawMessage: result.message, errorKey });
        log.warning(`buyProduct completed with purchase error: ${facts}`);
        end({ status: 'error', errorMessage: errorKey });
      }
    } catch (error) {
      // Errors thrown by the storage check or the interactor end here: they are logged, reported
      // and turned into an error status, so the caller's await doesn't reject.
      log.error(`unexpected error during purchase: sku=${sku}, error=${error}`);
      log.report(
        new ProductDataRequestNonFatalException(error),
        `Error during purchase sku=${sku}`,
      );
      end({ status: 'error' });
    } finally {
      // Read afresh, because a listener may already have reset the state; finalStatus can then be
      // idle after a success.
      const { status: finalStatus, pendingSku } = this.state;
      log.info(`buyProduct finished: ${labelled({ sku, finalStatus, pendingSku })}`);
    }
  }

  async validateService(product: ProductEntityNew, input: string): Promise<ValidationResult> {
    this.change({ status: 'loading' });
    try {
      return await this.validator.validate(product, input);
    } finally {
      // If a purchase became pending during the check, its loading status must stay. The reset
      // runs in finally, so a validator that throws doesn't leave the state loading.
      if (!this.state.pendingSku) this.change({ status: 'idle' });
    }
  }

  /**
   * Lets the popup treat a product as affordable when the balance check alone says no.
   */
  mayBeSold({ storeItemId }: PurchasedProduct): boolean {
    return typeof storeItemId === 'string' && this.purchases.mayBeSold(storeItemId);
  }

  /** Nothing when the client doesn't say. */
  async getOwnedSlotsCount(slotType: 'business' | 'auto'): Promise<number | undefined> {
    return (await this.slots.getSlotCounts(slotType))?.count;
  }

  resetPurchaseStatus(): void {
    // The next purchase may have begun before the outcome of the last one was heard.
    if (!this.state.pendingSku) this.safeEmit({ status: 'idle' });
  }

  /**
   * Returns the extra unchanged when no move is given, so hasInventorySlots is then not added at
   * all.
   */
  async #withInventoryInfo({ extra, inventoryItemToValidate: move }: BuyOptions, log: FlowLog) {
    if (!move) {
      log.debug('enrichExtraWithInventoryInfo skipped: no inventory validation requested');
      return extra;
    }
    const answer = await this.storage.validateMove(move);
    // Three answers are kept apart: "proceed" gives true, "error" gives undefined for not known,
    // and any other answer gives false.
    return { ...extra, hasInventorySlots: answer === 'error' ? undefined : answer === 'proceed' };
  }

  #logPayment(product: PurchasedProduct, amount: number, log: FlowLog): void {
    const { storeItemId: sku, title, price } = product;
    const logEvent = (name: 'resourcesGet' | 'internalPaymentSuccess', values: object) => {
      log.debug(`analytics ${name} started: sku=${sku}`);
      this.analytics.logEvent(AnalyticsEventType[name], { item_name: title, ...values });
      log.debug(`analytics ${name} completed: sku=${sku}`);
    };
    if (product.isFree) {
      // A free product with a quantity of 100 is logged with the count 100; without a quantity,
      // the number bought is used.
      logEvent('resourcesGet', {
        resource_received: JSON.stringify({ name: title, count: product.quantity ?? amount }),
        item_id: product.code,
        amount: 0,
      });
    }
    // A product without a price is logged without value and currency.
    logEvent('internalPaymentSuccess', {
      product_id: sku,
      ...(price && { value: price.amount, currency: price.code }),
      amount,
    });
  }
}

/**
 * Builds the facts for the first log line. Of extra it tells just that there is one, so the text
 * the player typed isn't written out.
 */
const describe = (
  product: PurchasedProduct,
  route: ProductPurchaseRoute,
  { purchaseQuantity = 1, extra, inventoryItemToValidate: move }: BuyOptions,
  { pendingSku, status }: ProductPurchaseState,
) =>
  labelled({
    sku: product.storeItemId,
    purchaseRoute: `ProductPurchaseRoute.${route}`,
    purchaseQuantity,
    pendingSku,
    currentStatus: status,
    extra: extra && 'PurchaseExtra',
    inventoryValidation:
      move &&
      `{${labelled({
        gameObjectId: move.clientObjectId,
        quantity: move.quantity,
        category: move.category,
        ignoreSlotLimit: move.ignoreSlotLimit,
      })}}`,
    productTitle: product.title,
    productCode: product.code,
    productQuantity: product.quantity,
    productPriceAmount: product.price?.amount,
    productPriceCode: product.price?.code,
    productIsFree: product.isFree,
  });
