import { ApiError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import { DioException } from './dio-exception.ts';
import { requestExtras } from './request-extras.ts';

/** With these nobody has decided anything yet, or it was decided before. */
const undecided = [401, 403, 408, 409, 425, 429];

/** Of those, what is a clear no where no earlier attempt can still be under way. */
const decidedAtFirst = [403, 409];

/**
 * How a request that spends or grants has ended. Unknown is all that is no clear answer: it may have
 * been carried out, so it is never repeated blindly and never told as a failure.
 */
export type Outcome<T> =
  | { readonly kind: 'done'; readonly answer: T }
  | { readonly kind: 'refused' | 'unknown'; readonly error: unknown };

/**
 * The back end has said no in its own words; nothing was spent. `isFirst` says that no earlier request
 * can still be under way. Who passes such a no on passes the `ApiError` that it is.
 */
export function isRefusal(error: unknown, isFirst = false): boolean {
  if (error instanceof ApiError) return true;
  if (!(error instanceof DioException) || !error.response) return false;
  const { status } = error.response;
  const isSole = isFirst && !error.request.extra[requestExtras.mayBeDone];
  return (
    status >= 400 &&
    status < 500 &&
    (!undecided.includes(status) || (isSole && decidedAtFirst.includes(status))) &&
    toAppError(error) instanceof ApiError
  );
}

/**
 * The back end has done it already, is doing it or can't. Browsers send a request again by themselves,
 * and this may be what the copy was told: it counts only when it comes again.
 */
export const isConflict = (error: unknown): boolean =>
  error instanceof DioException && error.response?.status === 409 && isRefusal(error, true);

export async function outcomeOf<T>(request: Promise<T>): Promise<Outcome<T>> {
  try {
    return { kind: 'done', answer: await request };
  } catch (error) {
    return { kind: isRefusal(error) ? 'refused' : 'unknown', error };
  }
}
