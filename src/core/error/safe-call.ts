/**
 * Runs an operation of a state holder: no error gets out of it. Without `onError` a failure gives
 * nothing; logging and reporting are the caller's.
 */
export async function safeCall<T>(
  action: () => T | Promise<T>,
  onError?: (error: unknown) => T | undefined | Promise<T | undefined>,
): Promise<T | undefined> {
  try {
    return await action();
  } catch (error) {
    return await onError?.(error);
  }
}
