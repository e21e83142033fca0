/**
 * For who waits before a covered screen, in seconds. What takes longer goes on behind it: on a bad
 * line, the repeats of a request need a minute.
 */
export const patience = 5;

/** Fails when the answer takes longer. Whatever was begun goes on. */
export function inTime<T>(answer: Promise<T>, seconds: number, message: string): Promise<T> {
  const { promise, reject } = Promise.withResolvers<never>();
  const timer = setTimeout(() => reject(new DOMException(message, 'TimeoutError')), seconds * 1000);
  return Promise.race([answer, promise]).finally(() => clearTimeout(timer));
}
