/*
 * Turns the parameters of a client event into an object fit for logging. Text is parsed as JSON
 * first, then a value that is no object is reported and rejected, and finally reserved keys are
 * dropped with a warning for each. A rejection yields undefined instead of throwing, so the caller
 * can still log the event itself.
 */
import { isJsonObject, type JsonObject, jsonKindOf } from '#core/json/json-object.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';

/** The application tells these itself. */
const reservedKeys = new Set([
  'type',
  'timestamp',
  'device_id',
  'pure_device_id',
  'install_id',
  'appsflyer_id',
  'account_uid',
  'auth_type',
  'server_id',
  'char_id',
  'country_code',
  'utm',
  'flavor',
  'version_code',
  'version_name',
  'platform_name',
  'environment',
  'fingerprint',
  'session_id',
]);

export class AnalyticsClientParamsNonFatalException extends NonFatalException {
  constructor(eventName: string, reason: string) {
    super({ eventName, reason });
  }
}

/** Reads the parameters of the client's own events; bad ones are reported and left out. */
export class ClientEventParamsParser extends Loggable {
  protected override readonly logSource = 'analytics';

  /** @param params are an object, or the JSON text of one. */
  parse(eventName: string, params: unknown): JsonObject | undefined {
    // Leaving the parameters out is allowed and is not reported.
    if (params === undefined) return undefined;
    let decoded: unknown = params;
    try {
      if (typeof params === 'string') decoded = JSON.parse(params);
    } catch (error) {
      return this.#reject(eventName, `invalid JSON: ${error}`);
    }
    // Valid JSON can still have the wrong shape: '[1]' parses but is rejected here as an array.
    if (!isJsonObject(decoded)) {
      return this.#reject(eventName, `expected JSON object, got ${jsonKindOf(decoded)}`);
    }
    // Builds a new object and leaves the input unchanged. Only top-level keys are checked.
    return Object.fromEntries(
      Object.entries(decoded).filter(([key]) => {
        const isReserved = reservedKeys.has(key);
        if (isReserved) this.logWarning(`[${eventName}] reserved param dropped: ${key}`);
        return !isReserved;
      }),
    );
  }

  #reject(eventName: string, reason: string): undefined {
    this.logHandle(
      new AnalyticsClientParamsNonFatalException(eventName, reason),
      'Client analytics params ignored',
    );
  }
}
