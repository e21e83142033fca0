/*
 * Turns the traffic into log records, one each for a request, an answer and a failure. Each hook
 * lists the parts it could show together with their switches; `#log` drops what is off, empty or
 * secret and joins the rest into a single message. Answers and failures are handed on as they
 * came. The one thing noted on the request is the time of sending, which the later hooks need for
 * the duration, so `onRequest` has to run before them.
 */
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { type HttpRequest, type HttpResponse, type Interceptor, urlOf } from '../dio.ts';
import type { DioException } from '../dio-exception.ts';
import { isAuthentication } from '../http-exception.ts';
import { requestExtras } from '../request-extras.ts';

/** What the records of the HTTP traffic say. A browser tells nothing of the redirects it follows. */
export interface TrafficLogSettings {
  requestData: boolean;
  requestHeaders: boolean;
  requestExtra: boolean;
  responseData: boolean;
  responseHeaders: boolean;
  responseMessage: boolean;
  responseTime: boolean;
  errorData: boolean;
  errorHeaders: boolean;
  errorMessage: boolean;
}

/**
 * The label does more than head the text: `#log` knows a body by the label `Data: `, so a body
 * under another label would escape the check for secrets.
 */
type Line = [isOn: boolean, label: string, value: unknown];

/**
 * A string stays as it is, since JSON would put it in quotes and escape its line breaks.
 */
const written = (value: unknown) =>
  typeof value === 'string' ? value : JSON.stringify(value, null, 2);

/** Writes each request, response and failure to the log; secrets are masked by the logger. */
export class TrafficLogger implements Interceptor {
  constructor(private readonly settings: TrafficLogSettings) {}

  onRequest(request: HttpRequest): void {
    const { settings } = this;
    // Set anew on each pass, so the time of a repeated request leaves out the earlier passes and
    // the wait between them.
    request.extra[requestExtras.sentAt] = Date.now();
    this.#log('http-request', request, [
      [settings.requestData, 'Data: ', request.data],
      [settings.requestHeaders, 'Headers: ', Object.fromEntries(request.headers)],
      [settings.requestExtra, 'Extra: ', request.extra],
    ]);
  }

  onResponse(response: HttpResponse): HttpResponse {
    const { settings } = this;
    // The status has no switch: with every setting off, the record still tells how the request
    // ended.
    this.#log('http-response', response.request, [
      [true, 'Status: ', response.status],
      [settings.responseTime, 'Time: ', timeOf(response.request)],
      [settings.responseMessage, 'Message: ', response.statusMessage],
      [settings.responseData, 'Data: ', response.data],
      [settings.responseHeaders, 'Headers: ', Object.fromEntries(response.headers)],
    ]);
    return response;
  }

  async onError(failure: DioException): Promise<DioException> {
    const { settings } = this;
    const { request, response } = failure;
    // Without a response the status, the data and the headers are undefined, and `#log` leaves
    // their lines out.
    this.#log('http-error', request, [
      [true, 'Status: ', response?.status],
      [settings.responseTime, 'Time: ', timeOf(request)],
      [settings.errorMessage, 'Message: ', failure.message],
      [settings.errorData, 'Data: ', response?.data],
      [settings.errorHeaders, 'Headers: ', response && Object.fromEntries(response.headers)],
    ]);
    return failure;
  }

  #log(key: string, request: HttpRequest, lines: Line[]): void {
    const url = urlOf(request);
    // An event's parameters identify the player, and the log reaches the crash reporter.
    const isEvent = request.extra[requestExtras.configurableEndpointKey] === 'analytics';
    // A sign-in hides the bodies of all three records, an analytics event only that of the
    // request: what the server answers to an event may be shown.
    const isSecret = isAuthentication(url) || (isEvent && key === 'http-request');
    const text = lines
      .filter(([isOn, label, value]) => {
        // Only a body is held back as secret; headers and `extra` pass. A value of 0 or false is
        // still written, because just undefined, null and the empty string count as nothing.
        const isBody = label === 'Data: ';
        return (
          isOn && value !== undefined && value !== null && value !== '' && !(isBody && isSecret)
        );
      })
      .map(([, label, value]) => `\n${label}${written(value)}`);
    const message = `[${key}] [${request.method}] ${url}${text.join('')}`;
    getIt.get(Talker).log({ key, level: 'debug', message, isWhole: true });
  }
}

const timeOf = ({ extra }: HttpRequest) => `${Date.now() - Number(extra[requestExtras.sentAt])} ms`;
