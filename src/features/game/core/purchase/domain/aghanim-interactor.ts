import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

export interface AghanimCheckoutRequest {
  readonly sku: string;
  readonly checkoutUrl: string;
  /** Ends the purchase that waits; only the first answer counts. */
  report(isPaid: boolean): void;
}

/** Hands a purchase over to whoever can show the web checkout, and waits for its outcome. */
export class AghanimInteractor extends Loggable {
  protected override readonly logSource = 'aghanim';
  readonly #requests = new Subject<AghanimCheckoutRequest>();
  #pending: AghanimCheckoutRequest | undefined;

  readonly purchaseRequestedStream = this.#requests.asObservable();

  /** Whether it was paid. There is no time limit, and one checkout at a time. */
  async purchase(sku: string, checkoutUrl: string): Promise<boolean> {
    this.logInfo(`[AghanimInteractor] Opening checkout page: sku=${sku}`);
    if (this.#pending) {
      this.logWarning('[AghanimFlowCubit] Checkout request is already active. Ignore new request.');
      return false;
    }
    // The game has ended meanwhile.
    if (!this.#requests.observed) return false;
    const { promise, resolve } = Promise.withResolvers<boolean>();
    this.#pending = { sku, checkoutUrl, report: resolve };
    this.#requests.next(this.#pending);
    return promise.finally(() => {
      this.#pending = undefined;
    });
  }

  dispose(): void {
    this.#requests.complete();
    this.#pending?.report(false);
  }
}
