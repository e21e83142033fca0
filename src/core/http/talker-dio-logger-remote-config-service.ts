/*
 * Builds the settings of the traffic log from remote switches, each with a default for when no
 * remote value is set. By default only the request's `extra` and the bodies of answers stay out.
 */
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { TrafficLogSettings } from './interceptors/traffic-logger.ts';

/** Lets remote configuration say what the records of the HTTP traffic hold. */
export class TalkerDioLoggerRemoteConfigService {
  constructor(private readonly remoteConfig: FirebaseRemoteConfigCustom) {}

  /**
   * The switches are read once per call, so settings already handed out don't follow later remote
   * changes.
   */
  createSettings(): TrafficLogSettings {
    // The part `request_data`, for example, is read from the key `dio_log_print_request_data`.
    const prints = (part: string, defaultValue: boolean) =>
      this.remoteConfig.getBool(`dio_log_print_${part}`, defaultValue);
    return {
      requestData: prints('request_data', true),
      requestHeaders: prints('request_headers', true),
      requestExtra: prints('request_extra', false),
      responseData: prints('response_data', false),
      responseHeaders: prints('response_headers', true),
      responseMessage: prints('response_message', true),
      responseTime: prints('response_time', true),
      errorData: prints('error_data', true),
      errorHeaders: prints('error_headers', true),
      errorMessage: prints('error_message', true),
    };
  }
}
