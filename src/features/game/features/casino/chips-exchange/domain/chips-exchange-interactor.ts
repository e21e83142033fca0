import { BehaviorSubject, distinctUntilChanged, map, type Observable } from 'rxjs';
import type { Outcome } from '#core/http/outcome.ts';
import { StreamRequestManager } from '#core/request-manager/stream-request-manager.ts';
import { CasinoService } from '../../core/domain/casino-service.ts';

/** In the order of the client's codes. */
const kinds = ['buy', 'sell'] as const;

export type ChipsExchangeKind = (typeof kinds)[number];

export type ChipsExchangeOutcome = Outcome<unknown>['kind'];

export interface ChipsExchangeInfo {
  readonly realsPerChip: number;
  readonly minChips: number;
  /** 0 where there is no limit. */
  readonly maxChips: number;
}

/** The cashier's desk. The client owns the rate, the limits and the balances. */
export class ChipsExchangeInteractor extends CasinoService {
  protected override readonly logSource = 'casinoChips';
  readonly #info = new BehaviorSubject<ChipsExchangeInfo | undefined>(undefined);
  readonly #orders = new StreamRequestManager<ChipsExchangeKind, ChipsExchangeOutcome>();

  /** The kinds that an order waits for. */
  readonly #waiting = new BehaviorSubject<readonly ChipsExchangeKind[]>([]);

  readonly infoStream = this.#info.asObservable();

  /** Whether an order waits for the client, also one of a screen that was closed since. */
  isWaitingStream(kind: ChipsExchangeKind): Observable<boolean> {
    return this.#waiting.pipe(
      map((kinds) => kinds.includes(kind)),
      distinctUntilChanged(),
    );
  }

  requestInfo(kind: ChipsExchangeKind): void {
    void this.call('requestChipsExchangeInfo', [kinds.indexOf(kind)]);
  }

  notifyClosed(kind: ChipsExchangeKind): void {
    void this.call('closeChipsExchange', [kinds.indexOf(kind)]);
  }

  /** Without an answer the client may have made the exchange all the same. */
  async order(kind: ChipsExchangeKind, chips: number): Promise<ChipsExchangeOutcome> {
    const send = async () => {
      await this.call(kind === 'buy' ? 'buyChips' : 'sellChips', [chips]);
    };
    this.#waiting.next([...this.#waiting.value, kind]);
    try {
      return await this.#orders.request(kind, send, {
        tag: `ChipsExchangeInteractor.${kind}`,
        fallback: 'unknown',
        timeLimit: 10_000,
      });
    } finally {
      this.#waiting.next(this.#waiting.value.filter((it) => it !== kind));
    }
  }

  onExchangeInfo(rate: number, minChips: number, maxChips: number): void {
    this.logDebug(
      `ChipsExchangeInteractor.onExchangeInfo rate=${rate} min=${minChips} max=${maxChips}`,
    );
    this.#info.next({ realsPerChip: rate, minChips, maxChips });
  }

  /** A result of no known kind is the client's refusal. */
  onExchangeResult(kindCode: number, chips: number, reals: number): void {
    const kind = kinds[kindCode];
    this.logDebug(
      `ChipsExchangeInteractor.onExchangeResult kind=${kind ?? 'none'} chips=${chips} reals=${reals}`,
    );
    if (kind) this.#orders.completeRequest(kind, 'done');
    else for (const pending of kinds) this.#orders.completeRequest(pending, 'refused');
  }

  dispose(): void {
    this.#orders.dispose();
    this.#info.complete();
    this.#waiting.complete();
  }
}
