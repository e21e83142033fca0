/*
 * Passes a successful store purchase on to Meta and TikTok. `report` starts both calls and returns
 * without waiting for either. Meta needs the product's data and is skipped with a warning when
 * some is missing, while TikTok is told in both cases.
 */
import type { InAppPurchaseState } from '#core/in-app-purchase/in-app-purchase-state.ts';
import type { FlowLog } from '#core/log/flow-log.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { MetaAppEventsRepository } from '#core/meta-app-events/meta-app-events-repository.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import type { TikTokInteractor } from '#core/tiktok/tiktok-interactor.ts';

class MetaPurchaseLogNonFatalException extends NonFatalException {}

/** Tells the advertising networks of a store purchase. The purchase neither waits nor fails for it. */
export class PurchaseAttribution {
  constructor(
    private readonly meta: MetaAppEventsRepository,
    private readonly tiktok: TikTokInteractor,
  ) {}

  report(result: InAppPurchaseState, log: FlowLog): void {
    if (result.kind !== 'IapSuccess') return;
    const { sku = '', product, transactionId, transactionDate = '' } = result;
    const { rawPrice: price, currencyCode: currency } = product ?? {};
    // Meta gets a price, title and description, which exist only with a product; the currency must
    // be known too.
    if (sku && product && currency) {
      const { title, description, rawPrice } = product;
      const purchaseTime = parseInteger(transactionDate);
      // Both outcomes are handled in one `then`, so a rejection becomes a report and never an
      // unhandled one.
      this.meta
        .logPurchase({
          productId: sku,
          price: rawPrice,
          currency,
          title,
          description,
          transactionId,
          purchaseTime,
        })
        .then(
          () => log.info(`Meta purchase logged: sku=${sku}`),
          (original: unknown) =>
            log.report(
              new MetaPurchaseLogNonFatalException({ event: 'purchase', sku, original }),
              `Failed to log Meta purchase for sku=${sku}`,
            ),
        );
    } else {
      log.warning(
        `Meta events skipped: product data missing, sku=${sku}, product=${product ? 'IapProductInfo' : null}`,
      );
    }
    // Outside the condition on purpose of the flow: price and currency may be undefined here.
    void this.tiktok.trackPurchase({ sku, price, currency, transactionId });
  }
}
