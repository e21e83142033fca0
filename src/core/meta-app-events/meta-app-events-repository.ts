/*
 * Sends a store purchase to the host over a method channel, with a log entry before the call and
 * another once the host has answered. If the call fails, the second entry is not written.
 */
import { Loggable } from '#core/log/loggable.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';

export interface MetaPurchaseDetails {
  readonly productId: string;
  readonly price: number;
  readonly currency: string;
  readonly title: string;
  readonly description: string;
  /**
   * Appears in the log entries only; it is not among the parameters sent.
   */
  readonly transactionId?: string;
  /** In milliseconds since 1970. */
  readonly purchaseTime?: number;
}

/** Store purchases for the advertising network; its other events belong to another platform. */
export class MetaAppEventsRepository extends Loggable {
  protected override readonly logSource = 'metaAppEvents';
  readonly #channel = new MethodChannel('meta_app_events');

  /** A failure reaches the caller. */
  async logPurchase(details: MetaPurchaseDetails): Promise<void> {
    // The time is left out only when undefined, so a 0 is still sent, as '0'. The product id goes
    // out under two parameter names.
    const { productId, purchaseTime } = details;
    this.logDebug(`[MetaAppEventsRepository] logPurchase: ${JSON.stringify(details)}`);
    await this.#channel.invoke('logPurchase', {
      amount: details.price,
      currency: details.currency,
      parameters: {
        fb_iap_product_id: productId,
        fb_content_id: productId,
        fb_iap_product_type: 'inapp',
        fb_iap_product_title: details.title,
        fb_iap_product_description: details.description,
        ...(purchaseTime !== undefined && { fb_iap_purchase_time: String(purchaseTime) }),
      },
    });
    this.logInfo(
      `[MetaAppEventsRepository] purchase sent: productId=${productId}, transactionId=${details.transactionId}`,
    );
  }
}
