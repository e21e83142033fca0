import { DioException } from './dio-exception.ts';

export type ResponseType = 'json' | 'text' | 'bytes' | 'stream';

/** A request on its way. A retry is another pass of the same object through the whole chain. */
export interface HttpRequest {
  method: string;
  baseUrl: string;
  /** Below the base address, or a whole address. */
  path: string;
  query: Record<string, unknown>;
  headers: Headers;
  /** The body: a text, or anything that is written as JSON. */
  data?: unknown;
  responseType: ResponseType;
  /** What interceptors and callers note down; it travels with every pass. */
  extra: Record<string, unknown>;
  signal?: AbortSignal;
  /** With "error", a redirect fails the request. */
  redirect?: RequestRedirect;
}

export type RequestOptions = Partial<Omit<HttpRequest, 'headers'>> & {
  headers?: Record<string, string>;
};

export interface HttpResponse {
  request: HttpRequest;
  status: number;
  statusMessage: string;
  headers: Headers;
  /** The body as it came; empty for a stream. */
  bytes: Uint8Array<ArrayBuffer>;
  /** The body read as the request's response type says. */
  data: unknown;
}

/**
 * A station on every request's way. On the way out, on responses and on failures the stations
 * come in list order.
 */
export interface Interceptor {
  onRequest?(request: HttpRequest): void | Promise<void>;
  onResponse?(response: HttpResponse): HttpResponse | Promise<HttpResponse>;
  /** A response ends the failure path; a failure goes on to the next station. */
  onError?(failure: DioException): Promise<DioException | HttpResponse>;
}

export interface DioOptions {
  headers: Record<string, string>;
  /** In milliseconds; 0 is none. */
  connectTimeout: number;
  receiveTimeout: number;
}

const isSuccess = (status: number) => (status >= 200 && status <= 299) || status === 304;

/** The address that a request goes to; one that can't be read stays as it is. */
export function urlOf({ baseUrl, path, query }: HttpRequest): string {
  const url = URL.parse(path, baseUrl || undefined);
  if (!url) return baseUrl + path;
  for (const [key, value] of Object.entries(query)) {
    if (value === undefined || value === null) continue;
    for (const item of Array.isArray(value) ? value : [value]) {
      url.searchParams.append(key, String(item));
    }
  }
  return url.href;
}

export function readBody(
  bytes: Uint8Array,
  responseType: ResponseType,
  contentType: string | null,
): unknown {
  if (responseType === 'bytes') return bytes;
  const text = new TextDecoder().decode(bytes);
  if (responseType !== 'json' || !/\bjson\b/i.test(contentType ?? '')) return text;
  return text === '' ? null : JSON.parse(text);
}

/** An HTTP client with its own headers, time-outs and chain of interceptors. */
export class Dio {
  readonly interceptors: Interceptor[] = [];

  constructor(private readonly options: DioOptions) {}

  request(options: RequestOptions): Promise<HttpResponse> {
    const headers = new Headers(this.options.headers);
    for (const [name, value] of Object.entries(options.headers ?? {})) headers.set(name, value);
    if (options.data !== undefined && !headers.has('Content-Type')) {
      headers.set('Content-Type', 'application/json');
    }
    return this.fetch({
      method: 'GET',
      baseUrl: '',
      path: '',
      query: {},
      responseType: 'json',
      ...options,
      // The notes are this request's own, even when its caller hands the same ones to many.
      extra: { ...options.extra },
      headers,
    });
  }

  /** One pass of a request through the whole chain. */
  async fetch(request: HttpRequest): Promise<HttpResponse> {
    let failure: DioException;
    try {
      for (const interceptor of this.interceptors) await interceptor.onRequest?.(request);
      let response = await this.#send(request);
      for (const interceptor of this.interceptors) {
        response = (await interceptor.onResponse?.(response)) ?? response;
      }
      return response;
    } catch (error) {
      failure = DioException.from(error, request);
    }
    for (const interceptor of this.interceptors) {
      if (!interceptor.onError) continue;
      try {
        const outcome = await interceptor.onError(failure);
        if (!(outcome instanceof DioException)) return outcome;
        failure = outcome;
      } catch (error) {
        failure = DioException.from(error, request);
      }
    }
    throw failure;
  }

  /** A request's notes hold its client, and are logged without it. */
  toJSON(): undefined {}

  async #send(request: HttpRequest): Promise<HttpResponse> {
    const { href } = new URL(urlOf(request));
    const limit = new AbortController();
    const signal = request.signal ? AbortSignal.any([request.signal, limit.signal]) : limit.signal;
    const timer = new IdleTimer(() => limit.abort());
    const failureOf = (error: unknown) => transportFailure(error, request, limit.signal);
    try {
      // A browser doesn't tell when a connection stands: the answer's head has the longer of both
      // times, and each piece of its body the receive time.
      timer.restart(Math.max(this.options.connectTimeout, this.options.receiveTimeout));
      const answer = await fetch(href, {
        method: request.method,
        headers: request.headers,
        body: encodeBody(request.data),
        signal,
        redirect: request.redirect,
        // The client keeps its own response cache.
        cache: 'no-store',
        credentials: 'omit',
      });
      const body = answer.body && timed(answer.body, timer, this.options.receiveTimeout, failureOf);
      const streams = request.responseType === 'stream' && isSuccess(answer.status);
      const bytes = new Uint8Array(streams ? [] : await new Response(body).arrayBuffer());
      const response: HttpResponse = {
        request,
        status: answer.status,
        statusMessage: answer.statusText,
        headers: answer.headers,
        bytes,
        data: body,
      };
      const contentType = answer.headers.get('Content-Type');
      if (isSuccess(response.status)) {
        if (!streams) response.data = readBody(bytes, request.responseType, contentType);
        // A bot check or a page for repairs: the back end knows nothing of the request.
        if (typeof response.data === 'string' && /^\s*</.test(response.data)) {
          throw new DioException('unknown', request, 'A web page in place of an answer');
        }
        return response;
      }
      response.data = errorBody(bytes, contentType);
      throw new DioException('badResponse', request, `Status ${response.status}`, { response });
    } catch (error) {
      throw failureOf(error);
    } finally {
      timer.stop();
    }
  }
}

function transportFailure(error: unknown, request: HttpRequest, limit: AbortSignal): DioException {
  if (error instanceof DioException) return error;
  if (request.signal?.aborted) {
    return new DioException('cancel', request, 'Request cancelled', { cause: error });
  }
  if (limit.aborted) {
    return new DioException('receiveTimeout', request, 'No answer in time', { cause: error });
  }
  // `fetch` and the reading of a body reject with a `TypeError` when the connection fails.
  const kind = error instanceof TypeError ? 'connectionError' : 'unknown';
  return new DioException(kind, request, String(error), { cause: error });
}

class IdleTimer {
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly onIdle: () => void) {}

  restart(milliseconds: number): void {
    this.stop();
    if (milliseconds > 0) this.#timer = setTimeout(this.onIdle, milliseconds);
  }

  stop(): void {
    clearTimeout(this.#timer);
  }
}

/** The body, each piece of which must come in time; what its reader does in between takes none. */
function timed(
  body: ReadableStream<Uint8Array<ArrayBuffer>>,
  timer: IdleTimer,
  milliseconds: number,
  failureOf: (error: unknown) => DioException,
): ReadableStream<Uint8Array<ArrayBuffer>> {
  const reader = body.getReader();
  return new ReadableStream(
    {
      async pull(controller) {
        timer.restart(milliseconds);
        try {
          const { value } = await reader.read();
          if (value) controller.enqueue(value);
          else controller.close();
        } catch (error) {
          throw failureOf(error);
        } finally {
          timer.stop();
        }
      },
      cancel: (reason) => reader.cancel(reason),
    },
    { highWaterMark: 0 },
  );
}

const encodeBody = (data: unknown) =>
  data === undefined || typeof data === 'string' ? data : JSON.stringify(data);

/** The status counts more than a body that can't be read. */
function errorBody(bytes: Uint8Array, contentType: string | null): unknown {
  try {
    return readBody(bytes, 'json', contentType);
  } catch {
    return readBody(bytes, 'text', contentType);
  }
}
