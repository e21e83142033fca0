import { createHash, randomUUID } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import { seed } from './seed.ts';

interface Call {
  method: string;
  url: URL;
  headers: IncomingHttpHeaders;
  body: string | null;
}

/** A text body goes out as it is, anything else as JSON. */
export interface Answer {
  status: number;
  headers?: Record<string, string>;
  body?: unknown;
}

type Route = (data: ReturnType<typeof seed>, call: Call) => Answer;

/** What the back end knows by itself: one line a route, its data in the seed. */
const routes: Record<string, Route> = {
  'POST /api/v1/authenticate/refresh': (data, call) => {
    const used = readJson(call)?.refresh_token;
    const session = data.sessions.find((session) => session.refresh_token === used);
    if (!session) return failure(401, 'AUTH_ERROR', 'Unknown refresh token');
    session.access_token = randomUUID();
    session.refresh_token = randomUUID();
    return ok(session);
  },
  'GET /api/v1/ff': (data) => ok(data.featureFlags),
  'GET /api/v1/servers/config/backgrounds': (data) => ok(data.backgrounds),
  'GET /api/v1/servers/config/external_links': (data) => ok(data.externalLinks),
  'POST /api/v1/analytics/events': () => ({ status: 204 }),
};

export class BackEnd {
  readonly #data = seed();

  answer(call: Call): Answer {
    const route = routes[`${call.method} ${call.url.pathname}`];
    if (!route) return failure(404, 'NOT_FOUND', `No route ${call.method} ${call.url.pathname}`);
    const answer = route(this.#data, call);
    if (call.method !== 'GET' || answer.status !== 200) return answer;

    const etag = `"${createHash('sha1').update(JSON.stringify(answer.body)).digest('hex')}"`;
    const known = call.headers['if-none-match'] === etag;
    return { ...(known ? { status: 304 } : answer), headers: { ...answer.headers, etag } };
  }
}

const ok = (body: unknown): Answer => ({ status: 200, body });

const failure = (status: number, code: string, message: string): Answer => ({
  status,
  body: { error: { code, message } },
});

function readJson(call: Call): Record<string, unknown> | null {
  try {
    return JSON.parse(call.body ?? '');
  } catch {
    return null;
  }
}
