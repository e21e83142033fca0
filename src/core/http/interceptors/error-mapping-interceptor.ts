import { Loggable } from '#core/log/loggable.ts';
import type { Interceptor } from '../dio.ts';
import type { DioException } from '../dio-exception.ts';
import { HttpException, HttpRequestNonFatalException } from '../http-exception.ts';
import { retryAttemptOf } from './retry-interceptor.ts';

/** Reports every failure of a pass; each pass that a failure leaves reports it again. */
export class ErrorMappingInterceptor extends Loggable implements Interceptor {
  protected override readonly logSource = 'network';

  async onError(failure: DioException): Promise<DioException> {
    this.logHandle(
      new HttpRequestNonFatalException(HttpException.fromDioException(failure)),
      `HTTP Request Failed (retries: ${retryAttemptOf(failure.request)})`,
    );
    return failure;
  }
}
