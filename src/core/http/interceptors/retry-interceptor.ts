/*
 * Sends a failed request again after a delay, as long as the number of attempts, the kind of
 * failure and the budget of time allow it. The interceptor counts attempts and waits, the
 * evaluator judges the failure and the clock. Both keep their notes in the request's `extra`, and
 * the same request object is fetched again, so a later failure finds them there.
 */
import type { Dio, HttpRequest, HttpResponse, Interceptor } from '../dio.ts';
import type { DioException } from '../dio-exception.ts';
import type { DioRetryConfig } from '../dio-retry-config.ts';
import { isRefusal } from '../outcome.ts';
import { requestExtras } from '../request-extras.ts';

const finalStatuses = [400, 401, 404, 409];

/** Decides whether a failed request is worth another attempt, within its budget of time. */
export class DioRetryEvaluator {
  constructor(private readonly config: DioRetryConfig) {}

  shouldRetry({ kind, request, response }: DioException, attempt: number): boolean {
    if (kind === 'cancel') return false;
    // A failure without a response, or with a status such as 503, goes on to the budget.
    if (response && (response.status <= 399 || finalStatuses.includes(response.status))) {
      return false;
    }
    if (this.config.totalBudgetMs <= 0) return true;
    const now = Date.now();
    // The first failure judged starts the clock, so the time of the first pass itself is not
    // counted.
    const noted = request.extra[requestExtras.retryStartAtMs];
    const start = typeof noted === 'number' ? noted : now;
    request.extra[requestExtras.retryStartAtMs] = start;
    return now - start + this.config.delayForAttempt(attempt) <= this.config.totalBudgetMs;
  }
}

/** How often a request was sent again so far. */
export function retryAttemptOf({ extra }: { extra: Record<string, unknown> }): number {
  const attempt = extra[requestExtras.retryAttempt];
  return typeof attempt === 'number' ? attempt : 0;
}

/** Whether this is not the request's first pass. */
export const isRepeated = (request: HttpRequest) =>
  retryAttemptOf(request) > 0 || !!request.extra[requestExtras.isResend];

/** Sends a failed request again; each attempt passes the whole chain. */
export class RetryInterceptor implements Interceptor {
  readonly #evaluator: DioRetryEvaluator;

  constructor(
    private readonly dio: Dio,
    private readonly config: DioRetryConfig,
  ) {
    this.#evaluator = new DioRetryEvaluator(config);
  }

  async onError(failure: DioException): Promise<DioException | HttpResponse> {
    const { request } = failure;
    if (request.extra[requestExtras.disableRetry]) return failure;
    const attempt = retryAttemptOf(request) + 1;
    if (attempt > this.config.retries || !this.#evaluator.shouldRetry(failure, attempt)) {
      return failure;
    }
    // Noted before the fetch: a further failure reads it from here, and without it the count would
    // never reach the limit.
    request.extra[requestExtras.retryAttempt] = attempt;
    // Once set it stays set. `isRefusal` reads this note too, so a 403 or 409 is a clear no only
    // while no earlier attempt was unclear.
    request.extra[requestExtras.mayBeDone] ||= !isRefusal(failure, true);
    const delay = this.config.delayForAttempt(attempt);
    if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
    // Asked after the wait, because the request may be aborted during it; an abort does not
    // shorten the timer.
    return request.signal?.aborted ? failure : this.dio.fetch(request);
  }
}
