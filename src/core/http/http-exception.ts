/*
 * Turns a transport failure into an error fit for a report, with a name and message chosen from
 * its kind or status. The address is stripped of its variable and private parts, and the data of
 * authentication answers is left out. `HttpRequestNonFatalException` then wraps the result for
 * logging.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';
import { urlOf } from './dio.ts';
import type { DioException, DioExceptionKind } from './dio-exception.ts';

const timeouts: Partial<Record<DioExceptionKind, string>> = {
  connectionTimeout: 'Connection timeout',
  receiveTimeout: 'Receive timeout',
  sendTimeout: 'Send timeout',
};

const statusKinds: Record<number, readonly [name: string, message: string]> = {
  400: ['HttpBadRequestException', 'Bad request'],
  401: ['HttpUnauthorizedException', 'Unauthorized'],
  403: ['HttpForbiddenException', 'Forbidden'],
  404: ['HttpNotFoundException', 'Not found'],
  409: ['HttpConflictException', 'Conflict'],
  422: ['HttpUnprocessableEntityException', 'Unprocessable entity'],
  429: ['HttpTooManyRequestsException', 'Too many requests'],
};

/**
 * The failure's kind is looked at before the response, and listed statuses before the ranges: 422
 * gets its own name, 418 falls to the client range, 503 to the server range, and 302 ends as
 * unknown.
 */
function kindOf({ kind, response }: DioException): readonly [name: string, message: string] {
  const timeout = timeouts[kind];
  if (timeout) return ['HttpTimeoutException', timeout];
  if (kind === 'connectionError') return ['HttpNetworkException', 'Network connection error'];
  if (!response) return ['HttpNetworkException', 'No response from server'];
  const { status } = response;
  const known = statusKinds[status];
  if (known) return known;
  if (status >= 400 && status <= 499) return ['HttpOtherClientException', 'Client error'];
  if (status >= 500 && status <= 599) return ['HttpServerException', 'Server error'];
  return ['HttpUnknownException', 'Unknown HTTP error'];
}

/** The answers of sign-in and refresh are tokens as a whole. */
export const isAuthentication = (url: string) => url.includes('/api/v1/authenticate');

/** The address without query, fragment and user, and without a usual port. */
function sanitizedUrl(address: string): string {
  const url = URL.parse(address);
  if (!url) return address;
  // `URL` already gives an empty port for the scheme's own default. Listing both numbers also
  // drops 80 under https and 443 under http, while 8080 stays.
  const port = ['', '80', '443'].includes(url.port) ? '' : `:${url.port}`;
  return `${url.protocol}//${url.hostname}${port}${url.pathname}`;
}

/** What a report says of a failed request. */
export class HttpException extends Error {
  readonly statusCode: number | undefined;
  readonly method: string;
  readonly url: string;
  readonly responseData: unknown;

  private constructor(
    kind: readonly [name: string, message: string],
    readonly original: DioException,
  ) {
    super(kind[1], { cause: original });
    // All kinds share this one class, so they are told apart by `name`, not by `instanceof`.
    this.name = kind[0];
    const { request, response } = original;
    const url = urlOf(request);
    this.statusCode = response?.status;
    this.method = request.method;
    this.url = sanitizedUrl(url);
    // Tested on the full address, before it is shortened. Tokens would otherwise end up in the
    // report through `toString`.
    this.responseData = isAuthentication(url) ? undefined : response?.data;
  }

  static fromDioException(failure: DioException): HttpException {
    return new HttpException(kindOf(failure), failure);
  }

  override toString(): string {
    // A text is printed as it came and other data as JSON; undefined leaves the brackets empty.
    const data = this.responseData;
    return [
      `HTTP ${this.statusCode ?? 'Error'}: ${this.message} [${this.method} ${this.url}]`,
      `[Response data: ${typeof data === 'string' ? data : (JSON.stringify(data) ?? '')}]`,
      `[Original exception: ${this.original}]`,
    ].join('\n');
  }
}

export class HttpRequestNonFatalException extends NonFatalException {
  constructor(readonly original: HttpException) {
    super({ original });
  }
}
