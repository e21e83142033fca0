import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** Who leaves the provider's page may have paid all the same. */
export type CheckoutEnd = 'paid' | 'left' | 'failed';

export interface AghanimCheckoutRequest {
  readonly sku: string;
  readonly checkoutUrl: string;
  /** Ends the purchase that waits; only the first answer counts. */
  report(end: CheckoutEnd): void;
}

/** Hands a purchase over to whoever can show the web checkout, and waits for its outcome. */
export class AghanimInteractor extends Loggable {
  protected override readonly logSource = 'aghanim';
  readonly #requests = new Subject<AghanimCheckoutRequest>();
  #pending: AghanimCheckoutRequest | undefined;

  readonly purchaseRequestedStream = this.#requests.asObservable();

  /** There is no time limit, and one checkout at a time. */
  async purchase(sku: string, checkoutUrl: string): Promise<CheckoutEnd> {
    this.logInfo(`[AghanimInteractor] Opening checkout page: sku=${sku}`);
    if (this.#pending) {
      this.logWarning('[AghanimFlowCubit] Checkout request is already active. Ignore new request.');
      return 'failed';
    }
    // The game has ended meanwhile.
    if (!this.#requests.observed) return 'failed';
    const { promise, resolve } = Promise.withResolvers<CheckoutEnd>();
    this.#pending = { sku, checkoutUrl, report: resolve };
    this.#requests.next(this.#pending);
    return promise.finally(() => {
      this.#pending = undefined;
    });
  }

  dispose(): void {
    this.#requests.complete();
    this.#pending?.report('left');
  }
}
