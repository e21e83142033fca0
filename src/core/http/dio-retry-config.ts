/** How often, after which waits and for how long altogether a failed request is sent again. */
export class DioRetryConfig {
  constructor(
    readonly retries: number,
    readonly delaysMs: readonly number[],
    readonly totalBudgetMs: number,
  ) {}

  /** The wait before an attempt counted from 1; the last one stands for all further ones. */
  delayForAttempt(attempt: number): number {
    return this.delaysMs[attempt - 1] ?? this.delaysMs.at(-1) ?? 0;
  }
}
