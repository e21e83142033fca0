import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { Dio, type HttpRequest, type HttpResponse, type Interceptor, urlOf } from '../dio.ts';
import { DioException } from '../dio-exception.ts';
import { requestExtras } from '../request-extras.ts';
import type { TrustedHosts } from '../trusted-hosts.ts';

class TokenRefreshNonFatalException extends NonFatalException {}

/** With these the back end refuses a refresh token; anything else may pass. */
const refusals = [400, 401, 403];

/** Adds the access token, and on a 401 refreshes it once for all requests that wait for it. */
export class TokenInterceptor extends Loggable implements Interceptor {
  protected override readonly logSource = 'network';

  /** The refresh in flight; false when it gave no new tokens. */
  #refresh: Promise<boolean> | undefined;

  constructor(
    private readonly tokens: TokenStoreRepository,
    /** Looked up when needed: it is built on the client that this interceptor belongs to. */
    private readonly auth: () => AuthRepository,
    private readonly trustedHosts: TrustedHosts,
  ) {
    super();
  }

  async onRequest(request: HttpRequest): Promise<void> {
    const token = this.trustedHosts.trusts(urlOf(request))
      ? await this.tokens.getAccessToken()
      : undefined;
    // A retry brings the headers of the former pass. Where an answer redirects to another host, the
    // browser itself leaves this header behind.
    if (token) request.headers.set('Authorization', `Bearer ${token}`);
    else request.headers.delete('Authorization');
  }

  async onError(failure: DioException): Promise<DioException | HttpResponse> {
    const { request, response } = failure;
    const url = urlOf(request);
    this.logWarning(
      [
        `      Request error: ${url}, `,
        `      status code: ${response?.status}, `,
        `      message: ${failure.message}, `,
        `      extra: ${JSON.stringify(request.extra)}, `,
        `      error: ${failure},`,
        `      stack trace: ${failure.stack}`,
      ].join('\n'),
    );
    const client = request.extra[requestExtras.client];
    if (
      response?.status !== 401 ||
      !(client instanceof Dio) ||
      request.headers.has('X-Refresh') ||
      request.extra[requestExtras.isResend] ||
      !this.trustedHosts.trusts(url)
    ) {
      return failure;
    }
    if (this.#refresh) {
      if (!(await this.#refresh.catch(() => true))) return failure;
    } else {
      this.#refresh = this.#refreshToken().finally(() => {
        this.#refresh = undefined;
      });
      if (!(await this.#refresh)) return failure;
    }
    if (!(await this.tokens.getAccessToken())) return failure;
    request.extra[requestExtras.isResend] = true;
    return client.fetch(request);
  }

  async #refreshToken(): Promise<boolean> {
    const refreshToken = await this.tokens.getRefreshToken();
    if (!refreshToken) {
      await this.auth().logout();
      return true;
    }
    // Who signed out meanwhile stays signed out, and who signed in again keeps the new session.
    const isCurrent = async () => (await this.tokens.getRefreshToken()) === refreshToken;
    try {
      const { accessToken, refreshToken: next } = await this.auth().refresh(refreshToken);
      if (!(await isCurrent())) return false;
      await this.tokens.saveAccessToken(accessToken);
      await this.tokens.saveRefreshToken(next);
      return true;
    } catch (error) {
      if (!(error instanceof DioException)) throw error;
      this.logHandle(
        new TokenRefreshNonFatalException({ original: error }),
        'Failed to refresh token',
      );
      const isRefused = error.response && refusals.includes(error.response.status);
      if (isRefused && (await isCurrent())) await this.auth().logout();
      return false;
    }
  }
}
