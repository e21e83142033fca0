import { v4 as uuid } from 'uuid';
import type { EndpointUrlProvider } from '#core/remote-config/endpoint-url-provider.ts';
import type { Dio, HttpRequest, Interceptor } from '../dio.ts';
import { requestExtras } from '../request-extras.ts';

/** Lets remote configuration send marked requests to another address. */
export class EndpointUrlOverrideInterceptor implements Interceptor {
  constructor(private readonly endpoints: EndpointUrlProvider) {}

  onRequest(request: HttpRequest): void {
    const key = request.extra[requestExtras.configurableEndpointKey];
    const url = typeof key === 'string' ? this.endpoints.urlFor(key) : undefined;
    if (url) request.path = url;
  }
}

/** Gives a request an id of its own under a header; a retry keeps it. */
class IdInterceptor implements Interceptor {
  constructor(private readonly header: string) {}

  onRequest({ headers }: HttpRequest): void {
    if (!headers.has(this.header)) headers.set(this.header, uuid());
  }
}

export class TraceIdInterceptor extends IdInterceptor {
  constructor() {
    super('x-trace-id');
  }
}

export class RequestIdInterceptor extends IdInterceptor {
  constructor() {
    super('X-Request-Id');
  }
}

/** Notes the client on the request, so that the failure side can send it again there. */
export class ReferencesInterceptor implements Interceptor {
  constructor(private readonly dio: Dio) {}

  onRequest({ extra }: HttpRequest): void {
    extra[requestExtras.client] = this.dio;
  }
}
