import { BehaviorSubject, map, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { GameReward } from '#game/core/rewards/game-reward.ts';

export interface ClaimOutcome<Result, Request = unknown> {
  readonly result: Result;
  readonly rewards: readonly GameReward[];
  /** What was pending when the result came. */
  readonly request?: Request;
}

/** Of a value of the client for a log line: a whole list may hold other players' names. */
export const excerpt = (raw: unknown) => JSON.stringify(raw).slice(0, 200);

/** How long a screen that is opened anew waits for a purchase that was sent before. */
const purchaseTimeLimit = 10_000;

/**
 * An activity in which the client grants rewards, one request at a time. There is no time-out: a
 * request ends with its result, with a failed send, or when its screen is opened anew. A purchase
 * may still be carried out then, so it ends a little later.
 */
export abstract class ClaimInteractor<Result extends string, Request = undefined> extends Loggable {
  readonly #pending = new BehaviorSubject<{ request: Request } | undefined>(undefined);
  readonly #outcomes = new Subject<ClaimOutcome<Result, Request>>();

  readonly outcomeStream = this.#outcomes.asObservable();
  readonly isPendingStream = this.#pending.pipe(map(Boolean));

  constructor(
    private readonly name: string,
    /** By their codes on the wire. */
    private readonly results: readonly Result[],
    private readonly kind: 'claim' | 'purchase' = 'claim',
  ) {
    super();
  }

  protected get isPending(): boolean {
    return this.#pending.value !== undefined;
  }

  onTabOpened(): void {
    const former = this.#pending.value;
    if (this.kind === 'claim') this.#forget(former);
    else setTimeout(() => this.#forget(former), purchaseTimeLimit);
  }

  onResult(code: number, rawRewards: readonly unknown[]): void {
    const request = this.#pending.value?.request;
    this.#pending.next(undefined);
    const isPurchase = this.kind === 'purchase';
    const method = isPurchase ? 'sendPurchaseResult' : 'sendClaimResult';
    const result = this.results[code];
    if (!result) {
      this.warn(`${method}: unknown result=${code}, ignored`);
      return;
    }
    const rewards = GameReward.listFromRaw(rawRewards);
    if (rewards.length < rawRewards.length) {
      this.warn(`${method}: malformed or unknown rewards skipped: ${excerpt(rawRewards)}`);
    }
    const asked = isPurchase ? `, request=${JSON.stringify(request ?? null)}` : '';
    this.info(`${this.kind} result: ${result}, rewards=${rewards.length}${asked}`);
    this.#outcomes.next({ result, rewards, request });
  }

  dispose(): void {
    this.#pending.complete();
    this.#outcomes.complete();
  }

  /** True when the request was sent. Without `send` there is nothing to ask for. */
  protected async request(
    operation: string,
    request: Request,
    send: (() => Promise<boolean>) | undefined,
  ): Promise<boolean> {
    if (this.isPending || !send) {
      const reason = this.isPending ? `previous ${this.kind} is pending` : 'nothing to claim';
      this.debug(`${operation}: ${reason}`);
      return false;
    }
    const pending = { request };
    this.#pending.next(pending);
    const isSent = await send();
    if (!isSent) this.#forget(pending);
    return isSent;
  }

  protected debug(message: string): void {
    this.logDebug(`[${this.name}] ${message}`);
  }

  protected info(message: string): void {
    this.logInfo(`[${this.name}] ${message}`);
  }

  protected warn(message: string): void {
    this.logWarning(`[${this.name}] ${message}`);
  }

  #forget(pending: { request: Request } | undefined): void {
    if (this.#pending.value === pending) this.#pending.next(undefined);
  }
}
