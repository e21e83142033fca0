/*
 * Checks that the budget of time counts both what has passed and the wait still to come.
 */
import { expect, test, vi } from 'vitest';
import type { HttpRequest } from '../dio.ts';
import { DioException } from '../dio-exception.ts';
import { DioRetryConfig } from '../dio-retry-config.ts';
import { DioRetryEvaluator } from './retry-interceptor.ts';

// 58,000 ms gone and a delay of 2000 ms fill the budget exactly, one more exceeds it, and a budget
// of 0 sets no limit.
test.each([
  [60_000, 58_000, true],
  [60_000, 58_001, false],
  [0, 90_000, true],
])('of a budget of %i ms, %i ms are gone: another attempt after 2 s is %s', (budget, gone, is) => {
  vi.useFakeTimers();
  const evaluator = new DioRetryEvaluator(new DioRetryConfig(3, [1000, 2000], budget));
  const request = { extra: {} } as HttpRequest;
  const failure = new DioException('connectionError', request, '');
  // This first call notes the start that the next one measures from.
  expect(evaluator.shouldRetry(failure, 1)).toBe(true);
  vi.advanceTimersByTime(gone);
  // The last delay stands for all further attempts.
  expect(evaluator.shouldRetry(failure, 3)).toBe(is);
});
