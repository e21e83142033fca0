import { Dio } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';

class PingNonFatalException extends NonFatalException {}

/** Measures how long an address takes to answer. */
export class PingService extends Loggable {
  protected override readonly logSource = 'ping';
  /** A bare one: interceptors would be measured too. */
  readonly #dio = new Dio({ headers: {}, connectTimeout: 5000, receiveTimeout: 5000 });

  /** In whole milliseconds; nothing when it failed. A refusal is an answer like any other. */
  async getHttpLatency(address: string): Promise<number | undefined> {
    // A browser keeps the times of its first 250 requests only.
    performance.clearResourceTimings();
    const start = performance.now();
    const elapsed = () => {
      // The browser's own time: the page may be busy drawing when the answer comes.
      const timing = performance
        .getEntriesByName(address)
        .findLast(({ startTime }) => startTime >= start);
      return Math.trunc(timing?.duration ?? performance.now() - start);
    };
    try {
      const { status } = await this.#dio
        .request({ path: address, responseType: 'bytes' })
        .catch((error: unknown) => {
          const response = error instanceof DioException && error.response;
          if (response && response.status < 500) return response;
          throw error;
        });
      const latency = elapsed();
      this.logDebug(`[PingService] Ping ${address}: ${latency}ms (status: ${status})`);
      return latency;
    } catch (original) {
      this.logHandle(
        new PingNonFatalException({ host: address, original }),
        `[PingService] Error measuring latency for ${address} (${elapsed()}ms)`,
      );
      return undefined;
    }
  }
}
