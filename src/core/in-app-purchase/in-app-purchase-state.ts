import type { ProductDetails } from '#platform/store/store-billing.ts';

export type IapProductInfo = Pick<
  ProductDetails,
  'rawPrice' | 'currencyCode' | 'title' | 'description'
>;

/** How a purchase in the device's store stands. */
export type InAppPurchaseState = { readonly sku?: string; readonly product?: IapProductInfo } & (
  | {
      readonly kind:
        | 'IapIdle'
        | 'IapStarting'
        | 'IapWaitingForStore'
        | 'IapPending'
        | 'IapCanceled'
        | 'IapAlreadyOwned'
        | 'IapAlreadyInProgress';
    }
  | {
      readonly kind: 'IapError';
      readonly error: string;
      /** The store has said nothing, so the payment may still come. */
      readonly isOpen?: boolean;
    }
  | {
      readonly kind: 'IapSuccess';
      readonly source: string;
      readonly serverVerificationData: string;
      readonly transactionId?: string;
      readonly transactionDate?: string;
    }
);

/** For the log, which must never hold a receipt. */
export function describeIapState(state: InAppPurchaseState): string {
  if (state.kind !== 'IapSuccess') return state.kind;
  return (
    `IapSuccess(sku: ${state.sku}, source: ${state.source}, ` +
    `product: ${state.product ? 'IapProductInfo' : null}, ` +
    `transactionId: ${state.transactionId ?? null}, ` +
    `transactionDate: ${state.transactionDate ?? null}, ` +
    `serverVerificationDataLength: ${state.serverVerificationData.length})`
  );
}
