/*
 * Sends the authorization request to the back end, checks the shape of its answer and opens
 * addresses in the browser. Failures leave here as a small set of exceptions, and the callers
 * choose their feedback or log text by class. An answer that passes the check may still lack its
 * address, even with the status 'authorized', so callers have to test for it.
 */
import * as v from 'valibot';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Dio } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { requestExtras } from '#core/http/request-extras.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { UrlLauncher } from '#platform/device/url-launcher.ts';

/**
 * The shared base lets a caller catch all four request failures with one check, as the hub launch
 * does. A request that got no status carries null.
 */
export abstract class AghanimAuthorizationRequestNonFatalException extends NonFatalException {
  constructor(statusCode?: number) {
    super({ statusCode: statusCode ?? null });
  }
}
const RequestException = AghanimAuthorizationRequestNonFatalException;
/**
 * The one failure after which the interactor keeps the link for another try.
 */
export class AghanimAuthorizationTransientNonFatalException extends RequestException {}
export class AghanimAuthorizationForbiddenNonFatalException extends RequestException {}
export class AghanimAuthorizationServerRequiredNonFatalException extends RequestException {}
export class AghanimAuthorizationLinkExpiredNonFatalException extends RequestException {}

/** Says no more than its name: its cause may quote a one-time address. */
abstract class NameOnlyException extends NonFatalException {
  constructor() {
    super('');
  }
  override toString = () => this.name;
}
export class AghanimAuthorizationInvalidResponseNonFatalException extends NameOnlyException {}
export class AghanimAuthorizationBrowserNonFatalException extends NameOnlyException {}
export class AghanimLinkDeliveryNonFatalException extends NameOnlyException {}

/**
 * Sorts by what can be done next: 422 means that the link is spent, while 500, or no status
 * because no response came, counts as passing.
 */
function exceptionOf(status: number | undefined) {
  if (status === 401) return new AghanimAuthorizationServerRequiredNonFatalException(status);
  if (status === 403) return new AghanimAuthorizationForbiddenNonFatalException(status);
  return status && [400, 404, 409, 410, 422].includes(status)
    ? new AghanimAuthorizationLinkExpiredNonFatalException(status)
    : new AghanimAuthorizationTransientNonFatalException(status);
}

/**
 * Both a missing field and a null are accepted.
 */
const text = v.nullish(v.string());
const response = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({
    status: v.picklist(['authorized', 'rejected']),
    authorizationUrl: text,
    reason: text,
    errorUrl: text,
  }),
);

/** Has the back end vouch for the signed-in player at the payment provider's web hub. */
export class AghanimAuthorizationRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly launcher: UrlLauncher,
    private readonly auth: AuthRepository,
    private readonly accountStore: AccountStoreRepository,
  ) {}

  get currentAccount(): string | undefined {
    // Signed out gives false and an unknown account may give an empty value; both become
    // undefined, so callers need a single test.
    return (this.auth.isAuthenticated && this.accountStore.getAccountUuid()) || undefined;
  }

  async authorize(data: { nonce: string } | { redirectPath: string }, signal?: AbortSignal) {
    const answer = await this.dio
      .request({
        method: 'POST',
        baseUrl: this.baseUrl,
        path: 'api/v1/billing/aghanim/authorize',
        data,
        signal,
        responseType: 'text',
        // A nonce is good for one request.
        extra: { [requestExtras.disableRetry]: true },
      })
      .catch((error: unknown) => {
        // The response is absent when the request failed before an answer came. Errors of other
        // kinds go on unchanged.
        throw error instanceof DioException ? exceptionOf(error.response?.status) : error;
      });
    // Text that is not JSON fails here like a wrong shape does, without throwing from the parser.
    const { success, output } = v.safeParse(response, answer.data);
    if (!success) throw new AghanimAuthorizationInvalidResponseNonFatalException();
    return output;
  }

  openInBrowser(url: URL): Promise<boolean> {
    // Only a rejected launch is turned into the exception; a plain false is left to the caller.
    return this.launcher.launch(url).catch(() => {
      throw new AghanimAuthorizationBrowserNonFatalException();
    });
  }
}
