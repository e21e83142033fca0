import { v5 as nameUuid } from 'uuid';
import { type HttpRequest, type HttpResponse, type Interceptor, readBody, urlOf } from '../dio.ts';
import type { DioException } from '../dio-exception.ts';
import type { HttpCacheStore } from '../http-cache-service.ts';
import { requestExtras } from '../request-extras.ts';

/** A player's key to the game server, and the address of a checkout, which is good for one payment. */
const neverStored = /\/api\/v1\/(characters\b|shop\/items\/[^/]+\/providers\/)/;

/** What asks the back end whether a stored answer still holds, and the mark that it is asked with. */
const conditions = [
  ['If-None-Match', 'ETag'],
  ['If-Modified-Since', 'Last-Modified'],
] as const;

const cacheKey = (request: HttpRequest) =>
  nameUuid(urlOf(request), nameUuid.URL) + (request.headers.get('X-Game-Map') ?? '');

function mayStore({ status, headers }: HttpResponse): boolean {
  const control = headers.get('Cache-Control') ?? '';
  return (
    status === 200 &&
    !/no-store/i.test(control) &&
    (headers.has('ETag') || headers.has('Last-Modified') || /max-age|public|private/i.test(control))
  );
}

/**
 * Sends every GET to the network with the marks of its stored answer. The stored one serves when
 * the back end says that it still holds, refuses the request or can't be reached.
 */
export class ResponseCacheInterceptor implements Interceptor {
  /** The stored answer whose marks a request went out with. */
  readonly #asked = new WeakMap<HttpRequest, HttpResponse | undefined>();

  constructor(private readonly store: HttpCacheStore) {}

  async onRequest(request: HttpRequest): Promise<void> {
    if (!this.#serves(request)) return;
    request.extra[requestExtras.cacheAge] = this.store.age;
    // Read in full: a 304 is of no use for an answer whose body is damaged.
    const entry = await this.#stored(request);
    this.#asked.set(request, entry);
    for (const [header, mark] of conditions) {
      const value = entry?.headers.get(mark);
      // A retry brings the marks of the former pass, whose stored answer may be gone.
      if (value) request.headers.set(header, value);
      else request.headers.delete(header);
    }
  }

  async onResponse(response: HttpResponse): Promise<HttpResponse> {
    const { request } = response;
    if (!this.#serves(request)) return response;
    if (response.status === 304) {
      const stored = this.#asked.get(request);
      if (!stored) return response;
      response.headers.forEach((value, name) => {
        if (name !== 'content-length' && name !== 'content-type') stored.headers.set(name, value);
      });
      await this.#store(stored);
      return stored;
    }
    if (mayStore(response)) await this.#store(response);
    return response;
  }

  async onError(failure: DioException): Promise<DioException | HttpResponse> {
    const { kind, request, response } = failure;
    const unreachable = !response && kind !== 'cancel';
    const refused = response?.status === 401 || response?.status === 403;
    if (!this.#serves(request) || !(unreachable || refused)) return failure;
    if (request.extra[requestExtras.needsFreshAnswer]) return failure;
    return (await this.#stored(request)) ?? failure;
  }

  #serves(request: HttpRequest): boolean {
    const { method, responseType } = request;
    return method === 'GET' && responseType !== 'stream' && !neverStored.test(urlOf(request));
  }

  async #store({ request, bytes, headers }: HttpResponse): Promise<void> {
    if (request.extra[requestExtras.cacheAge] !== this.store.age) return;
    try {
      await this.store.put(cacheKey(request), bytes, headers);
    } catch {
      // An answer that can't be kept, on a full disk for example, is still the answer.
    }
  }

  async #stored(request: HttpRequest): Promise<HttpResponse | undefined> {
    const entry = await this.store.get(cacheKey(request));
    if (!entry) return undefined;
    const headers = new Headers(entry.headers);
    try {
      const bytes = new Uint8Array(await entry.arrayBuffer());
      return {
        request,
        status: 200,
        statusMessage: 'OK',
        headers,
        bytes,
        data: readBody(bytes, request.responseType, headers.get('Content-Type')),
      };
    } catch {
      return undefined;
    }
  }
}
