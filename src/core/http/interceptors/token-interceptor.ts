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

const sessionIsOver = 'The session of this request has ended';

/** The session of its first pass; 0 when nobody was signed in. */
const sessionOf = ({ extra }: HttpRequest) => Number(extra[requestExtras.session] ?? 0);

/**
 * Adds the access token, and on a 401 refreshes it once for all requests that wait for it. A request
 * belongs to the session of its first pass and ends with it: no later account pays for it.
 */
export class TokenInterceptor extends Loggable implements Interceptor {
  protected override readonly logSource = 'network';

  /** The refresh in flight; false when it gave no new tokens. */
  #refresh: { session: number; outcome: Promise<boolean> } | undefined;

  constructor(
    private readonly tokens: TokenStoreRepository,
    /** Looked up when needed: it is built on the client that this interceptor belongs to. */
    private readonly auth: () => AuthRepository,
    private readonly trustedHosts: TrustedHosts,
  ) {
    super();
  }

  async onRequest(request: HttpRequest): Promise<void> {
    const { extra, headers } = request;
    extra[requestExtras.session] ??= this.auth().session;
    const token =
      sessionOf(request) && this.trustedHosts.trusts(urlOf(request))
        ? await this.tokens.getAccessToken()
        : undefined;
    // After the reading: the token could be another player's.
    if (this.#isOver(request)) throw new DioException('cancel', request, sessionIsOver);
    // A retry brings the headers of the former pass. Where an answer redirects to another host, the
    // browser itself leaves this header behind.
    if (token) headers.set('Authorization', `Bearer ${token}`);
    else headers.delete('Authorization');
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
    const session = sessionOf(request);
    if (
      response?.status === 401 &&
      session &&
      client instanceof Dio &&
      !this.#isOver(request) &&
      !request.headers.has('X-Refresh') &&
      !request.extra[requestExtras.isResend] &&
      this.trustedHosts.trusts(url) &&
      ((await this.#isOutdated(request)) || (await this.#refreshOnce(session)))
    ) {
      request.extra[requestExtras.isResend] = true;
      return client.fetch(request);
    }
    return this.#isOver(request)
      ? new DioException('cancel', request, sessionIsOver, { cause: failure })
      : failure;
  }

  #isOver(request: HttpRequest): boolean {
    const session = sessionOf(request);
    return session !== 0 && session !== this.auth().session;
  }

  /** Whether another request's refresh has brought a newer token since. */
  async #isOutdated({ headers }: HttpRequest): Promise<boolean> {
    const token = await this.tokens.getAccessToken();
    return token !== undefined && headers.get('Authorization') !== `Bearer ${token}`;
  }

  #refreshOnce(session: number): Promise<boolean> {
    // Whoever only waits sends its request again also after an answer that nobody could read.
    if (this.#refresh?.session === session) return this.#refresh.outcome.catch(() => true);
    const refresh = { session, outcome: this.#refreshToken(session) };
    this.#refresh = refresh;
    return refresh.outcome.finally(() => {
      if (this.#refresh === refresh) this.#refresh = undefined;
    });
  }

  async #refreshToken(session: number): Promise<boolean> {
    const refreshToken = await this.tokens.getRefreshToken();
    if (!refreshToken) {
      await this.auth().logout(session);
      return false;
    }
    try {
      return await this.auth().refresh(refreshToken, session);
    } catch (error) {
      if (!(error instanceof DioException)) throw error;
      this.logHandle(
        new TokenRefreshNonFatalException({ original: error }),
        'Failed to refresh token',
      );
      const isRefused = error.response && refusals.includes(error.response.status);
      if (isRefused) await this.auth().logout(session);
      return false;
    }
  }
}
