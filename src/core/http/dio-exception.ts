import type { HttpRequest, HttpResponse } from './dio.ts';

export type DioExceptionKind =
  | 'connectionTimeout'
  | 'sendTimeout'
  | 'receiveTimeout'
  | 'badCertificate'
  | 'badResponse'
  | 'cancel'
  | 'connectionError'
  | 'unknown';

/** A request that failed in transport or was answered with a status that counts as a failure. */
export class DioException extends Error {
  override readonly name = 'DioException';

  constructor(
    readonly kind: DioExceptionKind,
    readonly request: HttpRequest,
    message: string,
    readonly details: { response?: HttpResponse; cause?: unknown } = {},
  ) {
    super(message, { cause: details.cause });
  }

  get response(): HttpResponse | undefined {
    return this.details.response;
  }

  /** Whatever went wrong on a request's way, as a transport failure. */
  static from(thrown: unknown, request: HttpRequest): DioException {
    if (thrown instanceof DioException) return thrown;
    return new DioException('unknown', request, String(thrown), { cause: thrown });
  }

  override toString(): string {
    return `DioException [${this.kind}]: ${this.message}`;
  }
}
